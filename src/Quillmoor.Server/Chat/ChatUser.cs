/*
 * Carries a chat user's identity and channel as plain values; the texts may be null, the index
 * starts at 0.
 */
namespace Quillmoor.Server.Chat;

internal sealed class ChatUser
{
    public string? GameUserID { get; set; }
    public string? UserID { get; set; }
    public string? DisplayName { get; set; }
    public string? PublicUserCode { get; set; }
    public string? Token { get; set; }
    public string? ChannelType { get; set; }
    public int ChannelIndex { get; set; }
}
