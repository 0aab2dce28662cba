/*
 * Describes the entries by which heroes, equipment and other items are filtered. It lists what
 * "all" covers for each kind, tells whether a choice amounts to "all", gives entries their display
 * texts, and translates grade entries into the grades of heroes and items. The translations are
 * plain arithmetic on enum values, so they depend on the order in which the enums declare their
 * members. Everything here is stateless apart from the three entry lists, which are built once.
 */
namespace Quillmoor;

/// <summary>The names of filter entries, and what they stand for.</summary>
public static class FilteringTypeExtentions
{
    public enum FilterItemType { Hero, Equip, Misc, Invalid }

    /// <summary>What "all" stands for.</summary>
    public static IReadOnlyList<HeroFilteringType> HeroEntries { get; } =
    [
        HeroFilteringType.Archer, HeroFilteringType.Dealer, HeroFilteringType.Magician, HeroFilteringType.Supporter, HeroFilteringType.Tanker,
        HeroFilteringType.Grade1, HeroFilteringType.Grade2, HeroFilteringType.Grade3, HeroFilteringType.Grade4, HeroFilteringType.Grade5,
    ];

    /// <summary>
    /// Taken from the enum itself: every value below All counts. A new entry therefore joins "all"
    /// just by being declared before All, while a value at or above All, including All itself,
    /// stays out.
    /// </summary>
    public static IReadOnlyList<EquipFilteringType> EquipEntries { get; } =
        [.. Enum.GetValues<EquipFilteringType>().Where(entry => entry < EquipFilteringType.All)];

    /// <summary>
    /// Built like EquipEntries, so the position of All within the enum decides here too which
    /// values are real entries.
    /// </summary>
    public static IReadOnlyList<MiscFilteringType> MiscEntries { get; } =
        [.. Enum.GetValues<MiscFilteringType>().Where(entry => entry < MiscFilteringType.All)];

    /// <summary>Every entry ticked counts as "all", or things for which there is no entry would vanish from their list.</summary>
    public static bool IsAll(List<HeroFilteringType> chosen) => chosen.Contains(HeroFilteringType.All) || HeroEntries.All(chosen.Contains);

    /// <inheritdoc cref="IsAll(List{HeroFilteringType})"/>
    public static bool IsAll(List<EquipFilteringType> chosen) => chosen.Contains(EquipFilteringType.All) || EquipEntries.All(chosen.Contains);

    /// <inheritdoc cref="IsAll(List{HeroFilteringType})"/>
    public static bool IsAll(List<MiscFilteringType> chosen) => chosen.Contains(MiscFilteringType.All) || MiscEntries.All(chosen.Contains);

    /// <summary>
    /// Grade entries have no text here and end in the fallback; the same holds for Invalid.
    /// </summary>
    public static string ToString(HeroFilteringType entry) => entry switch
    {
        HeroFilteringType.Dealer => ConstString.UI_Filtering_Dealer,
        HeroFilteringType.Tanker => ConstString.UI_Filtering_Tanker,
        HeroFilteringType.Supporter => ConstString.UI_Filtering_Supporter,
        HeroFilteringType.Archer => ConstString.UI_Filtering_Archer,
        HeroFilteringType.Magician => ConstString.UI_Filtering_Magician,
        HeroFilteringType.All => ConstString.UI_Filtering_All,
        _ => SortingTypeExtentions.NoName,
    };

    /// <summary>
    /// Covers the item kinds and All. Grade and inner grade entries get NoName, so a caller that
    /// wants to show those needs another source than this text.
    /// </summary>
    public static string ToString(EquipFilteringType entry) => entry switch
    {
        EquipFilteringType.Weapon => ConstString.UI_Filtering_Weapon,
        EquipFilteringType.Armor => ConstString.UI_Filtering_Armor,
        EquipFilteringType.Accessory => ConstString.UI_Filtering_Accessory,
        EquipFilteringType.AtkRelic => ConstString.UI_Filtering_AtkRelic,
        EquipFilteringType.DefRelic => ConstString.UI_Filtering_DefRelic,
        EquipFilteringType.HpRelic => ConstString.UI_Filtering_HpRelic,
        EquipFilteringType.AtkRune => ConstString.UI_Filtering_AtkRune,
        EquipFilteringType.DefRune => ConstString.UI_Filtering_DefRune,
        EquipFilteringType.HpRune => ConstString.UI_Filtering_HpRune,
        EquipFilteringType.All => ConstString.UI_Filtering_All,
        _ => SortingTypeExtentions.NoName,
    };

    /// <summary>
    /// Values without a case of their own give NoName instead of an exception.
    /// </summary>
    public static string ToString(MiscFilteringType entry) => entry switch
    {
        MiscFilteringType.Food => ConstString.UI_Filtering_Food,
        MiscFilteringType.EvolutionStone => ConstString.UI_Filtering_EvolutionStone,
        MiscFilteringType.ModifyStone => ConstString.UI_Filtering_ModifyStone,
        MiscFilteringType.ReinforcePowder => ConstString.UI_Filtering_ReinforcePowder,
        MiscFilteringType.Material => ConstString.UI_Filtering_Material,
        MiscFilteringType.Consumable => ConstString.UI_Filtering_Consumable,
        MiscFilteringType.Recipe => ConstString.UI_Filtering_Recipe,
        MiscFilteringType.Essence => ConstString.UI_Filtering_Essence,
        MiscFilteringType.RelicFragment => ConstString.UI_Filtering_RelicFragment,
        MiscFilteringType.All => ConstString.UI_Filtering_All,
        _ => SortingTypeExtentions.NoName,
    };

    /// <summary>
    /// A range check on the enum's numeric values: Grade1 to Grade5 must stay together, in rising
    /// order, with nothing else declared between them. ToRarity and Covers rely on this test before
    /// they subtract Grade1.
    /// </summary>
    public static bool IsGrade(this HeroFilteringType entry) => entry is >= HeroFilteringType.Grade1 and <= HeroFilteringType.Grade5;

    /// <summary>
    /// The same range rule as for heroes, on the equipment enum. Inner grades are a separate range
    /// with a test of their own.
    /// </summary>
    public static bool IsGrade(this EquipFilteringType entry) => entry is >= EquipFilteringType.Grade1 and <= EquipFilteringType.Grade5;

    /// <summary>
    /// Holds from InnerGradeD up to InnerGradeSR, both included, so the inner grades must be
    /// declared as one unbroken run. ToInnerGrade uses it as its guard.
    /// </summary>
    public static bool IsInnerGrade(this EquipFilteringType entry) =>
        entry is >= EquipFilteringType.InnerGradeD and <= EquipFilteringType.InnerGradeSR;

    /// <summary>The first grade for entries that are none.</summary>
    public static Rarity ToRarity(this HeroFilteringType entry) => entry.IsGrade() ? (Rarity)(entry - HeroFilteringType.Grade1) : Rarity.Grade1;

    /// <summary>The first grade for entries that are none.</summary>
    public static Rarity ToRarity(this EquipFilteringType entry) => entry.IsGrade() ? (Rarity)(entry - EquipFilteringType.Grade1) : Rarity.Grade1;

    /// <summary>The highest grade entry also stands for all grades above it, which have none of their own.</summary>
    public static bool Covers(this HeroFilteringType entry, HeroGrade grade) =>
        entry.IsGrade() && Math.Min((int)grade, HeroFilteringType.Grade5 - HeroFilteringType.Grade1) == entry - HeroFilteringType.Grade1;

    /// <inheritdoc cref="Covers(HeroFilteringType, HeroGrade)"/>
    public static bool Covers(this EquipFilteringType entry, Rarity grade) =>
        entry.IsGrade() && Math.Min((int)grade, EquipFilteringType.Grade5 - EquipFilteringType.Grade1) == entry - EquipFilteringType.Grade1;

    /// <summary>
    /// Maps by distance from the first inner grade: InnerGradeD is 0 steps away and gives Grade1,
    /// the entry declared right after it gives the value one above Grade1, and so on. Both enums
    /// must therefore list their grades in the same order. Unlike ToRarity, an entry outside the
    /// range gives Invalid and not the first grade.
    /// </summary>
    public static ItemInnerGrade ToInnerGrade(this EquipFilteringType entry) =>
        entry.IsInnerGrade() ? ItemInnerGrade.Grade1 + (entry - EquipFilteringType.InnerGradeD) : ItemInnerGrade.Invalid;
}
