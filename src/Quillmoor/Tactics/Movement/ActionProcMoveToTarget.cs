namespace Quillmoor;

/// <summary>Follows the body's target until the selected skill reaches it.</summary>
public sealed class ActionProcMoveToTarget : ActionProcBase
{
    public static ActionProcMoveToTarget Instance { get; } = new();

    protected override Return DoTickNormal(TacticsContext context)
    {
        HeroActor actor = context.OwnerActor;
        if (!actor.AmIAlive) return Return.Failure;
        if (actor.Is(LimitedAction.Move)) return Return.Success;
        if (actor.ActionTargetActor is not { AmIAlive: true } target || !target.Exists()) return Return.Failure;
        if (context.SelectedSkill is not { } skill || actor.Scenery?.BoxConnector.PropMatrix is not { } grid) return Return.Failure;

        float lacking = HeroProcedure.GetDistanceLackingToTargetEnemy(actor, target, skill.SkillDistance);
        if (lacking < grid.DiagonalSize)
        {
            actor.moveControl.ImmediateRotateAndStop(target.Position);
            return Return.Success;
        }

        Vector3 destination = grid.GetUnitCenterPosition(actor.Position + Maths.Unit(target.Position - actor.Position) * lacking);

        // Asking for the gait again would make a new state in every frame.
        if (actor.moveControl.isMoving && actor.actorState.IsRunning == ActorStateProcedure.IsRunnable(actor))
            actor.moveControl.SetDirectTargetPosition(destination);
        else if (ActorStateProcedure.IsRunnable(actor)) actor.moveControl.SetRunDirectTargetPosition(destination);
        else if (ActorStateProcedure.IsWalkable(actor)) actor.moveControl.SetWalkDirectTargetPosition(destination);
        else return Return.Success;
        return Return.Running;
    }

    protected override Return DoTickEscapeToSafePositionInterruptHandler(TacticsContext context) => StopActorAndClearInterrupt(context);

    protected override string StatusLine(TacticsContext context) => "MoveToTarget:#" + context.OwnerActor.ActionTargetActor?.HeroData.InstanceID;
}
