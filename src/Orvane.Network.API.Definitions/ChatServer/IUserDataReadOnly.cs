/*
 * Shows a chat session without setters; ChatChannel.Of reads the session's channel through it.
 */
namespace ChatServer.Definitions;

public interface IUserDataReadOnly
{
    string? GameUserID { get; }
    string? UserID { get; }
    string? DisplayName { get; }
    string? PublicUserCode { get; }
    string? Token { get; }
    string? ChannelType { get; }
    int ChannelIndex { get; }
}
