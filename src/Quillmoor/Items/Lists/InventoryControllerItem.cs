namespace Quillmoor;

/// <summary>
/// What the grids of equipment and of other items have in common. A screen subscribes to <see cref="Clicked"/> and <see cref="Filter"/>,
/// has the list built, and then works on the contexts in <see cref="IconDataList"/>.
/// </summary>
public abstract partial class InventoryControllerItem : SceneComponent, IHasFilter<ItemInstance>
{
    public Label? InvenSize, InvenSizeMax;
    public Label EmptyLabel;
    public FilterNote FilterNote;
    public AdvenceListContent ListContents;

    private ItemState[] listedStates = [];

    /// <summary>Without a subscriber a tap opens the item's details.</summary>
    public event InventoryIconContextDelegate<ItemInstance>? Clicked;

    public event Func<ItemInstance, bool>? Filter;

    public List<ItemInstance> CheckedItemList { get; } = [];

    /// <summary>The last list was filled up with empty slots to the size of the inventory.</summary>
    public bool IsInventory { get; private set; }

    /// <summary>For a choice of items to be sold or broken up.</summary>
    public bool WeakestFirst { get; set; }

    /// <summary>One for each listed item. Building the list replaces them all.</summary>
    public InventoryIconContext<ItemInstance>[] IconDataList { get; private set; } = [];

    /// <summary>The player's items have changed since the list was built, as by work of the smith.</summary>
    public bool IsOutdated => !Owned.Select(ItemState.Of).SequenceEqual(listedStates);

    protected static PlayerData Player => Game.PlayerData;

    protected abstract InventoryType InventoryType { get; }

    /// <summary>All that the player has of the kind.</summary>
    protected abstract IEnumerable<ItemInstance> Owned { get; }

    protected abstract IEnumerable<InventoryIconItem> Slots { get; }

    /// <summary>Builds the whole inventory with its empty slots, the best first.</summary>
    /// <param name="resetScroll">Otherwise the grid stays where it stands.</param>
    public abstract void ShowInventory(bool resetScroll);

    /// <summary>Builds just the items that the filters admit, the best first, for a window to choose from.</summary>
    public abstract void ShowCandidates(string emptyText);

    public void Clear()
    {
        CheckedItemList.Clear();
        ListContents.SetData(null, resetScroll: true);
    }

    public void CleanClickedEvent() => Clicked = null;

    public void SetEmptyLabel(string text) => EmptyLabel.Text = text;

    public void SetInvenSizeText(int invenSize, int itemCount)
    {
        string format = invenSize < itemCount ? ConstString.UI_InventorySizeOver_FormatText : ConstString.UI_InventorySizeDefault_FormatText;
        InvenSize?.Text = string.Format(format, itemCount);
        InvenSizeMax?.Text = $"{invenSize:n0}";
    }

    public void OnClickedExtendInventorySize() => InventoryExtendProcedure.Offer(InventoryType, () =>
    {
        if (this.Exists()) ShowInventory(resetScroll: true);
    });

    /// <summary>Those that all subscribers of <see cref="Filter"/> admit.</summary>
    public List<ItemInstance?> getFilteredList(List<ItemInstance?> targetList) => targetList.FindAll(item =>
    {
        foreach (Func<ItemInstance, bool> admits in Delegate.EnumerateInvocationList(Filter))
            if (item is null || !admits(item)) return false;
        return true;
    });

    /// <summary>For a button that needs a choice: where nothing is listed, the player hears that instead.</summary>
    public void AskForChoice(string request) => UiWinSimpleNotification.CreateA1(IconDataList.Length > 0 ? request : EmptyLabel.Text);

    protected abstract InventoryRowData<ItemInstance> NewRow();

    /// <summary>Empties the given list into rows.</summary>
    /// <param name="size">An inventory shows at least so many places.</param>
    /// <param name="isHiddenByFilter">Nothing is listed only because of what the player has chosen to see.</param>
    protected void ShowRows(List<ItemInstance?> items, int size, bool isInventory, bool isHiddenByFilter, bool resetScroll)
    {
        IsInventory = isInventory;
        listedStates = [.. Owned.Select(ItemState.Of)];
        FilterNote.Owner.Active = isHiddenByFilter;
        EmptyLabel.Owner.Active = items.Count == 0 && !isHiddenByFilter;
        List<object> rows = [];
        List<InventoryIconContext<ItemInstance>> contexts = new(items.Count);
        for (int room = size; items.Count > 0 || (isInventory && room > 0); room -= InventoryRowEquip.IconCountInRow)
        {
            InventoryRowData<ItemInstance> row = NewRow();
            if (items.Count > 0) row.BuildFrom(items, isTemporary: !isInventory || room < 1);
            contexts.AddRange(row.IconDataList ?? []);
            rows.Add(row);
        }

        IconDataList = [.. contexts];

        // The rows are kept, and an item that stays in its slot may have changed or be wanted with other settings.
        foreach (InventoryIconItem icon in Slots) icon.Clear(isTemporary: false);
        ListContents.SetData(rows, resetScroll);
    }

    protected void OnIconClicked(InventoryIconItem icon, bool isLongPress)
    {
        if (icon.CurrentIconContext is not { TargetData: { } item } context) return;
        if (Clicked is null) ItemDetails.Open(item);
        else Clicked(context, isLongPress);
    }
}
