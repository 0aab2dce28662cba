namespace Orvane.Base.Common.Rules;

public static partial class CommonCalculator
{
    /// <summary>How far a hero's stats have grown: 0 at the lowest level, 1 at maxLevel.</summary>
    public static float StatGrowthFactor(QuillmoorConstants constants, int heroCurrLevel, int maxLevel)
    {
        float progress = (float)(heroCurrLevel - constants.HeroMinLevel) / (maxLevel - constants.HeroMinLevel);
        return (float)Math.Pow(Math.Max(0, progress), constants.HeroStatGrowthFactor);
    }

    /// <summary>The main stat of an item. Whole base values stay whole; shares keep their fraction.</summary>
    public static float CalculateItemMainValue(
        ItemGenSpecManager items, ItemGenBaseSpec spec, int reinforceLevel, ItemInnerGrade innerGrade, float mainValueFactor)
    {
        if (!spec.IsEquipment) return spec.MainValueBase;
        float value = items.GetQualityFactor(innerGrade) * ((spec.MainValueBase + reinforceLevel * spec.MainValueGrowth) * mainValueFactor);
        return float.IsInteger(spec.MainValueBase) ? MathF.Truncate(value) : value;
    }

    /// <summary>Adds up what the steps from the old to the new level cost. A quest's own materials replace those of the steps.</summary>
    /// <param name="materials">Counts by item, added to what it holds.</param>
    public static void GetItemReinforceRequiredGoldAndMaterials(
        ItemGenSpecManager items,
        int oldLevel,
        int newLevel,
        Rarity itemRarity,
        ItemSubCategory itemSubCategory,
        ClassType useClass,
        Dictionary<int, int> materials,
        out int gold,
        PubQuestItemRequestSpec? specialSpec,
        bool isHonor)
    {
        gold = 0;
        for (int level = oldLevel + 1; level <= newLevel; level++)
        {
            ItemGenReinforceSpec step = items.GetReinforceSpec(itemRarity, itemSubCategory, useClass, level, isHonor);
            if (specialSpec == null) AddMaterials(materials, step.Materials, step.Quantitiies);
            else AddMaterials(materials, specialSpec.QuestItemIDs, specialSpec.QuestItemCounts);
            gold += step.GoldCost;
        }
    }

    /// <param name="materials">Counts by item, added to what it holds.</param>
    public static void GetHeroReinforceRequiredMaterials(
        HeroReinforceSpecManager steps, int oldLevel, int newLevel, ClassType type, HeroGrade grade, Dictionary<int, int> materials)
    {
        for (int level = oldLevel + 1; level <= newLevel; level++)
        {
            HeroReinforceSpec step = steps.GetSpec(type, grade, level)
                ?? throw new KeyNotFoundException($"No reinforcement row for {type}, {grade}, level {level}");
            AddMaterials(materials, step.Materials, step.Quantitiies);
        }
    }

    public static int CalculateTargetHeroAdvanceCost(int advanceLevel) => advanceLevel + 1;

    private static void AddMaterials(Dictionary<int, int> sum, List<int> materials, List<int> quantities)
    {
        for (int i = 0; i < materials.Count; i++) sum[materials[i]] = sum.GetValueOrDefault(materials[i]) + quantities[i];
    }
}
