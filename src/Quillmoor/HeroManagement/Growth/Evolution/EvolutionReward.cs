namespace Quillmoor;

/// <summary>What a form brings: the third and the fifth a passive skill, the others a new look.</summary>
public static class EvolutionReward
{
    public static bool BringsSkill(HeroSpec form) => form.EvolutionLevel is 2 or 4;

    /// <summary>Null when the hero's present form has brought a new look.</summary>
    public static PassiveSkillSpec? NewPassiveOf(HeroData hero) =>
        BringsSkill(hero.HeroSpec) ? hero.HeroSkill.PassiveSkillRows.ElementAtOrDefault(hero.HeroSpec.EvolutionLevel / 2 - 1) : null;
}
