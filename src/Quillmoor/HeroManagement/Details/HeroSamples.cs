/*
 * Makes up a well-developed hero from the game's own specs, so that samples can show windows with
 * levels, experience and worn items filled in.
 */
namespace Quillmoor;

/// <summary>Heroes for the samples of windows.</summary>
public static class HeroSamples
{
    /// <summary>Half evolved, reinforced and dressed, but nobody's.</summary>
    public static HeroData Veteran()
    {
        const int evolution = 2, reinforcement = 12, wornSlots = 5;
        // First throws if no collectable kind has this grade and evolution, so the sample depends
        // on the spec data having one.
        HeroSpec kind = Game.HeroSpec.CollectableHeroSpecs.First(spec => spec is { Grade: HeroGrade.Grade4, EvolutionLevel: evolution });
        // One level below the highest, so there is still a next level for the experience to count
        // towards.
        HeroData hero = HeroDataManager.CreateDummyHeroData(kind, kind.MaxLevel - 1);
        hero.ReinforceLevel.Level = reinforcement;
        // Half of what the next level needs. The need is worked out from the hero, so level and
        // reinforcement are set before.
        hero.CurrentExp = HeroProcedure.BaseExpNeededToLevelUp(hero) / 2;
        for (int slot = 0; slot < wornSlots; slot++)
        {
            // Takes the last spec in the list that fits both the slot and the class; a slot that
            // nothing fits would throw.
            ItemGenBaseSpec item = Game.ItemGenSpec.GetAllIItemSpecs().Last(spec => EquipRules.Fits(spec, slot, kind.HeroClassType));
            ItemInstance piece = Game.ItemGenSpec.CreateVanillaItem(item, fromGacha: true);
            // A champion's rune bears a name.
            piece.SuperGrandSlammerName = Game.PlayerData.AccountData.UserName;
            hero.Equipments[slot] = piece;
        }

        return hero;
    }
}
