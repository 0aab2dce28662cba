namespace Quillmoor;

/// <summary>A page of the smith's window: a card, a grid of items under its heading, and one button.</summary>
public abstract class SmithyTab : TabPage
{
    private const string SmithPicture = "ui_img_shop_event_16";

    public Label CandidatesLabel, ButtonLabel;
    public UITexture Picture;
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
            Scene(out Picture, foot: BarHeight).Hidden(),
            Bar(button)).With(this);
    }

    /// <summary>The smith at work, while there is nothing to list.</summary>
    protected void ShowPicture(bool isEmpty)
    {
        Picture.Owner.Active = isEmpty;
        if (isEmpty) Game.TextureResourceManager.SetTexture(Picture, SmithPicture);
    }
}
