/*
 * Carries the platform, access token, user and guild of a chat login, fixed once the constructor
 * has run.
 */
namespace Quillmoor;

[Awaits("Chat")]
public sealed class ChatClient(PlatformTypes platform, string accessToken, long userID, string userName, long guildID)
{
    public PlatformTypes Platform { get; } = platform;

    public string AccessToken { get; } = accessToken;

    public long UserID { get; } = userID;

    public string UserName { get; } = userName;

    public long GuildID { get; } = guildID;
}
