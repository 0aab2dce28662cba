namespace ChatServer.Definitions;

public class RequestPacket
{
    /// <summary>Counts on each channel from the login; a request that is sent again repeats it.</summary>
    public long PacketIndex { get; set; }
    /// <summary>0 is the default channel, 1 that of the long poll.</summary>
    public int IdempotentChannel { get; set; }
    public string? Token { get; set; }
    public object?[] Parameters { get; set; } = [];
}
