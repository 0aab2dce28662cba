/*
 * Create only calls NotYet.Say and pushes no window itself.
 */
namespace Quillmoor;

[Awaits("Infinite dungeon")]
public sealed class UiWinInfinite : UiWindow
{
    public static void Create() => NotYet.Say();
}
