/*
 * Shows no lines: Create invokes the callback before it returns, ignoring the other arguments.
 */
namespace Quillmoor;

[Awaits("Quests")]
public sealed class UiWinStoryPlayer : UiWindow
{
    public static void Create(List<StoryScriptSpec> list, Action? callback, bool needToTimeStop = true, bool needToAlphaTransition = true) =>
        callback?.Invoke();
}
