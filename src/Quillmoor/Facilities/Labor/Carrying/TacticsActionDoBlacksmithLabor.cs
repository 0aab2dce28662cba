/*
 * Starts blacksmith carrying afresh with a new processor at each Execute.
 */
namespace Quillmoor;

public sealed class TacticsActionDoBlacksmithLabor : TacticsActionBase
{
    public override TacticsActionProcessor Execute(TacticsContext context) => new(new ActionProcDoBlacksmithLabor());
}
