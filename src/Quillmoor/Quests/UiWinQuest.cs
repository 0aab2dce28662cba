/*
 * Asking for this window only calls NotYet.Say; nothing is pushed.
 */
namespace Quillmoor;

[Awaits("Quests")]
public sealed class UiWinQuest : UiWindow
{
    public static void Create() => NotYet.Say();
}
