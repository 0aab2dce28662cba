namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class DungeonBottomMenu : SceneComponent
{
    public void SetPvPRewardUpEventIcon() { }
}
