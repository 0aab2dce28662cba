/*
 * Turns the server's reply to a valid receipt into changes of the account. `OnVerified` calls
 * `ProcessValidReceipt` after it has confirmed the order to the store, so an exception here does
 * not bring the order back for another check. The reply is first entered in the purchase records,
 * then the product's shop type picks one of three handlers. Each handler adds the goods to the
 * local account and then opens a popup that shows them; the daily shop and some packages also
 * register a service that runs for a time.
 */
namespace Quillmoor;

// What a verified purchase adds to the account, and the popup that shows it.
public sealed partial class Purchaser
{
    private const string Impossible = "Application cannot be here!";

    private static void ProcessValidReceipt(IAPResponseInfo reply)
    {
        // These records are brought up to date before the product is looked up, so they hold the
        // purchase even when the lookup fails and the method throws.
        BoughtCashShopProductInfo bought = reply.BoughtProductInfo;
        CashShopHelper.UpdateChargedMoney(bought);
        Account.UpdatePackagePurchases(bought.PackageProductPurchaseTime, bought.PackageProductPurchaseCount);
        if (Shop.GetProductWithPurchaseProductId(reply.ProductId) is not { } product)
        {
            // What it was may still lie in the mail.
            Game.PlayerData.MailBox.UpdateNow();
            throw new InvalidOperationException(Impossible);
        }

        // The rows cover all that was bought today, while the price is that of this product alone.
        FirebasePurchaseEventLogger.PurchaseEventLogger(RowsOf(reply.TodayPurchasedIAPList), Currency, (decimal)product.PriceUSD);
        if (reply.FirstPurchase) FirebasePurchaseEventLogger.FirstPurchaser();
        switch (product.ShopType)
        {
            case CashShopType.GemShop: ProcessGemShop(bought, product); break;
            case CashShopType.DailyShop: ProcessDailyShop(bought, product); break;
            default: ProcessPackageShop(bought, product); break;
        }
    }

    /// <summary>Only statistics are made of them, so a row that is unknown here may be missing.</summary>
    private static List<CashShopSpec> RowsOf(List<int> products)
    {
        // `OfType` drops the nulls that unknown indexes give. Three indexes with one unknown leave
        // two rows, and the difference in count is what gets logged.
        List<CashShopSpec> rows = [.. products.Select(Shop.GetCashShopSpecByIndex).OfType<CashShopSpec>()];
        if (rows.Count < products.Count) LoggerQM.Error($"Some of the products bought today are unknown: {string.Join(", ", products)}");
        return rows;
    }

    private static void ProcessGemShop(BoughtCashShopProductInfo bought, CashShopSpec product)
    {
        // A reply without gems counts as 0. The gems also show whether an event bonus was paid:
        // with 100 per supply and 10 as the usual bonus, 110 is the normal sum, and 120 marks the
        // bonus purchase as complete.
        int index = product.UniqueIndex, gems = bought.ReceivedMoneys.GetValueOrDefault(CostType.Gem);

        // The event may have begun since the client last asked for events.
        if (gems > product.AmountPerSupply + product.BonusPerSupply) Game.PlayerData.CashShopDataManager.BonusPurchaseComplete(index);
        if (CashShopSpecManager.DiscountProductIndexes.Contains(index)) Account.BoughtDiscounts.Add(index);
        // The whole reply is handed over here, and the number of gems read above serves the
        // comparison and the popup.
        CashShopHelper.ReceiveGoods(bought);
        WinAmountOfGoodsGained.CreateGem(gems);
    }

    /// <summary>
    /// Two amounts are at work: `FirstReceivedAmount` is added and shown now, while
    /// `AmountPerSupply` goes into the service as its gems a day.
    /// </summary>
    private static void ProcessDailyShop(BoughtCashShopProductInfo bought, CashShopSpec product)
    {
        Game.PlayerData.MailBox.UpdateNow();
        AccountProcedure.IncreaseGem(bought.FirstReceivedAmount);
        RegisterService(bought, product);
        WinAmountOfGoodsGained.CreateGem(bought.FirstReceivedAmount);
    }

    /// <summary>
    /// The times come from the server's reply and the daily amount from the local product table.
    /// Daily products and packages that carry a service share this method.
    /// </summary>
    private static void RegisterService(BoughtCashShopProductInfo bought, CashShopSpec product) =>
        Account.DailyReceiptProductServiceManager.RegisterNewService(new()
        {
            ProductIndex = product.UniqueIndex,
            NextReceiveTime = bought.NextReceiveTime,
            ServiceEndTime = bought.ServiceEndTime,
            GemsADay = product.AmountPerSupply,
        });

    /// <summary>
    /// The package is looked up before any goods are added, so an unknown one throws with none of
    /// them given. The goods go to the account first and the popup comes last, which lets a package
    /// type without a popup still deliver everything.
    /// </summary>
    private static void ProcessPackageShop(BoughtCashShopProductInfo bought, CashShopSpec product)
    {
        PackageProductSpec package = Shop.GetPackageWithPackageId(product.PackageID) ?? throw new InvalidOperationException(Impossible);
        // A currency that the reply leaves out counts as 0, which is why gold and stamina are
        // tested before they are added.
        int gems = bought.ReceivedMoneys.GetValueOrDefault(CostType.Gem), gold = bought.ReceivedMoneys.GetValueOrDefault(CostType.Gold);
        int stamina = bought.ReceivedMoneys.GetValueOrDefault(CostType.Stamina);
        AccountProcedure.IncreaseGem(gems);
        if (gold > 0) AccountProcedure.IncreaseGold(gold, needSoundExplicitly: true);

        // The stamina of a ticket package comes by mail.
        if (stamina > 0 && package.PackageType != CashShopPackageType.TicketPackage) AccountProcedure.IncreaseStamina(stamina);
        // `ConvertAll` runs through the whole list at once, so every hero is added although the
        // popup shows just the first. A lazy `Select` before `FirstOrDefault` would add one hero
        // and lose the rest.
        HeroData? hero = bought.NewHeroes?.ConvertAll(CashShopHelper.AddHero).FirstOrDefault();
        // No list in the reply becomes an empty one, so the popups below can pick from it or
        // spread it without a null check.
        List<ItemInstance> gear = bought.NewEquips?.ConvertAll(CashShopHelper.AddItem) ?? [];
        List<ItemInstance> others = bought.NewMiscItems?.ConvertAll(CashShopHelper.AddItem) ?? [];
        // An end that is not in the future means there is no service to register.
        if (bought.ServiceEndTime > TimeManager.Now) RegisterService(bought, product);
        Game.PlayerData.MailBox.UpdateNow();

        ItemInstance? other = others.FirstOrDefault();
        // The switch is used for the windows it opens, and its result is dropped. The popups show
        // a selection: the monthly one takes the last piece of gear, the weekly one the first. A
        // type that is not listed opens nothing.
        _ = package.PackageType switch
        {
            CashShopPackageType.MonthlyPackage => UIWinPackageGoodsGained.CreateMonthlyPackage(gems, hero, gear.LastOrDefault()),
            CashShopPackageType.TranscendPackage => UIWinPackageGoodsGained.CreateTranscendPackage(gold, [.. gear, .. others]),
            CashShopPackageType.GrowthPackage => WinAmountOfGoodsGained.CreateGem(gems),
            CashShopPackageType.CatalystPackage => UIWinPackageGoodsGained.CreateCatalystPackage(gold, other),
            CashShopPackageType.TicketPackage => UIWinPackageGoodsGained.CreateClearTicketPackage(gems, package.StaminaUnit, stamina, other),
            CashShopPackageType.StarterPackage_NA or CashShopPackageType.MonthlyPackage_NA =>
                UIWinPackageGoodsGained.CreateStarterAndMonthlyPackage_ForNA(gems, gold),
            CashShopPackageType.WeeklyPackage_NA => UIWinPackageGoodsGained.CreateWeeklyPackage_ForNA(gold, other, gear.FirstOrDefault()),
            CashShopPackageType.DungeonMasterPackage_NA => UIWinPackageGoodsGained.CreateClearTicketPackage_ForNA(stamina, other),
            _ => (UiWindow?)null,
        };
    }
}
