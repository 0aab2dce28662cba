namespace Quillmoor;

/// <summary>A page of the smith's window: a card, a grid of items under its heading, and one button.</summary>
public abstract class SmithyTab : TabPage
{
    public Label CandidatesLabel, ButtonLabel;
    public InventoryControllerItem InventoryController;

    protected static ItemInventoryData Inventory => Game.PlayerData.InventoryData;

    /// <param name="buildGrid">Gets a name, the width and the height.</param>
    protected SceneObject Form(string name, int cardHeight, SceneObject card, Func<string, int, int, SceneObject> buildGrid, SceneObject button)
    {
        int gridHeight = Height - cardHeight - SmithyKit.HeadingHeight - BarHeight - Gap * 4;
        return Kit.Page(name,
            Kit.Vertical("Parts", Gap,
                Kit.Card("Card", Inside, cardHeight, card),
                SmithyKit.Heading(Inside, out CandidatesLabel),
                buildGrid("Items", Inside, gridHeight).Into(out InventoryController)).Against(Pivot.Top, Width, Height, Gap),
            Bar(button)).With(this);
    }
}
