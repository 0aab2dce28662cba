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
    public static void Confirm(IEnumerable<(ItemInstance Item, int Count)> items, string gain, string question, Action goOn)
    {
        List<Loss> losses = [.. items.Select(pick => LossOf(pick.Item, pick.Count))];
        if (losses.Exists(loss => loss.IsPrecious)) Ask(losses, gain, question, goOn);
        else goOn();
    }

    /// <summary>For a hero who is used up.</summary>
    /// <param name="gain">What comes in return.</param>
    /// <param name="goOn">Called at once when the hero is not precious.</param>
    public static void ConfirmUse(HeroData hero, string gain, Action goOn)
    {
        if (PreciousRules.IsPrecious(hero)) ConfirmFarewell([hero], gain, goOn);
        else goOn();
    }

    /// <summary>Always asks. What the heroes wear leaves with them.</summary>
    /// <param name="gain">What comes in return.</param>
    public static void ConfirmFarewell(List<HeroData> heroes, string gain, Action goOn)
    {
        IEnumerable<Loss> worn = heroes.SelectMany(hero => hero.Equipments).OfType<ItemInstance>().Select(piece => LossOf(piece, 1));
        Ask(heroes.Select(LossOf).Concat(worn), gain, ConstString.UI_PopUp_HighGradeHeroIncludedConfirm, goOn);
    }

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

    /// <summary>Names the first stacks, and counts all that is in the others.</summary>
    public static string Enumerate(List<ItemInstance> stacks) =>
        Enumerate(stacks.ConvertAll(stack => (ItemTexts.NameWithCount(stack), stack.StackCount)), ", ", " ");

    /// <summary>Like "Gold x1,200".</summary>
    public static string Amount(string name, long count) => string.Format(ConstString.UI_LuckyShop_ItemAcquiredTitle, name, count);

    private static string NameOf(ItemInstance piece)
    {
        string name = $"{Stars(piece)} {ItemTexts.NameWithLevel(piece)}";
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

    private static Loss LossOf(HeroData hero) =>
        new(NameOf(hero), Count: 1, PreciousRules.IsPrecious(hero), (int)hero.HeroSpec.Grade, hero.CurrentLevel);

    private static Loss LossOf(ItemInstance item, int count) => new(
        item.IsEquipment ? NameOf(item) : Amount($"{Stars(item)} {ItemTexts.Name(item)}", count),
        count, PreciousRules.IsPrecious(item), (int)item.ItemRarity, item.ReinforceLevel);

    private static string Stars(ItemInstance item) => $"{(int)item.ItemRarity + 1}★";

    private static void Ask(IEnumerable<Loss> losses, string gain, string question, Action goOn)
    {
        IEnumerable<Loss> dearestFirst =
            losses.OrderByDescending(loss => loss.IsPrecious).ThenByDescending(loss => loss.Stars).ThenByDescending(loss => loss.Level);
        string names = Enumerate([.. dearestFirst.Select(loss => (loss.Name, loss.Count))], "\n", "\n");
        gain = FactText.Of(ConstString.UI_Mercenary_FixedRewards, gain);
        WinHighGradeIncludedNotification.Create($"{ConstString.UI_GoneForGood}\n{names}", $"{gain}\n{question}", goOn, cancelHandler: null);
    }

    private static string Enumerate(List<(string Name, int Count)> things, string between, string beforeCount)
    {
        string names = string.Join(between, things.Take(MostNamed).Select(thing => thing.Name));
        int others = things.Skip(MostNamed).Sum(thing => thing.Count);
        return others == 0 ? names : names + beforeCount + string.Format(ConstString.UI_AndMoreFormat, others);
    }

    /// <summary>Something that would go, or so many of it.</summary>
    private sealed record Loss(string Name, int Count, bool IsPrecious, int Stars, int Level);
}
