/*
 * Sets one target on the first tick and afterwards only waits for the body to stand. Distance and
 * gait are taken from the context on construction.
 */
namespace Quillmoor;

/// <summary>So many units the way the body faces; a negative number aims behind it.</summary>
public sealed class ActionProcMoveStraight(TacticsContext context) : ActionProcMoving(context.moveType)
{
    /// <summary>
    /// Copied, because the context's field is overwritten when another such action starts.
    /// </summary>
    private readonly int moveUnit = context.moveUnit;

    public enum State { SetTarget, Move }

    public State CurrentState { get; private set; }

    protected override Return DoTickNormal(TacticsContext context)
    {
        HeroActor actor = context.OwnerActor;
        // Standing is the only test, so a body stopped short of the target also ends with success.
        if (CurrentState == State.Move) return SucceedWhen(actor.actorState.IsStanding);
        MoveDirectly(actor, actor.Position + actor.Forward * moveUnit, isHeightDifferent: false);
        CurrentState = State.Move;
        return Return.Running;
    }

    protected override string StatusLine(TacticsContext context) => "MoveStraight:" + CurrentState;
}
