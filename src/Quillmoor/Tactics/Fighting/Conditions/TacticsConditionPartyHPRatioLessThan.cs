/*
 * Compares the party's joint health with the limit; with nobody living the percentage is null and
 * the condition fails.
 */
namespace Quillmoor;

public sealed class TacticsConditionPartyHPRatioLessThan(int hpLimit) : PartyHPRatioCondition
{
    public static TacticsConditionPartyHPRatioLessThan Parse(TacticsLexer lexer) => new(lexer.NextInt());

    public override TacticsReturn Evaluate(TacticsContext context) => Answer(PartyPercent(context.OwnerActor) < hpLimit);
}
