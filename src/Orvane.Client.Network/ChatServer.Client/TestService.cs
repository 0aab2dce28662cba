/*
 * Hands each echo text to the channel client as a one-element argument list, and passes the
 * callback and failover on unchanged, so RawRequest gets null where a caller leaves them out.
 */
using ChatServer.Definitions;

namespace ChatServer.Client;

/// <summary>Two echoes that need no login.</summary>
public sealed class TestService(RawClient defaultChannelClient)
{
    public void NoAuthSessionEcho(string data, CallbackDelegate<string>? callback = null, FailoverDelegate? failOver = null) =>
        defaultChannelClient.RawRequest(ChatPaths.NoAuthSessionEcho, [data], callback, failOver);

    public void NoAuthSessionEcho2(string data, CallbackDelegate<string>? callback = null, FailoverDelegate? failOver = null) =>
        defaultChannelClient.RawRequest(ChatPaths.NoAuthSessionEcho2, [data], callback, failOver);
}
