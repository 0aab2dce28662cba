namespace Quillmoor;

public sealed class GameRoom_01_Actor : LockableRoomActor
{
    /// <summary>A seat before each machine.</summary>
    public LevelFeatureSit? Sit => GetFeature<LevelFeatureSit>(LevelFeatureType.Sit);

    protected override void StartChild()
    {
        base.StartChild();
        GameInstance.Instance.GameRoomManager.AddSit(this);
        GameInstance.Instance.GameMachineManager.FirstAddGameMachine(this);
    }
}
