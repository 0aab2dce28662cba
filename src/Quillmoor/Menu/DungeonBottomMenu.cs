/*
 * Reports itself as never shown, and does nothing when told to show, hide or mark.
 */
namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class DungeonBottomMenu : SceneComponent
{
    public bool MenuStatus => false;

    public void ShowBottomMenu() { }

    public void HideBottomMenu() { }

    public void SetPvPRewardUpEventIcon() { }
}
