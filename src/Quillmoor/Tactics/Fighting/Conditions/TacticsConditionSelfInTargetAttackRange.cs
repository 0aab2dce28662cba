namespace Quillmoor;

/// <summary>Whether the target's plain attack reaches the body. Fails either way without a living target.</summary>
public sealed class TacticsConditionSelfInTargetAttackRange(bool checkValue) : TacticsConditionBase
{
    public static TacticsConditionSelfInTargetAttackRange Parse(TacticsLexer lexer) => new(lexer.NextBool());

    public override TacticsReturn Evaluate(TacticsContext context)
    {
        HeroActor? target = context.OwnerActor.ActionTargetActor;
        if (!target.IsLiving()) return TacticsReturn.Failed;
        bool isReached = target.HeroData.FindUsableSkill(SkillType.Base) is { } skill
            && SkillRangeProcedure.IsTargetInSkillRange(target, context.OwnerActor, skill);
        return Answer(isReached == checkValue);
    }
}
