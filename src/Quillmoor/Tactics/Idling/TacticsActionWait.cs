/*
 * Reads a time in seconds and builds a new wait on each Execute, since the wait uses up its own
 * copy.
 */
namespace Quillmoor;

public sealed class TacticsActionWait(float waitInS) : TacticsActionBase
{
    public static TacticsActionWait Parse(IReadOnlyDictionary<string, int> labels, TacticsLexer lexer) => new(lexer.NextFloat());

    public override TacticsActionProcessor Execute(TacticsContext context) => new(new ActionProcWait(waitInS));
}
