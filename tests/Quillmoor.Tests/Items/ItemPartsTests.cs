/*
 * Checks the building blocks of the item windows one at a time: the equipment list, the comparison
 * of two pieces, the holder of required materials, and the sorting, filtering and texts of
 * consumables. Parts with a surface are built on their own, fed with items or a recipe, and then
 * read back through their rows, labels and colours. What the player owns comes from the shared
 * bag, which the tests fill beforehand.
 */
namespace Quillmoor.Tests.ItemsTests;

public class ItemPartsTests : GameScene
{
    private static ItemInventoryData Bag => Game.PlayerData.InventoryData;

    /// <summary>
    /// The size is 100 and 20 rows cover it, so a row holds 5 icons. An inventory with 0 or 7 items
    /// still gets 20 rows, and 103 items need 21. A list that is no inventory gets only the 2 rows
    /// that its 7 items need.
    /// </summary>
    [Theory]
    [InlineData(true, 0, 20)]
    [InlineData(true, 7, 20)]
    [InlineData(true, 103, 21)]
    [InlineData(false, 7, 2)]
    public void AnInventoryIsFilledUpWithEmptyRowsToItsSize(bool isInventory, int items, int rows)
    {
        Game.PlayerData.AccountData.EquipItemInventorySize = 100;
        for (int i = 0; i < items; i++) Bag.EquipItemList.Add(ItemSamples.Gear(ItemSubCategory.Armor));
        InventoryControllerEquip.Build("List", 530, 400).Into(out InventoryControllerEquip list);

        list.CreateListContents(null, isInventory, isAscending: false, resetScroll: true);

        List<InventoryRowEquip.Data> shown = [.. list.ListContents.GetItemDataDirectly()!.Cast<InventoryRowEquip.Data>()];
        Assert.Equal((rows, items), (shown.Count, list.IconDataList.Length));
        // The last row is temporary when it lies beyond the size of the bag, and also in a list
        // that is no inventory.
        Assert.Equal(!isInventory || items > 100, shown[^1].IsTemporary);
        Assert.Equal(items == 0, list.EmptyLabel!.Owner.Active);
    }

    [Fact]
    public void AComparisonColoursTheRowsOfTheCandidateWhateverSlotsItsOptionsLieIn()
    {
        ItemInstance worn = ItemSamples.Gear(ItemSubCategory.Weapon), candidate = worn.Pack().Unpack(Game.ItemGenSpec);
        candidate.ResetReinforceLevel(0);
        // The candidate has the same options in other slots, one of them empty. The first is
        // doubled, the next equal and the last halved.
        candidate.Options = [worn.Options[2], 0, worn.Options[0], worn.Options[1]];
        candidate.OptionValues = [worn.OptionValues[2] * 2, 0, worn.OptionValues[0], worn.OptionValues[1] / 2];
        UiEquipmentCompare.Build("Compare", 620).Into(out UiEquipmentCompare compare);
        (Color same, Color better, Color worse) =
            (UiEquipmentCompare.DefaultStatColor, UiEquipmentCompare.IncreaseStatColor, UiEquipmentCompare.DecreaseStatColor);

        compare.UpdateForm(worn, candidate);
        // The first colour belongs to the main value, lowered by the reset reinforcement. The
        // empty slot takes no row: if it did, the order would be worse, better, same, same, worse.
        Assert.Equal([worse, better, same, worse, same], compare.RightEquipment.StatValueList.Select(value => value.Color));

        // With nothing worn there is nothing to compare, so no row is coloured and the arrow is
        // hidden.
        compare.UpdateForm(null, candidate);
        Assert.All(compare.RightEquipment.StatValueList, value => Assert.Equal(same, value.Color));
        Assert.False(compare.ArrowGo.Active);
    }

    [Fact]
    public void MaterialsAddUpAndThoseWithoutAPlaceAreStillNeeded()
    {
        int[] kinds = [.. ItemSamples.Kinds(ItemSubCategory.Material).Select(spec => spec.UniqueIndex)];
        UiRequiredMaterialsHolder.Build("Materials", slots: 1).Into(out UiRequiredMaterialsHolder holder);
        Bag.AddMiscItem(kinds[0], 5);

        // The same kind asked for twice is added up, 2 + 3 = 5, and fills the only slot. The third
        // material has no quantity and must not block the recipe.
        holder.UpdateFrom(new ItemCraftSpec { Material1 = kinds[0], Quantity1 = 2, Material2 = kinds[0], Quantity2 = 3, Material3 = kinds[2] });
        Assert.Equal(("5/5", true), (holder.Owner.Find<UiRequiredMaterialInfo>(inactive: true)!.CountLabel.Text, holder.CanPass()));

        // No slot is left to show this kind, yet CanPass has to count it. UpdateIcons then takes
        // in what the bag has gained.
        holder.AddNecessaryMaterial(kinds[1], 1);
        Assert.False(holder.CanPass());
        Bag.AddMiscItem(kinds[1], 1);
        holder.UpdateIcons();
        Assert.True(holder.CanPass());
    }

    [Fact]
    public void StacksAreOrderedByKindThenSizeWithMissingOnesLast()
    {
        // All materials here share one grade, so rarity cannot decide their order.
        List<ItemGenBaseSpec> kinds = ItemSamples.Kinds(ItemSubCategory.Material).FindAll(spec => spec.Rarity == Rarity.Grade1);
        ItemInstance small = Game.ItemGenSpec.CreateMiscItem(kinds[0], 3), large = Game.ItemGenSpec.CreateMiscItem(kinds[0], 9);
        ItemInstance later = Game.ItemGenSpec.CreateMiscItem(kinds[1], 50), recipe = ItemSamples.Stacks(ItemSubCategory.Recipe)[0];
        List<ItemInstance?> stacks = [null, later, small, recipe, large];

        InventoryControllerConsumable.SortMiscList(stacks, MiscSortingType.Type, isAscending: false);

        // The list is sorted in place. Kind goes before size: the 9 and the 3 of the first kind
        // stand ahead of the 50 of the second.
        Assert.Equal([recipe, large, small, later, null], stacks);
        // A stack passes if it fits one of the given types; the materials and the null entry drop
        // out.
        Assert.Equal([recipe], InventoryControllerConsumable.FilterMiscList(stacks, [MiscFilteringType.Recipe, MiscFilteringType.Food]));
    }

    [Fact]
    public void EveryConsumableHasItsTextsWithoutPlaceholders()
    {
        foreach (ItemGenBaseSpec spec in Game.ItemGenSpec.GetAllIItemSpecs().Where(spec => spec.ItemCategory is ItemCategory.Consumable))
            Assert.All([ItemTexts.Kind(spec), ItemTexts.Use(spec), ItemTexts.DropPlace(spec)], text => Assert.Matches(@"^[^{}_]+$", text));
    }
}
