/*
 * Drives a monster from its entrance to the room's other door and then has it destroyed. Each tick
 * handles one state: find the door, walk inside, cross to the other door, go through it, end. A
 * state whose movement is unfinished falls through to Running and is tried again next tick.
 */
namespace Quillmoor;

/// <summary>A monster that has burst in runs across the room, out by the other door, and is gone.</summary>
public sealed class ActionProcDoInnSpawnMonster(int doorIndex) : ActionProcDoorway(MoveType.RUN, doorIndex)
{
    public enum State { InitState, MovingToDoorInit, CrossingRoom, MovingToDoor, Terminate }

    public State CurrentState { get; private set; }

    protected override Return DoTickNormal(TacticsContext context)
    {
        HeroActor actor = context.OwnerActor;
        switch (CurrentState)
        {
            case State.InitState:
                return InitailizeSpawnMonster(actor);
            case State.MovingToDoorInit when ReachByPath(actor, DoorInit):
                // The first door must be released before UseDoor changes the index, since
                // ReleaseDoor acts on the current one. The other index is (0 + 1) % 2 = 1, or (1 +
                // 1) % 2 = 0.
                ReleaseDoor(actor);
                UseDoor(actor.Doors, (DoorIndex + 1) % 2);
                OpenDoor(actor);
                MoveByPath(actor, DoorInit.Position);
                CurrentState = State.CrossingRoom;
                break;

            // Both doors are in the back wall, so the straight line from here to the doorway would lead through that.
            case State.CrossingRoom when ApproachAndCross(actor):
                CurrentState = State.MovingToDoor;
                break;
            case State.MovingToDoor when ReachDirectly(actor, DoorMain):
                OpenDoor(actor);
                CurrentState = State.Terminate;
                break;
            case State.Terminate:
                // The self-destruction is queued before this procedure succeeds, so it is what the
                // body does next.
                context.SetPreemptiveTactics(ClientConstants.Tactics_DestroySelf);
                ReleaseDoor(actor);
                return Return.Success;
        }

        return Return.Running;
    }

    protected override Return DoTickEscapeToSafePositionInterruptHandler(TacticsContext context)
    {
        // Giving up needs no release here: failure leads to OnAbandon, which lets go of the door.
        context.ClearInterrupt();
        return Return.Failure;
    }

    private Return InitailizeSpawnMonster(HeroActor actor)
    {
        if (!UseDoor(actor.Doors, DoorIndex))
        {
            LoggerQM.Log("[ActionProcDoInnSpawnMonster] Failed to door feature from " + actor.ContainingLevel?.Spec.UniqueName);
            return Return.Failure;
        }

        MoveByPath(actor, DoorInit.Position);
        CurrentState = State.MovingToDoorInit;
        return Return.Running;
    }
}
