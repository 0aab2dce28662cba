namespace Quillmoor;

public sealed class InventoryRowConsumable : InventoryRow<InventoryIconConsumable, ItemInstance>
{
    public sealed class Data : InventoryRowData<ItemInstance>;

    /// <summary>Slots without an entry become visible empty ones.</summary>
    public void ClearIconsIfDataIsNull()
    {
        for (int i = ConnectedData?.IconDataList?.Length ?? 0; i < Icons.Count; i++) Icons[i].Clear(isTemporary: false);
    }
}
