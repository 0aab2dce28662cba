/*
 * Turns the actor as the seat stands, starts the sitting movement once, and then waits in each
 * tick until the actor's state says it is sat. It holds no fields, so the one Instance can be
 * shared.
 */
namespace Quillmoor;

public sealed class ActionProcInnSittingOnChair : ActionProcBase
{
    public static ActionProcInnSittingOnChair Instance { get; } = new();

    public static void SitOn(HeroActor actor, SceneObject seat)
    {
        actor.moveControl.ImmediateRotate(seat.Angles.Y);
        actor.moveControl.SitBegin(seat.Position);
    }

    public override void OnStateStart(TacticsContext context)
    {
        HeroActor actor = context.OwnerActor;
        if (actor.Seats?.EventMains.ElementAtOrDefault(actor.SeatIndex) is { } seat) SitOn(actor, seat);
    }

    protected override Return DoTickNormal(TacticsContext context) => SucceedWhen(context.OwnerActor.actorState.IsSat);

    /// <summary>
    /// An escape interrupt is answered like a normal tick, so it doesn't cut the sitting down
    /// short.
    /// </summary>
    protected override Return DoTickEscapeToSafePositionInterruptHandler(TacticsContext context) => DoTickNormal(context);

    protected override string StatusLine(TacticsContext context) => "SittingOnChair:" + context.OwnerActor.actorState.DevGetStateString();
}
