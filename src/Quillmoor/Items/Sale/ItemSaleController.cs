namespace Quillmoor;

/// <summary>The mode of an inventory's grid in which taps pick items, to be sold in one go.</summary>
public abstract class ItemSaleController
{
    /// <summary>So much of the grid's foot the sale's controls may cover.</summary>
    public const int BarHeight = 250;

    private readonly InventoryControllerItem list;
    private readonly List<InventoryIconContext<ItemInstance>> selectedIconList = [];

    protected ItemSaleController(InventoryControllerItem list)
    {
        this.list = list;
        list.Clicked += OnIconClicked;
    }

    /// <summary>The selection, the total or the mode has changed.</summary>
    public event Action? StatusChanged;

    public bool IsRunning { get; private set; }

    public int SaleGold => ItemSaleProcedure.PriceOf(Picks);

    public int PickedCount => selectedIconList.Sum(entry => entry.SellCount);

    protected IEnumerable<ItemInstance> PickedItems => selectedIconList.Select(entry => entry.TargetData!);

    private List<(ItemInstance Item, int Count)> Picks => selectedIconList.ConvertAll(entry => (entry.TargetData!, entry.SellCount));

    public static bool Filter(ItemInstance item) => !item.IsQuestItem;

    public virtual void Begin()
    {
        IsRunning = true;
        list.Filter += Filter;
        list.WeakestFirst = true;
        list.ShowInventory(resetScroll: true);
        list.ListContents.SetMargin(BarHeight);
        RaiseStatusChanged();
    }

    /// <summary>Ends the mode and builds the list anew.</summary>
    public virtual void Clear()
    {
        IsRunning = false;
        list.ListContents.SetMargin(0);
        list.Filter -= Filter;
        list.WeakestFirst = false;
        selectedIconList.Clear();
        RaiseStatusChanged();
        list.ShowInventory(resetScroll: true);
    }

    public void CancelSale(Action? onCancel)
    {
        Clear();
        onCancel?.Invoke();
    }

    public abstract void OnIconClicked(InventoryIconContext<ItemInstance> iconContext, bool isLongPress);

    public virtual void CheckItemsGradeFirstAndSaleItem(Action? successCallback) =>
        ItemSaleProcedure.Confirm(Picks, () => SaleItem(successCallback));

    /// <summary>After a failure the selection is still there.</summary>
    public void SaleItem(Action? successCallback)
    {
        if (selectedIconList.Count == 0)
        {
            UiWinSimpleNotification.CreateA1(ConstString.UI_Shop_SelectItemText);
            return;
        }

        ItemSaleProcedure.Sell(Picks, gold =>
        {
            WinAmountOfGoodsGained.CreateGold(gold);
            if (!list.Exists()) return;
            successCallback?.Invoke();
            Clear();
        });
    }

    /// <summary>The price on the icon marks what is picked, not a tick.</summary>
    protected void Pick(InventoryIconContext<ItemInstance> entry, int count)
    {
        if (count > 0 && !entry.IsSellTarget && selectedIconList.Count == SharedConstants.LongestListInRequest) return;
        if (count > 0 && !entry.IsSellTarget) selectedIconList.Add(entry);
        else if (count == 0 && entry.IsSellTarget) selectedIconList.Remove(entry);
        entry.SellCount = count;
    }

    protected void RaiseStatusChanged() => StatusChanged?.Invoke();
}
