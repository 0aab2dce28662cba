namespace ChatServer.Definitions;

public class SendMessagePacket
{
    public string? MessageType { get; set; }
    public Dictionary<string, string> MessageParameters { get; set; } = [];
    /// <summary>Null for an announcement that shows as a notice.</summary>
    public string? SenderName { get; set; }
}
