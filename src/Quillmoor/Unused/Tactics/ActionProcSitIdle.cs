/*
 * Starts the sit idle motion once when the state starts, then looks at the actor's state on each
 * tick and succeeds when it is no longer idle.
 */
namespace Quillmoor;

/// <summary>Lays the idle gesture over whatever the body does.</summary>
public sealed class ActionProcSitIdle : ActionProcBase
{
    /// <summary>
    /// One instance can serve many actors, since the step has no fields and takes all it needs from
    /// the context.
    /// </summary>
    public static ActionProcSitIdle Instance { get; } = new();

    public override void OnStateStart(TacticsContext context) => context.OwnerActor.actionControl.SitIdleMotionBegin();

    protected override Return DoTickNormal(TacticsContext context) => SucceedWhen(!context.OwnerActor.actorState.IsIdle);

    protected override Return DoTickEscapeToSafePositionInterruptHandler(TacticsContext context) => ClearInterruptAndCarryOn(context);

    protected override string StatusLine(TacticsContext context) => "SitIdle:" + context.OwnerActor.actorState.DevGetStateString();
}
