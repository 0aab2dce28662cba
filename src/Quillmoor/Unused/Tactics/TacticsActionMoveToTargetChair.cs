/*
 * Start fails unless the actor has seats and the numbered one is free; Execute then builds the
 * walk to it. Nothing is reserved, so the seat can be taken on the way.
 */
namespace Quillmoor;

/// <summary>Walks up to a free seat without taking it.</summary>
public sealed class TacticsActionMoveToTargetChair(int chairIndex) : TacticsActionBase
{
    public static TacticsActionMoveToTargetChair Parse(IReadOnlyDictionary<string, int> labels, TacticsLexer lexer) => new(lexer.NextInt());

    public override TacticsReturn Start(TacticsContext context) =>
        context.OwnerActor.Seats is { } seats && seats.IsFree(chairIndex) ? TacticsReturn.Running : TacticsReturn.Failed;

    /// <summary>
    /// The ! marks rely on the check in Start; an actor without seats would throw here.
    /// </summary>
    public override TacticsActionProcessor Execute(TacticsContext context) =>
        new(ActionProcGoToTarget.WalkUpTo(context.OwnerActor.Seats!.EventInits[chairIndex]!));
}
