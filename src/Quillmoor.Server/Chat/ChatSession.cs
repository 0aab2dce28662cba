using ChatServer.Definitions;

namespace Quillmoor.Server.Chat;

/// <summary>One login to the chat. It is not saved: after a restart of the server clients log in again by themselves.</summary>
internal sealed class ChatSession(string token, string accountId, long userId, LanguageType language)
{
    public string Token => token;
    public string AccountId => accountId;
    public long UserId => userId;
    public LanguageType Language => language;

    public ChatChannel Channel { get; private set; }

    public int ChannelChanges { get; private set; }

    /// <summary>The channel's total when the session last received; null until it has received there.</summary>
    public long? Received { get; set; }

    /// <summary>In the machine's own milliseconds, because the game's clock can be wound on.</summary>
    public long LastRequest { get; set; } = Environment.TickCount64;

    /// <summary>Of the default channel and of the long poll.</summary>
    public PacketCounter[] Counters { get; } = [new(), new()];

    /// <summary>Wakes the poll that waits.</summary>
    public TaskCompletionSource? News { get; set; }

    public void MoveTo(ChatChannel channel)
    {
        Channel = channel;
        ChannelChanges++;
        Received = null;
    }

    /// <summary>Lets a request that is sent twice be carried out once.</summary>
    internal sealed class PacketCounter
    {
        public long Expected { get; private set; }
        public string? LastReply { get; private set; }
        public bool IsWaiting { get; set; }

        public void Answered(string reply)
        {
            Expected++;
            LastReply = reply;
        }
    }
}
