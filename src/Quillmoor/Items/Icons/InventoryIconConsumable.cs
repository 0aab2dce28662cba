namespace Quillmoor;

public delegate void InventoryIconConsumableEventDelegate(InventoryIconConsumable icon, bool isLongPress);

public sealed class InventoryIconConsumable : InventoryIconItem
{
    public event InventoryIconConsumableEventDelegate? Clicked, DecreaseSellCountClicked;

    protected override HandlerType Kind => HandlerType.Consumable;

    /// <summary>A finger that rests on the icon taps it again and again, for as long as the row lasts.</summary>
    public void RepeatWhileHeld() => IconHandler.Owner.Add(new UIPressingButton { Func = IconHandler.OnClicked });

    protected override void SetUp(StandardIconHandler icon) =>
        icon.SetDecreaseSellCountClickHandler((_, isLongPress) => DecreaseSellCountClicked?.Invoke(this, isLongPress));

    protected override void ShowItem(ItemInstance item, bool isBright) => IconHandler.UpdateFrom(item, forDisplay: false);

    protected override void RaiseClicked(bool isLongPress) => Clicked?.Invoke(this, isLongPress);

    protected override void ShowSale(ItemInstance? item, int count)
    {
        base.ShowSale(item, count);
        IconHandler.MiscItemIconControl.CountLabel.Alpha = count > 0 ? 0 : 1;
        if (item is not null && count > 0) IconHandler.ItemSellCountControl.SetSellCount(count, item.StackCount);
        else IconHandler.ItemSellCountControl.ClearSellCount();
    }
}
