/*
 * Heads for the left door by another procedure than MoveToLeftDoor uses, one made for a body that
 * starts out in a doorway.
 */
namespace Quillmoor;

/// <summary>In from the doorway in which the body stands.</summary>
public sealed class TacticsActionMoveToLeftDoorDirect(MoveType moveType) : TacticsActionBase
{
    public static TacticsActionMoveToLeftDoorDirect Parse(IReadOnlyDictionary<string, int> labels, TacticsLexer lexer) =>
        new(lexer.NextEnum<MoveType>());

    public override TacticsActionProcessor Execute(TacticsContext context) =>
        new(new ActionProcMoveToDoorInitFromDoorMainDirect(moveType, ActionProcDoorway.LeftDoor));
}
