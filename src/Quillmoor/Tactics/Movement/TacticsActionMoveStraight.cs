/*
 * Reads the distance, then the gait, and hands both to the procedure through the context.
 */
namespace Quillmoor;

public sealed class TacticsActionMoveStraight(int moveUnit, MoveType moveType) : TacticsActionBase
{
    public static TacticsActionMoveStraight Parse(IReadOnlyDictionary<string, int> labels, TacticsLexer lexer) =>
        new(lexer.NextInt(), lexer.NextEnum<MoveType>());

    public override TacticsActionProcessor Execute(TacticsContext context)
    {
        // Both fields must be set before the procedure is built, since its constructor reads them.
        context.moveUnit = moveUnit;
        context.moveType = moveType;
        return new(new ActionProcMoveStraight(context));
    }
}
