namespace Quillmoor;

/// <summary>Counts the skills that the body has used since it last moved.</summary>
public sealed class TacticsConditionAttackCountLessThan(int checkCount) : TacticsConditionBase
{
    public static TacticsConditionAttackCountLessThan Parse(TacticsLexer lexer) => new(lexer.NextInt());

    public override TacticsReturn Evaluate(TacticsContext context) => Answer(context.OwnerActor.HeroData.StatAttackCountAtPos < checkCount);
}
