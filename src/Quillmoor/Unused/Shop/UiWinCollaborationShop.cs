/*
 * Shows an event's products under a banner, the time left and the player's gems. Create pushes the
 * window, fills these parts and then shows it. While it is open, EachFrame renews the time and
 * closes the window when the event runs out, and ReadAgain renews the gem counts.
 * CreateProductList is static and takes its list, so it works without this window.
 */
namespace Quillmoor;

/// <summary>The draws of a visitor's event, which only bought gems pay for.</summary>
public sealed class UiWinCollaborationShop : UiWindow, IOwnedThingsView
{
    private const int Height = 1000, BannerWidth = 560, BannerHeight = 170, ListHeight = 600;
    private const int Gap = 8, Font = 22, PurseWidth = 150, CaptionWidth = 130;

    public Label Title, EventRemainTimeLabel, ChargedGemLabel, ChargedGemValueLabel, FreeGemLabel, FreeGemValueLabel;
    public AdvenceListContent ProductList;
    public UITexture EventBackgroundTexture;

    /// <summary>
    /// Tells EachFrame when to read the time again, so that the text is not rebuilt on each frame.
    /// </summary>
    private readonly SecondHand secondHand = new();

    public static UiWinCollaborationShop Create()
    {
        UiWinCollaborationShop window = Push<UiWinCollaborationShop>();
        window.Title.Text = ConstString.UI_PaidGemShop_InfoLayerTitle;
        string banner = UiWinCashShopGachaShopPage.EventTextureName(ClientConstants.TextureName_EventShopTopBanner);
        Game.TextureResourceManager.SetTexture(window.EventBackgroundTexture, banner);
        // This first text also counts for closing, as EachFrame looks for a change from some text
        // to none.
        window.EventRemainTimeLabel.Text = UiWinCashShopGachaShopPage.EventRemainTime();
        window.UpdateGemLabelInfo();
        CreateProductList(window.ProductList);
        window.Show();
        return window;
    }

    /// <summary>
    /// Products with a sort number of 0 or below are left out, and the list starts from the top.
    /// </summary>
    public static void CreateProductList(AdvenceListContent list) => UiWinCashShopPage.Fill(
        list, Game.CashShopSpecManager.GetProductList(CashShopType.CollborationShop).Where(product => product.SortNumber > 0), resetScroll: true);

    /// <summary>
    /// Of what the window shows, the gem counts are read from the player's account, so they are
    /// what is renewed here.
    /// </summary>
    void IOwnedThingsView.ReadAgain() => UpdateGemLabelInfo();

    public void UpdateGemLabelInfo()
    {
        AccountData account = Game.PlayerData.AccountData;
        ChargedGemLabel.Text = ConstString.UI_PurchseInfoCharged;
        FreeGemLabel.Text = ConstString.UI_PurchseInfoFree;
        ChargedGemValueLabel.Text = $"{account.ChargedGemCount:n0}";
        // Treats GemCount as the total with the bought gems in it: 500 in all with 120 bought
        // leaves 380 free.
        FreeGemValueLabel.Text = $"{account.GemCount - account.ChargedGemCount:n0}";
    }

    /// <summary>The shop closes with the event.</summary>
    protected override void EachFrame()
    {
        if (!secondHand.Moves()) return;
        // Must be read before the label is overwritten. A window opened with no time text stays
        // open, since only the step from text to empty closes it.
        bool wasOpen = EventRemainTimeLabel.Text.Length > 0;
        EventRemainTimeLabel.Text = UiWinCashShopGachaShopPage.EventRemainTime();
        if (wasOpen && EventRemainTimeLabel.Text.Length == 0) OnButtonClicked_Base_Close();
    }

    [Layout("UI2/Window/CashShop/JPN/WinCollaborationShop")]
    private static SceneObject Layout()
    {
        // The texture is made here with its size, so that Create only has to load the banner into
        // it.
        UiWinCollaborationShop win = new() { EventBackgroundTexture = new() { Width = BannerWidth, Height = BannerHeight } };
        SceneObject list = CashShopTile.List("Products", ListHeight, UICashShopItem.Build(Tone.Violet), out win.ProductList);
        SceneObject rows = Kit.Vertical("Rows", Gap,
            new SceneObject("Banner") { win.EventBackgroundTexture },
            Kit.Text("Time left", Font, width: BannerWidth, height: Font + Gap, color: Hue.Heading).Into(out win.EventRemainTimeLabel),
            Kit.Horizontal("Gems", Gap,
                Gems("Bought", out win.ChargedGemLabel, out win.ChargedGemValueLabel), Gems("Free", out win.FreeGemLabel, out win.FreeGemValueLabel)),
            Kit.Box("Shelf", UiWinCashShopPage.Width, ListHeight, list));
        // The rows sit 24 units below the middle of the window, three gaps down.
        return Kit.Window(win, Kit.WindowWidth, Height, win.OnButtonClicked_Base_Close, rows.At(0, -Gap * 3)).Into(out win.Title);
    }

    /// <summary>
    /// Makes one pair of caption and count, 130 + 16 + 150 = 296 units wide, and writes both labels
    /// into the window's fields for UpdateGemLabelInfo to fill.
    /// </summary>
    private static SceneObject Gems(string name, out Label caption, out Label count) => Kit.Horizontal(name, Gap * 2,
        Kit.Text("Caption", Font, width: CaptionWidth, pivot: Pivot.Right, color: Hue.Second).Into(out caption),
        Kit.Purse("Count", PurseWidth, Kit.IconOf(CostType.Gem)).Into(out count));

    [Sample]
    private static void Sample() => Create();
}
