/*
 * Reads the hero's part, then the gait, and builds a new procedure for that half of the pair.
 */
namespace Quillmoor;

public sealed class TacticsActionGenuineFusion(FusionType fusionType, MoveType moveType) : TacticsActionBase
{
    public static TacticsActionGenuineFusion Parse(IReadOnlyDictionary<string, int> labels, TacticsLexer lexer) =>
        new(lexer.NextEnum<FusionType>(), lexer.NextEnum<MoveType>());

    public override TacticsActionProcessor Execute(TacticsContext context)
    {
        // Must come first, since the procedure's constructor takes the gait from the context.
        context.moveType = moveType;
        return new(new ActionProcGenuineFusion(context, fusionType));
    }
}
