/*
 * Lays out and fills the parts that product tiles share: picture, name, price, purchase button and
 * the cover for what can't be bought. A subclass calls Form with its own description lines, which
 * builds the tree and sets the part fields; ShowPicture, ShowPrice, ShowStock and PlacePurchase
 * need those fields and come afterwards. ShowStock also saves the waiting time it has drawn, and
 * HasStockChanged compares it with the present one, so that a subclass knows when to draw again.
 */
namespace Quillmoor;

/// <summary>A product of the cash shop or of an offer: picture, name, description, price and the button that buys it.</summary>
public abstract class CashShopTile : BaseListItem
{
    /// <summary>
    /// A row takes 226 + 8 = 234, which leaves a gap of 8 between tiles.
    /// </summary>
    public const int Width = 604, Height = 226, Cell = Height + 8, LineFont = 22;

    /// <summary>
    /// Text runs from -124 to -124 + 244 = 120. The purchase column, 156 wide around x 210, begins
    /// at 132, so a wider text would run into it.
    /// </summary>
    protected const int TextLeft = -124, TextWidth = 244, LinePitch = 40;

    protected const int PurchaseWidth = 156, ButtonY = -30, PictureSize = 168;
    protected const string PlainFrame = "ui_img_shop_box2", SpecialFrame = "ui_img_shop_box1";

    protected static readonly Vector3 FirstTextureLocation = new(-25, 0, 0);

    private const int PictureX = -188, PurchaseX = 210, NameY = 70, PriceFont = 29, StorePriceFont = 19;

    public Label ItemNameLabel, CostLabel, PurchaseButtonLabel, FaderLabel;
    public Sprite BackgroundSprite, CostSprite;
    public UITexture ItemBackgroundTexture;
    public SceneObject PurchaseArea, CostArea, PurchaseButton;

    /// <summary>Covers a product that can't be bought now.</summary>
    public SceneObject Fader;

    /// <summary>
    /// Minutes to the next delivery as of the last ShowStock. RepurchaseText and HasStockChanged
    /// read it.
    /// </summary>
    private int shownMinutes;

    public abstract void PurchaseButtonClicked();

    /// <summary>A list of such tiles, with its scroll bar beside it.</summary>
    public static SceneObject List(string name, int height, SceneObject tile, out AdvenceListContent list)
    {
        const int barRoom = 8;
        SceneObject made = Kit.Rows(name, Width, height, Cell, tile).WithRoomForBar(barRoom).Into(out list);
        list.KeepsRows = true;
        return made;
    }

    /// <param name="description">Made of <see cref="Line"/>s; it lies over the rest.</param>
    protected static SceneObject Form(CashShopTile tile, Tone button, params ReadOnlySpan<SceneObject> description)
    {
        const int costIcon = 38;
        tile.ItemBackgroundTexture = new() { Width = PictureSize, Height = PictureSize };
        tile.CostArea = Kit.Group("Cost",
            Kit.Picture("Icon", width: costIcon).Into(out tile.CostSprite),
            Kit.Text("Price", PriceFont, width: PurchaseWidth - costIcon, height: 50).Into(out tile.CostLabel))
            .With(new Caption { Label = tile.CostLabel, Icon = tile.CostSprite });
        // The handler is abstract here, so a click runs the override of the tile's own class.
        tile.PurchaseButton = Kit.Button("PurchaseButton", PurchaseWidth, button, tile.PurchaseButtonClicked, height: 62)
            .Into(out tile.PurchaseButtonLabel);
        tile.PurchaseArea = Kit.Group("Purchase", tile.CostArea, tile.PurchaseButton).At(PurchaseX, 0);
        tile.Fader = Kit.Picture("Fader", PlainFrame, Width, Height, Hue.Plum.WithAlpha(.6f))
            .With(Kit.Text("Label", 25, width: PurchaseWidth, height: Height / 2, outline: 3).At(PurchaseX, 0).Into(out tile.FaderLabel)).Hidden();
        // Gives price and button their first positions, so both have to exist by now.
        tile.PlacePurchase(hasBanner: false);
        // The fader is added last so that it covers the description as well as the picture and the
        // name.
        return Kit.Picture("Product", PlainFrame, Width, Height).Into(out tile.BackgroundSprite).With(tile).With(
            Kit.Group("Pictures", new SceneObject("Picture", FirstTextureLocation.X, 0) { tile.ItemBackgroundTexture }).At(PictureX, 0),
            Kit.Title("Name", 27, width: TextWidth, pivot: Pivot.Left).At(TextLeft, NameY).Into(out tile.ItemNameLabel),
            tile.PurchaseArea).With(description).With(tile.Fader);
    }

    /// <summary>One of the three lines below the name, counted from 0.</summary>
    protected static SceneObject Line(string name, int number, out Label label, Color? color = null) =>
        Kit.Text(name, LineFont, width: TextWidth, pivot: Pivot.Left, color: color ?? Hue.Plum).At(TextLeft, LineY(number)).Into(out label);

    protected static SceneObject IconLine(string name, int number, out Sprite icon, out Label label)
    {
        // The icon fills 0 to 30 and the label starts at 36, with 244 - 36 = 208 left for its
        // text.
        const int iconSize = 30, indent = iconSize + 6;
        return Kit.Group(name,
            Kit.Picture("Icon", width: iconSize).At(iconSize / 2f, 0).Into(out icon),
            Kit.Text("Label", LineFont, width: TextWidth - indent, pivot: Pivot.Left, color: Hue.Plum).At(indent, 0).Into(out label))
            .At(TextLeft, LineY(number));
    }

    protected static float LineY(int number) => 20 - number * LinePitch;

    /// <summary>Covers a product that can't be bought now, and says when it can.</summary>
    protected void ShowStock(CashShopSpec product, bool canBuy)
    {
        // Has to be set before RepurchaseText, which makes the waiting time from it.
        shownMinutes = CashShopHelper.MinutesToNextDelivery(product);
        PurchaseArea.Active = canBuy;
        Fader.Active = !canBuy;
        FaderLabel.Text = canBuy ? "" : RepurchaseText(product);
    }

    /// <summary>
    /// The saved time is in whole minutes, so a waiting tile is due for a new drawing when the
    /// minute changes, not at each frame.
    /// </summary>
    protected bool HasStockChanged(CashShopSpec product) => CashShopHelper.MinutesToNextDelivery(product) != shownMinutes;

    private string RepurchaseText(CashShopSpec product)
    {
        // Outside the package shop the wait for the next delivery is what blocks a purchase, so
        // the text tells that time. A package gets the same text while some are left; with none
        // left, the text names its interval instead.
        bool isBackTomorrow = product.ShopType != CashShopType.PackageShop || CashShopHelper.PackagesLeft(product) > 0;
        if (isBackTomorrow) return string.Format(ConstString.UI_TestStore_BackInFormat, CashShopHelper.WaitText(TimeSpan.FromMinutes(shownMinutes)));

        // An interval other than week or month leaves the cover without text.
        return product.PurchaseDuration switch
        {
            CashShopPackageIntervalType.Week => ConstString.UI_PackageCanBePurchasedEveryWeek,
            CashShopPackageIntervalType.Month => ConstString.UI_PackageCanBePurchasedEveryMonth,
            _ => "",
        };
    }

    protected void ShowPicture(string? textureName)
    {
        // Without a name the texture is cleared, or a tile that is filled again would keep the
        // picture of its last product.
        if (string.IsNullOrEmpty(textureName)) ItemBackgroundTexture.Texture = null;
        else Game.TextureResourceManager.SetTexture(ItemBackgroundTexture, textureName);
    }

    protected void ShowPrice(CostType currency, string price)
    {
        // A cash price is a text from the store and gets the smaller font, 19 instead of 29, and
        // an icon of its own.
        bool isInStore = currency == CostType.Cash;
        CostSprite.SpriteName = isInStore ? "cashicon" : Kit.IconOf(currency);
        CostLabel.FontSize = isInStore ? StorePriceFont : PriceFont;
        CostLabel.Text = price;
    }

    /// <param name="hasBanner">Price and button make room for a line above them.</param>
    protected void PlacePurchase(bool hasBanner)
    {
        // Under a banner the price moves from 30 down to 10 and the button from -30 to -48.
        // Calling it again is harmless, as the positions are absolute.
        CostArea.At(0, hasBanner ? 10 : 30);
        PurchaseButton.At(0, hasBanner ? -48 : ButtonY);
    }
}
