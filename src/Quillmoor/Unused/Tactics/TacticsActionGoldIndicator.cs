/*
 * Passes a gold range from the script to a step that ends on its first tick.
 */
namespace Quillmoor;

/// <summary>Reads its two amounts and shows nothing.</summary>
public sealed class TacticsActionGoldIndicator(int minGold, int maxGold) : TacticsActionBase
{
    /// <summary>
    /// The minimum is read first, then the maximum.
    /// </summary>
    public static TacticsActionGoldIndicator Parse(IReadOnlyDictionary<string, int> labels, TacticsLexer lexer) =>
        new(lexer.NextInt(), lexer.NextInt());

    public override TacticsActionProcessor Execute(TacticsContext context) => new(new ActionProcGoldIndicator(minGold, maxGold));
}
