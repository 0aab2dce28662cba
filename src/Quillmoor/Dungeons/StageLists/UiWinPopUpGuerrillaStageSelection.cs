/*
 * Create only calls NotYet.Say and opens no window.
 */
namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class UiWinPopUpGuerrillaStageSelection : UiWindow
{
    public static void Create() => NotYet.Say();
}
