/*
 * Builds the pop-up's grid, warning and two answers, and stores the list and labels in the
 * window's fields, where Create and Init fill them.
 */
namespace Quillmoor;

public sealed partial class UiWinPopUpDeleteInventoryItems
{
    private const int GridHeight = 408, WarningFont = 23;

    [Layout("UI2/Window/G04.WinPopUpDeleteItems")]
    private static SceneObject Layout()
    {
        // Made first, as the buttons need its methods.
        UiWinPopUpDeleteInventoryItems win = new();
        return Kit.PopUp(win, null,
            Kit.Box("Items", Kit.PopUpInside, GridHeight, UiWinSellEquipmentsRow.BuildGrid("Grid", Kit.PopUpInside, GridHeight))
                .Into(out win.ListContents),
            Kit.Message("Warning", WarningFont, Hue.Heading).Into(out win.WarningMessage),
            Kit.Answers(
                Kit.Answer("Cancel", Tone.Wood, win.OnButtonClicked_Base_Close).Into(out win.CancelButtonText),
                Kit.Answer("OK", Tone.Coral, win.OnClickedConfirmButton).Into(out win.ConfirmButtonText))).Into(out win.Title);
    }

    [Sample]
    private static void Sample()
    {
        ItemSamples.FillInventory();
        // The spread makes a new list, since Init empties the one it is given and the player's own
        // must keep its items.
        Create(InventoryType.Equipment, [.. Game.PlayerData.InventoryData.EquipItemList], callback: null);
    }
}
