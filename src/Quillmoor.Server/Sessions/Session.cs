namespace Quillmoor.Server.Sessions;

/// <summary>One signed-in client, with the last request that was carried out and its answer.</summary>
internal sealed class Session(long userId, int index, string apiKey)
{
    public long UserId => userId;
    public int Index => index;
    public string ApiKey => apiKey;

    public int PacketIndex { get; set; }

    /// <summary>Path and signature of the last request: equal for a resend, different for anything else.</summary>
    public string? Request { get; set; }

    public string? Reply { get; set; }

    /// <summary>Read back after a restart. Requests that saved nothing may have come after the last one known.</summary>
    public bool IsResumed { get; set; }

    /// <summary>Whether the client may carry on with this index: the one that follows, or the last again when its answer was given up.</summary>
    public bool Expects(int packetIndex) =>
        packetIndex == PacketIndex || packetIndex == PacketIndex + 1 || (IsResumed && packetIndex > PacketIndex);
}
