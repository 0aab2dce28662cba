/*
 * Moves the heroes from the doors to the gate and removes each from the account. SendHeores starts
 * one MoveToGate per hero and ends when all are done. MoveToGate in turn runs Walk on the body and
 * watches the time, so a hero who gets stuck cannot hold up the scene.
 */
namespace Quillmoor;

/// <summary>Lets the traded heroes run in by the study's doors and vanish in the gate.</summary>
public sealed class MercenaryTradeEventHeroMoveControl(LevelData room, Vector3 gatePosition)
{
    private const int Doors = 2;
    private const float SecondsApart = .3f, LongestWalkSeconds = 15;

    public IEnumerator<Wait> SendHeores(List<HeroData> heroes)
    {
        List<FrameTask> walks = [];
        foreach (HeroData hero in heroes)
        {
            // Read before MoveToGate starts, since that ends by removing the hero. Heroes without
            // a body are removed with no pause, while five with bodies take 5 × .3 = 1.5 seconds
            // to set off.
            bool walksIn = hero.Actor is not null;
            walks.Add(Game.Run(MoveToGate(hero)));
            if (walksIn) yield return Wait.Seconds(SecondsApart);
        }

        yield return Wait.Until(() => walks.TrueForAll(walk => walk.IsDone));
    }

    /// <summary>Who does not arrive in time vanishes where they stand.</summary>
    private IEnumerator<Wait> MoveToGate(HeroData hero)
    {
        if (hero.Actor is { } body)
        {
            FrameTask walk = body.Run(Walk(body));
            // Only the waiting ends after 15 seconds. The walk itself is not stopped here, but the
            // hero is removed right after.
            for (float passed = 0; !walk.IsDone && passed < LongestWalkSeconds; passed += GameTime.Step) yield return Wait.Frame;
            if (body.Exists()) EffectProcedure.CreateDisappearEffect(body.Position);
        }

        HeroProcedure.RemoveHero(hero);
    }

    private IEnumerator<Wait> Walk(HeroActor body)
    {
        LevelFeatureDoor doors = room.LvRendering!.GetFeature<LevelFeatureDoor>(LevelFeatureType.Door)!;
        LevelActorAutoDoorManager door = doors.DoorManagers[Game.RandomGenerator.Next() % Doors];
        // Stopped first, so that the hero's own tactics do not steer against the walk.
        body.Tactics.StopTactics();
        HeroProcedure.RemoveHeroFromContainingLevel(body);
        room.AddActor(body, body.HeroData.FoeType, door.MainPositionObject!);
        door.RequestOpenDoor(body);
        // The first leg goes straight through the doorway; path finding takes over only inside the
        // room.
        body.moveControl.SetRunDirectTargetPosition(door.InitPositionObject!.Position);
        yield return Wait.Until(HasStopped);
        door.RequestCloseDoor(body);

        // The request is repeated each frame with the ticket it gave back, until it returns null
        // and the run can be waited for.
        PathFinderTicket? ticket = null;
        while ((ticket = body.moveControl.SetRunTargetPosition(gatePosition, ticket)) is not null) yield return Wait.Frame;
        yield return Wait.Until(HasStopped);

        bool HasStopped() => !body.actorState.IsWalking && !body.actorState.IsRunning;
    }
}
