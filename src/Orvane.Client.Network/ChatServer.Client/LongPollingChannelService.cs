using ChatServer.Definitions;

namespace ChatServer.Client;

public sealed class LongPollingChannelService(RawClient defaultChannelClient, RawClient longPollingChannelClient)
{
    /// <summary>The server answers when there is something new, or with nothing after a while.</summary>
    public void GetMessage(CallbackDelegate<LongPollingChannelMessage>? callback = null, FailoverDelegate? failOver = null) =>
        longPollingChannelClient.RawRequest(ChatPaths.GetMessage, [], callback, failOver);

    /// <summary>The channel's recent messages.</summary>
    public void GetMessageImmediately(CallbackDelegate<LongPollingChannelMessage>? callback = null, FailoverDelegate? failOver = null) =>
        defaultChannelClient.RawRequest(ChatPaths.GetMessageImmediately, [], callback, failOver);
}
