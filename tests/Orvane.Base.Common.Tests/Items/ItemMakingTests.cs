/*
 * Checks how ItemGenSpecManager makes items from the real tables: which options equipment may get,
 * how main values grow, what drop sets yield, and how items are packed and compared. Most tests
 * make a bare item first and then let AddRandomOptions fill its slots, where index 0 means an
 * empty slot. The random numbers start from fixed seeds, so a failure can be repeated, but a
 * change to the tables or to the order of draws leads to other items.
 */
namespace Orvane.Base.Common.Tests.Items;

public class ItemMakingTests
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test case, so each case starts anew from
    /// seed 7, whatever ran before it.
    /// </summary>
    private readonly ItemGenSpecManager items = new(GameContent.Tables, new Random(7));

    [Theory]
    [InlineData(ItemSourceType.Gacha)]
    [InlineData(ItemSourceType.Modify)]
    public void EveryPieceOfEquipmentGetsDifferentOptionsWithinTheirRange(ItemSourceType source)
    {
        foreach (ItemGenBaseSpec spec in items.GetAllIItemSpecs().Where(spec => spec.ItemCategory == ItemCategory.Equipment))
        {
            ItemInstance item = items.CreateVanillaEquipment(spec, fromGacha: true);
            items.AddRandomOptions(item, source);

            List<ItemGenOptionSpec> options = item.Options.Where(index => index != 0).Select(index => items.FindOption(index)!).ToList();
            // The three kinds of relics must stay without options, and all other equipment must
            // get at least one.
            Assert.Equal(spec.ItemSubCategory is ItemSubCategory.AtkRelic or ItemSubCategory.DefRelic or ItemSubCategory.HPRelic, options.Count == 0);
            Assert.Equal(options.Count, options.DistinctBy(option => option.ParamType).Count());
            Assert.All(options, option => Assert.Equal((spec.Rarity, spec.IsHonor, source), (option.Rarity, option.IsHonor, option.CreatePlace)));
            // The slot is counted among the filled ones only. It matches the place in OptionValues
            // because filled slots come before empty ones on a newly made item.
            Assert.All(options, (option, slot) => Assert.InRange(item.OptionValues[slot], option.ValueMin, option.ValueMax));
        }
    }

    /// <summary>
    /// Each row lists the stats that are wasted on a class: a Dealer has no use for MagicalAtk or
    /// EnemyMDefDown, a Magician none for their physical counterparts.
    /// </summary>
    [Theory]
    [InlineData(ClassType.Dealer, ParamType.MagicalAtk, ParamType.EnemyMDefDown, ParamType.RegenerationBonus)]
    [InlineData(ClassType.Magician, ParamType.PhysicalAtk, ParamType.EnemyPDefDown, ParamType.RegenerationBonus)]
    [InlineData(ClassType.Supporter, ParamType.PhysicalAtk, ParamType.EnemyPDefDown)]
    public void WeaponsGetNoOptionThatTheirClassCannotUse(ClassType wearer, params ParamType[] useless)
    {
        foreach (ItemGenBaseSpec weapon in items.GetAllIItemSpecs().FindAll(spec => spec.ItemSubCategory == ItemSubCategory.Weapon))
        {
            if (weapon.UseClass1 != wearer) continue;
            // Looks at the whole pool instead of drawn options, so a useless option cannot slip
            // through by luck.
            Assert.DoesNotContain(items.OptionPool(ItemSourceType.Gacha, weapon), option => useless.Contains(option.ParamType));
            Assert.DoesNotContain(items.OptionPool(ItemSourceType.Modify, weapon), option => useless.Contains(option.ParamType));
        }
    }

    [Fact]
    public void OneHeroCanUseAllThatARingGives()
    {
        ItemGenBaseSpec ring = items.FindBaseSpec(ItemSubCategory.Accessory, Rarity.Grade5)!;
        // The rule concerns pairs that are drawn together, which a single ring may miss by chance,
        // hence 200 of them.
        for (int i = 0; i < 200; i++)
        {
            ItemInstance made = items.CreateVanillaEquipment(ring, fromGacha: true);
            items.AddRandomOptions(made, ItemSourceType.Gacha);
            List<ParamType> stats = [.. made.Options.Where(option => option != 0).Select(option => items.FindOption(option)!.ParamType)];
            Assert.False(stats.Contains(ParamType.PhysicalAtk) && stats.Contains(ParamType.MagicalAtk));
        }
    }

    [Theory]
    [InlineData("Item_WeaponDealer1A", 0, ItemInnerGrade.Grade2, 1, 12)]
    [InlineData("Item_WeaponDealer1A", 10, ItemInnerGrade.Grade6, 1.2f, 43)]
    [InlineData("Item_AccessoryCritical5", 10, ItemInnerGrade.Grade1, 1, 0.086f)]
    public void MainValuesGrowWithLevelGradeAndFactor(string name, int level, ItemInnerGrade grade, float factor, float value)
    {
        ItemGenBaseSpec spec = items.GetAllIItemSpecs().First(spec => spec.UiNameId == name);
        // Compares to 5 decimal places, since the accessory's value is a small fraction, 0.086,
        // where the weapon's are whole numbers.
        Assert.Equal(value, CommonCalculator.CalculateItemMainValue(items, spec, level, grade, factor), 5);
    }

    [Fact]
    public void FixedOptionsStayAndPoolsMayRunDry()
    {
        ItemInstance item = items.CreateVanillaEquipment(items.FindBaseSpec(ItemSubCategory.Weapon, Rarity.Grade6)!, fromGacha: true);
        ItemGenOptionSpec kept = items.OptionPool(ItemSourceType.Modify, item.BaseSpec!)[0];
        items.SetOption(item, 1, kept);
        // Slot 1 is fixed with an option in it and slot 2 is fixed while still empty.
        item.OptionFixed[1] = item.OptionFixed[2] = true;

        // Asks for far more options than there are slots; the call has to stop by itself when
        // nothing is left to fill or to draw.
        items.AddRandomOptions(item, ItemSourceType.Modify, 99);

        // Slots 0 and 3 were free and are filled, slot 1 keeps its option, and slot 2 stays empty
        // because it is fixed.
        Assert.Equal([true, true, false, true], item.Options.Select(option => option != 0));
        Assert.Equal(kept.UniqueIndex, item.Options[1]);
    }

    /// <summary>
    /// In set 1 item 500001 and no drop weigh 1 each, while item 1 with its weight of 5 never comes
    /// out and does not count in the draw either. That makes about 100 empty results in 200; if its
    /// weight turned into empty results, there would be about 171. Set 2 lists nothing but item 1,
    /// and set 77 does not exist, so both yield null.
    /// </summary>
    [Fact]
    public void DropSetsYieldWhatTheyListByWeight()
    {
        ItemDropSetSpecManager sets = new(
            Tables.Of<ItemDropSetSpec>("""
                id,Item1,Item1Count,Frequency1,Item2,Item2Count,Frequency2,NoDropFrequency
                1,500001,3,1,1,9,5,1
                2,1,1,1,0,0,0,0
                """),
            items,
            new Random(3));
        List<ItemInstance?> drops = Enumerable.Range(0, 200).Select(_ => items.GenRandomItemFromDropSet(sets, 1)).ToList();

        Assert.InRange(drops.Count(drop => drop == null), 60, 140);
        Assert.All(drops.OfType<ItemInstance>(), drop => Assert.Equal((500001, 3), (drop.BaseItemIndex, drop.StackCount)));
        Assert.Null(items.GenRandomItemFromDropSet(sets, 2));
        Assert.Null(items.GenRandomItemFromDropSet(sets, 77));
    }

    [Fact]
    public void AnItemSurvivesTheJourneyToTheServer()
    {
        ItemInstance sword = items.CreateVanillaEquipment(items.FindBaseSpec(ItemSubCategory.Weapon, Rarity.Grade3)!, fromGacha: false);
        sword.InstanceID = 12;
        items.AddRandomOptions(sword, ItemSourceType.Gacha, 3);
        // Taken before reinforcement, so that the copy's higher value proves that the reinforce
        // level made the journey too.
        float plain = sword.MainValue;
        sword.ResetReinforceLevel(40);

        ItemInstance copy = ItemInstance.Unpack(sword.Pack(), items);

        Assert.True(copy.MainValue > plain);
        Assert.Equal(sword.MainValue, copy.MainValue);
        Assert.Equal(sword.Options, copy.Options);
        Assert.Equal(sword.OptionValues, copy.OptionValues);
        // The copy must own its list, or a change to the options of one item would show in the
        // other.
        Assert.NotSame(sword.Options, copy.Options);
        Assert.True(copy.IsSameWith(sword));
    }

    [Fact]
    public void StacksAreTheSameByKindAndPiecesByThemselves()
    {
        ItemInstance wood = items.CreateMiscItem(500001, 3);
        ItemInstance moreWood = items.CreateMiscItem(500001, 8);
        wood.InstanceID = 1;
        moreWood.InstanceID = 2;
        // Stacks match although their InstanceID and their count differ.
        Assert.True(wood.IsSameWith(moreWood));

        ItemGenBaseSpec spec = items.FindBaseSpec(ItemSubCategory.Armor, Rarity.Grade1)!;
        (ItemInstance coat, ItemInstance otherCoat) = (items.CreateVanillaItem(spec, true), items.CreateVanillaItem(spec, true));
        coat.InstanceID = 3;
        otherCoat.InstanceID = 4;
        // Two coats made from the same spec remain two pieces, told apart by their InstanceID.
        Assert.False(coat.IsSameWith(otherCoat));
    }
}
