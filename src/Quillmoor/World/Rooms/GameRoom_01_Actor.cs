/*
 * Once doors, line and resting door leaves are set up, the room hands itself to the seat and
 * machine managers.
 */
namespace Quillmoor;

public sealed class GameRoom_01_Actor : LockableRoomActor
{
    /// <summary>A seat before each machine.</summary>
    public LevelFeatureSit? Sit => GetFeature<LevelFeatureSit>(LevelFeatureType.Sit);

    protected override void StartChild()
    {
        base.StartChild();
        Game.GameRoomManager.AddSit(this);
        Game.GameMachineManager.FirstAddGameMachine(this);
    }
}
