/*
 * Lays out the frame that the item panels share: the item, its facts, the price and a row of
 * buttons. A derived Build passes its own parts to Form, which adds the price and the sale button
 * and stores them in the fields that SelectItem writes to. Form must therefore have run before
 * anything is selected.
 */
namespace Quillmoor;

public abstract partial class ItemInfoPanel
{
    /// <summary>So much of the grid's foot it covers.</summary>
    public const int Height = 390;

    protected const int SideWidth = 176;

    private const int Margin = 22, Gap = 14, ButtonHeight = 62, ButtonsInRow = 3, CloseSize = 48;

    /// <summary>
    /// What the side column, the gap and both margins leave: 720 - 44 - 14 - 176 = 486 for a panel
    /// 720 wide.
    /// </summary>
    protected static int MainWidthOf(int width) => width - Margin * 2 - Gap - SideWidth;

    /// <summary>
    /// The width is always reckoned for three buttons, so a panel with two shows them as wide as
    /// one with three. A fourth button would need a higher ButtonsInRow.
    /// </summary>
    protected static SceneObject ActionButton(string name, int panelWidth, Tone tone, Action clicked) =>
        Kit.Button(name, Kit.Share(panelWidth - Margin * 2, ButtonsInRow, Gap), tone, clicked, height: ButtonHeight);

    /// <summary>The item on the left, further facts and the price on the right, the buttons below. It is hidden at first.</summary>
    protected SceneObject Form(string name, int width, SceneObject main, SceneObject[] facts, params SceneObject[] buttons)
    {
        // Made here but placed last in the row, after the buttons of the derived panel.
        SceneObject sale = ActionButton("Sell", width, Tone.Coral, OnSaleButtonClicked).Taken(out SaleButton).Into(out SaleButtonLabel);
        SceneObject side = Kit.Vertical("Facts", Gap, [.. facts, UiEquipSalePriceHelper.Build("Price", SideWidth).Into(out EquipSalePriceHelper)]);
        SceneObject card = Kit.Card("Card", width, Height,
            Kit.Vertical("Parts", Gap, Pivot.Right,
                Kit.Horizontal("Item", Gap, Pivot.Bottom, main, side),
                Kit.Horizontal("Buttons", Gap, [.. buttons, sale])),
            Kit.RoundButton("Fold", Tone.Wood, "arrow-down", OnCloseButtonClicked, size: CloseSize).Against(Pivot.TopRight, width, Height, Gap));
        // The panel attaches itself to the box it returns; a tap on an icon shows that box through
        // Owner, and Close hides it again.
        return Kit.Box(name, width, Height, card.With(new TouchBox { AlwaysBlocks = true })).With(new Panel()).With(this).Hidden();
    }
}
