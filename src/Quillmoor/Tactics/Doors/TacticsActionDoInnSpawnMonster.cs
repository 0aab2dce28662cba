/*
 * Starts the monster's run from the door index stored on its body.
 */
namespace Quillmoor;

public sealed class TacticsActionDoInnSpawnMonster : TacticsActionBase
{
    public override TacticsActionProcessor Execute(TacticsContext context) => new(new ActionProcDoInnSpawnMonster(context.OwnerActor.DoorIndex));
}
