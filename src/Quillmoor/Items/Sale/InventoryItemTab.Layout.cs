/*
 * Builds the bar that covers the foot of the grid during a sale, in one version for equipment and
 * one for stacks. The two differ only in their upper part; Bar adds the cancel button, the total
 * and the confirm button below it. Building also fills the tab's fields SaleBar, GoldLabel,
 * CancelLabel, ConfirmLabel and Notes, so a bar must exist before Init writes its texts. ShowSale
 * then switches the bar on and off.
 */
namespace Quillmoor;

public sealed partial class InventoryItemTab
{
    private const int Margin = 16, Gap = 4, ButtonGap = 14, ButtonWidth = 180, ButtonHeight = 54;
    private const int HeadingFont = 20, LineHeight = 50, HelpFont = 22, HelpLines = 3;

    /// <summary>The bar of a sale of equipment, with the grades and inner grades to pick by.</summary>
    public SceneObject BuildGradeBar(int width, out WinFilterController filter) =>
        Bar(width, GradePicks.Build(width - Margin * 2, headingWidth => Note(HeadingFont, headingWidth, Hue.Heading), out filter));

    /// <summary>The bar of a sale from stacks, which says how to pick.</summary>
    public SceneObject BuildHelpBar(int width) =>
        Bar(width, Kit.Vertical("Help", Gap, [.. Enumerable.Range(0, HelpLines).Select(_ => Note(HelpFont, width - Margin * 2, Hue.Plum))]));

    private SceneObject Note(int font, int width, Color color)
    {
        SceneObject note = Kit.Text("Note", font, width: width, height: LineHeight, color: color).Into(out Label label);
        // The order of these additions decides which text a label gets, because Init pairs Notes
        // with its texts by position.
        Notes.Add(label);
        return note;
    }

    private SceneObject Bar(int width, SceneObject top)
    {
        // The total takes what the two buttons leave. At a width of 720 that is 720 - (16 + 180 +
        // 28) * 2 = 272, so the row measures 180 + 14 + 272 + 14 + 180 = 660 and 30 stay free on
        // either side.
        int goldWidth = width - (Margin + ButtonWidth + ButtonGap * 2) * 2;
        SceneObject card = Kit.Card("Card", width, ItemSaleController.BarHeight, Kit.Vertical("Parts", Gap * 2, top,
            Kit.Horizontal("Answers", ButtonGap,
                Kit.Button("Cancel", ButtonWidth, Tone.Wood, OnClickCancelSaleButton, height: ButtonHeight).Into(out CancelLabel),
                Kit.Purse("Total", goldWidth, Kit.IconOf(CostType.Gold)).Into(out GoldLabel),
                Kit.Button("OK", ButtonWidth, Tone.Coral, OnClickConfirmSaleButton, height: ButtonHeight).Into(out ConfirmLabel))));
        // BarHeight is also the margin that Begin gives the list, so the last rows can still be
        // scrolled clear of the bar.
        return Kit.Box("Sale bar", width, ItemSaleController.BarHeight, card.With(new TouchBox { AlwaysBlocks = true }))
            .With(new Panel()).Taken(out SaleBar).Hidden();
    }
}
