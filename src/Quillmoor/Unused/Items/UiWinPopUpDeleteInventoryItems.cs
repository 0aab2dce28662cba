/*
 * Create pushes the window and writes its texts, and Init cuts the caller's list into rows. The
 * rows share the one SelectedItems list, which the icons change directly when tapped. The confirm
 * button checks that list, asks for confirmation and then sells, after which the callback runs and
 * the window hides.
 */
namespace Quillmoor;

/// <summary>Lets the player tick any of the caller's items, and sells those.</summary>
public sealed partial class UiWinPopUpDeleteInventoryItems : UiWindow
{
    private const int LeastRows = 3;

    public Label Title, WarningMessage, ConfirmButtonText, CancelButtonText;
    public AdvenceListContent ListContents;
    private Action? afterDeletionCallback;

    public InventoryType InvenType { get; private set; }

    /// <summary>In the order of ticking.</summary>
    public List<ItemInstance> SelectedItems { get; } = [];

    /// <summary>
    /// Worked out anew at each read. Equipment counts as 1, and another item goes with its whole
    /// stack, so a stack of 12 is sold as 12.
    /// </summary>
    private List<(ItemInstance Item, int Count)> Picks => SelectedItems.ConvertAll(item => (item, item.IsEquipment ? 1 : item.StackCount));

    /// <param name="sortedItemList">Is emptied.</param>
    /// <param name="callback">Called after a sale.</param>
    public static UiWinPopUpDeleteInventoryItems Create(InventoryType invenType, List<ItemInstance> sortedItemList, Action? callback)
    {
        UiWinPopUpDeleteInventoryItems window = Push<UiWinPopUpDeleteInventoryItems>();
        window.Title.Text = ConstString.UI_DeleteInventoryItemsTitleText;
        window.WarningMessage.Text = ConstString.UI_DeleteInventoryItemsWarningMsg;
        window.ConfirmButtonText.Text = ConstString.Confirm;
        window.CancelButtonText.Text = ConstString.Cancel;
        window.Init(invenType, sortedItemList, callback);
        window.Show();
        return window;
    }

    public void Init(InventoryType invenType, List<ItemInstance> sortedItemList, Action? callback)
    {
        InvenType = invenType;
        afterDeletionCallback = callback;
        List<object> rows = [];
        // Each pass takes up to five items off the list, and empty rows make up the least number:
        // 7 items give rows of 5, 2 and 0.
        while (sortedItemList.Count > 0 || rows.Count < LeastRows)
        {
            // Hands over the list itself, not a copy, so that ticks made in the rows are seen
            // here.
            UiWinSellEquipmentsRow.Data row = new(SelectedItems);
            row.BuildFrom(sortedItemList);
            rows.Add(row);
        }

        ListContents.SetData(rows, resetScroll: true);
    }

    public void OnClickedConfirmButton()
    {
        if (!ItemSaleProcedure.CheckFree(SelectedItems)) return;
        if (SelectedItems.Count == 0) UiWinSimpleNotification.CreateA1(ConstString.UI_NoItemSelectedMsg);
        else ItemSaleProcedure.Confirm(Picks, Sell);
    }

    /// <summary>
    /// Reads Picks again when the sale is made.
    /// </summary>
    private void Sell() => ItemSaleProcedure.Sell(Picks, _ =>
    {
        afterDeletionCallback?.Invoke();
        Hide();
    });
}
