/*
 * Begins the drinking motion and succeeds once the actor is no longer drinking.
 */
namespace Quillmoor;

public sealed class ActionProcDrinking : ActionProcBase
{
    /// <summary>
    /// One instance serves all runs, so it must hold no state of a body; progress is read from the
    /// actor.
    /// </summary>
    public static ActionProcDrinking Instance { get; } = new();

    public override void OnStateStart(TacticsContext context) => context.OwnerActor.actionControl.DrinkingMotionBegin();

    protected override Return DoTickNormal(TacticsContext context) => SucceedWhen(!context.OwnerActor.actorState.IsDrinking);

    protected override Return DoTickEscapeToSafePositionInterruptHandler(TacticsContext context) => ClearInterruptAndCarryOn(context);

    protected override string StatusLine(TacticsContext context) => "Drinking:" + context.OwnerActor.actorState.DevGetStateString();
}
