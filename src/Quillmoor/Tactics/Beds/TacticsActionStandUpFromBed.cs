/*
 * Gets the body up, with a new procedure each time because that keeps state.
 */
namespace Quillmoor;

public sealed class TacticsActionStandUpFromBed : TacticsActionBase
{
    public override TacticsActionProcessor Execute(TacticsContext context) => new(new ActionProcInnStandUpFromBed());
}
