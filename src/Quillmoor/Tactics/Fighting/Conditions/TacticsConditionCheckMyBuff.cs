/*
 * Asks about the body itself, through BuffCondition's search of both the buffs and the debuffs.
 */
namespace Quillmoor;

public sealed class TacticsConditionCheckMyBuff(string buffName) : BuffCondition(buffName)
{
    public static TacticsConditionCheckMyBuff Parse(TacticsLexer lexer) => new(lexer.NextToken());

    public override TacticsReturn Evaluate(TacticsContext context) => IsOn(context.OwnerActor);
}
