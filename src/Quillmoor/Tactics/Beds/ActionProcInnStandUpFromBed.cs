/*
 * Gets a sleeping body up in two stages: one tick starts the movement, and later ticks wait until
 * the body stands.
 */
namespace Quillmoor;

public sealed class ActionProcInnStandUpFromBed : ActionProcBase
{
    public enum State { WaitingSleepEnd, WaitingForStandingUp }

    public State StandUpState { get; private set; }

    protected override Return DoTickNormal(TacticsContext context)
    {
        HeroActor actor = context.OwnerActor;
        if (StandUpState == State.WaitingForStandingUp) return SucceedWhen(actor.actorState.IsStanding);
        // A body that is not asleep has no bed to get up from.
        if (!actor.Status.IsSleeping) return Return.Failure;
        actor.actionControl.StandUpFromBedBegin();
        StandUpState = State.WaitingForStandingUp;
        return Return.Running;
    }

    protected override Return DoTickEscapeToSafePositionInterruptHandler(TacticsContext context)
    {
        // The tick's result is dropped, so the outcome is reported by a later, uninterrupted tick.
        ClearInterruptAndCarryOn(context);
        return Return.Running;
    }

    protected override string StatusLine(TacticsContext context) => "StandUpFromBed:" + StandUpState;
}
