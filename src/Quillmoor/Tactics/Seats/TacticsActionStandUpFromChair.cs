/*
 * Makes a new procedure for each run, because that one counts its state.
 */
namespace Quillmoor;

public sealed class TacticsActionStandUpFromChair : TacticsActionBase
{
    public override TacticsActionProcessor Execute(TacticsContext context) => new(new ActionProcInnStandUpFromChair());
}
