/*
 * Draws the random parts of an item, its grade, factor, rarity and options, by the weights in the
 * tables. The single draws go through Draw, which picks a row by whichever frequency column the
 * caller names. GenRandomItemFromDropSet chains them: it draws a drop, creates the item and then
 * adds options to equipment. Adding options needs an item whose Initialize has run, since the
 * rules read its BaseSpec.
 */
using Kestrom.Engine.Log;
using Orvane.Network.API.Definitions.Exceptions;

namespace Orvane.Base.Common.Items;

// The rules by which items are made.
public sealed partial class ItemGenSpecManager
{
    public ItemInnerGrade SelectRandomInnerGradeByCraft() => Draw(innerGrades, row => row.CraftFrequency).InnerGrade;

    public ItemInnerGrade SelectRandomInnerGradeByGacha() => Draw(innerGrades, row => row.GachaFrequency).InnerGrade;

    public ItemInnerGrade SelectRandomInnerGradeByLuckyShop() => Draw(innerGrades, row => row.LuckyShopFrequency).InnerGrade;

    /// <summary>
    /// A stone grade outside Grade1 to Grade5 is refused before any weight is calculated.
    /// </summary>
    public ItemInnerGrade SelectRandomInnerGradeByCatalyst(Rarity stoneGrade) => stoneGrade is >= Rarity.Grade1 and <= Rarity.Grade5
        ? Draw(innerGrades, row => SmithyRules.CatalystWeight(row, stoneGrade)).InnerGrade
        : throw new GameServerException(ServerFailureType.QualityStone_NoSuchGrade);

    public float SelectRandomMainValueFactorByCraft() => Draw(mainValueFactors, row => row.CraftFrequency).MainValueFactor;

    public float SelectRandomMainValueFactorByGacha() => Draw(mainValueFactors, row => row.GachaFrequency).MainValueFactor;

    /// <summary>
    /// A rarity with several rows counts with the sum of their frequencies: rows of 10 and 20 weigh
    /// 30 together.
    /// </summary>
    public Rarity SelectRandomRarity() => Draw(rarityConfigs, row => row.Frequency).ConfigRarity;

    /// <summary>
    /// The rows of one rarity compete among themselves, which is how items of equal rarity come to
    /// different option counts.
    /// </summary>
    public ItemGenRarityConfigSpec SelectRandomRarityConfig(Rarity rarity) =>
        Draw(rarityConfigs.FindAll(row => row.ConfigRarity == rarity), row => row.Frequency);

    /// <summary>The options that an item of that kind can get.</summary>
    public List<ItemGenOptionSpec> OptionPool(ItemSourceType source, ItemGenBaseSpec item) =>
        [.. options.Values.Where(option => OptionRules.IsFor(option, source, item))];

    /// <summary>
    /// An empty pool throws, as there would be nothing to draw from; AddRandomOptions leaves slots
    /// empty instead.
    /// </summary>
    public ItemGenOptionSpec SelectRandomOptionSpec(ItemSourceType source, ItemGenBaseSpec baseSpec) =>
        OptionPool(source, baseSpec) is [_, ..] pool
            ? Draw(pool, option => option.Frequency)
            : throw new InvalidOperationException($"Cannot select random option. source:{source}, target item base spec id:{baseSpec.UniqueIndex}");

    public List<ItemGenOptionSpec> GetAvailableOptionsForModify(ItemInstance item) =>
        OptionPool(ItemSourceType.Modify, item.BaseSpec!) is [_, ..] pool ? pool : throw new InvalidOperationException("No available option list.");

    /// <summary>Runes count as the gear that does the same.</summary>
    public static ItemOptionTargetType ConvertToOptionTargetType(ItemGenBaseSpec itemSpec) => itemSpec.ItemSubCategory switch
    {
        ItemSubCategory.Weapon or ItemSubCategory.AtkRune => ItemOptionTargetType.Weapon,
        ItemSubCategory.Armor or ItemSubCategory.DefRune => ItemOptionTargetType.Armor,
        ItemSubCategory.Accessory or ItemSubCategory.HpRune => ItemOptionTargetType.Accessory,
        var other => throw new InvalidOperationException($"Invalid sub category[{other}]. Cannot convert to option target type."),
    };

    public void SetOption(ItemInstance item, int index, ItemGenOptionSpec option)
    {
        // Id and value share the slot index and must be written together. With a range of 10 to 20
        // and a random number of 0.25 the value becomes 12.5. Whatever the slot held is
        // overwritten, and its OptionFixed flag stays as it was.
        item.Options[index] = option.UniqueIndex;
        item.OptionValues[index] = option.ValueMin + (float)random.NextDouble() * (option.ValueMax - option.ValueMin);
    }

    /// <summary>As many options as the item's rarity brings.</summary>
    public void AddRandomOptions(ItemInstance item, ItemSourceType source) =>
        AddRandomOptions(item, source, SelectRandomRarityConfig(item.ItemRarity).OptionCount);

    /// <summary>
    /// Fills the slots that are empty and not fixed, up to the total, each with another stat. Slots stay empty when the pool has too few stats.
    /// What is good for all, like a ring, is made for swords or for spells by the first option that only one of them can use.
    /// </summary>
    public void AddRandomOptions(ItemInstance item, ItemSourceType source, int totalOptionCount)
    {
        ItemGenBaseSpec spec = item.BaseSpec!;
        if (!item.IsEquipment)
        {
            LoggerQM.Error("try to add options to non equipment item.");
            return;
        }
        if (spec.IsRelic) return;

        List<ItemGenOptionSpec> pool = OptionPool(source, spec);
        // The total limits slot positions, not additions: with a total of 3 and slot 0 filled,
        // only slots 1 and 2 can gain an option.
        for (int slot = 0; slot < Math.Min(totalOptionCount, item.Options.Length); slot++)
        {
            if (item.Options[slot] != ItemGenOptionSpec.InvalidOptionIndex || item.OptionFixed[slot]) continue;
            // Read again for each slot, since the option set in the previous pass now blocks its
            // stat and may decide the user.
            List<ParamType> taken = [.. item.Options.Select(FindOption).OfType<ItemGenOptionSpec>().Select(option => option.ParamType)];
            // The main value comes first, so it outranks the options in deciding the user. It is
            // not added to taken, so an option may still raise the same stat as the main value. On
            // a neutral ring whose first option is PhysicalAtk, the user becomes Physical and
            // MagicalAtk is no longer offered.
            HeroType user = taken.Prepend(spec.MainValueType.ToParamType()).Select(OptionRules.UserOf)
                .FirstOrDefault(type => type != HeroType.Invalid);
            List<ItemGenOptionSpec> free = pool.FindAll(option => !taken.Contains(option.ParamType) && OptionRules.Serves(option.ParamType, user));
            // Later slots would meet the same taken stats and the same pool, so going on could not
            // fill them.
            if (free.Count == 0) return;
            SetOption(item, slot, Draw(free, option => option.Frequency));
        }
    }

    public void SetFixedOptions(ItemInstance item, IReadOnlyList<int> fixedOptions)
    {
        if (!item.IsEquipment)
        {
            LoggerQM.Error("try to add options to non equipment item.");
            return;
        }
        for (int i = 0; i < fixedOptions.Count; i++)
        {
            // Position i in the list is slot i, and an id without an option row leaves its slot
            // untouched. Only the option is given; its value is still drawn from the option's
            // range.
            if (FindOption(fixedOptions[i]) is { } option) SetOption(item, i, option);
        }
    }

    /// <summary>A new item from a drop set, or null when nothing drops.</summary>
    public ItemInstance? GenRandomItemFromDropSet(ItemDropSetSpecManager dropSets, int dropSetId)
    {
        ItemDropSetSpec.DropInfo drop = dropSets.SelectRandomDropInfo(dropSetId);
        // Count 0 is the sign of no drop; an item id missing from the tables ends the same way.
        if (drop.count == 0 || FindBaseSpec(drop.itemId) is not { } spec) return null;
        float factor = spec.IsEquipment ? SelectRandomMainValueFactorByGacha() : 1;
        ItemInstance item = Create(drop.itemId, drop.count, SelectRandomInnerGradeByCraft(), factor);
        if (spec.IsEquipment) AddRandomOptions(item, ItemSourceType.Gacha);
        return item;
    }

    /// <summary>
    /// The weighted table is built anew for each draw, because both the rows and the weight column
    /// vary by caller.
    /// </summary>
    private T Draw<T>(List<T> rows, Func<T, int> weightOf) => rows.ToGachaTable(weightOf, random).SelectRandomItem();
}
