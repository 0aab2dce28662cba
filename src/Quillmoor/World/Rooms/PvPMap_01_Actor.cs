/*
 * A tap on the arena's PvpInn box only writes a log line.
 */
namespace Quillmoor;

public sealed class PvPMap_01_Actor : LevelActor
{
    protected override void OnPvpInnClicked(PickingHitBox hitBox, Vector3 hitPosition) => DebugPellix.Log("PvP is disabled");
}
