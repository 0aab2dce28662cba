/*
 * Keeps an icon's tick in step with the shared selection: UpdateFrom reads the tick from the list,
 * and a tap changes both.
 */
namespace Quillmoor;

public sealed class UiWinSellEquipmentsRowIcon : SaleIcon
{
    public bool CanSell = true;
    private List<ItemInstance> selectedItems = [];

    /// <param name="selection">A tap puts the item in or takes it out.</param>
    public void UpdateFrom(ItemInstance? item, List<ItemInstance> selection)
    {
        // The caller's own list, so a tap here changes the selection its owner sees.
        selectedItems = selection;
        UpdateFrom(item);
        SetChecked(item is not null && selection.Contains(item));
    }

    public void SetChecked(bool isChecked) => IconHandler.CheckControl.SetChecked(isChecked);

    protected override void OnTapped(ItemInstance item)
    {
        if (!CanSell) return;
        // The result tells whether the item was ticked, so one call both tests and takes out.
        bool wasSelected = selectedItems.Remove(item);
        if (!wasSelected) selectedItems.Add(item);
        SetChecked(!wasSelected);
    }
}
