/*
 * Builds a product tile and fills it in later. Form lays the parts out and stores those that
 * change in the tile's fields, so it must run before ShowProduct and ShowStars, which write to
 * them. A subclass supplies PurchaseButtonClicked and can add parts of its own through Form's
 * extras.
 */
namespace Quillmoor;

/// <summary>A product of a small shop: picture, name, stars, a line about it, price and a button. Its row data is the product.</summary>
public abstract class ShopTile : BaseListItem
{
    /// <summary>
    /// Pitch is the tile's height and a gap of 10, so rows start 178 apart; ShopShelfWindow sizes
    /// its list with it.
    /// </summary>
    public const int Width = 584, Height = 168, Pitch = Height + 10;

    protected const int PictureSize = 136, Margin = 14, TextWidth = 246, DescHeight = 56, ButtonWidth = 150;
    /// <summary>
    /// X is measured from the tile's middle: the picture sits at 14 + (136 - 584) / 2 = -210 and
    /// the button at 217 - 14 = 203, each with its outer edge 14 inside the tile.
    /// </summary>
    protected const float PictureX = Margin + (PictureSize - Width) / 2f, ButtonX = (Width - ButtonWidth) / 2f - Margin;

    private const int NameFont = 26, StarFont = 24, DescFont = 20, StarSize = 30, ButtonHeight = 62;
    /// <summary>
    /// Text begins at -210 + 68 + 14 = -128 and, 246 wide, ends at 118, which leaves 10 before the
    /// button's left edge at 128. A wider text needs a narrower button or picture.
    /// </summary>
    private const float TextX = PictureX + PictureSize / 2f + Margin, NameY = 50, StarsY = 10, DescY = -40, CostY = 38, ButtonY = -26;

    public UITexture ItemTexture;
    public Label NameLabel, DescLabel, CostLabel, PurchaseButtonLabel;
    public SceneObject StarArea, PurchaseButton;
    public Label StarRangeLabel, StarDescLabel;

    public abstract void PurchaseButtonClicked();

    /// <param name="extras">Lie on top of the common parts.</param>
    protected static SceneObject Form(ShopTile tile, string currencyIcon, params ReadOnlySpan<SceneObject> extras)
    {
        // The star row fills TextWidth exactly: the range starts at 34, the caption at 100, and
        // the caption's width is 246 - 66 - 34 = 146.
        const int rangeWidth = 66, rangeX = StarSize + 4;
        tile.ItemTexture = new() { Width = PictureSize, Height = PictureSize };
        tile.StarArea = Kit.Group("Stars",
            Kit.Picture("Star", "star", StarSize).At(StarSize / 2f, 0),
            Kit.Text("Range", StarFont, width: rangeWidth, pivot: Pivot.Left, color: Hue.Heading).At(rangeX, 0).Into(out tile.StarRangeLabel),
            Kit.Text("Kind", DescFont, width: TextWidth - rangeWidth - rangeX, pivot: Pivot.Left, color: Hue.Second)
                .At(rangeX + rangeWidth, 0).Into(out tile.StarDescLabel));
        return Kit.Card("Product", Width, Height,
            Kit.Picture("Rays", "rays", PictureSize + Margin, color: Hue.Honey).At(PictureX, 0),
            new SceneObject("Picture", PictureX, 0) { tile.ItemTexture },
            Kit.Title("Name", NameFont, width: TextWidth, pivot: Pivot.Left).At(TextX, NameY).Into(out tile.NameLabel),
            tile.StarArea.At(TextX, StarsY),
            Kit.Text("About", DescFont, width: TextWidth, height: DescHeight, pivot: Pivot.Left, color: Hue.Plum).At(TextX, DescY)
                .Into(out tile.DescLabel),
            Kit.Purse("Price", ButtonWidth - Margin, currencyIcon).At(ButtonX, CostY).Into(out tile.CostLabel),
            Kit.Button("Buy", ButtonWidth, Tone.Honey, tile.PurchaseButtonClicked, height: ButtonHeight).At(ButtonX, ButtonY)
                .Into(out tile.PurchaseButtonLabel).Taken(out tile.PurchaseButton)).With(extras).With(tile);
    }

    protected void ShowProduct(string picture, string name, string description, int price)
    {
        // Without a picture name the texture is left as it is.
        if (!string.IsNullOrEmpty(picture)) Game.TextureResourceManager.SetTexture(ItemTexture, picture);
        NameLabel.Text = name;
        DescLabel.Text = description;
        CostLabel.Text = $"{price:n0}";
        PurchaseButtonLabel.Text = ConstString.UI_CashshopPurchaseButton;
    }

    /// <summary>No stars are shown unless both counts are at least 1.</summary>
    protected void ShowStars(int least, int most, string caption)
    {
        // The labels are filled even when the area is hidden, and the description then moves to
        // (-40 + 10) / 2 = -15, midway into the free room. Both positions are absolute, so
        // repeated calls don't add up.
        StarArea.Active = least >= 1 && most >= 1;
        StarRangeLabel.Text = Range(least, most);
        StarDescLabel.Text = caption;
        DescLabel.Owner.At(TextX, StarArea.Active ? DescY : (DescY + StarsY) / 2);
    }

    /// <summary>
    /// Equal counts give one number, so 3 and 3 become "3"; otherwise the format wraps only the
    /// lower count, and the higher follows after a space.
    /// </summary>
    protected static string Range(int least, int most) =>
        least == most ? $"{most}" : $"{string.Format(ConstString.UI_RangeStartFormat, least)} {most}";
}
