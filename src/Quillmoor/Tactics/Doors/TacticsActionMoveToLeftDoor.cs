/*
 * Sends the body to the left door, a fixed goal, so the script gives only the move type.
 */
namespace Quillmoor;

public sealed class TacticsActionMoveToLeftDoor(MoveType moveType) : TacticsActionBase
{
    public static TacticsActionMoveToLeftDoor Parse(IReadOnlyDictionary<string, int> labels, TacticsLexer lexer) => new(lexer.NextEnum<MoveType>());

    public override TacticsActionProcessor Execute(TacticsContext context) => new(new ActionProcMoveToDoor(moveType, ActionProcDoorway.LeftDoor));
}
