/*
 * Gives each run a new procedure, since that one stores its destination.
 */
namespace Quillmoor;

public sealed class TacticsActionChangeAttackPos : TacticsActionBase
{
    public override TacticsActionProcessor Execute(TacticsContext context) => new(new ActionProcChangeAttackPos());
}
