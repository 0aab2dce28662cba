/*
 * Offers a handler for message list changes that does nothing.
 */
namespace Quillmoor;

[Awaits("Chat")]
public sealed class ChatBottomBar : SceneComponent
{
    public void OnMessageListChanged() { }
}
