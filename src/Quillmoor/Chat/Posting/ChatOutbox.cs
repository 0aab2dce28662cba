using ChatServer.Definitions;

namespace Quillmoor;

/// <summary>What has been posted and not been confirmed, in its order.</summary>
public sealed class ChatOutbox
{
    private readonly List<UnsentMessage> messages = [];

    /// <summary>What is still to reach the server.</summary>
    public UnsentMessage[] Waiting => [.. messages.Where(message => !message.IsReturned)];

    public UnsentMessage Add(SendMessagePacket message, ChatChannel channel)
    {
        message.MessageParameters[ChatMessages.IdKey] = Guid.NewGuid().ToString("N");
        message.MessageParameters[ChatMessages.MeantForKey] = channel.Key.ToString(CultureInfo.InvariantCulture);
        UnsentMessage added = new(message, channel);
        messages.Add(added);
        return added;
    }

    /// <returns>False when it has been removed before.</returns>
    public bool Remove(string? id) => messages.RemoveAll(message => message.Id == id) > 0;

    /// <summary>The first line for this audience that came back.</summary>
    public string? TakeReturned(string audience)
    {
        if (messages.Find(message => message.IsReturned && message.Channel.Audience == audience) is not { } returned) return null;
        messages.Remove(returned);
        return returned.Text;
    }
}
