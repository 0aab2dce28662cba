/*
 * Reads a time in seconds and builds a new stay on each Execute, since the procedure keeps its
 * elapsed time.
 */
namespace Quillmoor;

public sealed class TacticsActionStay(float timeInS) : TacticsActionBase
{
    public static TacticsActionStay Parse(IReadOnlyDictionary<string, int> labels, TacticsLexer lexer) => new(lexer.NextFloat());

    public override TacticsActionProcessor Execute(TacticsContext context) => new(new ActionProcStay(timeInS));
}
