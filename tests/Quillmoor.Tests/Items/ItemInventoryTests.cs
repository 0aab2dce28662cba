/*
 * Checks the bag's data without tapping through windows: how amounts are split into stacks, how
 * kinds are ordered, which gear is marked as new and which quest items survive a clean-up. Each
 * test changes the player's inventory through its own methods and then reads back its lists and
 * totals. Some tests first write to the item or quest specs, so that the outcome depends on the
 * numbers given here.
 */
namespace Quillmoor.Tests.ItemsTests;

public class ItemInventoryTests : GameScene
{
    private readonly ItemGenBaseSpec ore;

    public ItemInventoryTests() => ore = Kinds(ItemCategory.Material)[0];

    private static ItemInventoryData Inventory => Game.PlayerData.InventoryData;

    /// <summary>
    /// Stacks are filled from the front and emptied from the back. With a limit of 99, adding 179
    /// gives 99 and 80; 30 more fill the second stack and leave 11 in a third. Taking 120 from 209
    /// leaves 89 in one stack, taking 300 from 110 leaves none, and a limit of 0 means no limit.
    /// </summary>
    [Theory]
    [InlineData(99, "150", "99 51")]
    [InlineData(99, "179 30", "99 99 11")]
    [InlineData(99, "198 10", "99 99 10")]
    [InlineData(99, "50 99", "99 50")]
    [InlineData(99, "209 -120", "89")]
    [InlineData(99, "110 -11", "99")]
    [InlineData(99, "110 -300", "")]
    [InlineData(0, "150 150", "300")]
    public void OnlyTheLastStackIsNotFull(int maxStack, string changes, string stacks)
    {
        ore.MaxStack = maxStack;
        ItemGenBaseSpec other = Kinds(ItemCategory.Material)[1];
        // A second kind lies in the bag throughout; its total must still be 5 after every change
        // to the first.
        Inventory.AddMiscItem(other.UniqueIndex, 5);
        foreach (int change in changes.Split(' ').Select(int.Parse))
        {
            if (change > 0) Inventory.AddMiscItem(ore.UniqueIndex, change);
            else Inventory.RemoveMiscItem(ore.UniqueIndex, -change);
        }

        List<int> counts = Inventory.FindMiscItems(ore.UniqueIndex).ConvertAll(stack => stack.StackCount);
        Assert.Equal(stacks, string.Join(' ', counts));
        Assert.Equal((counts.Sum(), 5), (Inventory.GetMiscItemTotalCount(ore.UniqueIndex), Inventory.GetMiscItemTotalCount(other.UniqueIndex)));
    }

    [Fact]
    public void MaterialsComeLastAndHigherIndexesFirst()
    {
        List<ItemGenBaseSpec> potions = Kinds(ItemCategory.Consumable);
        foreach (ItemGenBaseSpec kind in (ItemGenBaseSpec[])[potions[0], ore, potions[1]]) Inventory.AddMiscItem(kind.UniqueIndex, 1);
        // An index that belongs to no item must add nothing and must not throw.
        Inventory.AddMiscItem(itemBaseIndex: -1, 1);
        Assert.Equal([potions[1], potions[0], ore], Inventory.MiscItemList.Select(stack => stack.BaseSpec));
    }

    [Fact]
    public void OnlyGainedEquipmentIsMarkedAndItGoesByItsId()
    {
        // The mark for new gear shows up in the inn's bottom menu, so the lobby and its menu have
        // to exist before anything is added.
        World.Build("Lobby_01");
        MenuInitializer.InitializeUIMenu();
        ItemInstance gained = Weapon(1), returned = Weapon(2);
        Inventory.AddItem(gained, isNew: true);
        Inventory.AddItem(returned, isNew: false);
        Assert.Equal([1], Game.PlayerData.LocalStorage.NewEquipmentStorage.GetDataList());
        Assert.True(Game.GlobalObjects.InnBottomMenu.HasNewEvent(MenuItemType.HeroInventory));
        // This is another object with the same id as the gained piece, so removal has to compare
        // ids and not references. Id 3 is not in the bag, and removing it changes nothing.
        Inventory.RemoveItem(Weapon(1));
        Inventory.RemoveItem(Weapon(3));
        Assert.Equal([returned], Inventory.EquipItemList);
        Assert.False(Game.GlobalObjects.InnBottomMenu.HasNewEvent(MenuItemType.HeroInventory));
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 3)]
    public void QuestItemsGoUnlessTheNextQuestCollectsThem(bool isCollected, int left)
    {
        ore.QuestType = ItemQuestType.Quest;
        MainQuestSpec next = Game.MainQuestSpecManager.FindQuestByIndex(Game.PlayerData.MainQuestDataManager.CurrQuestIndex + 1)!;
        // The next quest's other request is cleared, which leaves the collecting spec alone to
        // decide whether the 3 pieces stay. The weapon is no quest item and stays in both cases.
        next.QuestItemRequestSpec = null!;
        next.CollectingSpec = isCollected ? new() { ItemID = [ore.UniqueIndex] } : null!;
        Inventory.AddMiscItem(ore.UniqueIndex, 3);
        Inventory.AddItem(Weapon(1), isNew: false);
        Inventory.RemoveAllQuestItem();
        Assert.Equal((left, 1), (Inventory.GetMiscItemTotalCount(ore.UniqueIndex), Inventory.EquipItemList.Count));
    }

    private static List<ItemGenBaseSpec> Kinds(ItemCategory category) =>
        [.. Items.GetAllIItemSpecs().Where(item => item.ItemCategory == category).OrderBy(item => item.UniqueIndex)];

    /// <summary>
    /// The id is set by hand, so two calls with the same number give two objects that stand for one
    /// piece.
    /// </summary>
    private static ItemInstance Weapon(long id)
    {
        ItemInstance weapon = Items.CreateVanillaEquipment(Items.FindBaseSpec(ItemSubCategory.Weapon, Rarity.Grade1)!, fromGacha: true);
        weapon.InstanceID = id;
        return weapon;
    }
}
