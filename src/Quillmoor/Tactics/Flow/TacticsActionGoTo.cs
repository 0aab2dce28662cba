/*
 * Jumps to a label in the script. Parse looks the label up once and keeps its index, so an unknown
 * label is logged and yields null before the action can run.
 */
namespace Quillmoor;

public sealed class TacticsActionGoTo(int nextIndex) : TacticsActionBase
{
    public int NextIndex => nextIndex;

    public static TacticsActionGoTo? Parse(IReadOnlyDictionary<string, int> labels, TacticsLexer lexer)
    {
        string label = lexer.NextToken();
        if (labels.TryGetValue(label, out int index)) return new(index);
        LoggerQM.Error($"[Tactics] Failed to find label('{label}'");
        return null;
    }

    public override TacticsReturn Start(TacticsContext context)
    {
        context.Index = nextIndex;
        return TacticsReturn.SetIndex;
    }
}
