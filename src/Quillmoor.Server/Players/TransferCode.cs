namespace Quillmoor.Server.Players;

/// <summary>The code that lets another device take the account over, once.</summary>
internal sealed class TransferCode
{
    public string Code { get; set; } = "";
    public UTCDateTime Expiry { get; set; }

    /// <summary>The identity that used it.</summary>
    public string? MovedTo { get; set; }
}
