using ChatServer.Definitions;

namespace Quillmoor;

/// <summary>Has been posted, and the server has not confirmed it.</summary>
public sealed class UnsentMessage
{
    public SendMessagePacket Message { get; set; } = new();

    public UTCDateTime WriteTime { get; set; }

    /// <summary>How many logins have tried it.</summary>
    public int Logins { get; set; }

    /// <summary>It waits for the player, not for the server.</summary>
    public bool IsReturned { get; set; }

    public string Id => Message.MessageParameters[ChatMessages.IdKey];

    public string Text => Message.MessageParameters[ChatMessages.TextKey];

    /// <summary>Announcements are the game's words.</summary>
    public bool IsTyped => Message.MessageType == ChatMessages.Line;

    public ChatChannel Channel =>
        ChatChannel.OfKey(long.Parse(Message.MessageParameters[ChatMessages.MeantForKey], CultureInfo.InvariantCulture));
}
