/*
 * Builds a new procedure each time, because the countdown lives in it.
 */
namespace Quillmoor;

public sealed class TacticsActionStand : TacticsActionBase
{
    public override TacticsActionProcessor Execute(TacticsContext context) => new(new ActionProcStand());
}
