/*
 * Draws a row of a package list and starts its purchase. Build makes the three amount lines, and
 * the list then hands each row its Data through OnSetItemData, which calls Init to write the
 * texts, picture, price and stock. EachFrame compares the stock and the number left with what was
 * drawn and calls Init again when they differ. Weekly and monthly packages share the row, but take
 * different contents, names and pictures.
 */
namespace Quillmoor;

using Content = CashShopPackageProductType;

/// <summary>A monthly or weekly package with its three amounts. It draws itself anew when a purchase or a new period changes what is left.</summary>
public sealed class UISmallNAItem : CashShopTile
{
    /// <summary>
    /// The order must match the icons given to Build, since amounts and labels are paired by
    /// position: stone, coin and sword here, and coin, gem and hero for the monthly row.
    /// </summary>
    private static readonly Content[] Weekly = [Content.TranscendStone, Content.Gold, Content.Weapon];
    private static readonly Content[] Monthly = [Content.Gold, Content.Gem, Content.Hero];

    public Label PurchaseCountRemainLabel;
    public List<Label> ProductAmountLabels = [];

    private bool isWeekly;
    /// <summary>
    /// The number left when the row was last drawn. Init updates it, which stops EachFrame from
    /// redrawing on every frame.
    /// </summary>
    private int shownLeft;

    public Data? ConnectedData { get; private set; }

    /// <param name="icons">Of the three amounts.</param>
    public static SceneObject Build(string[] icons)
    {
        UISmallNAItem row = new();
        SceneObject[] lines = [.. icons.Select(AmountLine)];
        SceneObject made = Form(row, Tone.Honey, lines);
        row.PlacePurchase(hasBanner: true);
        row.PurchaseArea.Add(Kit.Text("Left", 21, width: PurchaseWidth, color: Hue.Heading).At(0, 58).Into(out row.PurchaseCountRemainLabel));
        return made;

        // Adds its label as the line is made, so ProductAmountLabels has the same order as icons.
        SceneObject AmountLine(string picture, int number)
        {
            SceneObject line = IconLine("Amount", number, out Sprite icon, out Label label);
            icon.SpriteName = picture;
            row.ProductAmountLabels.Add(label);
            return line;
        }
    }

    /// <summary>
    /// An object of another type clears ConnectedData; the row then ignores clicks and frames,
    /// though its old texts stay.
    /// </summary>
    public override void OnSetItemData(int index, object obj)
    {
        ConnectedData = obj as Data;
        if (ConnectedData is null) DebugPellix.LogError("Failed to convert to UISmallNAItem.Data");
        else Init(ConnectedData.Spec, ConnectedData.HeroClassType);
    }

    public override void PurchaseButtonClicked()
    {
        if (ConnectedData?.Spec is not { } spec) return;
        // Asked again at the click, because the time for buying may have run out while the list
        // was open.
        if (isWeekly && !CommonCalculator.IsWeeklyPackagePurchasable(TimeManager.Now, spec))
            UiWinSimpleNotification.CreateA1(ConstString.UI_WeeklyPackageCannotBePurchased);
        else CashShopConfirmBuyingProcedure.ConfirmBuying(spec);
    }

    protected override void EachFrame()
    {
        if (ConnectedData is not { } data) return;
        if (HasStockChanged(data.Spec) || CashShopHelper.PackagesLeft(data.Spec) != shownLeft) Init(data.Spec, data.HeroClassType);
    }

    private void Init(CashShopSpec spec, ClassType classType)
    {
        PackageProductSpec package = Game.CashShopSpecManager.GetPackageWithPackageId(spec.PackageID)!;
        isWeekly = package.PackageType == CashShopPackageType.WeeklyPackage_NA;
        ItemNameLabel.Text = isWeekly ? Game.HeroClassTypeNameLang.FindByName($"{classType}") : CashShopHelper.NameOf(spec);
        // The weekly picture depends on class and stone rarity: icon name "pack", Archer and a
        // rarity value of 3 give "pack_archer_4". The invariant lower case keeps the name the same
        // in every system language. A weekly package needs a rarity for TranscendStone, read here
        // without a default.
        ShowPicture(isWeekly
            ? $"{spec.IconName}_{classType.ToString().ToLowerInvariant()}_{(int)package.ProductRarities[Content.TranscendStone] + 1}"
            : spec.IconName);
        // An amount the package lacks is shown as 0 rather than failing.
        foreach ((Label label, Content content) in ProductAmountLabels.Zip(isWeekly ? Weekly : Monthly))
            label.Text = $"{package.ProductAmounts.GetValueOrDefault(content):n0}{StarsOf(package, content)}";

        shownLeft = CashShopHelper.PackagesLeft(spec);
        PurchaseCountRemainLabel.Text = isWeekly ? "" : string.Format(ConstString.UI_CashProductDiscount_CountFormat, shownLeft);
        ShowPrice(CostType.Cash, StoreProduct.PriceTextOf(Game.GlobalObjects.Purchaser.FindProductById(spec.PurchaseProductID)));
        PurchaseButtonLabel.Text = ConstString.UI_CashshopPurchaseButton;
        ShowStock(spec, CashShopHelper.CanBuyPackage(spec));
    }

    /// <summary>
    /// A missing rarity counts as None and adds nothing. A rarity value of 2 is shown as three
    /// stars, so an amount of 5 reads "5 x ★3".
    /// </summary>
    private static string StarsOf(PackageProductSpec package, Content content) =>
        package.ProductRarities.GetValueOrDefault(content, Rarity.None) is not Rarity.None and var rarity ? $" x ★{(int)rarity + 1}" : "";

    public sealed record Data(CashShopSpec Spec, ClassType HeroClassType);
}
