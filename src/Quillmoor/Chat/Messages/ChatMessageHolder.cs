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

    /// <summary>Takes lines in the server's order. Echoes of them, or what a quicker answer has brought, may be here already.</summary>
    public void AddReceived(ReceiveMessagePacket[] messages)
    {
        int next = 0;
        foreach (ReceiveMessagePacket message in messages)
        {
            message.MessageParameters ??= [];
            int place = ChatMessageList.FindIndex(held => IsSame(held, message));
            if (place >= 0) ChatMessageList.RemoveAt(place);
            if (place >= 0 && place < next) next--;
            if (place < next) place = Math.Max(next, PlaceOf(message.WriteTime));
            ChatMessageList.Insert(place, message);
            next = place + 1;
        }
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

    /// <summary>Before all that has been said later. Echoes have only just been said.</summary>
    private int PlaceOf(UTCDateTime time)
    {
        int later = ChatMessageList.FindIndex(held =>
            !string.IsNullOrEmpty(held.SenderName) && (held.WriteTime > time || held.WriteTime == UTCDateTime.MinValue));
        return later < 0 ? ChatMessageList.Count : later;
    }

    /// <summary>An echo has the id of what the server passes on, but no time.</summary>
    private static bool IsSame(ReceiveMessagePacket one, ReceiveMessagePacket other) => (one.SenderName ?? "") == (other.SenderName ?? "")
        && (one.MessageParameters.TryGetValue(ChatMessages.IdKey, out string? id)
            ? other.MessageParameters.GetValueOrDefault(ChatMessages.IdKey) == id
            : one.WriteTime == other.WriteTime && CompareMessageParameters(one.MessageParameters, other.MessageParameters));
}
