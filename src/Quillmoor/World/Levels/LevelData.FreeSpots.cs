namespace Quillmoor;

public sealed partial class LevelData
{
    private const int SpawnDraws = 10, WanderingDraws = 30;
    private const float ShortestWanderingSquared = 2;

    /// <summary>Somewhere on the free floor, if possible where no friend stands.</summary>
    public Vector3 GenRandomSpawnPosition()
    {
        if (LvRendering is not { } scenery) return default;
        Vector3 spot = scenery.GenRandomSpawnPosition___TEMP();
        for (int draws = 0; draws < SpawnDraws && (IsActorOccupied(spot) || scenery.IsKeptClear(spot)); draws++)
            spot = scenery.GenRandomSpawnPosition___TEMP();
        return spot;
    }

    public Vector3 GenRandomEulerAngles() => new(0, Game.RandomGenerator.Next() % 361, 0);

    public bool IsActorOccupied(Vector3 position)
    {
        foreach (HeroActor friend in FriendActors)
            if (friend.Exists() && Vector3.Distance(friend.Position, position) < friend.HeroActorSpec.CollisionRadius) return true;
        return false;
    }

    /// <summary>A free spot that is worth the walk; in a room that has none, the farthest that was found.</summary>
    public Vector3 GenWanderingPosition(HeroActor actor)
    {
        Vector3 from = actor.Position, farthest = from;
        for (int draws = 0; draws < WanderingDraws && Vector3.DistanceSquared(from, farthest) <= ShortestWanderingSquared; draws++)
        {
            Vector3 spot = GenRandomSpawnPosition();
            if (Vector3.DistanceSquared(from, spot) > Vector3.DistanceSquared(from, farthest)) farthest = spot;
        }

        return farthest;
    }
}
