namespace Quillmoor;

/// <summary>A skill of this type can be used now.</summary>
public sealed class TacticsConditionCheckSkillCondition(SkillType skillType) : TacticsConditionBase
{
    public static TacticsConditionCheckSkillCondition Parse(TacticsLexer lexer) => new(lexer.NextEnum<SkillType>());

    public override TacticsReturn Evaluate(TacticsContext context) => Answer(context.OwnerActor.HeroData.FindUsableSkill(skillType) is not null);
}
