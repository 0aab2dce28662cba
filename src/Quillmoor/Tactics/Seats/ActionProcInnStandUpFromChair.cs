/*
 * Stands the actor up over several ticks: the first gives the order, the later ones wait for the
 * body, and the last clears the seat. StandUpState belongs to one run, so each run needs a new
 * object.
 */
namespace Quillmoor;

/// <summary>The seat is given up only when the body stands.</summary>
public sealed class ActionProcInnStandUpFromChair : ActionProcBase
{
    public enum State { WaitingSitingEnd, WaitingForStandingUp }

    public State StandUpState { get; private set; }

    protected override Return DoTickNormal(TacticsContext context)
    {
        HeroActor actor = context.OwnerActor;
        // Has must be checked before EventInits is indexed below.
        if (actor.Seats is not { } seats || !seats.Has(actor.SeatIndex)) return Return.Failure;
        if (StandUpState == State.WaitingSitingEnd)
        {
            if (!actor.actorState.IsSat) return Return.Failure;
            actor.moveControl.StandUpFromChairBegin(seats.EventInits[actor.SeatIndex]!.Position);
            StandUpState = State.WaitingForStandingUp;
            return Return.Running;
        }

        if (!actor.actorState.IsStanding) return Return.Running;
        actor.ClearEventStates();
        return Return.Success;
    }

    /// <summary>
    /// Running keeps this procedure the current one, so the actor isn't left half risen with the
    /// seat still taken.
    /// </summary>
    protected override Return DoTickEscapeToSafePositionInterruptHandler(TacticsContext context)
    {
        ClearInterruptAndCarryOn(context);
        return Return.Running;
    }

    protected override string StatusLine(TacticsContext context) => "StandUpFromChair:" + StandUpState;
}
