/*
 * Holds the player's unworn items in two lists: equipment in EquipItemList, anything else in
 * MiscItemList, with IsEquipment deciding which. Server data enters through LoadFromServer and the
 * refresh and reset methods, which all pass through AddAll to AddItem, so an item is sorted by
 * what it is and not by the dictionary it came in. RemoveItem and RemoveAllQuestItem take items
 * out again. The sizes are kept in AccountData; adding equipment does not check them, so a list
 * can outgrow its size.
 */
namespace Quillmoor;

/// <summary>All items of the player that no hero wears.</summary>
public sealed partial class ItemInventoryData
{
    /// <summary>Gear and runes, in the order of their arrival.</summary>
    public List<ItemInstance> EquipItemList { get; } = [];

    private static AccountData Account => Game.PlayerData.AccountData;

    /// <summary>
    /// Equipment already in the list stays, since nothing is cleared first; RefreshEquipInventory
    /// is the one that replaces.
    /// </summary>
    public void LoadFromServer(AccountInfo info)
    {
        AddAll(info.EquipItemInventory.Values);
        AddAll(info.MiscItemInventory.Values);
        SortMiscItemList();
    }

    public void RefreshEquipInventory(int invenSize, Dictionary<long, ItemInfo> items)
    {
        Account.EquipItemInventorySize = invenSize;
        // The list is emptied and refilled, never exchanged, so whoever holds EquipItemList sees
        // the new contents.
        EquipItemList.Clear();
        AddAll(items.Values);
    }

    public void RefreshMiscInventory(int invenSize, Dictionary<long, ItemInfo> items)
    {
        Account.MiscItemInventorySize = invenSize;
        ResetMiscItemList(items.Values);
    }

    public void ResetMiscItemList(IEnumerable<ItemInfo> items)
    {
        // The list is emptied before items is read, so items must not be a lazy view of
        // MiscItemList itself.
        MiscItemList.Clear();
        AddAll(items);
    }

    /// <param name="isNew">The player has gained it, rather than got it back: equipment is marked and counts for missions.</param>
    public void AddItem(ItemInstance newItem, bool isNew)
    {
        // An item without a spec is logged and dropped, because the grid filters read BaseSpec
        // without a null check.
        if (newItem.BaseSpec is null)
        {
            DebugPellix.LogWarning($"아이템 스펙 없음 : 유니크 인덱스 {newItem.BaseItemIndex}");
            return;
        }

        if (!newItem.IsEquipment)
        {
            AddMiscItem(newItem);
            return;
        }

        EquipItemList.Add(newItem);
        if (!isNew) return;
        Game.PlayerData.LocalStorage.NewEquipmentStorage.Add(newItem.InstanceID);
        Game.PlayerData.MissionManager.AddMissionCount(QuestSpec.MissionTypes.NewGainedEquipmentCount, 1);
    }

    /// <summary>Equipment by its id, anything else by its kind and count.</summary>
    public void RemoveItem(ItemInstance? instance)
    {
        if (instance is null) return;
        if (!instance.IsEquipment)
        {
            // Takes away as many units as the given instance counts, so that instance need not be
            // the held one.
            RemoveMiscItem(instance.BaseItemIndex, instance.StackCount);
        }
        else if (FindEquipmentItem(instance.InstanceID) is { } held)
        {
            // The held object is looked up by id and removed, as the caller may pass another
            // instance with the same id. An unknown id changes nothing and tells no quest.
            EquipItemList.Remove(held);
            Game.NewMarkControl.ForgetEquipment(held.InstanceID);
            TellQuests(held.BaseItemIndex, held.StackCount);
        }
    }

    /// <summary>After a main quest. The items stay when the next quest needs them.</summary>
    public void RemoveAllQuestItem()
    {
        if (Game.MainQuestSpecManager.KeepsQuestItemsAfter(Game.PlayerData.MainQuestDataManager.CurrQuestIndex, Game.ItemGenSpec)) return;
        // FindAll makes a separate list, which lets the loop remove from EquipItemList without
        // breaking its own enumeration.
        foreach (ItemInstance item in EquipItemList.FindAll(item => item.IsQuestItem))
        {
            EquipItemList.Remove(item);
            Game.NewMarkControl.ForgetEquipment(item.InstanceID);
        }

        MiscItemList.RemoveAll(item => item.IsQuestItem);
    }

    public ItemInstance? FindEquipmentItem(long instanceId) => EquipItemList.Find(item => item.InstanceID == instanceId);

    /// <summary>Also looks at what the heroes wear.</summary>
    public ItemInstance? FindEquipmentItemWithHeroInventory(long instanceId) => FindEquipmentItem(instanceId)
        ?? Game.PlayerData.HeroManager.AllHiredHeroes.SelectMany(hero => hero.Equipments).FirstOrDefault(item => item?.InstanceID == instanceId);

    /// <summary>
    /// Asks whether the size itself has reached its limit, not whether the inventory is full.
    /// </summary>
    public bool IsSizeMax(InventoryType type) => InventorySizes.IsMax(SizeOf(type));

    /// <summary>The inventory holds more than its size.</summary>
    public bool IsUsingTemporarySlots(InventoryType type) => SizeOf(type) < CountOf(type);

    public void ExtendInventory(InventoryType type)
    {
        int more = Game.QuillmoorConstantSpecManager.Constants.InventoryExtendedSize;
        if (type == InventoryType.Hero) Account.HeroInventorySize += more;
        else if (type == InventoryType.Equipment) Account.EquipItemInventorySize += more;
        else if (type == InventoryType.Miscellaneous) Account.MiscItemInventorySize += more;
    }

    /// <summary>
    /// Worn equipment is not counted. Against SizeOf, 50 pieces in 50 places are not over, 51 are.
    /// </summary>
    private int CountOf(InventoryType type) => type switch
    {
        InventoryType.Hero => Game.PlayerData.HeroManager.AllHiredHeroes.Count,
        InventoryType.Equipment => EquipItemList.Count,
        _ => MiscItemList.Count,
    };

    private static int SizeOf(InventoryType type) => type switch
    {
        InventoryType.Hero => Account.HeroInventorySize,
        InventoryType.Equipment => Account.EquipItemInventorySize,
        InventoryType.Miscellaneous => Account.MiscItemInventorySize,
        _ => 0,
    };

    /// <summary>Quests that ask for items count them again.</summary>
    private static void TellQuests(int baseItemIndex, int count)
    {
        PubRequestProcedure.CheckBaseCommission(baseItemIndex, count);
        AdventQuestProcedure.CheckBaseCommission(baseItemIndex, count);
        MainQuestProcedure.CheckBaseCommission(baseItemIndex, count);
        EventQuestProcedure.CheckBaseCommission(baseItemIndex, count);
    }

    /// <summary>
    /// Passing isNew as false keeps loaded equipment from being marked as new or counted for
    /// missions again.
    /// </summary>
    private void AddAll(IEnumerable<ItemInfo> items)
    {
        foreach (ItemInfo item in items) AddItem(item.Unpack(Game.ItemGenSpec), isNew: false);
    }
}
