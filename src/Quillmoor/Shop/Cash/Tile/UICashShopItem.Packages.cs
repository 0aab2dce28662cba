namespace Quillmoor;

using Content = CashShopPackageProductType;

public sealed partial class UICashShopItem
{
    /// <summary>
    /// Stones show this fixed range; it isn't worked out from the package.
    /// </summary>
    private static readonly GachaStarRange StoneStars = new(1, 5);

    public SceneObject PackageDescArea, ClearTicketPackageDescArea;
    public Sprite PackageMoneyIcon, PackageMoneyIcon2;
    public Label PackageMoneyLabel, PackageMoneyLabel2, PackageEquipLabel, PackageHeroLabel;
    public Label ClearTicketPackageTicketLabel, ClearTicketPackageStaminaLabel, ClearTicketPackageGemLabel;
    public StarRangeControl PackageStarControl;

    private void ShowPackage(CashShopSpec spec)
    {
        ProductDescArea.Active = false;
        PackageDescArea.Active = true;
        // A kind fills only some of these, so the rest would keep what the last product left in
        // them.
        PackageMoneyIcon.SpriteName = PackageMoneyIcon2.SpriteName = "";
        PackageMoneyLabel.Text = PackageMoneyLabel2.Text = PackageEquipLabel.Text = PackageHeroLabel.Text = "";
        PackageStarControl.Clear();

        // Saved so that EachFrame can tell when the answer changes and draw the tile anew.
        isPackagePurchaseEnable = CashShopHelper.CanBuyPackage(spec);
        ShowStock(spec, isPackagePurchaseEnable);
        // Without a matching package the lines stay empty, but the price and the stock are shown
        // all the same.
        if (Game.CashShopSpecManager.GetPackageWithPackageId(spec.PackageID) is { } package) ShowContents(package);
    }

    /// <summary>The kinds that have an offer window of their own show nothing here.</summary>
    private void ShowContents(PackageProductSpec package)
    {
        string line2 = package.Line2UiNameID, line3 = package.Line3UiNameID;
        string gems = string.Format(ConstString.UI_PackageGems, Amount(Content.Gem));
        switch (package.PackageType)
        {
            case CashShopPackageType.MonthlyPackage:
                ShowMoney(CostType.Gem, gems);
                PackageEquipLabel.Text = CashShopHelper.Text(line2, Stars(Content.Equipment));
                PackageHeroLabel.Text = CashShopHelper.Text(line3, Stars(Content.Hero));
                break;
            case CashShopPackageType.TranscendPackage:
                ShowMoney(CostType.Gold, string.Format(ConstString.UI_PackageGolds, Amount(Content.Gold)));
                PackageStarControl.Show(CashShopHelper.Text(line2, package.ProductAmount2), StoneStars);
                // The hero class follows from the stone, the package's second product, and its
                // enum name serves as the key for the displayed name.
                string className = Game.HeroClassTypeNameLang.FindByName($"{CommonCalculator.GetHeroClassFromStoneType(package.ProductType2)}");
                PackageHeroLabel.Text = CashShopHelper.Text(line3, Stars(Content.Weapon), className);
                break;
            case CashShopPackageType.GrowthPackage or CashShopPackageType.GrowthPackage1_JPN:
                ShowMoney(CostType.Gem, gems);
                PackageEquipLabel.Text = CashShopHelper.Text(line2);
                PackageHeroLabel.Text = CashShopHelper.Text(line3);
                break;
            case CashShopPackageType.CatalystPackage:
                // FreeGold counts only when the package has no entry for Gold at all; an entry of
                // 0 is still taken. With neither, the amount is 0.
                int gold = package.ProductAmounts.GetValueOrDefault(Content.Gold, Amount(Content.FreeGold));
                ShowMoney(CostType.Gold, CashShopHelper.Text(line2, gold));
                PackageEquipLabel.Text = CashShopHelper.Text(line3, Amount(Content.Catalyst));
                break;
            case CashShopPackageType.TicketPackage:
                // ShowPackage has already turned the package lines on, and the ticket lines lie in
                // the same place.
                PackageDescArea.Active = false;
                ClearTicketPackageDescArea.Active = true;
                ClearTicketPackageTicketLabel.Text = string.Format(ConstString.UI_ClearTicketShopItem, Amount(Content.ClearTicket));
                // The text gets the unit and how many units there are: 300 stamina in units of 60
                // gives 60 and 5. The division drops a remainder, and Math.Max makes a unit of 0
                // divide by 1 instead of throwing.
                ClearTicketPackageStaminaLabel.Text =
                    CashShopHelper.Text(line2, package.StaminaUnit, Amount(Content.Stamina) / Math.Max(1, package.StaminaUnit));
                ClearTicketPackageGemLabel.Text = CashShopHelper.Text(line3, Amount(Content.Gem));
                break;
            case CashShopPackageType.GrowthPackage2_JPN:
                ShowMoney(CostType.Gem, gems);
                ShowSecondMoney(CostType.Gold, CashShopHelper.Text(line2, Amount(Content.Gold)));
                break;
            case CashShopPackageType.MonthlyStaminaPackage_ZEV:
                ShowMoney(CostType.Stamina, CashShopHelper.Text("Stamina", Amount(Content.Stamina)));
                ShowSecondMoney(CostType.Gem, CashShopHelper.Text(line2, Amount(Content.Gem)));
                break;
        }

        // Content that the package lacks counts as 0.
        int Amount(Content content) => package.ProductAmounts.GetValueOrDefault(content);

        // Rarities count from 0 and stars from 1, so a value of 4 gives 5 stars. Content without a
        // rarity comes out as 1 star.
        int Stars(Content content) => (int)package.ProductRarities.GetValueOrDefault(content) + 1;
    }

    private void ShowMoney(CostType currency, string text)
    {
        PackageMoneyIcon.SpriteName = Kit.IconOf(currency);
        PackageMoneyLabel.Text = text;
    }

    private void ShowSecondMoney(CostType currency, string text)
    {
        PackageMoneyIcon2.SpriteName = Kit.IconOf(currency);
        PackageMoneyLabel2.Text = text;
    }
}
