/*
 * Works out on each tick how far the actor is from the skill's reach and steers straight for that
 * point, so a moving target is followed. It keeps no state, which lets one instance serve all
 * runs.
 */
namespace Quillmoor;

/// <summary>Follows the body's target until the selected skill reaches it.</summary>
public sealed class ActionProcMoveToTarget : ActionProcBase
{
    public static ActionProcMoveToTarget Instance { get; } = new();

    protected override Return DoTickNormal(TacticsContext context)
    {
        HeroActor actor = context.OwnerActor;
        if (!actor.AmIAlive) return Return.Failure;
        // A body that may not move succeeds at once, even when the target is out of reach.
        if (actor.Is(LimitedAction.Move)) return Return.Success;
        if (actor.ActionTargetActor is not { AmIAlive: true } target || !target.Exists()) return Return.Failure;
        if (context.SelectedSkill is not { } skill || actor.Grid is not { } grid) return Return.Failure;

        float lacking = HeroProcedure.GetDistanceLackingToTargetEnemy(actor, target, skill.SkillDistance);
        // A remainder below the grid's diagonal counts as in reach, and so does a negative one.
        if (lacking < grid.DiagonalSize)
        {
            actor.moveControl.ImmediateRotateAndStop(target.Position);
            return Return.Success;
        }

        // Aims only as far as is lacking: with 7 lacking, the point lies 7 along the line to the
        // target, before it is moved to a unit's centre.
        Vector3 destination = grid.GetUnitCenterPosition(actor.Position + Maths.Unit(target.Position - actor.Position) * lacking);

        return SucceedWhen(!actor.moveControl.HurryStraightTo(destination));
    }

    protected override Return DoTickEscapeToSafePositionInterruptHandler(TacticsContext context) => StopActorAndClearInterrupt(context);

    protected override string StatusLine(TacticsContext context) => "MoveToTarget:#" + context.OwnerActor.ActionTargetActor?.HeroData.InstanceID;
}
