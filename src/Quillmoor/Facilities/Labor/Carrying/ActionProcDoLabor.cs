/*
 * Moves a worker through a loop, one state at a time per tick: out of the door, take a box, back
 * in, to its place, drop the box, rest. OnStateStart has to claim a door first, as the ticks fail
 * without one. Outside, the worker may hand over to a waiting member through the party's
 * ChangeHero. A worker that loses its party or is told to escape stops at once inside the room,
 * but from outside it first runs on until it is back in.
 */
namespace Quillmoor;

/// <summary>A worker carries boxes from outside its door to its place in the room, until it hands over or is let go.</summary>
public abstract class ActionProcDoLabor(NotificationEffectType notification) : ActionProcDoorway(MoveType.WALK, LeftDoor)
{
    private const int RestTicks = 30;
    /// <summary>
    /// Drawn on each arrival outside at a speed of at most 1: a draw of .3 hands over, .7 fetches
    /// another box.
    /// </summary>
    private const float HandOverChance = .5f;

    /// <summary>
    /// Zero means that the box is still to be dropped; it is back at zero when the rest ends, ready
    /// for the next round.
    /// </summary>
    private int waitTickCount;

    public enum State
    {
        SearchDoorToOut,
        /// <summary>
        /// DoorInit is the point on the room's side of the door, DoorMain the one outside.
        /// </summary>
        MovingToDoorInit,
        MovingToDoorMain,
        HoldBox,
        MovingBackToDoorInit,
        MovingBackToLine,
        DropBox,
        TerminateWork,
    }

    /// <summary>
    /// Starts outside the door, so the first tick takes a box and sends the worker in.
    /// </summary>
    public State CurrentState { get; private set; } = State.HoldBox;

    protected override bool IsCarrying => CurrentState is State.MovingBackToDoorInit or State.MovingBackToLine;

    /// <summary>Who is let go out there comes back in first.</summary>
    private bool IsOutside => CurrentState is State.MovingToDoorMain or State.HoldBox or State.MovingBackToDoorInit or State.TerminateWork;

    public override void OnStateStart(TacticsContext context)
    {
        HeroActor actor = context.OwnerActor;
        NotificationEffectManager signs = actor.InnHeadEvent.NotificationEffectManager;
        // A sign that is already there is kept, so starting again does not add a second.
        if (signs.Items.Count == 0) signs.Create(notification);
        if (!UseDoor(actor.Doors, actor.HeroData.WorkingDungeonPartyInfo.WorkingDoorIndex))
            LoggerQM.Log($"[{GetType().Name}] Failed to door feature from {actor.ContainingLevel?.Spec.UniqueName}");
    }

    protected abstract void TakeBox(HeroActor actor);

    protected override Return DoTickNormal(TacticsContext context)
    {
        HeroActor actor = context.OwnerActor;
        if (!HasDoor) return Return.Failure;
        // Checked before the states, so a worker let go inside stops at its next tick, whatever it
        // was doing.
        if (!actor.IsInWorkingParty && !IsOutside)
        {
            StopWork(actor);
            return Return.Success;
        }

        // The conditions after "when" also do the walking, so they must run each tick. Until one
        // reports arrival, no case matches and the state stays.
        switch (CurrentState)
        {
            case State.SearchDoorToOut: CurrentState = State.MovingToDoorInit; break;
            case State.MovingToDoorInit when ApproachAndCross(actor): CurrentState = State.MovingToDoorMain; break;
            case State.MovingToDoorMain when ReachDirectly(actor, DoorMain): DecideOnNextBox(actor); break;
            case State.HoldBox: DoHoldingBox(actor); break;
            case State.MovingBackToDoorInit when FinishCrossing(actor, DoorInit): CurrentState = State.MovingBackToLine; break;
            case State.MovingBackToLine: return DoMovingBackToLine(actor);
            case State.DropBox: DoDropingBox(actor); break;
            case State.TerminateWork: return DoTerminateWork(actor);
        }

        return Return.Running;
    }

    protected override Return DoTickEscapeToSafePositionInterruptHandler(TacticsContext context)
    {
        // The interrupt stays set while the worker is outside, and is cleared only once the work
        // has been stopped.
        if (HasDoor && IsOutside) return DoTickNormal(context);

        StopWork(context.OwnerActor);
        context.ClearInterrupt();
        return Return.Failure;
    }

    protected override string StatusLine(TacticsContext context) => $"Labor:{CurrentState} Dr({DoorIndex})";

    /// <summary>A boosted worker never tires.</summary>
    private void DecideOnNextBox(HeroActor actor) =>
        CurrentState = actor.CurrentActorSpeed <= 1 && Game.RandomGenerator.NextSingle() <= HandOverChance ? State.TerminateWork : State.HoldBox;

    private void DoHoldingBox(HeroActor actor)
    {
        TakeBox(actor);
        CurrentState = State.MovingBackToDoorInit;
        Cross(actor, DoorInit);
    }

    /// <summary>Guests queue at the same places, so one may have come free since the worker was brought in.</summary>
    private Return DoMovingBackToLine(HeroActor actor)
    {
        // Without a free place the action fails rather than waits.
        if (actor.Line is null && !actor.ReserveLine())
        {
            LoggerQM.Log($"[{GetType().Name}] Failed to find line.");
            return Return.Failure;
        }

        if (!ReachByPath(actor, actor.Line!)) return Return.Running;

        actor.moveControl.ImmediateRotate(actor.Line!.Angles.Y);
        CurrentState = State.DropBox;
        return Return.Running;
    }

    private void DoDropingBox(HeroActor actor)
    {
        // The first tick drops the box and sets 30; the next 30 count down, and the last of them
        // starts a new round.
        if (waitTickCount == 0)
        {
            actor.DestroyHoldingProp();
            waitTickCount = RestTicks;
        }
        else if (--waitTickCount == 0)
        {
            CurrentState = State.SearchDoorToOut;
        }
    }

    private Return DoTerminateWork(HeroActor actor)
    {
        // Set before the party is looked at: a worker without one carries a last box in, and is
        // let go once it is inside.
        CurrentState = State.HoldBox;
        if (actor.HeroData.WorkingDungeonPartyInfo.workingParty is not { } party) return Return.Running;

        // Freed before ChangeHero, which brings the replacement in by the same door index.
        ReleaseDoor(actor);
        Game.ActorController.Run(party.ChangeHero(actor));
        return Return.Success;
    }

    /// <summary>
    /// May come at any point inside, so the box is destroyed here too and not left in the worker's
    /// hands.
    /// </summary>
    private void StopWork(HeroActor actor)
    {
        WithdrawTicket();
        actor.moveControl.Stop();
        actor.DestroyHoldingProp();
    }
}
