/*
 * Runs a sale of equipment in which a piece counts as zero or one. Begin swaps the list's filter
 * for none and Clear puts it back. In between, taps toggle single pieces, while a change in the
 * grade filter sets the whole list at once. Both ways go through Pick, which keeps the selection
 * and its limit, and then raise StatusChanged.
 */
namespace Quillmoor;

/// <summary>Picks equipment piece by piece, or all of some grades and inner grades.</summary>
public sealed class EquipmentItemSaleController(InventoryControllerEquip equipListController, WinFilterController filterController)
    : ItemSaleController(equipListController)
{
    private List<EquipFilteringType>? filteringList;

    /// <summary>
    /// Made at first use and then kept, since an initializer could not pass an instance method as
    /// the callback.
    /// </summary>
    private GradePicks Picks => field ??= new(filterController, OnEquipFilteringChanged);

    /// <summary>The list's own filter choices are set aside meanwhile.</summary>
    public override void Begin()
    {
        // To be called only while no sale runs: a second call would save the null set on the next
        // line and lose the player's filter.
        filteringList = equipListController.CurrentFilteringTypes;
        equipListController.SetFilteringTypes(null);
        equipListController.SetAutoStatusLabel();
        equipListController.SetAutoBlindIcon();
        Picks.Begin();
        base.Begin();
        // Has to follow the base call, which builds the list anew for the sale, because the colour
        // flag sits on the entries.
        foreach (InventoryIconContext<ItemInstance> entry in equipListController.IconDataList) entry.IsButtonColorActive = !entry.TargetData!.IsWorn;
    }

    public override void Clear()
    {
        // Has to precede the base call, which resets IsRunning and builds the list. Outside a sale
        // the saved filter is null or out of date and would overwrite the current one.
        if (IsRunning) equipListController.SetFilteringTypes(filteringList);
        equipListController.ClearAutoBlindIcon();
        base.Clear();
    }

    public override void OnIconClicked(InventoryIconContext<ItemInstance> iconContext, bool isLongPress)
    {
        if (!IsRunning || iconContext.TargetData is not { IsWorn: false } item) return;
        if (isLongPress) UiWinPopUpEquipDetail.Create(item);
        else if (!item.IsModifying) Pick(iconContext, iconContext.IsSellTarget ? 0 : 1);
        RaiseStatusChanged();
    }

    /// <summary>What was picked by hand is dropped.</summary>
    private void OnEquipFilteringChanged()
    {
        if (!IsRunning) return;
        // Worn pieces and those being modified are skipped. Once the selection holds
        // LongestListInRequest entries, Pick ignores further matches.
        foreach (InventoryIconContext<ItemInstance> entry in equipListController.IconDataList)
            if (entry.TargetData is { IsWorn: false, IsModifying: false } item) Pick(entry, Picks.Matches(item) ? 1 : 0);
        RaiseStatusChanged();
    }
}
