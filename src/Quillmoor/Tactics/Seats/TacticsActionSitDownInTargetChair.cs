/*
 * Reserves the seat in Start, so a taken one fails before any walk and the script goes on to its
 * next statement. The number counts from 0, as in the search for a free seat.
 */
namespace Quillmoor;

/// <summary>On the seat of this number, which is reserved at once.</summary>
public sealed class TacticsActionSitDownInTargetChair(int chairIndex) : TacticsActionBase
{
    public static TacticsActionSitDownInTargetChair Parse(IReadOnlyDictionary<string, int> labels, TacticsLexer lexer) => new(lexer.NextInt());

    public override TacticsReturn Start(TacticsContext context) =>
        context.OwnerActor.ReserveSeat(chairIndex) ? TacticsReturn.Running : TacticsReturn.Failed;

    public override TacticsActionProcessor Execute(TacticsContext context) =>
        new(new ActionProcInnMoveToChair(), ActionProcInnSittingOnChair.Instance);
}
