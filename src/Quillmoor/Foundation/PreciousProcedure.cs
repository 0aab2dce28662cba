namespace Quillmoor;

/// <summary>Nothing precious is given up without a question that names it, whether it is sold, taken apart, sent away or used up.</summary>
public static class PreciousProcedure
{
    private const int MostNamed = 3;

    /// <summary>Rare, of one of the two best qualities, or upgraded. What a quest has lent is none of it.</summary>
    public static bool IsPrecious(ItemInstance item) =>
        !item.IsQuestItem && (item.ItemRarity >= Rarity.Grade4 || HasHighQuality(item) || item.ReinforceLevel > 0);

    /// <summary>Rare, evolved, upgraded, taught or halfway through the levels; or in use, with gear on or a place in a party.</summary>
    public static bool IsPrecious(HeroData hero) =>
        hero.HeroSpec.Grade >= HeroGrade.Grade4 || hero.HeroSpec.EvolutionLevel > 0 || hero.ReinforceLevel.Level > 0 || hero.HeroSkill.SkillLevel > 1
        || hero.CurrentLevel * 2 >= hero.HeroSpec.MaxLevel || hero.EquipedItemsCount > 0 || FormationDataManager.IsHeroInParty(hero);

    /// <param name="items">All equipment, or all something else.</param>
    /// <param name="goOn">Called at once when none of them is precious.</param>
    public static void Confirm(IEnumerable<ItemInstance> items, string question, Action goOn)
    {
        List<ItemInstance> precious = [.. items.Where(IsPrecious)
            .OrderByDescending(item => item.ItemRarity).ThenByDescending(item => item.ReinforceLevel).ThenByDescending(item => item.InnerGrade)];
        string warning = precious is [{ IsEquipment: true }, ..]
            ? ConstString.UI_SellItem_HighGradeEquipmentIncluded
            : ConstString.UI_SellItem_HighGradeItemIncluded;
        Ask(warning, precious.ConvertAll(NameOf), question, goOn);
    }

    /// <summary>For heroes who leave for good, with what they wear.</summary>
    /// <param name="goOn">Called at once when none of them is precious.</param>
    public static void ConfirmFarewell(IEnumerable<HeroData> heroes, Action goOn)
    {
        List<HeroData> precious = [.. heroes.Where(IsPrecious)];
        InventoryControllerHero.SortHeroList(precious, HeroSortingType.Grade, isAscending: false, actionTypeFirst: false, usingLocked: false);
        string warning = precious.Exists(hero => hero.EquipedItemsCount > 0)
            ? ConstString.UI_PopUp_HighGradeHeroWithGearIncludedMsg
            : ConstString.UI_PopUp_HighGradeHeroIncludedMsg;
        Ask(warning, precious.ConvertAll(NameOf), ConstString.UI_PopUp_HighGradeHeroIncludedConfirm, goOn);
    }

    /// <summary>For a piece that stays, but gets another quality, which is seldom as good.</summary>
    /// <param name="goOn">Called at once when there is little to lose.</param>
    public static void ConfirmNewQuality(ItemInstance item, Action goOn) =>
        Ask(ConstString.UI_Reclassify_HighQualityMsg, HasHighQuality(item) ? [NameOf(item)] : [], ConstString.UI_Reclassify_HighQualityConfirm, goOn);

    private static bool HasHighQuality(ItemInstance item) => item.InnerGrade >= ItemInnerGrade.Grade5;

    private static string NameOf(ItemInstance item)
    {
        string name = $"{(int)item.ItemRarity + 1}★ {ItemTexts.NameWithLevel(item)}";
        return HasHighQuality(item) ? $"{name} {ItemTexts.Quality(item.InnerGrade)}" : name;
    }

    private static string NameOf(HeroData hero)
    {
        string name = $"{(int)hero.HeroSpec.Grade + 1}★ {ShortLevel.Of(hero.CurrentLevel)} {UiWinHeroDetailUpdatorName.NameOf(hero)}";
        return FormationDataManager.IsHeroInParty(hero) ? $"{name} ({ConstString.UI_HeroInParty})" : name;
    }

    /// <param name="names">The best first. They may lie out of view.</param>
    private static void Ask(string warning, List<string> names, string question, Action goOn)
    {
        if (names.Count == 0)
        {
            goOn();
            return;
        }

        List<string> lines = [warning, .. names.Take(MostNamed)];
        if (names.Count > MostNamed) lines.Add(string.Format(ConstString.UI_AndMoreFormat, names.Count - MostNamed));
        WinHighGradeIncludedNotification.Create(string.Join('\n', lines), question, goOn, cancelHandler: null);
    }
}
