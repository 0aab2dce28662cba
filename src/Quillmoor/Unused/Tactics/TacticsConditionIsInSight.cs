/*
 * Fails unless the main camera sees the actor's level, then tests the actor's X against the first
 * two doors, with a margin at each.
 */
namespace Quillmoor;

/// <summary>The player sees the level, and the body stands well between its doors.</summary>
public sealed class TacticsConditionIsInSight : TacticsConditionBase
{
    private const float DoorMargin = 1;

    public override TacticsReturn Evaluate(TacticsContext context)
    {
        HeroActor actor = context.OwnerActor;
        if (actor.ContainingLevel is not { Status.IsMainCamVisible: true }) return TacticsReturn.Failed;
        // With fewer than two doors, or one of the two without a main object, there are no bounds
        // to test, and a visible level is enough.
        if (actor.Doors?.DoorManagers is not [{ MainPositionObject: { } first }, { MainPositionObject: { } second }, ..])
            return TacticsReturn.Success;
        float x = actor.Position.X, one = first.Position.X, other = second.Position.X;
        // The doors may come in either order: with doors at 10 and 2, x must lie strictly between
        // 3 and 9.
        return Answer(x > MathF.Min(one, other) + DoorMargin && x < MathF.Max(one, other) - DoorMargin);
    }
}
