/*
 * Reads a fusion type and a move type from the script and runs the matching fusion step: left,
 * right, or main for any other type.
 */
namespace Quillmoor;

public sealed class TacticsActionFusion(FusionType fusionType, MoveType moveType) : TacticsActionBase
{
    /// <summary>
    /// Arguments are evaluated from left to right, so the script gives the fusion type first.
    /// </summary>
    public static TacticsActionFusion Parse(IReadOnlyDictionary<string, int> labels, TacticsLexer lexer) =>
        new(lexer.NextEnum<FusionType>(), lexer.NextEnum<MoveType>());

    public override TacticsActionProcessor Execute(TacticsContext context)
    {
        // Must come before the steps are built, since their constructors read moveType from the
        // context.
        context.moveType = moveType;
        return new(fusionType switch
        {
            FusionType.Left => new ActionProcFusionLeft(context),
            FusionType.Right => new ActionProcFusionRight(context),
            _ => (ActionProcBase)new ActionProcFusionMain(context),
        });
    }
}
