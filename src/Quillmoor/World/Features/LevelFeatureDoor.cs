namespace Quillmoor;

public sealed class LevelFeatureDoor : LevelFeatureBasicTwoState
{
    public override LevelFeatureType FeatureType => LevelFeatureType.Door;

    /// <summary>One for each place: the left door, the right door, and a gate where there is one.</summary>
    public List<LevelActorAutoDoorManager> DoorManagers { get; } = [];

    public override void InitializeEventDummies(SceneObject baseObject)
    {
        base.InitializeEventDummies(baseObject);
        for (int i = 0; i < EventMains.Count; i++)
        {
            LevelActorAutoDoorManager door = new()
            {
                OwnerActor = baseObject.Get<LevelActor>()!,
                InitPositionObject = EventInits[i],
                MainPositionObject = EventMains[i],
            };
            new SceneObject("DoorManager-" + i, baseObject).Add(door);
            DoorManagers.Add(door);
        }
    }
}
