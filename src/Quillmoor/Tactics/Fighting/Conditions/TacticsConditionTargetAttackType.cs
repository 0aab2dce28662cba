/*
 * Compares the target's attack type with the script's; without a target the left side is null,
 * equals no type, and the condition fails.
 */
namespace Quillmoor;

public sealed class TacticsConditionTargetAttackType(ActorAttackType attackType) : TacticsConditionBase
{
    public static TacticsConditionTargetAttackType Parse(TacticsLexer lexer) => new(lexer.NextEnum<ActorAttackType>());

    public override TacticsReturn Evaluate(TacticsContext context) =>
        Answer(context.OwnerActor.ActionTargetActor?.HeroData.HeroSpec.AttackType == attackType);
}
