using ChatServer.Definitions;

namespace Quillmoor;

/// <summary>What has been posted and not been confirmed, in its order. The player's own words outlive the program.</summary>
public sealed class ChatOutbox(string path)
{
    private readonly List<UnsentMessage> messages = LocalFile.Read<List<UnsentMessage>>(path) ?? [];

    /// <summary>What is still to reach the server.</summary>
    public UnsentMessage[] Waiting => [.. messages.Where(message => !message.IsReturned)];

    public UnsentMessage Add(SendMessagePacket message, ChatChannel channel)
    {
        message.MessageParameters[ChatMessages.IdKey] = Guid.NewGuid().ToString("N");
        message.MessageParameters[ChatMessages.MeantForKey] = channel.Key.ToString(CultureInfo.InvariantCulture);
        UnsentMessage added = new() { Message = message, WriteTime = TimeManager.Now };
        messages.Add(added);
        if (added.IsTyped) Write();
        return added;
    }

    /// <returns>False when it has been removed before.</returns>
    public bool Remove(string? id)
    {
        if (messages.Find(message => message.Id == id) is not { } removed) return false;
        messages.Remove(removed);
        if (removed.IsTyped) Write();
        return true;
    }

    /// <summary>The player may say it again, or not.</summary>
    public void Return(UnsentMessage message)
    {
        message.IsReturned = true;
        Write();
    }

    /// <summary>The first line for this audience that came back.</summary>
    public string? TakeReturned(string audience)
    {
        if (messages.Find(message => message.IsReturned && message.Channel.Audience == audience) is not { } returned) return null;
        Remove(returned.Id);
        return returned.Text;
    }

    private void Write()
    {
        List<UnsentMessage> typed = messages.FindAll(message => message.IsTyped);
        if (typed.Count > 0) LocalFile.Write(path, typed);
        else LocalFile.Delete(path);
    }
}
