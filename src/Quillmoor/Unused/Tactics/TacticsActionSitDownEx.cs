namespace Quillmoor;

/// <summary>On the seat of this number, if it is free in the next frame.</summary>
public sealed class TacticsActionSitDownEx(int chairIndex) : TacticsActionBase
{
    public static TacticsActionSitDownEx Parse(IReadOnlyDictionary<string, int> labels, TacticsLexer lexer) => new(lexer.NextInt());

    public override TacticsActionProcessor Execute(TacticsContext context) =>
        new(new ActionProcInnSearchingForChairEx(chairIndex), new ActionProcInnMoveToChair(), ActionProcInnSittingOnChair.Instance);
}
