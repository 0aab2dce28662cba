/*
 * Gives each run a new procedure, since that one remembers its phase.
 */
namespace Quillmoor;

public sealed class TacticsActionTeleportToSafeAttackPos : TacticsActionBase
{
    public override TacticsActionProcessor Execute(TacticsContext context) => new(new ActionProcTeleportToSafeAttackPos());
}
