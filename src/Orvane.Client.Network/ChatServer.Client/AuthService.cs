/*
 * Queues the chat login on the given client; the parameters travel as an array without names, so
 * their order must match what the server expects.
 */
using ChatServer.Definitions;

namespace ChatServer.Client;

public sealed class AuthService(RawClient defaultChannelClient)
{
    public void Login(PlatformTypes platformType, string gameServerAccessToken, string gameUserID, string userName, LanguageType language,
        string guildID, CallbackDelegate? callback = null, FailoverDelegate? failOver = null) => defaultChannelClient.RawRequest(
        ChatPaths.Login, [platformType, gameServerAccessToken, gameUserID, userName, language, guildID], callback, failOver);
}
