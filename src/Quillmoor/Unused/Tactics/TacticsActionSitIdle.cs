/*
 * Runs the shared sit idle step, which lasts until the actor's state is no longer idle.
 */
namespace Quillmoor;

public sealed class TacticsActionSitIdle : TacticsActionBase
{
    public override TacticsActionProcessor Execute(TacticsContext context) => new(ActionProcSitIdle.Instance);
}
