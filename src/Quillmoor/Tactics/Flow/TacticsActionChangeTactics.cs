namespace Quillmoor;

/// <summary>Goes on with another script; "Default" is the hero's own for the level. A call from outside takes precedence.</summary>
public sealed class TacticsActionChangeTactics(string newTacticsName, bool clearAttachments) : TacticsActionBase
{
    public string NewTacticsName => newTacticsName;

    public bool IsDefault => newTacticsName.Equals("default", StringComparison.OrdinalIgnoreCase);

    public static TacticsActionChangeTactics Parse(IReadOnlyDictionary<string, int> labels, TacticsLexer lexer) =>
        new(lexer.NextToken(), clearAttachments: lexer.HasToken && lexer.NextBool());

    public override TacticsReturn Start(TacticsContext context)
    {
        if (context.interruptFlag != TacticsContext.InterruptFlagType.None) return TacticsReturn.Success;
        if (IsDefault) context.OwnerActor.HeroData.StartTactics();
        else context.StartTactics(newTacticsName, clearAttachments);
        return TacticsReturn.Success;
    }
}
