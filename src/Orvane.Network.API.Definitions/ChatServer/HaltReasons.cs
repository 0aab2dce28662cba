/*
 * Holds the texts for a reply's HaltReason, which is null on success; both sides must spell them
 * alike.
 */
namespace ChatServer.Definitions;

public static class HaltReasons
{
    public const string NotJoinedChannel = "NotJoinedChannel";
    public const string ServerIsMaintenance = "ServerIsMaintenance";
    public const string ChannelIsFull = "ChannelIsFull";
    public const string NoSuchChannel = "NoSuchChannel";
    public const string NotGuildMember = "NotGuildMember";
    public const string InvalidMessage = "InvalidMessage";
}
