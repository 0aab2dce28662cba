/*
 * Lays out the window and holds the measures that its three pages share. Layout creates the window
 * object, lets each page builder fill that object's fields, and then puts the tabs, pages and help
 * button into the frame. Positions count from the centre, so the foot of the sheet is negative.
 * Init relies on the fields that are filled here.
 */
namespace Quillmoor;

public sealed partial class UiWinHeroManagement
{
    private const int Height = Kit.TallHeight, SheetFoot = Kit.SheetMargin - Height / 2, TabsFoot = Kit.TallTabsY;
    private const int Gap = 10, ToolHeight = SortAndFilterButton.Height, ToolsY = TabsFoot - Gap - ToolHeight / 2;
    /// <summary>
    /// What remains between tabs and foot after the row of tools and three gaps: above the tools,
    /// between tools and list, and below the list. Higher tools therefore shorten the list by as
    /// much.
    /// </summary>
    private const int ListHeight = TabsFoot - SheetFoot - ToolHeight - Gap * 3;
    private const int ListY = SheetFoot + Gap + ListHeight / 2;
    private const int CountWidth = 210, SortWidth = 160, ActionWidth = 216;

    /// <summary>The lists leave room for their scroll bars.</summary>
    private const int ListX = -8;

    [Layout("UI2/Window/HeroManagement/WinHeroManagement")]
    private static SceneObject Layout()
    {
        const int helpSize = 54;
        UiWinHeroManagement win = new();
        // The order must match the values of InventoryType, since the window casts the selected
        // tab's index to that type and back. The pages are built before the tabs, which take them
        // as an argument.
        SceneObject[] pages = [HeroPage(win), EquipmentPage(win), MiscPage(win)];
        return Kit.Window(win, Kit.WindowWidth, Height, win.OnButtonClicked_Close,
        [
            Kit.Tabs("Tabs", Kit.SheetWidth, LayerTabType.Inn, pages).At(0, TabsFoot).Into(out win.BottomTabController),
            .. pages,
            Kit.RoundButton("Help", Tone.Sky, "info", win.OnMoreInfoButtonClicked, size: helpSize)
                .Against(Pivot.TopLeft, Kit.WindowWidth, Height, -Gap),
        ]).Into(out win.TitleLabel);
    }

    private static SceneObject HeroPage(UiWinHeroManagement win)
    {
        SceneObject grid = InventoryControllerHero.Build("List", ListHeight, out InventoryControllerHero list);
        win.HeroListController = list;
        // The quest icon sits at 216 / 2 - 10 = 98 across and 20 up, just inside the button's
        // right edge at 108.
        return Page("Heroes", grid,
            Count(list.OnClickedExtendInventorySize, out list.InvenSize, out list.InvenSizeMax),
            SortAndFilterButton.Build(SortWidth, list),
            Tool("Return", Tone.Wood, win.OnHeroReturnButtonClicked).Into(out win.HeroReturnButtonTextLabel)
                .With(QuestNotiIconControl.Build("Main quest", "star", out win.MainQuestNotiIconForReturnButton).At(ActionWidth / 2f - Gap, Gap * 2)))
            .With(AtFoot(HeroInfoPanel.Build(out win.HeroInfoPanel)));
    }

    private static SceneObject Page(string name, SceneObject list, params ReadOnlySpan<SceneObject> tools) =>
        Kit.Page(name, Kit.Horizontal("Tools", Gap, tools).At(0, ToolsY), list.At(ListX, ListY));

    /// <summary>Panels rise from the foot of the sheet, and the list makes room for them.</summary>
    private static SceneObject AtFoot(SceneObject panel) => panel.Against(Pivot.Bottom, Kit.SheetWidth, -SheetFoot * 2);

    /// <summary>
    /// Takes ToolHeight, the height that ListHeight sets aside for the row.
    /// </summary>
    private static SceneObject Tool(string name, Tone tone, Action clicked) => Kit.Button(name, ActionWidth, tone, clicked, height: ToolHeight);

    /// <summary>"30 / 80", and a plus that buys more room.</summary>
    private static SceneObject Count(Action extend, out Label count, out Label size)
    {
        // The count ends at -22 - 10 = -32 and grows to the left, the size starts at -12 and grows
        // to the right, so the slash stays put however many digits there are.
        const int font = 25, slashX = -22, numberWidth = 66, height = 46;
        return Kit.Picture("Room", "purse", CountWidth, height).With(
            Kit.Text("Count", font, width: numberWidth, pivot: Pivot.Right, outline: 2).At(slashX - Gap, 0).Into(out count),
            Kit.Text("Of", font, "/", outline: 2).At(slashX, 0),
            Kit.Text("Size", font, width: numberWidth, pivot: Pivot.Left, outline: 2).At(slashX + Gap, 0).Into(out size),
            Kit.RoundButton("Extend", Tone.Leaf, "plus", extend, size: ToolHeight).Against(Pivot.Right, CountWidth, height));
    }
}
