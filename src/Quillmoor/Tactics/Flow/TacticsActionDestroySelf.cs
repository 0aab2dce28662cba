/*
 * Shares one ActionProcDestroySelf among all runs, as it holds no state.
 */
namespace Quillmoor;

public sealed class TacticsActionDestroySelf : TacticsActionBase
{
    public override TacticsActionProcessor Execute(TacticsContext context) => new(ActionProcDestroySelf.Instance);
}
