namespace Quillmoor;

/// <summary>What a day of play can't bring back. "bench questions" counts how much of an inn and a bag that is.</summary>
public static class PreciousRules
{
    private const int FarUpgraded = 30, FarTaught = 3;

    /// <summary>A day brings so many materials, by the price that they sell for. Beginners come on faster than their level says.</summary>
    private const int FindsPerLevel = 200, LeastLevel = 5;

    /// <summary>They sell for next to nothing, but buy a visitor's gifts. A day brings so many.</summary>
    private const int EventItemsADay = 30;

    private const string OnlyToSell = "Use_Sell";

    private static PlayerData Player => GameInstance.Instance.PlayerData;

    /// <summary>The stars, and one more for each thing that would have to be done again; 0 for whoever may go without a question.</summary>
    public static int DearnessOf(HeroData hero)
    {
        int merits = hero.HeroSpec.EvolutionLevel + (hero.ReinforceLevel.Level >= FarUpgraded ? 1 : 0)
            + (IsFarTaught(hero) ? 1 : 0) + (FormationDataManager.IsHeroInParty(hero) ? 1 : 0);
        return merits > 0 || hero.HeroSpec.Grade >= HeroGrade.Grade4 ? (int)hero.HeroSpec.Grade + 1 + merits : 0;
    }

    /// <summary>Each level has taken another hero of the same kind.</summary>
    public static bool IsFarTaught(HeroData hero) => hero.HeroSkill.SkillLevel >= FarTaught;

    /// <summary>The same for gear. What a quest has lent is never precious.</summary>
    /// <param name="isBest">Nothing as good of its kind would be left.</param>
    public static int DearnessOf(ItemInstance piece, bool isBest)
    {
        if (piece.IsQuestItem) return 0;
        int merits = (HasHighQuality(piece) ? 1 : 0) + (piece.ReinforceLevel >= FarUpgraded ? 1 : 0) + (isBest ? 1 : 0);
        return merits > 0 || piece.ItemRarity >= Rarity.Grade5 ? (int)piece.ItemRarity + 1 + merits : 0;
    }

    /// <summary>Of each kind of gear the best that goes, if nothing as good stays. The plainest gear is found anywhere.</summary>
    public static HashSet<ItemInstance> BestOfTheirKind(IReadOnlyCollection<ItemInstance> going)
    {
        if (going.Count == 0) return [];
        IEnumerable<ItemInstance> worn = Player.HeroManager.AllHiredHeroes.SelectMany(hero => hero.Equipments).OfType<ItemInstance>();
        ILookup<object, ItemInstance> staying = Player.InventoryData.EquipItemList.Concat(worn).Except(going).ToLookup(KindOf);
        return [.. going.GroupBy(KindOf).Select(kind => kind.MaxBy(piece => piece.MainValue)!)
            .Where(best => best.ItemRarity > Rarity.Grade1 && staying[KindOf(best)].All(other => other.MainValue < best.MainValue))];

        static object KindOf(ItemInstance piece) => (piece.BaseSpec!.ItemSubCategory, piece.BaseSpec.UseClass1, piece.BaseSpec.MainValueType);
    }

    public static bool IsWorthMuch(ItemInstance stack, int count)
    {
        if (stack.IsQuestItem || stack.BaseSpec!.UsePlace == OnlyToSell) return false;
        return stack.BaseSpec.ItemSubCategory == ItemSubCategory.EventItem
            ? count >= EventItemsADay
            : (long)stack.SellPrice * count >= FindsPerLevel * Math.Max(Player.AccountData.AccountLevel, LeastLevel);
    }

    /// <summary>Few catalysts bring such a quality, and this one is likelier to make it worse than better.</summary>
    public static bool IsRisky(ItemInstance piece, Rarity catalyst) => piece.InnerGrade >= ItemInnerGrade.Grade4
        && CatalystPerformanceProcedure.Odds(piece.InnerGrade, catalyst) is var (worse, better) && worse > better;

    public static bool HasHighQuality(ItemInstance piece) => piece.InnerGrade >= ItemInnerGrade.Grade5;
}
