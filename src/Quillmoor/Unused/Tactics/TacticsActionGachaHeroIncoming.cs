/*
 * Builds a running entry for the right door, followed by the shared battle cry step.
 */
namespace Quillmoor;

public sealed class TacticsActionGachaHeroIncoming : TacticsActionBase
{
    public override TacticsActionProcessor Execute(TacticsContext context) =>
        new(new ActionProcGachaHeroIncoming(MoveType.RUN, ActionProcDoorway.RightDoor), ActionProcBattleCry.Instance);
}
