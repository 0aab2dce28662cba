/*
 * Lays out the pop-up for choosing a catalyst: the piece and the catalyst side by side, a tile of
 * odds for each inner grade, the list of catalysts and the two answers. Layout makes the window
 * object and fills its fields as it builds the parts, which Init and ShowCatalyst write to later.
 */
using static Quillmoor.SmithyKit;

namespace Quillmoor;

public sealed partial class UiWinPopUpSelectCatalyst
{
    private const int Width = Kit.PopUpInside, Gap = 6, ColumnWidth = 170, NameHeight = 36, CardHeight = 210, GridHeight = 120;

    [Layout("UI2/Window/Blacksmith/Reclassify/WinPopUpSelectCatalyst")]
    private static SceneObject Layout()
    {
        ItemInnerGrade[] grades = CatalystPerformanceProcedure.Grades;
        // The array needs its full length before the tiles are built, as Odds stores each at its
        // place.
        UiWinPopUpSelectCatalyst win = new() { CatalystPerformanceDescriptions = new CatalystPerformanceDescriptionItem[grades.Length] };
        return Kit.PopUp(win, win.OnButtonClicked_Base_Close,
            Kit.Card("Mix", Width, CardHeight, Kit.Vertical("Parts", Gap,
                Kit.Horizontal("Things", Gap,
                    Column("Item", out win.EquipmentTitleLabel, UiWinPopUpItemDetailIconHolder.Build("Icon").Into(out win.TargetItemIcon)),
                    Kit.Picture("And", "plus", ArrowSize, color: Hue.Honey),
                    Column("Catalyst", out win.CatalystTitleLabel, Icon("Icon", HandlerType.Consumable, out win.CatalystIcon))),
                Cell("Name", 24, Width - Margin * 2, NameHeight, Pivot.Center, Hue.Plum, out win.CatalystNameLabel))),
            Kit.Box("Odds", Width, CatalystPerformanceDescriptionItem.Height, Kit.Horizontal("Grades", Gap, [.. grades.Select(Odds)])),
            Kit.Message("Heading", 22, Hue.Heading).Into(out win.CatalystListTitleLabel),
            InventoryControllerConsumable.Build("Items", Width, GridHeight).Into(out win.InventoryController),
            Kit.Answers(
                Kit.Answer("Cancel", Tone.Wood, win.OnButtonClicked_Base_Close).Into(out win.CancelLabel),
                Kit.Answer("OK", Tone.Violet, win.OnConfirmButtonClicked).Into(out win.ConfirmLabel))).Into(out win.MainTitleLabel);

        static SceneObject Column(string name, out Label title, SceneObject icon) =>
            Kit.Vertical(name, Gap, HeroKit.Heading(ColumnWidth, out title), icon);

        // The place is the grade's index in CatalystPerformanceProcedure.Grades. ShowCatalyst
        // finds the grade of a tile by the same index, so the tiles must keep that order.
        SceneObject Odds(ItemInnerGrade grade, int place) => CatalystPerformanceDescriptionItem.Build(grade, Kit.Share(Width, grades.Length, Gap))
            .Into(out win.CatalystPerformanceDescriptions[place]);
    }

    /// <summary>
    /// Create gives null for a piece on a workbench, and then nothing is selected. The first stack
    /// is taken, so the samples must hold at least one catalyst.
    /// </summary>
    [Sample]
    private static void Sample() =>
        Create(ItemSamples.OwnedGear(), callback: null)?.Choice.TrySelectIcon(ItemSamples.Stacks(ItemSubCategory.Catalyst)[0]);
}
