/*
 * Begins the idle motion and succeeds on the first tick that finds the actor no longer idle.
 */
namespace Quillmoor;

public sealed class ActionProcIdle : ActionProcBase
{
    /// <summary>
    /// Shared between runs, so it must keep no fields.
    /// </summary>
    public static ActionProcIdle Instance { get; } = new();

    public override void OnStateStart(TacticsContext context) => context.OwnerActor.actionControl.IdleMotionBegin();

    protected override Return DoTickNormal(TacticsContext context) => SucceedWhen(!context.OwnerActor.actorState.IsIdle);

    protected override string StatusLine(TacticsContext context) => "Idle:" + context.OwnerActor.actorState.DevGetStateString();
}
