/*
 * Loads the item tables once in the constructor, checks and reshapes their rows, and then answers
 * lookups from memory. Rows with numbered columns get them gathered into lists, so callers can
 * loop over materials and costs. Methods named Find return null when no row fits, while
 * GetReinforceSpec, GetModifySpec and GetQualityFactor throw. The other parts of the class draw
 * from the same lists and the same random source.
 */
using Orvane.Network.API.Definitions.Exceptions;
using Orvane.Network.API.Definitions.Spec.ItemGen;

namespace Orvane.Base.Common.Items;

/// <summary>Everything the tables say about items: kinds, options, recipes, costs, quality.</summary>
public sealed partial class ItemGenSpecManager
{
    private readonly Random random;
    /// <summary>
    /// Keeps the table's order, which decides the winner when a search by sub-category and rarity
    /// fits several rows.
    /// </summary>
    private readonly List<ItemGenBaseSpec> baseSpecs;
    /// <summary>
    /// The same row objects as in the list, by UniqueIndex.
    /// </summary>
    private readonly Dictionary<int, ItemGenBaseSpec> baseSpecMap = [];
    private readonly List<ItemGenRarityConfigSpec> rarityConfigs;
    private readonly Dictionary<int, ItemGenOptionSpec> options = [];
    private readonly List<ItemCraftSpec> craftSpecs;
    private readonly List<ItemGenReinforceSpec> reinforceSpecs;
    /// <summary>
    /// One row for each pair of rarity and honor.
    /// </summary>
    private readonly Dictionary<(Rarity, bool IsHonor), ItemGenModifySpec> modifySpecs;
    private readonly List<ItemGenInnerGradeSpec> innerGrades;
    private readonly List<ItemMainValueFactorSpec> mainValueFactors;

    public ItemGenSpecManager(ITableSource tables, Random random)
    {
        this.random = random;
        baseSpecs = Read<ItemGenBaseSpec>(SharedConstants.SpecName_ItemGenSpec_BaseItem);
        foreach (ItemGenBaseSpec row in baseSpecs)
        {
            // A bad category or sub-category stops loading, so the later rules that switch on them
            // never meet an undefined sub-category.
            if (row.ItemCategory == ItemCategory.Invalid) throw new InvalidDataException($"Item {row.UniqueIndex} has no category");
            if (!Enum.IsDefined(row.ItemSubCategory)) throw new InvalidDataException($"Item {row.UniqueIndex} has an unknown sub-category");
            // When an index repeats, the later row wins in the map, while the list keeps both.
            baseSpecMap[row.UniqueIndex] = row;
        }
        rarityConfigs = Read<ItemGenRarityConfigSpec>(SharedConstants.SpecName_ItemGenSpec_RarityConfig);
        foreach (ItemGenOptionSpec row in Read<ItemGenOptionSpec>(SharedConstants.SpecName_ItemGenSpec_Option))
        {
            options[row.UniqueIndex] = row;
        }
        craftSpecs = Read<ItemCraftSpec>(SharedConstants.SpecName_ItemGenSpec_Craft);
        reinforceSpecs = Read<ItemGenReinforceSpec>(SharedConstants.SpecName_ItemGenSpec_Reinforce);
        foreach (ItemGenReinforceSpec row in reinforceSpecs)
        {
            // Materials and quantities are parallel: the same position in both belongs together,
            // and unused columns stay in place so that they keep matching.
            row.Materials = [row.Material1, row.Material2, row.Material3, row.Material4, row.Material5];
            row.Quantitiies = [row.Quantity1, row.Quantity2, row.Quantity3, row.Quantity4, row.Quantity5];
        }
        // A second row for the same rarity and honor throws here.
        modifySpecs = Read<ItemGenModifySpec>(SharedConstants.SpecName_ItemGenSpec_Modify).ToDictionary(row => (row.Rarity, row.IsHonor));
        foreach (ItemGenModifySpec row in modifySpecs.Values)
        {
            row.Materials =
            [
                (row.Material1, row.Quantity1), (row.Material2, row.Quantity2), (row.Material3, row.Quantity3),
                (row.Material4, row.Quantity4), (row.Material5, row.Quantity5),
            ];
            // Here each material carries its quantity, so unused entries can be dropped without
            // upsetting any pairing.
            row.Materials.RemoveAll(material => material.Quantity < 1);
            row.FixCosts = [row.FixCost1, row.FixCost2, row.FixCost3];
        }
        innerGrades = Read<ItemGenInnerGradeSpec>(SharedConstants.SpecName_ItemGenSpec_InnerGrade);
        mainValueFactors = Read<ItemMainValueFactorSpec>(SharedConstants.SpecName_ItemGenSpec_MainValueFactor);

        List<T> Read<T>(string name) where T : class, new() => new SpecLoader<T>(tables, name).GetAllSpecList();
    }

    public ItemGenBaseSpec? FindBaseSpec(int uniqueIndex) => baseSpecMap.GetValueOrDefault(uniqueIndex);

    public ItemGenBaseSpec? FindBaseSpec(ItemSubCategory subCategory, Rarity rarity) =>
        baseSpecs.Find(row => row.ItemSubCategory == subCategory && row.Rarity == rarity);

    /// <summary>
    /// A new list, so callers may sort or filter it; the rows inside are still the shared ones.
    /// </summary>
    public List<ItemGenBaseSpec> GetAllIItemSpecs() => [.. baseSpecs];

    public ItemGenOptionSpec? FindOption(int uniqueIndex) => options.GetValueOrDefault(uniqueIndex);

    /// <summary>What a recipe item makes.</summary>
    public ItemCraftSpec? GetCraftSpec(int index) => craftSpecs.Find(row => row.RecipeIndex == index);

    /// <summary>The cost of the step that reaches the target level.</summary>
    public ItemGenReinforceSpec GetReinforceSpec(
        Rarity rarity, ItemSubCategory subCategory, ClassType useClass, int targetReinforceLevel, bool isHonor)
    {
        // The class matters for relics only; other sub-categories ignore it.
        ItemReinforceCategory type = GetReinforceCategory(subCategory, useClass);
        // Both ends of the level range are included. With rows for 1 to 5 and 6 to 10, target
        // level 5 takes the first and 6 the second. Where ranges overlap, the earlier row wins.
        return reinforceSpecs.Find(row => row.Type == type && row.IsHonor == isHonor && row.Rarity == rarity
                && row.ReinforceLvMin <= targetReinforceLevel && targetReinforceLevel <= row.ReinforceLvMax)
            ?? throw new GameServerException(ServerFailureType.NoSpec, "No proper ItemGenReinforceSpec.");
    }

    /// <summary>
    /// For callers that can go on without a row; GetModifySpec is the same lookup for those that
    /// cannot.
    /// </summary>
    public ItemGenModifySpec? FindModifySpec(Rarity rarity, bool isHonor) => modifySpecs.GetValueOrDefault((rarity, isHonor));

    public ItemGenModifySpec GetModifySpec(Rarity rarity, bool isHonor) =>
        FindModifySpec(rarity, isHonor) ?? throw new GameServerException(ServerFailureType.NoSpec, "No proper ItemGenModifySpec.");

    /// <summary>
    /// Whatever is neither gear nor a relic falls to Rune, including sub-categories that are no
    /// runes, so callers should pass only equipment.
    /// </summary>
    public static ItemReinforceCategory GetReinforceCategory(ItemSubCategory subCategory, ClassType useClass) => subCategory switch
    {
        ItemSubCategory.Weapon => ItemReinforceCategory.Weapon,
        ItemSubCategory.Armor => ItemReinforceCategory.Armor,
        ItemSubCategory.Accessory => ItemReinforceCategory.Accessory,
        ItemSubCategory.AtkRelic or ItemSubCategory.DefRelic or ItemSubCategory.HPRelic => GetReinforceCategoryOfRelicUseClass(useClass),
        _ => ItemReinforceCategory.Rune,
    };

    /// <summary>
    /// Any class not named here, not just archers, gets ArcherRelic.
    /// </summary>
    public static ItemReinforceCategory GetReinforceCategoryOfRelicUseClass(ClassType useClass) => useClass switch
    {
        ClassType.Supporter => ItemReinforceCategory.SupporterRelic,
        ClassType.Dealer => ItemReinforceCategory.DealerRelic,
        ClassType.Tanker => ItemReinforceCategory.TankerRelic,
        ClassType.Magician => ItemReinforceCategory.MagicianRelic,
        _ => ItemReinforceCategory.ArcherRelic,
    };

    public ItemGenInnerGradeSpec? GetQualitySpec(ItemInnerGrade grade) => innerGrades.Find(row => row.InnerGrade == grade);

    /// <summary>
    /// A missing grade throws instead of giving a neutral factor, so a gap in the table cannot pass
    /// unnoticed into a main value.
    /// </summary>
    public float GetQualityFactor(ItemInnerGrade innerGrade) =>
        GetQualitySpec(innerGrade)?.MainValueFactor ?? throw new KeyNotFoundException($"No quality row for {innerGrade}");

    /// <summary>
    /// MinBy keeps the first of equal rows, so after Reverse a tie goes to the last row in the
    /// table. With factors 0.9, 0.9 and 1.0 the second row is returned.
    /// </summary>
    public ItemGenInnerGradeSpec GetMinQualitySpec(bool fromGacha) => QualityOf(fromGacha).Reverse().MinBy(row => row.MainValueFactor)!;

    /// <summary>
    /// Without Reverse, a tie goes to the first row in the table.
    /// </summary>
    public ItemGenInnerGradeSpec GetMaxQualitySpec(bool fromGacha) => QualityOf(fromGacha).MaxBy(row => row.MainValueFactor)!;

    /// <summary>
    /// Ties go to the last row here too, as in GetMinQualitySpec.
    /// </summary>
    public ItemMainValueFactorSpec GetMinMainValueFactorSpec(bool fromGacha) => FactorsOf(fromGacha).Reverse().MinBy(row => row.MainValueFactor)!;

    public ItemMainValueFactorSpec GetMaxMainValueFactorSpec(bool fromGacha) => FactorsOf(fromGacha).MaxBy(row => row.MainValueFactor)!;

    /// <summary>The number that names the factor in item names; 0 for none.</summary>
    public int GetIndexFromMainValueFactor(float factor) => Math.Abs((double)factor) < 0.001
        ? 0
        : mainValueFactors.Find(row => Math.Abs((double)(factor - row.MainValueFactor)) < 0.001)?.Index ?? 0;

    /// <summary>
    /// Rows with no weight for the chosen source cannot be drawn from it, so they must not count as
    /// its lowest or highest. If none has weight, the methods above return null despite their type.
    /// </summary>
    private IEnumerable<ItemGenInnerGradeSpec> QualityOf(bool fromGacha) =>
        innerGrades.Where(row => (fromGacha ? row.GachaFrequency : row.CraftFrequency) > 0);

    /// <summary>
    /// The same filter for factors: a row with GachaFrequency 0 and CraftFrequency 5 counts for
    /// crafts only.
    /// </summary>
    private IEnumerable<ItemMainValueFactorSpec> FactorsOf(bool fromGacha) =>
        mainValueFactors.Where(row => (fromGacha ? row.GachaFrequency : row.CraftFrequency) > 0);
}
