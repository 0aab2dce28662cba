namespace Quillmoor;

public sealed class ItemInventoryData
{
    /// <summary>Gear and runes.</summary>
    public List<ItemInstance> EquipItemList { get; } = [];

    public void LoadFromServer(AccountInfo info) { }

    [Awaits("Items")]
    public void RefreshEquipInventory(int invenSize, Dictionary<long, ItemInfo> items) { }

    [Awaits("Items")]
    public void RefreshMiscInventory(int invenSize, Dictionary<long, ItemInfo> items) { }

    [Awaits("Items")]
    public int GetMiscItemTotalCount(int baseItemIndex) => 0;

    [Awaits("Items")]
    public void RemoveMiscItem(int baseItemIndex, int count) { }
}
