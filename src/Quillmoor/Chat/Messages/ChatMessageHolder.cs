using ChatServer.Definitions;

namespace Quillmoor;

/// <summary>Received messages, echoes and local notices in the order of their coming, each once and for a day.</summary>
public sealed class ChatMessageHolder(int maxLength)
{
    public event Action? ListChanged;

    /// <summary>No limit: the views choose how much they show.</summary>
    public int MaxLength => maxLength;

    public List<ReceiveMessagePacket> ChatMessageList { get; } = [];

    public static bool CompareMessageParameters(Dictionary<string, string> param1, Dictionary<string, string> param2) =>
        param1.Count == param2.Count && param1.All(entry => param2.TryGetValue(entry.Key, out string? other) && other == entry.Value);

    public void Add(ReceiveMessagePacket message)
    {
        AddWithoutChangedEvent(message);
        ListChanged?.Invoke();
    }

    public void AddWithoutChangedEvent(ReceiveMessagePacket message)
    {
        message.MessageParameters ??= [];
        if (!ChatMessageList.Exists(held => IsSame(held, message))) ChatMessageList.Add(message);
    }

    /// <summary>Drops what has expired first. Echoes carry no time and stay.</summary>
    public ReceiveMessagePacket[] GetMessageList()
    {
        UTCDateTime oldest = TimeManager.Now - ChatMessages.Lifetime;
        ChatMessageList.RemoveAll(message => message.WriteTime < oldest && message.WriteTime != UTCDateTime.MinValue);
        return [.. ChatMessageList];
    }

    public void RemoveAllNotifyMessage() => ChatMessageList.RemoveAll(message => string.IsNullOrEmpty(message.SenderName));

    public void RemoveAllGeneralMessage() => ChatMessageList.RemoveAll(message => !string.IsNullOrEmpty(message.SenderName));

    public List<ReceiveMessagePacket> TakeGeneralMessages()
    {
        List<ReceiveMessagePacket> taken = ChatMessageList.FindAll(message => !string.IsNullOrEmpty(message.SenderName));
        RemoveAllGeneralMessage();
        return taken;
    }

    private static bool IsSame(ReceiveMessagePacket one, ReceiveMessagePacket other) => one.WriteTime == other.WriteTime
        && (one.SenderName ?? "") == (other.SenderName ?? "")
        && CompareMessageParameters(one.MessageParameters, other.MessageParameters);
}
