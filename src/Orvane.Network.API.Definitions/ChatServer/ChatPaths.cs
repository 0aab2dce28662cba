/*
 * Builds the chat server's request paths from one root, so that Login becomes
 * "/ChatServer/Implementation/Services/AuthService/Login". Being constants, they are copied into
 * the assemblies that use them, which must be rebuilt after a change here.
 */
namespace ChatServer.Definitions;

public static class ChatPaths
{
    public const string Root = "/ChatServer/Implementation/Services";

    public const string Login = Root + "/AuthService/Login";
    public const string SendMessage = Root + "/GeneralChannelService/SendMessage";
    public const string ChangeChannel = Root + "/GeneralChannelService/ChangeChannel";
    public const string ChangeToGuildChannel = Root + "/GeneralChannelService/ChangeToGuildChannel";
    public const string GetMessage = Root + "/LongPollingChannelService/GetMessage";
    public const string GetMessageImmediately = Root + "/LongPollingChannelService/GetMessageImmediately";
    public const string NoAuthSessionEcho = Root + "/TestService/NoAuthSessionEcho";
    public const string NoAuthSessionEcho2 = Root + "/TestService/NoAuthSessionEcho2";
}
