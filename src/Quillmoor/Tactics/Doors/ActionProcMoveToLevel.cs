/*
 * Moves a body to its reserved level through a chain of states, one step per tick. It walks to a
 * door and out, waits a random moment, is transferred to the target level at one of its doors, and
 * walks in. The door fields of the base class first refer to the old level and, from Enter on, to
 * the new one.
 */
namespace Quillmoor;

/// <summary>Goes to the reserved level. There are no stairs: the body goes out by one door, and a moment later comes in by another.</summary>
public sealed class ActionProcMoveToLevel(TacticsContext context) : ActionProcDoorway(context.moveType, doorIndex: -1)
{
    /// <summary>
    /// With door points 2 apart, a position counts as in the doorway if its distances to both add
    /// up to at most 2.1.
    /// </summary>
    private const float LongestWaitInS = 2, DoorwayLeeway = .1f;

    private float waitTimeInS, waitTimeElapsedInS;

    public enum State { SearchingDoor, MovingToDoorInit, CheckForExit, RandomWaitForEntering, MovingToDoorMain, MovingToNewDoorInit }

    public State CurrentState { get; private set; }

    protected override Return DoTickNormal(TacticsContext context)
    {
        HeroActor actor = context.OwnerActor;
        // Checked every tick, so the move fails as soon as the reservation is gone, whatever the
        // state.
        if (actor.ReservedLevelToMoveIn is not { } target) return Return.Failure;
        switch (CurrentState)
        {
            case State.SearchingDoor:
                return target == actor.ContainingLevel ? Return.Success : DoSearchingDoor(actor);
            case State.MovingToDoorInit when ApproachAndCross(actor):
                CurrentState = State.CheckForExit;
                break;
            case State.CheckForExit when FinishCrossing(actor, DoorMain):
                // NextSingle is below 1, so the wait is from 0 to just under 2; a draw of 0.25
                // gives 0.5.
                waitTimeInS = LongestWaitInS * Game.RandomGenerator.NextSingle();
                CurrentState = State.RandomWaitForEntering;
                break;
            case State.RandomWaitForEntering:
                if (waitTimeElapsedInS < waitTimeInS) waitTimeElapsedInS += GameTime.Step;
                else CurrentState = State.MovingToDoorMain;
                break;
            case State.MovingToDoorMain:
                return Enter(actor, target);
            case State.MovingToNewDoorInit:
                return SucceedWhen(FinishCrossing(actor, DoorInit));
        }

        return Return.Running;
    }

    /// <summary>
    /// Before the doorway a call stops the body. On the way out it fails the step without clearing
    /// the call. From the wait onwards the move is completed, so that the body does not stay
    /// between levels.
    /// </summary>
    protected override Return DoTickEscapeToSafePositionInterruptHandler(TacticsContext context)
    {
        ReleaseDoor(context.OwnerActor);
        return CurrentState switch
        {
            State.SearchingDoor or State.MovingToDoorInit => StopActorAndClearInterrupt(context),
            State.CheckForExit => Return.Failure,
            _ => DoTickNormal(context),
        };
    }

    protected override string StatusLine(TacticsContext context) =>
        $"MoveToLevel:{CurrentState} Dr({DoorIndex}) {MoveType} : {context.OwnerActor.ReservedLevelToMoveIn?.Spec.UniqueName}";

    private Return DoSearchingDoor(HeroActor actor)
    {
        for (int door = LeftDoor; door <= RightDoor; door++)
        {
            // UseDoor comes first because IsInDoorway measures against the door in use. A body
            // already in a doorway skips the walk and goes straight out.
            if (!UseDoor(actor.Doors, door) || !IsInDoorway(actor.Position)) continue;
            Cross(actor, DoorMain);
            CurrentState = State.CheckForExit;
            return Return.Running;
        }

        if (!UseEitherDoor(actor.Doors))
        {
            if (actor.ContainingLevel is { } level) LoggerQM.Log("[MoveToLevel] Failed to door feature from " + level.Spec.UniqueName);
            return Return.Failure;
        }

        MoveByPath(actor, DoorInit.Position);
        CurrentState = State.MovingToDoorInit;
        return Return.Running;
    }

    private Return Enter(HeroActor actor, LevelData target)
    {
        HeroData hero = actor.HeroData;
        // The target may have been removed during the walk or the wait; then the hero's visit
        // ends.
        if (!Game.PlayerData.LevelManager.IsVaildLevelId(target.InstanceID))
        {
            HeroProcedure.EndVisit(hero);
            return Return.Failure;
        }

        // The new door is found before the body leaves its old level, so a failure here changes no
        // level.
        if (!UseEitherDoor(target.LvRendering?.GetFeature<LevelFeatureDoor>(LevelFeatureType.Door)))
        {
            LoggerQM.Log("[MoveToLevel] Failed to door feature from target level : " + target.Spec.UniqueName);
            return Return.Failure;
        }

        // The old level lets go first. DoorMain already means the target's doorway, where the body
        // is placed before it crosses to DoorInit.
        actor.ContainingLevel?.RemoveActor(actor);
        actor.RemoveContainingLevel();
        target.AddActor(actor, hero.FoeType, DoorMain);
        Cross(actor, DoorInit);
        CurrentState = State.MovingToNewDoorInit;
        return Return.Running;
    }

    /// <summary>Between the door's two points, whichever wall it is in.</summary>
    private bool IsInDoorway(Vector3 position) => Vector3.Distance(DoorInit.Position, position) + Vector3.Distance(position, DoorMain.Position)
        <= Vector3.Distance(DoorInit.Position, DoorMain.Position) + DoorwayLeeway;

    private bool UseEitherDoor(LevelFeatureDoor? doors)
    {
        // Next is never negative, so this is 0 or 1. If it is 1 and that door is missing, 1 - 1 =
        // 0 is tried.
        int door = Game.RandomGenerator.Next() % 2;
        return UseDoor(doors, door) || UseDoor(doors, 1 - door);
    }
}
