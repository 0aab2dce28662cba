/*
 * Runs a step that only logs a warning and succeeds.
 */
namespace Quillmoor;

public sealed class TacticsActionTeleportToNearPos : TacticsActionBase
{
    public override TacticsActionProcessor Execute(TacticsContext context) => new(new ActionProcTeleportToNearPos());
}
