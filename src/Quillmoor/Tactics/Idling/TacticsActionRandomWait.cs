/*
 * Reads two bounds and builds a new wait on each Execute, so the length is drawn afresh.
 */
namespace Quillmoor;

public sealed class TacticsActionRandomWait(float waitInS0, float waitInS1) : TacticsActionBase
{
    public static TacticsActionRandomWait Parse(IReadOnlyDictionary<string, int> labels, TacticsLexer lexer)
    {
        float first = lexer.NextFloat(), second = lexer.NextFloat();
        // The script may give the bounds in either order: 5 and 2 are kept as 2 and 5.
        return new(MathF.Min(first, second), MathF.Max(first, second));
    }

    public override TacticsActionProcessor Execute(TacticsContext context) => new(new ActionProcRandomWait(waitInS0, waitInS1));
}
