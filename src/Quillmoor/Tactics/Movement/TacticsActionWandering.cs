/*
 * Builds a new procedure each time, since it keeps its destination and path ticket.
 */
namespace Quillmoor;

public sealed class TacticsActionWandering : TacticsActionBase
{
    public override TacticsActionProcessor Execute(TacticsContext context) => new(new ActionProcWandering());
}
