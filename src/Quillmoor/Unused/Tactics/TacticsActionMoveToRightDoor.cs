/*
 * Sends the actor to the right door with the move type that the script names; the door is fixed
 * here, so the script gives no index.
 */
namespace Quillmoor;

public sealed class TacticsActionMoveToRightDoor(MoveType moveType) : TacticsActionBase
{
    public static TacticsActionMoveToRightDoor Parse(IReadOnlyDictionary<string, int> labels, TacticsLexer lexer) => new(lexer.NextEnum<MoveType>());

    public override TacticsActionProcessor Execute(TacticsContext context) => new(new ActionProcMoveToDoor(moveType, ActionProcDoorway.RightDoor));
}
