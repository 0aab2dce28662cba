namespace Quillmoor;

/// <summary>What nobody should lose with a single tap. "bench questions" counts how much of an inn and a bag that is.</summary>
public static class PreciousRules
{
    private const int FarUpgraded = 10, FarTaught = 3;

    public static bool IsPrecious(ItemInstance item) =>
        item.ItemRarity >= Rarity.Grade4 || HasHighQuality(item) || item.ReinforceLevel >= FarUpgraded;

    public static bool IsPrecious(HeroData hero) => hero.HeroSpec.Grade >= HeroGrade.Grade4 || hero.HeroSpec.EvolutionLevel > 0
        || hero.ReinforceLevel.Level >= FarUpgraded || IsFarTaught(hero) || FormationDataManager.IsHeroInParty(hero) || hero.EquipedItemsCount > 0;

    /// <summary>Each level has taken another hero of the same kind.</summary>
    public static bool IsFarTaught(HeroData hero) => hero.HeroSkill.SkillLevel >= FarTaught;

    /// <summary>Few catalysts bring such a quality, and this one is likelier to make it worse than better.</summary>
    public static bool IsRisky(ItemInstance piece, Rarity catalyst) => piece.InnerGrade >= ItemInnerGrade.Grade4
        && CatalystPerformanceProcedure.Odds(piece.InnerGrade, catalyst) is var (worse, better) && worse > better;

    public static bool HasHighQuality(ItemInstance piece) => piece.InnerGrade >= ItemInnerGrade.Grade5;
}
