namespace Quillmoor;

/// <summary>The body has the skill of this name, and can use it now.</summary>
public sealed class TacticsConditionCheckSkillCondition2(string skillName) : TacticsConditionBase
{
    public static TacticsConditionCheckSkillCondition2 Parse(TacticsLexer lexer) => new(lexer.NextToken());

    public override TacticsReturn Evaluate(TacticsContext context) => Answer(context.OwnerActor.HeroData.FindUsableSkill(skillName) is not null);
}
