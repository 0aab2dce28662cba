/*
 * Calls FreeLine on the owner in Start and reports SuccNext, building no processor.
 */
namespace Quillmoor;

public sealed class TacticsActionFreeLine : TacticsActionBase
{
    public override TacticsReturn Start(TacticsContext context)
    {
        context.OwnerActor.FreeLine();
        return TacticsReturn.SuccNext;
    }
}
