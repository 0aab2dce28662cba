/*
 * Turns and stops the body, starts the cry and succeeds once the actor is no longer crying. Being
 * called away does not cut it short: the interrupt is cleared and the cry goes on.
 */
namespace Quillmoor;

/// <summary>Turns to the player and cheers, to the end.</summary>
public sealed class ActionProcBattleCry : ActionProcBase
{
    private const float FacingThePlayer = 180;

    /// <summary>
    /// Shared between runs, so whatever belongs to one body has to stay on its actor.
    /// </summary>
    public static ActionProcBattleCry Instance { get; } = new();

    public override void OnStateStart(TacticsContext context)
    {
        context.OwnerActor.moveControl.ImmediateRotateAndStop(FacingThePlayer);
        context.OwnerActor.actionControl.BattleCry();
    }

    protected override Return DoTickNormal(TacticsContext context) => SucceedWhen(!context.OwnerActor.actorState.IsBattleCrying);

    protected override Return DoTickEscapeToSafePositionInterruptHandler(TacticsContext context) => ClearInterruptAndCarryOn(context);

    protected override string StatusLine(TacticsContext context) => "BattleCry:" + context.OwnerActor.actorState.DevGetStateString();
}
