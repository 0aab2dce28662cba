/*
 * Asks whether the buff named in the script is on the actor's current action target, not on the
 * actor itself.
 */
namespace Quillmoor;

public sealed class TacticsConditionCheckTargetBuff(string buffName) : BuffCondition(buffName)
{
    public static TacticsConditionCheckTargetBuff Parse(TacticsLexer lexer) => new(lexer.NextToken());

    public override TacticsReturn Evaluate(TacticsContext context) => IsOn(context.OwnerActor.ActionTargetActor);
}
