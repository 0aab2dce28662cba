namespace Quillmoor;

/// <summary>What a list shows of a hero and sorts by. Two that are equal need no new icon.</summary>
public readonly record struct HeroState(
    HeroData Hero, HeroSpec Spec, int Level, int Reinforcement, int Skill, HeroActionType Work, bool IsFree, bool IsLocked, int Gear)
{
    public static HeroState Of(HeroData hero)
    {
        HashCode gear = new();
        foreach (ItemInstance? item in hero.Equipments) gear.Add(item is null ? default : ItemState.Of(item));

        // Whoever is picked to stay behind is marked so at once, and must not move for it.
        HeroActionType work = hero.ActionType.Type & ~HeroActionType.SkipWave;
        return new(hero, hero.HeroSpec, hero.CurrentLevel, hero.ReinforceLevel.Level, hero.HeroSkill.SkillLevel, work,
            HeroProcedure.CanRecruit(hero), hero.IsLocked, gear.ToHashCode());
    }
}
