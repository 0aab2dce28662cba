namespace Quillmoor;

/// <summary>Counts the skills that the body has used since it last moved.</summary>
public sealed class TacticsConditionAttackCountMoreThan(int checkCount) : TacticsConditionBase
{
    public static TacticsConditionAttackCountMoreThan Parse(TacticsLexer lexer) => new(lexer.NextInt());

    public override TacticsReturn Evaluate(TacticsContext context) => Answer(context.OwnerActor.HeroData.StatAttackCountAtPos > checkCount);
}
