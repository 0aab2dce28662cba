namespace Quillmoor;

/// <summary>A tab of the inventory window with items. Taps on its grid go to its panel, or to its sale while that runs.</summary>
public sealed partial class InventoryItemTab : SceneComponent, IOwnedThingsView
{
    public InventoryControllerItem List;
    public ItemInfoPanel InfoPanel;

    /// <summary>Sorting, selling and extending, which are put away during a sale.</summary>
    public List<SceneObject> Tools = [];
    public SceneObject SaleBar;
    public Label SaleButtonLabel, GoldLabel, CancelLabel, ConfirmLabel;

    /// <summary>The headings or help lines of the sale bar, from the top down.</summary>
    public List<Label> Notes = [];

    public ItemSaleController Sale { get; private set; } = null!;

    public void Init(ItemSaleController sale, params string[] notes)
    {
        Sale = sale;
        SaleButtonLabel.Text = ConstString.UI_SelectSale;
        CancelLabel.Text = ConstString.Cancel;
        foreach ((Label label, string text) in Notes.Zip(notes)) label.Text = text;
        sale.StatusChanged += ShowSale;
        List.Clicked += OnIconClicked;
    }

    /// <summary>A tab that comes up lists the inventory anew; one that goes ends its sale and drops its rows.</summary>
    public void SetCurrent(bool isCurrent)
    {
        if (Sale.IsRunning) Sale.Clear();
        if (isCurrent)
        {
            InfoPanel.Clear();
            return;
        }

        InfoPanel.Close();
        List.Clear();
    }

    /// <summary>The smith's window leads to all of his work, also on things that are listed here.</summary>
    public void ReadAgain()
    {
        if (!Sale.IsRunning && List.IsOutdated) InfoPanel.RefreshList();
    }

    public void OnClickSaleButton()
    {
        if (Sale.IsRunning) return;
        InfoPanel.Close();
        Sale.Begin();
    }

    public void OnClickConfirmSaleButton() => Sale.CheckItemsGradeFirstAndSaleItem(successCallback: null);

    public void OnClickCancelSaleButton() => Sale.CancelSale(onCancel: null);

    private void OnIconClicked(InventoryIconContext<ItemInstance> entry, bool isLongPress)
    {
        if (!Sale.IsRunning) InfoPanel.OnIconClicked(entry, isLongPress);
    }

    private void ShowSale()
    {
        SaleBar.Active = Sale.IsRunning;
        ConfirmLabel.Text = ItemTexts.Counted(ConstString.UI_ConfirmSale, Sale.PickedCount);
        GoldLabel.Text = Sale.SaleGold.ToString("#,##0", CultureInfo.CurrentCulture);
        foreach (SceneObject tool in Tools) tool.Active = !Sale.IsRunning;
    }
}
