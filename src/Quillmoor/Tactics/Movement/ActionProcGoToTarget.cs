namespace Quillmoor;

/// <summary>Goes by a path until the body is near an object.</summary>
/// <param name="doRotate">Takes the object's direction on arrival.</param>
/// <param name="maxDistance">Squared, along the floor.</param>
/// <param name="ignoreInterrupt">Stays in the action when the body is called away.</param>
public sealed class ActionProcGoToTarget(SceneObject targetObject, MoveType moveType, bool doRotate, float maxDistance, bool ignoreInterrupt)
    : ActionProcMoving(moveType)
{
    public enum State { Find, Move }

    public State CurrentState { get; private set; }

    /// <summary>To within one unit.</summary>
    public static ActionProcGoToTarget WalkUpTo(SceneObject target) =>
        new(target, MoveType.WALK, doRotate: true, maxDistance: 1, ignoreInterrupt: false);

    protected override Return DoTickNormal(TacticsContext context)
    {
        HeroActor actor = context.OwnerActor;
        Vector3 way = (targetObject.Position - actor.Position) with { Y = 0 };
        if (CurrentState == State.Move && (way.LengthSquared() <= maxDistance || Maths.Same(way, default)))
        {
            WithdrawTicket();
            if (doRotate) actor.moveControl.ImmediateRotateAndStop(targetObject.Angles.Y);
            else actor.moveControl.Stop();
            return Return.Success;
        }

        // Standing includes waiting for a path, and having been stopped on the way.
        if (CurrentState == State.Find || actor.actorState.IsStanding) MoveByPath(actor, targetObject.Position);
        CurrentState = State.Move;
        return Return.Running;
    }

    protected override Return DoTickEscapeToSafePositionInterruptHandler(TacticsContext context)
    {
        if (ignoreInterrupt) return Return.Running;
        context.ClearInterrupt();
        return Return.Failure;
    }
}
