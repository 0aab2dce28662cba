namespace Quillmoor;

/// <summary>Sends the body back to its place in the formation, and goes on with the script meanwhile.</summary>
public sealed class TacticsActionComeback_NoWait : TacticsActionBase
{
    private const float SqrDistanceAtHome = .04f;

    public override TacticsReturn Start(TacticsContext context)
    {
        HeroActor actor = context.OwnerActor;
        if (actor.Home is not { } home) return TacticsReturn.SuccNext;
        if (Vector3.DistanceSquared(actor.Position, home.Position) > SqrDistanceAtHome) actor.moveControl.HurryStraightTo(home.Position);
        else actor.Owner.Rotation = home.Rotation;
        return TacticsReturn.SuccNext;
    }
}
