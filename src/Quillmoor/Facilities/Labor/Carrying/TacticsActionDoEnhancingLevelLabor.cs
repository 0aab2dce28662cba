/*
 * Starts level enhancing afresh with a new processor at each Execute.
 */
namespace Quillmoor;

public sealed class TacticsActionDoEnhancingLevelLabor : TacticsActionBase
{
    public override TacticsActionProcessor Execute(TacticsContext context) => new(new ActionProcDoEnhancingLevelLabor());
}
