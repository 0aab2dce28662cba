/*
 * Runs the room's slow cloud loop on the same switch as the idle animation.
 */
namespace Quillmoor;

public sealed class DungeonBossRoom_01_Actor : LevelActor
{
    private const float CloudSpeed = .02f;

    public override void PlayIdleAnimation(bool isPlay)
    {
        base.PlayIdleAnimation(isPlay);
        PlayLoop("DungeonBossRoom_01_Basic_Cloud_01", isPlay, CloudSpeed);
    }
}
