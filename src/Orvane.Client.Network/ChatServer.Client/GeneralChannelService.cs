/*
 * Queues chat messages and channel changes on one RawClient, which sends them in the order of the
 * calls. A message queued after a change goes out once that request has finished, even if it
 * failed and was given up.
 */
using ChatServer.Definitions;

namespace ChatServer.Client;

public sealed class GeneralChannelService(RawClient defaultChannelClient)
{
    /// <summary>Goes to the channel that the session is in, also a guild's.</summary>
    public void SendMessage(SendMessagePacket message, CallbackDelegate? callback = null, FailoverDelegate? failOver = null) =>
        defaultChannelClient.RawRequest(ChatPaths.SendMessage, [message], callback, failOver);

    /// <summary>
    /// Returning means the request is queued, not that the channel has changed; the callback
    /// reports the outcome.
    /// </summary>
    public void ChangeChannel(int channelIndex, CallbackDelegate? callback = null, FailoverDelegate? failOver = null) =>
        defaultChannelClient.RawRequest(ChatPaths.ChangeChannel, [channelIndex], callback, failOver);

    /// <param name="channelIndex">The guild's id.</param>
    public void ChangeToGuildChannel(int channelIndex, CallbackDelegate? callback = null, FailoverDelegate? failOver = null) =>
        defaultChannelClient.RawRequest(ChatPaths.ChangeToGuildChannel, [channelIndex], callback, failOver);
}
