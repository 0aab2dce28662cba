/*
 * The script names only the type; when FindUsableSkill returns null, SkillAction fails before the
 * body sets out.
 */
namespace Quillmoor;

/// <summary>Any usable skill of a type.</summary>
public sealed class TacticsActionUseSkill(SkillType type) : SkillAction
{
    public static TacticsActionUseSkill Parse(IReadOnlyDictionary<string, int> labels, TacticsLexer lexer) => new(lexer.NextEnum<SkillType>());

    protected override SkillSpec? ChooseSkill(HeroData hero) => hero.FindUsableSkill(type);
}
