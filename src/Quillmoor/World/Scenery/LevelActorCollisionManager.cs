/*
 * Compares every pair of living actors once per fixed step, in battle, scenario and combat levels,
 * and pushes overlapping ones apart. FixedStep rebuilds the shared list from friends and enemies,
 * and Separate hands each push to the actors' moveControl instead of moving them itself.
 */
namespace Quillmoor;

/// <summary>Keeps the living apart in a fight by small pushes. Who stands yields far less than who walks.</summary>
public sealed class LevelActorCollisionManager : SceneComponent
{
    private const float Reach = 5;

    /// <summary>How much wider somebody is while moving. Monsters may crowd each other.</summary>
    private const float MovingWidth = 1.5f, MovingWidthAmongEnemies = .7f;
    private const float YieldToWalker = .006f, YieldToStander = .003f;

    public LevelActor? levelActor;

    private readonly List<HeroActor> actors = [];

    protected override void FixedStep()
    {
        if (levelActor?.LvData is not { } level || !(level.IsBattleDungeonLevel || level.IsScenarioDungeonLevel || level.IsLevelForCombat)) return;
        actors.Clear();
        actors.AddRange(level.FriendActors);
        actors.AddRange(level.EnemyActors);
        actors.RemoveAll(static actor => !actor.Exists() || !actor.AmIAlive);
        for (int first = 0; first < actors.Count; first++)
            for (int second = first + 1; second < actors.Count; second++) Separate(actors[first], actors[second]);
    }

    private static void Separate(HeroActor a, HeroActor b)
    {
        Vector3 way = b.Position - a.Position;
        float distance = way.Length();
        bool movesA = a.moveControl.isMoving, movesB = b.moveControl.isMoving;
        bool isOneSide = a.HeroData.FoeType == b.HeroData.FoeType;
        // Actors of opposite sides are parted only while both move, so a fighter can close in on a
        // standing foe.
        if (distance > Reach || !(isOneSide || (movesA && movesB))) return;

        float width = isOneSide && a.HeroData.FoeType == ActorFoeType.Enemy ? MovingWidthAmongEnemies : MovingWidth;
        float radii = a.HeroActorSpec.BodyRadius * (movesA ? width : 1) + b.HeroActorSpec.BodyRadius * (movesB ? width : 1);
        if (distance >= radii) return;

        // The push is flat and grows with the overlap. Two friends of radius .5, one walking, have
        // radii .5 + .75 = 1.25; at distance 1 the strength is .2, of which the walker takes .2
        // and the stander .0012. Past the check above, radii exceeds 0.
        Vector3 push = Maths.Unit(way with { Y = 0 }) * ((radii - distance) / radii);
        a.moveControl.AddInfluenceVector(-push * ShareOf(movesA, movesB));
        b.moveControl.AddInfluenceVector(push * ShareOf(movesB, movesA));
    }

    private static float ShareOf(bool moves, bool otherMoves) => moves ? 1 : otherMoves ? YieldToWalker : YieldToStander;
}
