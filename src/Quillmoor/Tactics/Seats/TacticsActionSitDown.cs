/*
 * Reserves, walks and sits in turn; only the walk is a new object, because it remembers its place.
 */
namespace Quillmoor;

/// <summary>On any free seat.</summary>
public sealed class TacticsActionSitDown : TacticsActionBase
{
    public override TacticsActionProcessor Execute(TacticsContext context) =>
        new(ActionProcInnSearchingForChair.Instance, new ActionProcInnMoveToChair(), ActionProcInnSittingOnChair.Instance);
}
