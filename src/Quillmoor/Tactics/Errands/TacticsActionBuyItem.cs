/*
 * Hands each purchase to a new ActionProcBuyItem, which keeps its own waiting state.
 */
namespace Quillmoor;

public sealed class TacticsActionBuyItem : TacticsActionBase
{
    public override TacticsActionProcessor Execute(TacticsContext context) => new(new ActionProcBuyItem());
}
