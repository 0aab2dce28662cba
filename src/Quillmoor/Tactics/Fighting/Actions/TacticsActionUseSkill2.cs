namespace Quillmoor;

/// <summary>The skill of a name, if it is usable.</summary>
public sealed class TacticsActionUseSkill2(string skillName) : SkillAction
{
    public string SkillName => skillName;

    public static TacticsActionUseSkill2 Parse(IReadOnlyDictionary<string, int> labels, TacticsLexer lexer) => new(lexer.NextToken());

    protected override SkillSpec? ChooseSkill(HeroData hero) => hero.FindUsableSkill(skillName);
}
