namespace Orvane.Network.API.Definitions.PacketInfo;

/// <summary>A chat message as the server delivers it.</summary>
public class ReceiveMessagePacket
{
    public string GameUserID { get; set; }
    public string PublicUserCode { get; set; }
    /// <summary>Empty: a notice of the game itself.</summary>
    public string SenderName { get; set; }
    public UTCDateTime WriteTime { get; set; }
    public string MessageType { get; set; }
    /// <summary>Fill the template that <see cref="MessageType"/> names.</summary>
    public Dictionary<string, string> MessageParameters { get; set; } = [];
    public string ChannelType { get; set; }
}
