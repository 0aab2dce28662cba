namespace Quillmoor;

/// <summary>The panel that covers the foot of an inventory's grid while one item is selected, and sells that item.</summary>
public abstract partial class ItemInfoPanel : SceneComponent
{
    public SceneObject SaleButton;
    public Label SaleButtonLabel;
    public UiEquipSalePriceHelper EquipSalePriceHelper;
    private InventoryIconContext<ItemInstance>? selectedItemContext;
    private int units;
    private bool isBusy;

    /// <summary>The selection has changed, or the panel has come or gone.</summary>
    public event Action? StatusChanged;

    protected abstract InventoryControllerItem List { get; }

    protected ItemInstance? SelectedItem => selectedItemContext?.TargetData;

    public void OnIconClicked(InventoryIconContext<ItemInstance>? iconContext, bool isLongPress)
    {
        if (iconContext?.TargetData is null) return;
        if (iconContext == selectedItemContext)
        {
            Close();
            return;
        }

        Owner.Active = true;
        List.ListContents.SetMargin(Height);
        DeselectItem();
        SelectItem(iconContext);
        StatusChanged?.Invoke();
    }

    public void OnCloseButtonClicked() => Close();

    /// <summary>Not while a sale is under way.</summary>
    public void Close()
    {
        if (isBusy) return;
        DeselectItem();
        StatusChanged?.Invoke();
        List.ListContents.SetMargin(0);
        Owner.Active = false;
    }

    /// <summary>Closes the panel and builds the list anew.</summary>
    public virtual void Clear()
    {
        isBusy = false;
        Close();
        List.ShowInventory(resetScroll: true);
    }

    /// <summary>Lists the inventory anew where it stands. What is selected stays so if it is still there.</summary>
    public void RefreshList()
    {
        if (SelectedItem is { } item) Reselect(item.IsSameWith);
        else List.ShowInventory(resetScroll: false);
    }

    public void SelectItem(InventoryIconContext<ItemInstance> iconContext)
    {
        selectedItemContext = iconContext;
        iconContext.SetSelected(true);
        ItemInstance item = iconContext.TargetData!;
        units = item.IsEquipment ? 1 : item.StackCount;
        EquipSalePriceHelper.UpdateFrom(item, units);
        SaleButtonLabel.Text = units == 1 ? ConstString.UI_ConfirmSale : ItemTexts.Counted(ConstString.UI_ConfirmSale, units);
        SaleButton.Active = !item.IsQuestItem;
        UpdateFrom(item);
    }

    public virtual void DeselectItem()
    {
        selectedItemContext?.SetSelected(false);
        selectedItemContext = null;
    }

    public abstract void UpdateFrom(ItemInstance item);

    public void OnSaleButtonClicked() => CheckItemsGradeFirstAndSaleItem(null);

    public void CheckItemsGradeFirstAndSaleItem(Action? successCallback)
    {
        if (isBusy || SelectedItem is not { } item || !ItemSaleProcedure.CheckFree(item)) return;
        ItemSaleProcedure.Confirm([(item, units)], () => SaleItem(successCallback));
    }

    public void SaleItem(Action? successCallback)
    {
        if (isBusy || SelectedItem is not { } item) return;
        isBusy = true;
        ItemSaleProcedure.Sell([(item, units)], OnSold, failed: () => isBusy = false);

        void OnSold(int gold)
        {
            WinAmountOfGoodsGained.CreateGold(gold);
            successCallback?.Invoke();
            if (this.Exists()) Clear();
        }
    }

    /// <summary>After the smith has changed the inventory: lists it anew where it stands, and selects the first match or closes.</summary>
    protected void Reselect(Predicate<ItemInstance> matches)
    {
        DeselectItem();
        List.ShowInventory(resetScroll: false);
        if (Array.Find(List.IconDataList, entry => matches(entry.TargetData!)) is { } found) SelectItem(found);
        else Close();
    }

    /// <summary>Sorting or extending the inventory replaces the entries, and with them the selected one.</summary>
    protected override void EachFrame()
    {
        if (selectedItemContext is not null && Array.IndexOf(List.IconDataList, selectedItemContext) < 0) Close();
    }
}
