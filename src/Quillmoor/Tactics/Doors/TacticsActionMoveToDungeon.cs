/*
 * Sends the body to the dungeon door through the same procedure as the other doors, with the
 * script's move type.
 */
namespace Quillmoor;

public sealed class TacticsActionMoveToDungeon(MoveType moveType) : TacticsActionBase
{
    public static TacticsActionMoveToDungeon Parse(IReadOnlyDictionary<string, int> labels, TacticsLexer lexer) => new(lexer.NextEnum<MoveType>());

    public override TacticsActionProcessor Execute(TacticsContext context) => new(new ActionProcMoveToDoor(moveType, ActionProcDoorway.DungeonDoor));
}
