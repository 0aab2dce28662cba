namespace Quillmoor;

/// <summary>
/// Nothing precious is given up without a question that names it and what comes in return, whether it is sold, taken apart, sent away or used up.
/// </summary>
public static class PreciousProcedure
{
    private const int MostNamed = 3;

    /// <param name="items">Gear, or so many of each stack.</param>
    /// <param name="gain">What comes in return.</param>
    /// <param name="goOn">Called at once when nothing of it is precious.</param>
    public static void Confirm(IEnumerable<(ItemInstance Item, int Count)> items, string gain, string question, Action goOn) =>
        Ask(LossesOf([], [.. items]), gain, question, goOn);

    /// <summary>For heroes who leave for good, with what they wear.</summary>
    /// <param name="gain">What comes in return.</param>
    /// <param name="goOn">Called at once when nothing of it is precious.</param>
    public static void ConfirmFarewell(IReadOnlyCollection<HeroData> heroes, string gain, Action goOn) =>
        Ask(LossesOf(heroes, []), gain, ConstString.UI_PopUp_HighGradeHeroIncludedConfirm, goOn);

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

    /// <summary>All that would go, the dearest first.</summary>
    public static List<Loss> LossesOf(IReadOnlyCollection<HeroData> heroes, IReadOnlyCollection<(ItemInstance Item, int Count)> items)
    {
        List<ItemInstance> gear =
        [
            .. heroes.SelectMany(hero => hero.Equipments).OfType<ItemInstance>(), .. items.Select(pick => pick.Item).Where(item => item.IsEquipment),
        ];
        HashSet<ItemInstance> best = PreciousRules.BestOfTheirKind(gear);
        IEnumerable<Loss> losses =
        [
            .. heroes.Select(hero => new Loss(NameOf(hero), Count: 1, PreciousRules.DearnessOf(hero), hero.CurrentLevel)),
            .. gear.Select(piece => new Loss(NameOf(piece), Count: 1, PreciousRules.DearnessOf(piece, best.Contains(piece)), piece.ReinforceLevel)),
            .. items.Where(pick => !pick.Item.IsEquipment).GroupBy(pick => pick.Item.BaseItemIndex).Select(LossOf),
        ];
        return [.. losses.OrderByDescending(loss => loss.Dearness).ThenByDescending(loss => loss.Level)];

        static Loss LossOf(IEnumerable<(ItemInstance Item, int Count)> picks)
        {
            (ItemInstance item, int count) = (picks.First().Item, picks.Sum(pick => pick.Count));
            long dearness = PreciousRules.IsWorthMuch(item, count) ? (long)item.SellPrice * count : 0;
            return new(Amount($"{Stars(item.ItemRarity)} {ItemTexts.Name(item)}", count), count, dearness, Level: 0);
        }
    }

    /// <summary>Names the first stacks, and counts all that is in the others.</summary>
    public static string Enumerate(List<ItemInstance> stacks) =>
        Enumerate(stacks.ConvertAll(stack => (ItemTexts.NameWithCount(stack), stack.StackCount)), MostNamed, ", ", " ");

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

    private static void Ask(List<Loss> losses, string gain, string question, Action goOn)
    {
        int precious = losses.Count(loss => loss.IsPrecious), named = Math.Min(precious, MostNamed);
        if (precious == 0)
        {
            goOn();
            return;
        }

        string heading = named == losses.Count
            ? ConstString.UI_GoneForGood
            : string.Format(ConstString.UI_GoneForGood_InAllFormat, losses.Sum(loss => loss.Count));
        string names = Enumerate([.. losses.Select(loss => (loss.Name, loss.Count))], named, "\n", "\n");
        gain = FactText.Of(ConstString.UI_Mercenary_FixedRewards, gain);
        WinHighGradeIncludedNotification.Create($"{heading}\n{names}", $"{gain}\n{question}", goOn, cancelHandler: null);
    }

    private static string Enumerate(List<(string Name, int Count)> things, int named, string between, string beforeCount)
    {
        string names = string.Join(between, things.Take(named).Select(thing => thing.Name));
        int others = things.Skip(named).Sum(thing => thing.Count);
        return others == 0 ? names : names + beforeCount + string.Format(ConstString.UI_AndMoreFormat, others);
    }

    /// <summary>Something that would go, or so many of it.</summary>
    /// <param name="Dearness">0 for what nobody would miss.</param>
    public sealed record Loss(string Name, int Count, long Dearness, int Level)
    {
        public bool IsPrecious => Dearness > 0;
    }
}
