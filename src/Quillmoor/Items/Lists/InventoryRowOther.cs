namespace Quillmoor;

/// <summary>Pictures by their names.</summary>
public sealed class InventoryRowOther : InventoryRow<InventoryIconOther, string>
{
    public sealed class Data : InventoryRowData<string>;
}
