/*
 * Runs the owner back to its home: a tick stays Running while the actor is out of place and the
 * run can go on, and otherwise stops the body and succeeds.
 */
namespace Quillmoor;

/// <summary>Runs back to the body's place in the formation.</summary>
public sealed class ActionProcComeback_NoWait : ActionProcBase
{
    /// <summary>
    /// Compared with a squared length, so the body counts as home within about 0.55, the root of
    /// .3.
    /// </summary>
    private const float SqrDistanceAtHome = .3f;

    public static ActionProcComeback_NoWait Instance { get; } = new();

    protected override Return DoTickNormal(TacticsContext context)
    {
        HeroActor actor = context.OwnerActor;
        // Y is zeroed, so a difference in height alone never starts a run.
        if (actor.Home is { } home && ((home.Position - actor.Position) with { Y = 0 }).LengthSquared() >= SqrDistanceAtHome
            && actor.moveControl.HurryStraightTo(home.Position)) return Return.Running;
        // Also reached without a home or when HurryStraightTo returns false, so Success does not
        // prove arrival.
        actor.moveControl.Stop();
        return Return.Success;
    }

    protected override Return DoTickEscapeToSafePositionInterruptHandler(TacticsContext context) => StopActorAndClearInterrupt(context);
}
