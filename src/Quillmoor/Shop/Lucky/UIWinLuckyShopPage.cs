/*
 * Lays out and fills a lucky shop page with a banner, a time label and a scrolling product list.
 * Build makes the objects and hands back the page with its fields set; Init comes after it, as it
 * needs the banner texture and the list. Init plays a sound, lets the banner swell and then calls
 * ShowProducts. The two sealed classes differ in the product type and banner name they pass up.
 */
namespace Quillmoor;

/// <summary>A banner, the time until the shop closes, and the products of one type.</summary>
public abstract class UIWinLuckyShopPage(LuckyShopShopType type, string banner) : SceneComponent
{
    private const int BannerHeight = 170, ListHeight = 670, ClockHeight = 40, ClockFont = 23, Gap = 6, ScrollBarRoom = 8;
    private const float SmallestBanner = .9f, SwellSeconds = .45f;

    public UITexture BannerTexture;
    public AdvenceListContent ProductList;
    public Label RemainTimeLabel;

    public static SceneObject Build<T>(string name, out T page) where T : UIWinLuckyShopPage, new()
    {
        page = new() { BannerTexture = new() { Width = ShopTile.Width, Height = BannerHeight } };
        SceneObject list =
            Kit.Rows("Products", ShopTile.Width, ListHeight, ShopTile.Pitch, UILuckyShopItem.Build()).WithRoomForBar(ScrollBarRoom);
        return Kit.Page(name, Kit.Vertical("Rows", Gap,
            new SceneObject("Banner") { page.BannerTexture },
            Kit.Text("Time", ClockFont, width: ShopTile.Width, height: ClockHeight, color: Hue.Heading).Into(out page.RemainTimeLabel),
            Kit.Box("Shelf", ShopTile.Width, ListHeight, list.Into(out page.ProductList)))).With(page);
    }

    public void Init()
    {
        Game.GlobalEffectSoundManager.PlayshopLuckybannerSound();
        Game.TextureResourceManager.SetTexture(BannerTexture, banner);
        // Stops a swell left from an earlier Init, so that two tweens do not pull at the same
        // scale.
        Tween.KillAll(BannerTexture.Owner);
        Tween.Scale(BannerTexture.Owner.Scaled(SmallestBanner), Vector3.One, SwellSeconds, Clock.Real, Ease.OutBack);
        ShowProducts();
    }

    /// <summary>
    /// Can run without Init to refresh the products: the banner stays still and the list keeps its
    /// scroll position.
    /// </summary>
    public void ShowProducts() => ProductList.SetData([.. Game.LuckyShopSpecManager.GetProductList(type)], resetScroll: false);
}

public sealed class UIWinLuckyShopEquipShopPage() : UIWinLuckyShopPage(LuckyShopShopType.EquipShop, "ui_img_luckyshop_heroshop");

public sealed class UIWinLuckyShopPackageShopPage() : UIWinLuckyShopPage(LuckyShopShopType.PackageShop, "ui_img_luckyshop_packageshop");
