/*
 * Lists the materials won by taking pieces apart. Create stores the counts, sets the texts, fills
 * the grid, plays the sound and only then shows the window. The grid is padded with empty cells to
 * whole rows, so a small result still looks like a full tray. Both ways of closing lead to the
 * same handler, and the bag is not changed here.
 */
namespace Quillmoor;

public sealed class UiWinDisassembleResultPopUp : UiWindow
{
    private const int Columns = InventoryRowConsumable.IconCountInRow, LeastCells = Columns * 2, GridHeight = 208, ShowcaseHeight = 110;

    public Label TitleLabel, SubTitleLabel, ConfirmButtonText;
    public InventoryControllerConsumable InventoryControllerConsumable;

    /// <summary>Counts by material.</summary>
    public Dictionary<int, int> Result { get; private set; } = null!;

    public static UiWinDisassembleResultPopUp Create(Dictionary<int, int> result)
    {
        UiWinDisassembleResultPopUp window = Push<UiWinDisassembleResultPopUp>();
        // Must be set before ShowMaterials, which reads it.
        window.Result = result;
        window.TitleLabel.Text = ConstString.UI_PopUp_NotificationTitle;
        window.SubTitleLabel.Text = ConstString.UI_Blacksmith_DisassembleResultSubTitle;
        window.ConfirmButtonText.Text = ConstString.Confirm;
        window.ShowMaterials();
        Game.GlobalEffectSoundManager.PlayResultPopUpSound();
        window.Show();
        return window;
    }

    [Layout("UI2/Window/Blacksmith/WinDisassembleResultPopUp")]
    private static SceneObject Layout()
    {
        UiWinDisassembleResultPopUp win = new();
        return Kit.PopUp(win, win.OnButtonClicked_Base_Close,
            Kit.Showcase("Showcase", ShowcaseHeight, Kit.Picture("Anvil", "anvil", ShowcaseHeight)),
            Kit.Headline("Heading").Into(out win.SubTitleLabel),
            InventoryControllerConsumable.Build("Materials", Kit.PopUpInside, GridHeight).Into(out win.InventoryControllerConsumable),
            Kit.Answers(Kit.Answer("OK", Tone.Leaf, win.OnButtonClicked_Base_Close).Into(out win.ConfirmButtonText))).Into(out win.TitleLabel);
    }

    /// <summary>
    /// ToDictionary throws on a repeated key, so the sample stacks must each be of a different ore.
    /// </summary>
    [Sample]
    private static void Sample() =>
        Create(ItemSamples.Stacks(ItemSubCategory.WeaponOre).ToDictionary(ore => ore.BaseItemIndex, ore => ore.StackCount));

    private void ShowMaterials()
    {
        // Null cells are added until there are two rows at least and the last row is full. If a
        // row held 5, then 3 stacks would give 10 cells and 11 stacks would give 15.
        List<ItemInstance?> cells = [.. SmithyProcedure.Stacks(Result)];
        while (cells.Count < LeastCells || cells.Count % Columns != 0) cells.Add(null);
        InventoryControllerConsumable.CreateListContents(cells, isInventory: false, isAscending: false, resetScroll: true);
        // The padding cells have no data, so each row is told to clear those icons after the list
        // exists.
        foreach (InventoryRowConsumable row in InventoryControllerConsumable.ListContents.GetItemList().Cast<InventoryRowConsumable>())
            row.ClearIconsIfDataIsNull();
    }
}
