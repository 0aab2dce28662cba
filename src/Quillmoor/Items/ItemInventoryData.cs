namespace Quillmoor;

public sealed class ItemInventoryData
{
    /// <summary>Gear and runes.</summary>
    public List<ItemInstance> EquipItemList { get; } = [];

    private static AccountData Account => GameInstance.Instance.PlayerData.AccountData;

    [Awaits("Items")]
    private static int MiscItemCount => 0;

    public bool IsSizeMax(InventoryType type) => InventorySizes.IsMax(SizeOf(type));

    /// <summary>The inventory holds more than its size.</summary>
    public bool IsUsingTemporarySlots(InventoryType type) => SizeOf(type) < type switch
    {
        InventoryType.Hero => GameInstance.Instance.PlayerData.HeroManager.AllHiredHeroes.Count,
        InventoryType.Equipment => EquipItemList.Count,
        InventoryType.Miscellaneous => MiscItemCount,
        _ => 0,
    };

    public void ExtendInventory(InventoryType type)
    {
        int more = GameInstance.Instance.QuillmoorConstantSpecManager.Constants.InventoryExtendedSize;
        if (type == InventoryType.Hero) Account.HeroInventorySize += more;
        else if (type == InventoryType.Equipment) Account.EquipItemInventorySize += more;
        else if (type == InventoryType.Miscellaneous) Account.MiscItemInventorySize += more;
    }

    [Awaits("Items")]
    public void LoadFromServer(AccountInfo info) { }

    [Awaits("Items")]
    public void RefreshEquipInventory(int invenSize, Dictionary<long, ItemInfo> items) { }

    [Awaits("Items")]
    public void RefreshMiscInventory(int invenSize, Dictionary<long, ItemInfo> items) { }

    [Awaits("Items")]
    public int GetMiscItemTotalCount(int baseItemIndex) => 0;

    [Awaits("Items")]
    public void RemoveMiscItem(int baseItemIndex, int count) { }

    private static int SizeOf(InventoryType type) => type switch
    {
        InventoryType.Hero => Account.HeroInventorySize,
        InventoryType.Equipment => Account.EquipItemInventorySize,
        InventoryType.Miscellaneous => Account.MiscItemInventorySize,
        _ => 0,
    };

    [Awaits("Items")]
    public ItemInstance? FindEquipmentItem(long instanceId) => null;

    [Awaits("Items")]
    public void RemoveItem(ItemInstance instance) { }
}
