/*
 * Sends the body to a level, at a walk unless the script names another move type.
 */
namespace Quillmoor;

public sealed class TacticsActionMoveToLevel(MoveType moveType) : TacticsActionBase
{
    public static TacticsActionMoveToLevel Parse(IReadOnlyDictionary<string, int> labels, TacticsLexer lexer) =>
        new(lexer.HasToken ? lexer.NextEnum<MoveType>() : MoveType.WALK);

    public override TacticsActionProcessor Execute(TacticsContext context)
    {
        // The procedure is handed only the context, so the move type travels in it.
        context.moveType = moveType;
        return new(new ActionProcMoveToLevel(context));
    }
}
