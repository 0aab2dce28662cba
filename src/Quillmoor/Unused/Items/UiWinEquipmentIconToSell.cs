namespace Quillmoor;

/// <summary>One picked item, for an owner that shows them apart from the list. A tap gives it back.</summary>
public sealed class UiWinEquipmentIconToSell : SaleIcon
{
    public Action<ItemInstance>? OnItemDeselected { get; set; }

    protected override void OnTapped(ItemInstance item) => OnItemDeselected?.Invoke(item);
}
