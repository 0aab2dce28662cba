using ChatServer.Definitions;

namespace Quillmoor;

/// <summary>Has been posted, and the server has not confirmed it.</summary>
public sealed class UnsentMessage(SendMessagePacket message, ChatChannel channel)
{
    public SendMessagePacket Message => message;

    public ChatChannel Channel => channel;

    public UTCDateTime WriteTime { get; } = TimeManager.Now;

    /// <summary>How many logins have tried it.</summary>
    public int Logins { get; set; }

    /// <summary>It waits for the player, not for the server.</summary>
    public bool IsReturned { get; set; }

    public string Id => message.MessageParameters[ChatMessages.IdKey];

    public string Text => message.MessageParameters[ChatMessages.TextKey];

    /// <summary>Announcements are the game's words.</summary>
    public bool IsTyped => message.MessageType == ChatMessages.Line;
}
