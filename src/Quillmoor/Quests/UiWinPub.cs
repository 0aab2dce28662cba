/*
 * Create pushes no window and only calls NotYet.Say.
 */
namespace Quillmoor;

[Awaits("Quests")]
public sealed class UiWinPub : UiWindow
{
    public static void Create() => NotYet.Say();
}
