/*
 * Picks one destination when the state starts, then hurries there in a straight line, faces the
 * target and stops. A start without a living body, a living target or a grid sets noTargetPos,
 * which makes the first tick fail.
 */
namespace Quillmoor;

/// <summary>A few steps around the target, to either side.</summary>
public sealed class ActionProcChangeAttackPos : ActionProcBase
{
    private const int LeastDegrees = 15, DegreesBelow = 30;

    private bool noTargetPos;

    public Vector3 TargetPosition { get; private set; }

    public override void OnStateStart(TacticsContext context)
    {
        HeroActor actor = context.OwnerActor;
        if (!actor.AmIAlive || !actor.ActionTargetActor.IsLiving() || actor.Grid is not { } grid)
        {
            noTargetPos = true;
            return;
        }

        // Next leaves out its upper bound, so the angle is 15 to 29 degrees; the line below picks
        // the side.
        int degrees = Game.RandomGenerator.Next(LeastDegrees, DegreesBelow);
        if (Game.RandomGenerator.Next() % 2 == 0) degrees = -degrees;
        Vector3 center = actor.ActionTargetActor.Position;
        // Turning the flat offset from the target keeps the distance. A body 4 away shifts by
        // about 1 at 15 degrees and 2 at 29, before walls are considered.
        Vector3 offset = Vector3.Transform((actor.Position - center) with { Y = 0 }, Maths.Rotation(new(0, degrees, 0)));
        TargetPosition = grid.TowardInsideWall(actor.Position, center + offset);
    }

    protected override Return DoTickNormal(TacticsContext context)
    {
        HeroActor actor = context.OwnerActor;
        if (noTargetPos || actor.Grid is not { } grid) return Return.Failure;
        // Arrival means closer than one grid diagonal. Farther off, a false from HurryStraightTo
        // ends the action as a success where the body stands, without the turn to the target.
        if (Vector3.DistanceSquared(actor.Position, TargetPosition) >= grid.SqrDiagonalSize)
            return SucceedWhen(!actor.moveControl.HurryStraightTo(TargetPosition));

        if (actor.ActionTargetActor.IsLiving())
            actor.Owner.Rotation = Maths.Look((actor.ActionTargetActor.Position - TargetPosition) with { Y = 0 }, Vector3.UnitY);
        actor.moveControl.Stop();
        return Return.Success;
    }

    protected override Return DoTickEscapeToSafePositionInterruptHandler(TacticsContext context) => StopActorAndClearInterrupt(context);

    protected override string StatusLine(TacticsContext context) => "ChangeAttackPos";
}
