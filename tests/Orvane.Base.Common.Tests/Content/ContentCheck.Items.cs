/*
 * Checks the item tables: the items themselves, drop sets, crafting, and the ways equipment is
 * improved. CheckItems covers the basic rows and then calls CheckItemImprovement, for options,
 * reinforcement and modification, and CheckItemQuality, for the factors that scale an item's main
 * value. Many rules have the form "not equipment, or ...", so they pass over other items, and
 * relics are further exempt from options and modification. ItemIds is the common list against
 * which materials and rewards in the other tables are checked as well.
 */
using Orvane.Network.API.Definitions.Spec.ItemGen;

namespace Orvane.Base.Common.Tests.Content;

public sealed partial class ContentCheck
{
    private CheckedTable<ItemGenBaseSpec> Items => field ??= Read<ItemGenBaseSpec>("ItemGenSpec_BaseItem", row => row.UniqueIndex);

    /// <summary>
    /// Built from Items on first use and then kept, so each check compares with the same set.
    /// </summary>
    private HashSet<int> ItemIds => field ??= Items.Set(row => row.UniqueIndex);

    private CheckedTable<ItemDropSetSpec> DropSets => field ??= Read<ItemDropSetSpec>("DropSetSpec_Data", row => row.id);

    private void CheckItems()
    {
        // Equipment must have a MaxStack of exactly 1; other items may have 1 or more.
        // HasPassiveID is looked up only among passives with a level 0 row.
        Items.Unique(row => row.UniqueIndex)
            .Must(row => row.UniqueIndex > 0 && row.ItemCategory != ItemCategory.Invalid && row.ItemSubCategory != ItemSubCategory.Invalid)
            .Must(row => row.MaxStack >= 1 && (row.MaxStack == 1 || !row.IsEquipment))
            .Must(row => row.Price >= 0 && !string.IsNullOrEmpty(row.IconName))
            .Must(row => !row.IsEquipment || row.MainValueBase > 0)
            .Names(ItemIds, row => row.DisassembleBonusItem)
            .Names(Passives.Where(row => row.Level == 0).Select(row => row.ID).ToHashSet(), row => row.HasPassiveID);
        // These ids come from constants in code, so no table row refers to them and no Names rule
        // would notice their absence.
        foreach (int id in new[] { Constant.SharedConstants.AdventTicketBaseIndex, Constant.SharedConstants.DungeonTicketBaseIndex })
        {
            if (!ItemIds.Contains(id)) problems.Add($"ItemGenSpec_BaseItem: {id} is missing");
        }
        // A single frequency may be 0, but not all five, or there would be nothing to draw. The
        // count is tested only where Item1 isn't 0.
        DropSets.Unique(row => row.id)
            .Names(ItemIds, row => [row.Item1, row.Item2, row.Item3, row.Item4, row.Item5])
            .Must(row => row.Frequency1 + row.Frequency2 + row.Frequency3 + row.Frequency4 + row.Frequency5 > 0)
            .Must(row => row.Item1 == 0 || row.Item1Count > 0);
        // RecipeIndex is also the id of the recipe item, so it must belong to an item of sub
        // category Recipe, not just to any item.
        Read<ItemCraftSpec>("ItemGenSpec_ItemCraftData", row => row.RecipeIndex)
            .Unique(row => row.RecipeIndex)
            .Names(Items.Where(row => row.ItemSubCategory == ItemSubCategory.Recipe).Select(row => row.UniqueIndex).ToHashSet(),
                row => row.RecipeIndex)
            .Names(DropSets.Set(row => row.id), row => row.DropSetID)
            .Names(ItemIds, row => [row.Material1, row.Material2, row.Material3, row.Material4, row.Material5]);
        CheckItemImprovement();
        CheckItemQuality();
    }

    private void CheckItemImprovement()
    {
        CheckedTable<ItemGenOptionSpec> options = Read<ItemGenOptionSpec>("ItemGenSpec_Option", row => row.UniqueIndex)
            .Unique(row => row.UniqueIndex)
            .Must(row => row.UniqueIndex > 0 && row.ValueMin > 0 && row.ValueMax >= row.ValueMin);
        // A lookup, not a dictionary: a rarity may have several rows with different option counts,
        // and asking for an absent rarity gives an empty sequence instead of an exception.
        ILookup<Rarity, int> counts = Read<ItemGenRarityConfigSpec>("ItemGenSpec_RarityConfig", row => row.ConfigRarity)
            .Must(row => row.OptionCount is >= 0 and <= 4 && row.Frequency > 0)
            .ToLookup(row => row.ConfigRarity, row => row.OptionCount);
        // The first rule reports a rarity without configuration. HasEnoughOptions then needs 0
        // options for it, so the same gap isn't reported again. Gacha and Modify are tested apart
        // because the options allowed can depend on the source.
        Items.Must(row => !row.IsEquipment || counts.Contains(row.Rarity))
            .Must(row => !row.IsEquipment || row.IsRelic || HasEnoughOptions(row, ItemSourceType.Gacha))
            .Must(row => !row.IsEquipment || row.IsRelic || HasEnoughOptions(row, ItemSourceType.Modify));

        // Opens each span into single levels, as for heroes, so a gap between two rows shows up as
        // a missing entry.
        HashSet<(ItemReinforceCategory, Rarity, bool, int)> steps =
            Read<ItemGenReinforceSpec>("ItemGenSpec_ItemReinforceData", row => (row.Type, row.Rarity, row.ReinforceLvMin))
                .Names(ItemIds, row => [row.Material1, row.Material2, row.Material3, row.Material4, row.Material5])
                .SelectMany(row => Range(row.ReinforceLvMin, row.ReinforceLvMax).Select(level => (row.Type, row.Rarity, row.IsHonor, level)))
                .ToHashSet();
        // The category isn't stored on the item: it is worked out from its sub category and first
        // class, then joined with rarity and honor to find the steps. One missing level between 1
        // and the maximum fails the item.
        Items.Must(row => !row.IsEquipment || Range(1, SharedConstants.MaxItemReinforceLevel).All(level => steps.Contains(
            (ItemGenSpecManager.GetReinforceCategory(row.ItemSubCategory, row.UseClass1), row.Rarity, row.IsHonor, level))));

        HashSet<(Rarity, bool)> works = Read<ItemGenModifySpec>("ItemGenSpec_ItemModifyData", row => (row.Rarity, row.IsHonor))
            .Unique(row => (row.Rarity, row.IsHonor))
            .Must(row => row.RunningTime > 0)
            .Names(ItemIds, row => [row.Material1, row.Material2, row.Material3, row.Material4, row.Material5])
            .Set(row => (row.Rarity, row.IsHonor));
        Items.Must(row => !row.IsEquipment || row.IsRelic || works.Contains((row.Rarity, row.IsHonor)));

        // Options of the same ParamType count once, so five options over three types make 3. That
        // must reach the highest OptionCount configured for the rarity: if its rows say 2 and 4,
        // the item needs 4 and fails.
        bool HasEnoughOptions(ItemGenBaseSpec row, ItemSourceType source) =>
            options.Where(option => OptionRules.IsFor(option, source, row)).DistinctBy(option => option.ParamType).Count()
            >= counts[row.Rarity].DefaultIfEmpty().Max();
    }

    private void CheckItemQuality()
    {
        CheckedTable<ItemGenInnerGradeSpec> grades = Read<ItemGenInnerGradeSpec>("ItemGenSpec_ItemInnerGradeData", row => row.InnerGrade)
            .Unique(row => row.InnerGrade);
        // The count works together with Unique above: six rows with no grade twice.
        if (grades.Count != 6) problems.Add("ItemGenSpec_ItemInnerGradeData: needs a row for each of Grade1 to Grade6");
        // Grade1 is the base with a factor of exactly 1, and later rows may not go below the one
        // before.
        grades.Must(row => row.InnerGrade != ItemInnerGrade.Grade1 || row.MainValueFactor == 1).NeverFalls(row => row.MainValueFactor);
        CheckedTable<ItemMainValueFactorSpec> factors =
            Read<ItemMainValueFactorSpec>("ItemGenSpec_ItemMainValueFactorData", row => row.MainValueFactor);
        // Each factor must find only itself within 0.002. With 1.000 and 1.001 both rows count 2
        // and both are reported.
        factors.Must(row => row.MainValueFactor > 0)
            .Must(row => factors.Count(other => Math.Abs(other.MainValueFactor - row.MainValueFactor) < 0.002f) == 1);
        // An empty table gives 0 here rather than an exception, and equipment then fails the next
        // rule.
        float lowest = factors.Select(row => row.MainValueFactor).DefaultIfEmpty().Min();
        // Even with the worst factor, one step of growth must be visible. With a lowest factor of
        // 0.5 and a whole base value, a growth of 2 gives 1 and passes, while 1 gives 0.5 and
        // fails. For a base of 0.05 the limit is 0.0001, so a growth of 0.0004 gives 0.0002 and
        // passes.
        Items.Must(row => !row.IsEquipment || row.MainValueGrowth * lowest >= SmallestGain(row));

        // Points are shown and counted whole, shares in hundredths of a percent.
        static float SmallestGain(ItemGenBaseSpec row) => float.IsInteger(row.MainValueBase) ? 1 : .0001f;
    }
}
