/*
 * Offers the pieces of the bag that have options, shows the details of the selected one and hands
 * it over through OnConfirm. Create pushes the window, and Init fills the grid through Choice,
 * which filters with IsOffered and reports to ShowItem. Confirming without a piece asks for one
 * and leaves the window open. CanBeModified also serves the window that sets up the job, to test
 * again a piece chosen earlier.
 */
namespace Quillmoor;

/// <summary>Chooses a piece with options from the bag.</summary>
public sealed class UiWinModifyItemTargetItemSelection : TallPopUp
{
    private const int CardHeight = UiWinPopUpEquipDetailItemInfo.Height + SmithyKit.Margin * 2;

    public Label EmptyLabel, CandidatesTitleLabel, ConfirmButtonLabel, CancelButtonLabel;
    public UiWinPopUpEquipDetailItemInfo SelectedItemInfo;
    public InventoryControllerEquip EquipListController;

    public event Action<ItemInstance>? OnConfirm;

    /// <summary>
    /// Made on first use, because the list controller is set only when Layout runs; an ordinary
    /// initializer would come too early.
    /// </summary>
    private SingleItemChoice Choice => field ??= new(EquipListController, IsOffered, ShowItem);

    public static UiWinModifyItemTargetItemSelection Create()
    {
        UiWinModifyItemTargetItemSelection window = Push<UiWinModifyItemTargetItemSelection>();
        window.Init();
        window.Show();
        return window;
    }

    /// <summary>
    /// Stricter than the filter of the list: a piece on a workbench passes IsOffered but fails
    /// here.
    /// </summary>
    public static bool CanBeModified(ItemInstance item) => IsOffered(item) && !item.IsModifying;

    public void OnConfirmButtonClicked()
    {
        // Nothing is selected yet, so no event is raised.
        if (Choice.Item is not { } item)
        {
            EquipListController.AskForChoice(ConstString.UI_Blacksmith_SelectTarget);
            return;
        }

        OnConfirm?.Invoke(item);
        Hide();
    }

    /// <summary>Those on a workbench are listed too, but can't be chosen.</summary>
    private static bool IsOffered(ItemInstance item) => item is { IsQuestItem: false, IsWorn: false, HasOption: true };

    [Layout("UI2/Window/Blacksmith/Modify/WinModifyItemOptionTargetItemSelection")]
    private static SceneObject Layout()
    {
        UiWinModifyItemTargetItemSelection win = new();
        // The grid gets what the card, the heading and the two gaps between the three parts leave
        // of Room.
        int half = Kit.Share(Inside, 2, Gap), gridHeight = Room - CardHeight - SmithyKit.HeadingHeight - Gap * 2;
        return win.Form(
            [
                Kit.Card("Chosen", Inside, CardHeight,
                    SmithyKit.Prompt("anvil", out win.EmptyLabel),
                    UiWinPopUpEquipDetailItemInfo.Build("Info", SmithyKit.CardInside).Into(out win.SelectedItemInfo)),
                SmithyKit.Heading(Inside, out win.CandidatesTitleLabel),
                InventoryControllerEquip.Build("Items", Inside, gridHeight).Into(out win.EquipListController),
            ],
            Kit.Button("Cancel", half, Tone.Wood, win.OnButtonClicked_Base_Close).Into(out win.CancelButtonLabel),
            Kit.Button("OK", half, Tone.Leaf, win.OnConfirmButtonClicked).Into(out win.ConfirmButtonLabel));
    }

    /// <summary>
    /// Takes an owned piece, since the selection is made among the icons of the bag.
    /// </summary>
    [Sample]
    private static void Sample()
    {
        ItemInstance item = ItemSamples.OwnedGear();
        Create().Choice.TrySelectIcon(item);
    }

    private void Init()
    {
        TitleLabel.Text = ConstString.Equipment;
        CandidatesTitleLabel.Text = ConstString.UI_Blacksmith_ItemModify_TargetItemTitle;
        ConfirmButtonLabel.Text = ConstString.Confirm;
        CancelButtonLabel.Text = ConstString.Cancel;
        SelectedItemInfo.Icon.TakeTaps(Choice.SelectedIconClickHandler);
        Choice.Fill(ConstString.UI_Blacksmith_ItemModify_TargetItemEmpty);
    }

    private void ShowItem(ItemInstance? item)
    {
        // The prompt and the details share one card, so just one of them is active at a time.
        EmptyLabel.Owner.Active = item is null;
        // With an empty list the prompt is blank, as there would be nothing to select.
        EmptyLabel.Text = EquipListController.IconDataList.Length > 0 ? ConstString.UI_Blacksmith_SelectTarget : "";
        SelectedItemInfo.Owner.Active = item is not null;
        if (item is not null) SelectedItemInfo.UpdateFrom(item);
    }
}
