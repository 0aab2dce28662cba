/*
 * Takes a body out by a given door: find it, walk to the point before it, then cross straight to
 * the doorway. The door is opened when the crossing begins and released when it ends.
 */
namespace Quillmoor;

/// <summary>Leaves the room, and ends in the doorway.</summary>
public sealed class ActionProcMoveToDoor(MoveType moveType, int doorIndex) : ActionProcDoorway(moveType, doorIndex)
{
    public enum State { SearchingDoor, MovingToDoorInit, MovingToDoorMain }

    public State CurrentState { get; private set; }

    protected override Return DoTickNormal(TacticsContext context)
    {
        HeroActor actor = context.OwnerActor;
        if (CurrentState == State.SearchingDoor) return DoSearchingDoor(actor);
        if (CurrentState == State.MovingToDoorMain) return SucceedWhen(FinishCrossing(actor, DoorMain));
        if (ApproachAndCross(actor)) CurrentState = State.MovingToDoorMain;
        return Return.Running;
    }

    /// <summary>
    /// Before the crossing, a call stops the body and fails the step. Once in the doorway it
    /// finishes the crossing, and the call stays uncleared. Releasing the door in the searching
    /// state does nothing, as none is held yet.
    /// </summary>
    protected override Return DoTickEscapeToSafePositionInterruptHandler(TacticsContext context)
    {
        ReleaseDoor(context.OwnerActor);
        return CurrentState == State.MovingToDoorMain ? DoTickNormal(context) : StopActorAndClearInterrupt(context);
    }

    protected override string StatusLine(TacticsContext context) => $"MoveToDoor:{CurrentState} Dr({DoorIndex}) {MoveType}";

    private Return DoSearchingDoor(HeroActor actor)
    {
        // UseDoor must succeed before DoorInit is read, because that relies on the door having
        // been found.
        if (!UseDoor(actor.Doors, DoorIndex))
        {
            string name = actor.HeroActorSpec.ActorUniqueName;
            LoggerQM.Log(actor.ContainingLevel is { } level
                ? $"MoveToDoor:FailedToFindDoorFeature: from {level.Name} by {name}"
                : $"MoveToDoor:ContainingLevel is null : {name}/{actor.Tactics.TacticsName}");
            return Return.Failure;
        }

        MoveByPath(actor, DoorInit.Position);
        CurrentState = State.MovingToDoorInit;
        return Return.Running;
    }
}
