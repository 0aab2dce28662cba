/*
 * Hands out the shared procedure, which keeps no state of its own.
 */
namespace Quillmoor;

public sealed class TacticsActionBattleCry : TacticsActionBase
{
    public override TacticsActionProcessor Execute(TacticsContext context) => new(ActionProcBattleCry.Instance);
}
