namespace Quillmoor;

/// <summary>
/// Nothing precious is given up without a question that names it and what comes in return, whether it is sold, taken apart, sent away or used up.
/// </summary>
public static class PreciousProcedure
{
    private const int MostNamed = 3;

    /// <param name="items">Gear, or so many of each stack.</param>
    /// <param name="gains">What comes in return, the best first.</param>
    /// <param name="goOn">Called at once when nothing of it is precious.</param>
    public static void Confirm(IEnumerable<(ItemInstance Item, int Count)> items, IEnumerable<string> gains, string question, Action goOn) =>
        Ask(NamesOf([], [.. items]), gains, question, goOn);

    /// <summary>For heroes who leave for good, with what they wear.</summary>
    /// <param name="gains">What comes in return, the best first.</param>
    /// <param name="goOn">Called at once when nothing of it is precious.</param>
    public static void ConfirmFarewell(IReadOnlyCollection<HeroData> heroes, IEnumerable<string> gains, Action goOn) =>
        Ask(NamesOf(heroes, []), gains, ConstString.UI_PopUp_HighGradeHeroIncludedConfirm, goOn);

    /// <summary>For a piece that stays, but gets another quality.</summary>
    /// <param name="goOn">Called at once when there is little to lose.</param>
    public static void ConfirmRefining(ItemInstance piece, Rarity catalyst, Action goOn)
    {
        if (!PreciousRules.IsRisky(piece, catalyst))
        {
            goOn();
            return;
        }

        (float worse, float better) = CatalystPerformanceProcedure.Odds(piece.InnerGrade, catalyst);
        string question = string.Format(ConstString.UI_Reclassify_HighQualityConfirm, worse, better);
        WinHighGradeIncludedNotification.Create(NameOf(piece), question, goOn, cancelHandler: null);
    }

    /// <summary>What is precious among all that would go, the dearest first.</summary>
    public static List<string> NamesOf(IReadOnlyCollection<HeroData> heroes, IReadOnlyCollection<(ItemInstance Item, int Count)> items)
    {
        List<ItemInstance> gear =
        [
            .. heroes.SelectMany(hero => hero.Equipments).OfType<ItemInstance>(), .. items.Select(pick => pick.Item).Where(item => item.IsEquipment),
        ];
        HashSet<ItemInstance> best = PreciousRules.BestOfTheirKind(gear);
        IEnumerable<(string Name, long Dearness, int Level)> things =
        [
            .. heroes.Select(hero => (NameOf(hero), (long)PreciousRules.DearnessOf(hero), hero.CurrentLevel)),
            .. gear.Select(piece => (NameOf(piece), (long)PreciousRules.DearnessOf(piece, best.Contains(piece)), piece.ReinforceLevel)),
            .. items.Where(pick => !pick.Item.IsEquipment).GroupBy(pick => pick.Item.BaseItemIndex).Select(NameStack),
        ];
        return [.. things.Where(thing => thing.Dearness > 0)
            .OrderByDescending(thing => thing.Dearness).ThenByDescending(thing => thing.Level).Select(thing => thing.Name)];

        static (string Name, long Dearness, int Level) NameStack(IEnumerable<(ItemInstance Item, int Count)> picks)
        {
            (ItemInstance item, int count) = (picks.First().Item, picks.Sum(pick => pick.Count));
            long dearness = PreciousRules.IsWorthMuch(item, count) ? (long)item.SellPrice * count : 0;
            return (Amount($"{Stars(item.ItemRarity)} {ItemTexts.Name(item)}", count), dearness, 0);
        }
    }

    /// <summary>Like "Gold x1,200".</summary>
    public static string Amount(string name, long count) => string.Format(ConstString.UI_LuckyShop_ItemAcquiredTitle, name, count);

    private static string NameOf(ItemInstance piece)
    {
        string name = $"{Stars(piece.ItemRarity)} {ItemTexts.NameWithLevel(piece)}";
        return piece.InnerGrade >= ItemInnerGrade.Grade4 ? $"{name} {ItemTexts.Quality(piece.InnerGrade)}" : name;
    }

    /// <summary>With what else makes the hero precious, or a single star and a low level would not explain the question.</summary>
    private static string NameOf(HeroData hero)
    {
        List<string> merits = [];
        if (FormationDataManager.IsHeroInParty(hero)) merits.Add(ConstString.UI_HeroInParty);
        if (PreciousRules.IsFarTaught(hero)) merits.Add(string.Format(ConstString.UI_HeroDetailCollection_SkillLevel, hero.HeroSkill.SkillLevel));
        string name = $"{(int)hero.HeroSpec.Grade + 1}★ {ShortLevel.Of(hero.CurrentLevel)} {UiWinHeroDetailUpdatorName.NameOf(hero)}";
        return merits.Count > 0 ? $"{name} ({string.Join(", ", merits)})" : name;
    }

    private static string Stars(Rarity rarity) => $"{(int)rarity + 1}★";

    private static void Ask(List<string> names, IEnumerable<string> gains, string question, Action goOn)
    {
        if (names.Count == 0)
        {
            goOn();
            return;
        }

        string gain = FactText.Of(ConstString.UI_Mercenary_FixedRewards, Enumerate([.. gains], ", ", " "));
        WinHighGradeIncludedNotification.Create(
            $"{ConstString.UI_GoneForGood}\n{Enumerate(names, "\n", "\n")}", $"{gain}\n{question}", goOn, cancelHandler: null);
    }

    /// <summary>Names the first, and counts the others.</summary>
    private static string Enumerate(List<string> names, string between, string beforeCount)
    {
        string first = string.Join(between, names.Take(MostNamed));
        return names.Count <= MostNamed ? first : first + beforeCount + string.Format(ConstString.UI_AndMoreFormat, names.Count - MostNamed);
    }
}
