/*
 * Answers each call with a new processor holding a single new ActionProcTraining.
 */
namespace Quillmoor;

public sealed class TacticsActionTraining : TacticsActionBase
{
    public override TacticsActionProcessor Execute(TacticsContext context) => new(new ActionProcTraining());
}
