namespace Quillmoor;

/// <summary>A floor of the inn or below it: it has a door at each side, and places where guests stand in line.</summary>
public class FloorActor : LevelActor
{
    private static readonly string[] DoorClipNames = ["DoorL", "DoorR", "Gate"];

    /// <summary>The left door, the right door, and a gate where there is one.</summary>
    public IReadOnlyList<LevelActorAutoDoorManager> Doors => GetFeature<LevelFeatureDoor>(LevelFeatureType.Door)?.DoorManagers ?? [];

    protected override void StartChild()
    {
        foreach ((LevelActorAutoDoorManager door, string name) in Doors.Zip(DoorClipNames))
        {
            string clip = $"{ModelName}_{name}";
            door.DoorAnimation = LevelActorAnimation.Create(this, clip + "_OpenStart_01", clip + "_OpenEnd_01", isCustomTermination: true);
        }

        LoadReservationLineData();
    }

    /// <summary>Lights an effect that comes into view and goes with the room, at every place of that name.</summary>
    protected void AddEffectsAt(string placeName, Func<LevelActor, SceneObject, Effect?> create)
    {
        foreach (SceneObject place in Owner.FindObjects(name => name == placeName))
            if (create(this, place) is { } effect) AddOwnEffect(effect);
    }
}
