/*
 * Ties the generic row to equipment icons and item instances, with no behaviour of its own.
 */
namespace Quillmoor;

public sealed class InventoryRowEquip : InventoryRow<InventoryIconEquip, ItemInstance>
{
    public sealed class Data : InventoryRowData<ItemInstance>;
}
