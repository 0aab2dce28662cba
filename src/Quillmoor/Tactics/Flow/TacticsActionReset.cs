/*
 * Reports Success at once, without touching the index or the body.
 */
namespace Quillmoor;

public sealed class TacticsActionReset : TacticsActionBase
{
    public override TacticsReturn Start(TacticsContext context) => TacticsReturn.Success;
}
