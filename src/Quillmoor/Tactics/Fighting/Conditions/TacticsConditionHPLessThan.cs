/*
 * Compares health, cut to a whole percent, with the limit: 59 of 200 becomes 29 and passes a limit
 * of 30, 60 of 200 does not.
 */
namespace Quillmoor;

/// <param name="hpLimit">In percent.</param>
public sealed class TacticsConditionHPLessThan(int hpLimit) : TacticsConditionBase
{
    public static TacticsConditionHPLessThan Parse(TacticsLexer lexer) => new(lexer.NextInt());

    public override TacticsReturn Evaluate(TacticsContext context)
    {
        ActorParameter stats = context.OwnerActor.HeroData.Parameters;
        return Answer((int)(stats.CurHP * 100f / stats.MaxHP(heroOnly: false)) < hpLimit);
    }
}
