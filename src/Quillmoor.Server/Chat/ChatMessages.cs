/*
 * Holds one array of untyped messages, empty until it is set.
 */
namespace Quillmoor.Server.Chat;

internal sealed class ChatMessages
{
    public object[] GeneralChannelMessages { get; set; } = [];
}
