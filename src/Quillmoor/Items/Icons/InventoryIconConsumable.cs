/*
 * Makes a grid slot for a consumable, adding to the item slot the count for sale, a button that
 * lowers it and taps that repeat while pressed. SetUp wires these into the icon when it is first
 * made. Clicks leave through two events, and ShowSale swaps the stack's own count for the count on
 * sale.
 */
namespace Quillmoor;

public delegate void InventoryIconConsumableEventDelegate(InventoryIconConsumable icon, bool isLongPress);

public sealed class InventoryIconConsumable : InventoryIconItem
{
    public event InventoryIconConsumableEventDelegate? Clicked, DecreaseSellCountClicked;

    protected override HandlerType Kind => HandlerType.Consumable;

    /// <summary>A finger that rests on the icon taps it again and again.</summary>
    public void SetRepeating(bool repeats) => IconHandler.Owner.Get<UIPressingButton>()!.Func = repeats ? IconHandler.OnClicked : null;

    /// <summary>
    /// Runs while IconHandler is still being made, so it must work on the given icon; asking for
    /// IconHandler here would start making another one without end.
    /// </summary>
    protected override void SetUp(StandardIconHandler icon)
    {
        icon.Owner.Add(new UIPressingButton());
        icon.SetDecreaseSellCountClickHandler((_, isLongPress) => DecreaseSellCountClicked?.Invoke(this, isLongPress));
    }

    /// <summary>
    /// Leaves isBright unused, as Mirror matches the button colour to the context right after
    /// showing.
    /// </summary>
    protected override void ShowItem(ItemInstance item, bool isBright) => IconHandler.UpdateFrom(item, forDisplay: false);

    protected override void RaiseClicked(bool isLongPress) => Clicked?.Invoke(this, isLongPress);

    protected override void ShowSale(ItemInstance? item, int count)
    {
        base.ShowSale(item, count);
        // The stack's count gives way to the sale count, which already includes it, as in 3/20.
        IconHandler.MiscItemIconControl.CountLabel.Alpha = count > 0 ? 0 : 1;
        if (item is not null && count > 0) IconHandler.ItemSellCountControl.SetSellCount(count, item.StackCount);
        else IconHandler.ItemSellCountControl.ClearSellCount();
    }
}
