/*
 * Starts only in a game room with an empty seat. ActionProcPlayGame books it later and can still
 * fail; standing up is the second step.
 */
namespace Quillmoor;

public sealed class TacticsActionPlayGame : TacticsActionBase
{
    public override TacticsReturn Start(TacticsContext context) =>
        context.OwnerActor.ContainingLevel is { Spec.Type: LevelType.GameRoom } room && Game.GameRoomManager.IsExistEmptySit(room)
            ? TacticsReturn.Running
            : TacticsReturn.Failed;

    public override TacticsActionProcessor Execute(TacticsContext context) => new(new ActionProcPlayGame(), new ActionProcInnStandUpFromChair());
}
