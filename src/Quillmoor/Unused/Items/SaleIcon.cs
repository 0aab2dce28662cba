/*
 * Wraps a standard icon for items that can be sold. UpdateFrom fills or clears it, and its clicks
 * come to OnClickedHandler, which opens the details or calls the OnTapped of the derived class.
 */
namespace Quillmoor;

/// <summary>The icon of an item on its way to a sale. A long press opens its details.</summary>
public abstract class SaleIcon : SceneComponent
{
    private StandardIconHandler? iconHandler;

    /// <summary>
    /// Made on first use, so UpdateFrom also works before Created has run; later reads get the same
    /// icon.
    /// </summary>
    public StandardIconHandler IconHandler => iconHandler ??= MakeIcon();

    public ItemInstance? ItemData => IconHandler.TargetItemData;

    public void UpdateFrom(ItemInstance? item)
    {
        if (item is null) Clear();
        else IconHandler.UpdateFrom(item, forDisplay: false);
    }

    public void Clear() => IconHandler.EquipmentIconControl.Clear(HandlerType.Equipment);

    public void OnClickedHandler(StandardIconHandler icon, bool isLongPress)
    {
        // An icon without an item ignores both kinds of press.
        if (ItemData is not { } item) return;
        if (isLongPress) ItemDetails.Open(item);
        else OnTapped(item);
    }

    protected abstract void OnTapped(ItemInstance item);

    protected override void Created() => _ = IconHandler;

    private StandardIconHandler MakeIcon()
    {
        StandardIconHandler icon = StandardIconHandler.CreateIconObjectUnder(Owner);
        icon.SetIconSizeZeroPointNine(Owner);
        icon.SetClickHandler(OnClickedHandler);
        return icon;
    }
}
