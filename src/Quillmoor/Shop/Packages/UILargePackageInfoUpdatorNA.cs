/*
 * Draws a large package card with name, picture, contents, price and purchase button. Build
 * creates both content areas in the same box, and Init shows the one that fits the package type
 * and fills its labels. Init has to run before a purchase can start, and may run again to redraw
 * the card. The Fader has two jobs: it marks a package that can't be bought, and its state blocks
 * the purchase click. While the starter area is shown, EachFrame keeps the remaining time current.
 */
namespace Quillmoor;

using Content = CashShopPackageProductType;

/// <summary>The card of a starter or dungeon-master package.</summary>
public sealed class UILargePackageInfoUpdatorNA : SceneComponent
{
    /// <summary>
    /// Inside is the card's width less 16 on each side: 300 - 32 = 268.
    /// </summary>
    private const int Width = 300, Height = 660, Inside = Width - 32, PictureSize = 200, ContentsHeight = 250, IconSize = 30, LineFont = 21, Gap = 6;

    public UITexture BackgroundTexture;
    public Label NameLabel, CostLabel, PurchaseButtonLabel;
    public SceneObject StarterPackageArea, DungeonPackageArea, Fader;
    public Label Starter_GemLabel, Starter_GoldLabel, Starter_HeroLabel, Starter_EquipLabel, Starter_DailyGemLabel, Starter_TotalGemLabel;
    public Label RemainTimeLabel, Dungeon_StaminaLabel, Dungeon_TicketLabel;

    /// <summary>
    /// Limits how often EachFrame rebuilds the countdown text: it does so only on frames where
    /// Moves returns true.
    /// </summary>
    private readonly SecondHand secondHand = new();
    /// <summary>
    /// Null until Init has run; a purchase click does nothing until then.
    /// </summary>
    private CashShopSpec? spec;

    public static SceneObject Build(string name)
    {
        UILargePackageInfoUpdatorNA card = new() { BackgroundTexture = new() { Width = PictureSize, Height = PictureSize } };
        card.StarterPackageArea = Kit.Vertical("Starter", Gap,
            Line(ClientConstants.UI_SpriteName_GemIcon, out card.Starter_GemLabel),
            Line(ClientConstants.UI_SpriteName_CoinIcon, out card.Starter_GoldLabel),
            Line("hero", out card.Starter_HeroLabel),
            Line("sword", out card.Starter_EquipLabel),
            Line("calendar", out card.Starter_DailyGemLabel),
            Kit.Box("Gap", Inside, Gap),
            Kit.Text("Total", LineFont, width: Inside, color: Hue.Plum).Into(out card.Starter_TotalGemLabel),
            Kit.Text("Time left", LineFont, width: Inside, color: Hue.Heading).Into(out card.RemainTimeLabel));
        card.DungeonPackageArea = Kit.Vertical("Dungeon", Gap * 2,
            Heap(CostType.DungeonTicket, out card.Dungeon_TicketLabel),
            Heap(CostType.Stamina, out card.Dungeon_StaminaLabel));
        // The tick is 200 / 2 = 100 in size and sits 200 / 3 = 66 below the top, as integer
        // division drops the rest.
        card.Fader = Kit.Picture("Fader", "card", Width, Height, Hue.Plum.WithAlpha(.6f))
            .With(Kit.Picture("Bought", "check", PictureSize / 2).Against(Pivot.Top, Width, Height, margin: PictureSize / 3));
        return Kit.Card(name, Width, Height, Kit.Vertical("Parts", Gap * 2,
            Kit.Title("Name", 25, width: Inside, color: Hue.Plum).Into(out card.NameLabel),
            new SceneObject("Picture") { card.BackgroundTexture },
            Kit.Box("Contents", Inside, ContentsHeight, card.StarterPackageArea, card.DungeonPackageArea),
            Kit.Text("Price", 23, width: Inside).Into(out card.CostLabel),
            Kit.Button("PurchaseButton", Inside, Tone.Honey, card.PurchaseButtonClicked).Into(out card.PurchaseButtonLabel)), card.Fader).With(card);
    }

    /// <summary>
    /// Writes everything that depends on the product, so the same card can be given another product
    /// or be redrawn after a purchase.
    /// </summary>
    public void Init(CashShopSpec product)
    {
        spec = product;
        Game.TextureResourceManager.SetTexture(BackgroundTexture, product.IconName);
        // Set on each Init, so a card redrawn after its package was bought gets covered and stops
        // taking clicks.
        Fader.Active = !CashShopHelper.CanBuyPackage(product);
        NameLabel.Text = CashShopHelper.NameOf(product);
        CostLabel.Text = StoreProduct.PriceTextOf(Game.GlobalObjects.Purchaser.FindProductById(product.PurchaseProductID));
        PurchaseButtonLabel.Text = ConstString.UI_CashshopPurchaseButton;
        PackageProductSpec? package = Game.CashShopSpecManager.GetPackageWithPackageId(product.PackageID);
        // With no package found, the comparison of null with a type is false, so both areas are
        // hidden. An active area therefore proves that package is not null, which the two calls
        // below rely on.
        StarterPackageArea.Active = package?.PackageType == CashShopPackageType.StarterPackage_NA;
        DungeonPackageArea.Active = package?.PackageType == CashShopPackageType.DungeonMasterPackage_NA;
        if (StarterPackageArea.Active) ShowStarter(product, package!);
        if (DungeonPackageArea.Active) ShowDungeonMaster(package!);
    }

    /// <summary>
    /// Reads the Fader as it was set by the last Init; it does not ask CanBuyPackage again.
    /// </summary>
    public void PurchaseButtonClicked()
    {
        if (spec is not null && !Fader.Active) Game.GlobalObjects.Purchaser.BuyProduct(spec.PurchaseProductID);
    }

    protected override void EachFrame()
    {
        // The area is tested first, so secondHand is not asked while a dungeon-master package is
        // shown.
        if (StarterPackageArea.Active && secondHand.Moves()) ShowTimeLeft();
    }

    /// <summary>
    /// The label takes what the icon and the gap leave of the line: 268 - 30 - 6 = 232.
    /// </summary>
    private static SceneObject Line(string icon, out Label label) => Kit.Horizontal("Line", Gap,
        Kit.Picture("Icon", icon, IconSize),
        Kit.Text("Label", LineFont, width: Inside - IconSize - Gap, pivot: Pivot.Left, color: Hue.Plum).Into(out label));

    private static SceneObject Heap(CostType currency, out Label label) => Kit.Vertical($"{currency}", Gap,
        Kit.Picture("Icon", Kit.IconOf(currency), IconSize * 2),
        Kit.Title("Label", 25, width: Inside, color: Hue.Heading).Into(out label));

    /// <summary>
    /// Needs amounts for Gold, Hero and Equipment in the package, as they are read by key without a
    /// default. The gems come from the product instead.
    /// </summary>
    private void ShowStarter(CashShopSpec product, PackageProductSpec package)
    {
        Starter_GemLabel.Text = CashShopHelper.Text("Gem", product.BonusPerSupply);
        Starter_GoldLabel.Text = CashShopHelper.Text("Gold", package.ProductAmounts[Content.Gold]);
        Starter_HeroLabel.Text = CashShopHelper.Text(package.Line2UiNameID, package.ProductAmounts[Content.Hero]);
        Starter_EquipLabel.Text = CashShopHelper.Text(package.Line3UiNameID, package.ProductAmounts[Content.Equipment]);
        Starter_DailyGemLabel.Text = CashShopHelper.Text(product.UiNameSubTextID, product.NumberOfSupply, product.AmountPerSupply);
        // The gems given at once plus those of all later supplies: 300 at once and 30 supplies of
        // 50 make 300 + 30 * 50 = 1800.
        Starter_TotalGemLabel.Text = CashShopHelper.Text("GemTotal", product.BonusPerSupply + product.NumberOfSupply * product.AmountPerSupply);
        // Fills the label right away, rather than leaving it as it was until secondHand next
        // moves.
        ShowTimeLeft();
    }

    private void ShowTimeLeft()
    {
        TimeSpan left = Game.PlayerData.AccountData.NA_StarterPackageRemainTime - TimeManager.Now;
        // At zero or past the end the text is empty, so no negative time is shown.
        RemainTimeLabel.Text =
            left > TimeSpan.Zero ? string.Format(ConstString.UI_EventLeftTime, DurationUIProcedure.InWords(left, DurationUnit.Hour)) : "";
    }

    /// <summary>
    /// Needs amounts for ClearTicket and Stamina in the package, again read without a default.
    /// </summary>
    private void ShowDungeonMaster(PackageProductSpec package)
    {
        Dungeon_TicketLabel.Text = CashShopHelper.Text(package.Line2UiNameID, package.ProductAmounts[Content.ClearTicket]);
        Dungeon_StaminaLabel.Text = CashShopHelper.Text(package.Line3UiNameID, package.ProductAmounts[Content.Stamina]);
    }
}
