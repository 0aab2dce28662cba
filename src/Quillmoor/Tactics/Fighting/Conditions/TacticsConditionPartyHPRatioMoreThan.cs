/*
 * Not the exact opposite of PartyHPRatioLessThan: both fail at equality, and both fail when nobody
 * in the party lives.
 */
namespace Quillmoor;

public sealed class TacticsConditionPartyHPRatioMoreThan(int hpLimit) : PartyHPRatioCondition
{
    public static TacticsConditionPartyHPRatioMoreThan Parse(TacticsLexer lexer) => new(lexer.NextInt());

    public override TacticsReturn Evaluate(TacticsContext context) => Answer(PartyPercent(context.OwnerActor) > hpLimit);
}
