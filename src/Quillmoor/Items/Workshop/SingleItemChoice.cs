namespace Quillmoor;

/// <summary>One item at most, chosen by taps from a grid. A long press shows details; what lies on a workbench can't be chosen.</summary>
/// <param name="changed">Gets null when nothing is chosen any more.</param>
public sealed class SingleItemChoice(InventoryControllerItem list, Func<ItemInstance, bool> filter, Action<ItemInstance?> changed)
{
    private InventoryIconContext<ItemInstance>? itemContext;

    /// <summary>Null while the grid is not in use.</summary>
    private string? noCandidatesText;

    public ItemInstance? Item => itemContext?.TargetData;

    /// <summary>Builds the grid anew, with nothing chosen.</summary>
    public void Fill(string emptyText)
    {
        Close();
        list.Filter += filter;
        list.Clicked += OnInventoryItemClicked;
        list.ShowCandidates(emptyText);
        noCandidatesText = emptyText;
        SelectItem(null);
    }

    /// <summary>Lists the items anew where the grid stands, if any have changed. The same piece stays chosen if it still can be.</summary>
    public void ReadAgain()
    {
        if (noCandidatesText is null || !list.IsOutdated) return;
        ItemInstance? chosen = Item;
        list.ShowCandidates(noCandidatesText);
        SelectItem(null);
        TrySelectIcon(chosen);
    }

    public void Close()
    {
        list.Filter -= filter;
        list.Clicked -= OnInventoryItemClicked;
        list.Clear();
        noCandidatesText = null;
    }

    /// <summary>The same piece, or a stack of the same kind, if the grid has it.</summary>
    public void TrySelectIcon(ItemInstance? item)
    {
        if (item is null) return;

        if (Array.Find(list.IconDataList, entry => entry.TargetData is { IsModifying: false } listed && listed.IsSameWith(item)) is { } found)
            SelectItem(found);
    }

    /// <summary>For the large icon that shows the choice.</summary>
    public void SelectedIconClickHandler(StandardIconHandler icon, bool isLongPress)
    {
        if (itemContext is not null) OnInventoryItemClicked(itemContext, isLongPress);
    }

    private void OnInventoryItemClicked(InventoryIconContext<ItemInstance> iconContext, bool isLongPress)
    {
        if (iconContext.TargetData is not { } item) return;

        if (isLongPress) ItemDetails.Open(item);
        else if (!item.IsModifying) SelectItem(iconContext == itemContext ? null : iconContext);
    }

    private void SelectItem(InventoryIconContext<ItemInstance>? iconContext)
    {
        itemContext?.SetSelected(false);
        itemContext = iconContext;
        itemContext?.SetSelected(true);
        changed(Item);
    }
}
