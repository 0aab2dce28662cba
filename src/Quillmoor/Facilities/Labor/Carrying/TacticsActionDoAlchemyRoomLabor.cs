/*
 * Starts alchemy carrying afresh with a new processor at each Execute.
 */
namespace Quillmoor;

public sealed class TacticsActionDoAlchemyRoomLabor : TacticsActionBase
{
    public override TacticsActionProcessor Execute(TacticsContext context) => new(new ActionProcDoAlchemyRoomLabor());
}
