namespace Orvane.Base.Common.Spec;

public sealed class SkillLevelUpSpecManager(ISpecLoader<SkillLevelUpSpec> specLoader)
{
    private readonly Dictionary<(HeroGrade, int), int> costs =
        specLoader.GetAllSpecList().ToDictionary(row => (row.HeroGrade, row.SkillLevel), row => row.GoldCost);

    /// <summary>Gold for reaching this skill level, or -1 when there is no such level.</summary>
    public int GetSkillLevelUpCost(HeroGrade grade, int skillLevel) => costs.GetValueOrDefault((grade, skillLevel), -1);
}
