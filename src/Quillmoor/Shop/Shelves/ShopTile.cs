namespace Quillmoor;

/// <summary>A product of a small shop: picture, name, stars, a line about it, price and a button. Its row data is the product.</summary>
public abstract class ShopTile : BaseListItem
{
    public const int Width = 584, Height = 168, Pitch = Height + 10;

    protected const int PictureSize = 136, Margin = 14, TextWidth = 246, ButtonWidth = 150;
    protected const float PictureX = Margin + (PictureSize - Width) / 2f, ButtonX = (Width - ButtonWidth) / 2f - Margin;

    private const int NameFont = 26, StarFont = 24, DescFont = 20, StarSize = 30, ButtonHeight = 62;
    private const float TextX = PictureX + PictureSize / 2f + Margin, NameY = 50, StarsY = 10, DescY = -40, CostY = 38, ButtonY = -26;

    public UITexture ItemTexture;
    public Label NameLabel, DescLabel, CostLabel, PurchaseButtonLabel;
    public SceneObject StarArea, PurchaseButton;
    public Label StarRangeLabel, StarDescLabel;

    public abstract void PurchaseButtonClicked();

    /// <param name="extras">Lie on top of the common parts.</param>
    protected static SceneObject Form(ShopTile tile, string currencyIcon, params ReadOnlySpan<SceneObject> extras)
    {
        const int descHeight = 56, rangeWidth = 66;
        const float rangeX = StarSize + 4;
        tile.ItemTexture = new() { Width = PictureSize, Height = PictureSize };
        return Kit.Card("Product", Width, Height,
            Kit.Picture("Rays", PictureX, 0, "rays", PictureSize + Margin, color: Hue.Honey),
            new SceneObject("Picture", PictureX, 0) { tile.ItemTexture },
            Kit.Title("Name", TextX, NameY, NameFont, "", TextWidth, Pivot.Left).Into(out tile.NameLabel),
            Kit.Group("Stars", TextX, StarsY,
                Kit.Picture("Star", StarSize / 2f, 0, "star", StarSize),
                Kit.Text("Range", rangeX, 0, StarFont, "", rangeWidth, pivot: Pivot.Left, color: Hue.Heading).Into(out tile.StarRangeLabel),
                Kit.Text("Kind", rangeX + rangeWidth, 0, DescFont, "", TextWidth - rangeWidth - (int)rangeX, pivot: Pivot.Left, color: Hue.Second)
                    .Into(out tile.StarDescLabel)).Taken(out tile.StarArea),
            Kit.Text("About", TextX, DescY, DescFont, "", TextWidth, descHeight, Pivot.Left, Hue.Plum).Into(out tile.DescLabel),
            Kit.Purse("Price", ButtonX, CostY, ButtonWidth - Margin, currencyIcon).Into(out tile.CostLabel),
            Kit.Button("Buy", ButtonX, ButtonY, ButtonWidth, Tone.Honey, tile.PurchaseButtonClicked, height: ButtonHeight)
                .Into(out tile.PurchaseButtonLabel).Taken(out tile.PurchaseButton)).With(extras).With(tile);
    }

    protected void ShowProduct(string picture, string name, string description, int price)
    {
        if (!string.IsNullOrEmpty(picture)) GameInstance.Instance.TextureResourceManager.SetTexture(ItemTexture, picture);
        NameLabel.Text = name;
        DescLabel.Text = description;
        CostLabel.Text = $"{price:n0}";
        PurchaseButtonLabel.Text = ConstString.UI_CashshopPurchaseButton;
    }

    /// <summary>No stars are shown unless both counts are at least 1.</summary>
    protected void ShowStars(int least, int most, string caption)
    {
        StarArea.Active = least >= 1 && most >= 1;
        StarRangeLabel.Text = Range(least, most);
        StarDescLabel.Text = caption;
        DescLabel.Owner.At(TextX, StarArea.Active ? DescY : (DescY + StarsY) / 2);
    }

    protected static string Range(int least, int most) =>
        least == most ? $"{most}" : $"{string.Format(ConstString.UI_RangeStartFormat, least)} {most}";
}
