/*
 * Lets the player choose a catalyst for one piece, shows its odds and sends the request. Create
 * stores the piece and the callback before Init, which fills the texts, the icons and the list.
 * Choice reports to ShowCatalyst, which redraws the odds. Confirming goes through
 * PreciousProcedure to the server control, whose answer comes to CatalystDone; that takes over the
 * new item and runs Init again for the next try.
 */
namespace Quillmoor;

/// <summary>Shows the odds of the player's catalysts for one piece, and stays open for as many tries as they like.</summary>
public sealed partial class UiWinPopUpSelectCatalyst : UiWindow
{
    public Label MainTitleLabel, CatalystTitleLabel, EquipmentTitleLabel, CatalystNameLabel, CatalystListTitleLabel, CancelLabel, ConfirmLabel;
    public UiWinPopUpItemDetailIconHolder TargetItemIcon;
    public StandardIconDefaultHolder CatalystIcon;
    public CatalystPerformanceDescriptionItem[] CatalystPerformanceDescriptions;
    public InventoryControllerConsumable InventoryController;

    private ItemInstance item = null!;
    private Action? callback;

    /// <summary>
    /// Made on first use, when Layout has set the controller, and then kept, though Init runs again
    /// after each try.
    /// </summary>
    private SingleItemChoice Choice => field ??= new(InventoryController, FilterItem, ShowCatalyst);

    /// <param name="callback">Called after every reclassification. The item is another object by then, with the same id.</param>
    /// <returns>Null for an item on a workbench.</returns>
    public static UiWinPopUpSelectCatalyst? Create(ItemInstance item, Action? callback)
    {
        if (item.IsModifying)
        {
            UiWinSimpleNotification.CreateA1(ConstString.UI_Reclassify_NotAvailableByModifying);
            return null;
        }

        UiWinPopUpSelectCatalyst window = Push<UiWinPopUpSelectCatalyst>();
        window.item = item;
        window.callback = callback;
        window.Init();
        window.Show();
        return window;
    }

    public void OnConfirmButtonClicked()
    {
        // The catalyst is fixed at the click, while the item field is read only when the request
        // is sent.
        if (Choice.Item is not { } catalyst) InventoryController.AskForChoice(ConstString.UI_Blacksmith_SelectCatalystDescription);
        else PreciousProcedure.ConfirmRefining(
            item, catalyst.ItemRarity, () => UiWinPopUpSelectCatalystServerControl.SendRequest(item, catalyst.BaseItemIndex, CatalystDone));
    }

    private static bool FilterItem(ItemInstance candidate) => candidate.BaseSpec!.ItemSubCategory == ItemSubCategory.Catalyst;

    private void Init()
    {
        MainTitleLabel.Text = ConstString.UI_Blacksmith_SelectCatalyst;
        CatalystTitleLabel.Text = ConstString.UI_Catalyst;
        EquipmentTitleLabel.Text = ConstString.UI_Equipment;
        CatalystListTitleLabel.Text = ConstString.UI_Blacksmith_CatalystCandidates;
        CancelLabel.Text = ConstString.Cancel;
        ConfirmLabel.Text = ConstString.UI_Blacksmith_ConfirmReclassification;
        TargetItemIcon.UpdateFrom(item, forDisplay: false);
        CatalystIcon.Icon.SetClickHandler(Choice.SelectedIconClickHandler);
        // Filled again after each try, so that the list follows what is left of the catalysts.
        Choice.Fill(ConstString.UI_Blacksmith_NoCatalyst);
    }

    private void ShowCatalyst(ItemInstance? catalyst)
    {
        // With no catalysts in the list the line stays blank, as there is nothing to ask for.
        string request = InventoryController.IconDataList.Length > 0 ? ConstString.UI_Blacksmith_SelectCatalystDescription : "";
        CatalystNameLabel.Text = catalyst is null ? request : ItemTexts.Name(catalyst);
        if (catalyst is null) CatalystIcon.Icon.ClearAndShowBaseBackgroundImage();
        else CatalystIcon.Icon.UpdateFrom(catalyst, forDisplay: false);
        // With no catalyst chosen the tiles go back to dashes, so no odds of an earlier choice
        // remain.
        foreach ((int place, CatalystPerformanceDescriptionItem odds) in CatalystPerformanceDescriptions.Index())
        {
            if (catalyst is null) odds.Clear();
            else odds.SetDescription(CatalystPerformanceProcedure.Grades[place], catalyst.ItemRarity);
        }
    }

    private void CatalystDone(ItemInstance newItem)
    {
        // The answer may come after the window is gone; then nothing is redrawn and the callback
        // isn't called.
        if (!this.Exists()) return;

        // Has to be replaced before Init, which draws the icon from it; the next request sends it
        // too.
        item = newItem;
        Init();
        callback?.Invoke();
    }
}
