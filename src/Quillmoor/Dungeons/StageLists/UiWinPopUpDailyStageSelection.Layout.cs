/*
 * Lays out the daily window on the shared Form, with a picture in 16:9, the count of entries and
 * their refill in the line of tools, and the player's own stock over the picture. The toggle and
 * the stock's card are kept as scene objects, because the window switches them on and off as a
 * whole.
 */
namespace Quillmoor;

public sealed partial class UiWinPopUpDailyStageSelection
{
    /// <summary>
    /// 608 * 9 / 16 gives 342. StagesADay sets both the rows in view and the places in the own
    /// stock.
    /// </summary>
    private const int PictureHeight = Inside * 9 / 16, StagesADay = 3;

    [Layout("UI2/Window/DungeonSelection/DailyDungeon/WinDailyDungeon")]
    private static SceneObject Layout()
    {
        const int buttonHeight = 54, margin = 12;
        UiWinPopUpDailyStageSelection win = new();
        // Plate, margin and button take 422 from the right, so they begin at 186, clear of the
        // heading, which ends at 152.
        SceneObject entries = Kit.Horizontal("Entries", margin,
            Plate("Count", 220, "key", out win.CountLabel),
            Kit.Button("Refill", 190, Tone.Honey, win.OnResetButtonClicked, icon: "gem", height: buttonHeight)
                .Into(out win.ResetButtonLabel).Into(out win.ResetButton));
        SceneObject toggle = Kit.Button("Own", 210, Tone.Sky, win.OnToggleOwnInfoButtonClicked, icon: "bag", height: buttonHeight)
            .Into(out win.OwnInfoButtonLabel).Taken(out win.OwnInfoToggleButton);
        return Form(win, PictureHeight,
            StageList(new UiWinPopUpDailyStageListController(), StageListItem.Build(new UiWinPopUpDailyStageListItem()), StagesADay),
            entries.Against(Pivot.Right, Inside, ToolsHeight),
            hasGuide: true,
            toggle.Against(Pivot.TopRight, Inside, PictureHeight, margin),
            OwnStock(win).At(0, -margin));
    }

    private static SceneObject OwnStock(UiWinPopUpDailyStageSelection win)
    {
        const int size = StandardIconHandler.Size, width = 380, height = 184, gap = 12;
        // One place for each stage in view; SetOwnInfo pairs them with the day's stages in order.
        win.OwnItems = new() { IconHolders = [.. Enumerable.Range(1, StagesADay).Select(place => Kit.Box($"Own {place}", size, size))] };
        return Kit.Card("Own stock", width, height, Kit.Vertical("Lines", gap,
            Kit.Title("Heading", 25, width: width - gap * 2, color: Hue.Heading).Into(out win.OwnListLabel),
            Kit.Horizontal("Items", gap, [.. win.OwnItems.IconHolders]).With(win.OwnItems))).Taken(out win.OwnInfoGroup);
    }

    [Sample]
    private static void Sample() => Create();
}
