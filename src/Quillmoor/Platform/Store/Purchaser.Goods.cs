namespace Quillmoor;

// What a verified purchase adds to the account, and the popup that shows it.
public sealed partial class Purchaser
{
    private static void ProcessValidReceipt(IAPResponseInfo reply)
    {
        BoughtCashShopProductInfo bought = reply.BoughtProductInfo;
        CashShopHelper.UpdateChargedMoney(bought);
        CashShopSpec product = Known(Shop.GetProductWithPurchaseProductId(reply.ProductId));
        List<CashShopSpec> today = reply.TodayPurchasedIAPList.ConvertAll(index => Known(Shop.GetCashShopSpecByIndex(index)));
        FirebasePurchaseEventLogger.PurchaseEventLogger(today, Currency, (decimal)product.PriceUSD);
        if (reply.FirstPurchase) FirebasePurchaseEventLogger.FirstPurchaser();
        switch (product.ShopType)
        {
            case CashShopType.GemShop: ProcessGemShop(bought, product); break;
            case CashShopType.DailyShop: ProcessDailyShop(bought, product); break;
            default: ProcessPackageShop(bought, product); break;
        }
    }

    private static T Known<T>(T? row) where T : class => row ?? throw new InvalidOperationException("Application cannot be here!");

    private static void ProcessGemShop(BoughtCashShopProductInfo bought, CashShopSpec product)
    {
        int index = product.UniqueIndex;
        Game.PlayerData.CashShopDataManager.BonusPurchaseComplete(index);
        if (CashShopSpecManager.DiscountProductIndexes.Contains(index))
            Account.CashDiscountProductPurchaseCount[index] = Account.CashDiscountProductPurchaseCount.GetValueOrDefault(index) + 1;
        CashShopHelper.ReceiveGoods(bought);
        WinAmountOfGoodsGained.CreateGem(bought.ReceivedMoneys.GetValueOrDefault(CostType.Gem));
    }

    private static void ProcessDailyShop(BoughtCashShopProductInfo bought, CashShopSpec product)
    {
        Game.PlayerData.MailBox.UpdateNow();
        AccountProcedure.IncreaseGem(bought.FirstReceivedAmount);
        RegisterService(bought, product);
        WinAmountOfGoodsGained.CreateGem(bought.FirstReceivedAmount);
    }

    private static void RegisterService(BoughtCashShopProductInfo bought, CashShopSpec product) =>
        Account.DailyReceiptProductServiceManager.RegisterNewService(
            new() { ProductIndex = product.UniqueIndex, NextReceiveTime = bought.NextReceiveTime, ServiceEndTime = bought.ServiceEndTime });

    private static void ProcessPackageShop(BoughtCashShopProductInfo bought, CashShopSpec product)
    {
        PackageProductSpec package = Known(Shop.GetPackageWithPackageId(product.PackageID));
        Account.UpdatePackagePurchases(bought.PackageProductPurchaseTime, bought.PackageProductPurchaseCount);
        int gems = bought.ReceivedMoneys.GetValueOrDefault(CostType.Gem), gold = bought.ReceivedMoneys.GetValueOrDefault(CostType.Gold);
        int stamina = bought.ReceivedMoneys.GetValueOrDefault(CostType.Stamina);
        AccountProcedure.IncreaseGem(gems);
        if (gold > 0) AccountProcedure.IncreaseGold(gold, needSoundExplicitly: true);

        // The stamina of a ticket package comes by mail.
        if (stamina > 0 && package.PackageType != CashShopPackageType.TicketPackage) AccountProcedure.IncreaseStamina(stamina);
        HeroData? hero = bought.NewHeroes?.ConvertAll(CashShopHelper.AddHero).FirstOrDefault();
        List<ItemInstance> gear = bought.NewEquips?.ConvertAll(CashShopHelper.AddItem) ?? [];
        List<ItemInstance> others = bought.NewMiscItems?.ConvertAll(CashShopHelper.AddItem) ?? [];
        if (bought.ServiceEndTime > TimeManager.Now) RegisterService(bought, product);
        Game.PlayerData.MailBox.UpdateNow();

        ItemInstance? other = others.FirstOrDefault();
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
            CashShopPackageType.DungeonMasterPackage_NA => UIWinPackageGoodsGained.CreateClearTicketPackage_ForNA(other),
            _ => (UiWindow?)null,
        };
    }
}
