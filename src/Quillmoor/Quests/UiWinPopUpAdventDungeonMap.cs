/*
 * Create opens no window here; it only calls NotYet.Say.
 */
namespace Quillmoor;

[Awaits("Quests")]
public sealed class UiWinPopUpAdventDungeonMap : UiWindow
{
    public static void Create() => NotYet.Say();
}
