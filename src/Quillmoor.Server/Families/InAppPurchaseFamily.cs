/*
 * Redeems store receipts and delivers gems, daily gem services and packages for them. Verify
 * checks product and receipt and leaves it to Redeem whether Deliver runs; Deliver then branches
 * by shop type and fills the answer from the account. Each branch passes through TakeFromStock,
 * which stamps the purchase time that later limits read. Services are paid by mail through
 * MailDueDays, at the start, on request and before a renewal. CatchUp clears what has run out, and
 * a record named "store" holds what the account itself does not.
 */
using Orvane.Network.API.Definitions.Spec.CashShop;
using Server.Definitions.PacketInfo;

namespace Quillmoor.Server.Families;

/// <summary>What is bought through the store: gems, gems by the day, and packages.</summary>
internal sealed partial class InAppPurchaseFamily(Realm realm) : Family(realm)
{
    /// <summary>Gems a day by product, for whoever bought before purchases kept their terms.</summary>
    private static readonly Dictionary<int, int> FirstTerms = new() { [301] = 25, [502] = 20, [506] = 60 };

    /// <summary>
    /// Fills in services that have no daily amount: first from the player's history, then from the
    /// table above, else zero. Product 301 without a history entry gets 25 gems a day. Without this
    /// MailDueDays would move the days on and send nothing.
    /// </summary>
    public override void Prepare(Player player)
    {
        foreach ((int index, DailyReceiptProductServiceInfo service) in player.Account.DailyReceiptProductServices)
            if (service.GemsADay == 0) service.GemsADay = HistoryOf(player).GemsADay.GetValueOrDefault(index, FirstTerms.GetValueOrDefault(index));
    }

    public override void CatchUp(Player player)
    {
        ForgetOldDiscounts(player);
        ForgetOldBonuses(player);
        ForgetEndedServices(player);
        CatchUpPackages(player);
    }

    /// <summary>An offer opens by itself once a day, however often the game is started.</summary>
    public override void AtLogin(Player player)
    {
        // Works on the flags that ChooseOffers has set. The first login of a day with an offer
        // keeps them and notes the time; later logins that day turn both off. A login without an
        // offer leaves the note alone, so an offer that begins later the same day can still open.
        AccountInfo account = player.Account;
        if (!account.ShowStarterPackagePopup && !account.ShowMonthlyPackagePopup) return;
        StoreHistory history = HistoryOf(player);
        if (history.LastOffer is { } last && Clock.IsToday(last)) account.ShowStarterPackagePopup = account.ShowMonthlyPackagePopup = false;
        else history.LastOffer = Clock.Now;
    }

    [Operation("/iap/getsku")]
    public IAPSKUInfo GetAllSKUs()
    {
        Dictionary<int, string> ids = Tables.CashShop.GetStoreProductList().ToDictionary(row => row.UniqueIndex, row => row.PurchaseProductID);
        return new() { Count = ids.Count, SKU = ids };
    }

    /// <summary>A genuine receipt for what can't be had any more is refused, so that the store takes the order back.</summary>
    [Operation("/iap/verifygoogle")]
    public IAPResponseInfo Verify(Player player, IAPRequestInfo receipt)
    {
        CashShopSpec? product = Tables.CashShop.GetProductWithPurchaseProductId(receipt.ProductId);
        // An unknown product, another edition, a sort number of 0 or a receipt that is not genuine
        // gets an answer with the product id alone, and nothing is redeemed.
        if (product is not { BuildType: SharedConstants.Edition, SortNumber: not 0 } || !Realm.Purchases.IsGenuine(player, receipt))
            return new() { ProductId = receipt.ProductId };

        // Set inside the callback, so it stays false when Redeem answers without delivering; the
        // flag in the answer is its opposite.
        bool isNew = false;
        IAPResponseInfo answer = Realm.Purchases.Redeem(player, receipt, () =>
        {
            isNew = true;
            return Deliver(player, product);
        });
        answer.WasDeliveredBefore = !isNew;
        return answer;
    }

    [Operation("/cashshop/checkeventproduct")]
    public bool CheckEventProductPurchasable(Player player, int index)
    {
        // The product must exist, the discount event must be running, and the count must be below
        // the limit: with a limit of 2, a count of 1 passes and 2 does not. DeliverGems asks this
        // again, so the shown state and the purchase follow one rule.
        EventInfo events = Tables.Calendar.EventsAt(Clock.Now);
        return Tables.CashShop.GetCashShopSpecByIndex(index) is { } product
            && CommonCalculator.IsEventActivated(events, LimitedEventType.CashDiscount, Clock.Now)
            && player.Account.CashDiscountProductPurchaseCount.GetValueOrDefault(index)
                < CommonCalculator.GetCashDiscountProductPurchaseLimit(events, product);
    }

    /// <summary>Mails the gems of all days that have begun, also of those on which the player stayed away.</summary>
    [Operation("/account/takedailyreceiptproduct")]
    public DailyReceiptProductServiceInfo TakeDailyReceiptProduct(Player player, TakeDailyReceiptProductRequestInfo request)
    {
        DailyReceiptProductServiceInfo service = Require.Present(
            player.Account.DailyReceiptProductServices.GetValueOrDefault(request.ProductIndex), ServerFailureType.DailyReceiptProduct_InvalidService);
        MailDueDays(player, service);
        return service;
    }

    private static StoreHistory HistoryOf(Player player) => player.Record<StoreHistory>("store");

    private IAPResponseInfo Deliver(Player player, CashShopSpec product)
    {
        AccountInfo account = player.Account;
        // Read before the delivery, because TakeFromStock adds a purchase time and the dictionary
        // would no longer be empty.
        bool isFirst = account.PackageProductPurchaseTime.Count == 0;
        BoughtCashShopProductInfo bought = new() { UsedType = CostType.Cash, ReceivedMoneys = [], NewHeroes = [], NewEquips = [], NewMiscItems = [] };
        switch (product.ShopType)
        {
            case CashShopType.GemShop: DeliverGems(player, product, bought); break;
            case CashShopType.DailyShop: DeliverDailyGems(player, product, bought); break;
            default: DeliverPackage(player, product, bought); break;
        }

        // Copied after the delivery, so that the totals, times and counts include this purchase.
        bought.PaidGemAmount = account.paidgem;
        bought.PaidGoldAmount = account.paidgold;
        bought.PackageProductPurchaseTime = account.PackageProductPurchaseTime;
        bought.PackageProductPurchaseCount = account.PackageProductPurchaseCount;
        return new()
        {
            ProductId = product.PurchaseProductID,
            IsValidPurchase = true,
            CostType = CostType.Cash,
            BoughtProductInfo = bought,
            TodayPurchasedIAPList = [.. account.PackageProductPurchaseTime.Keys.Where(index => !IsInStock(account, index))],
            FirstPurchase = isFirst,
        };
    }

    /// <summary>
    /// The purchase times decide this through TestStore. Deliver uses the same test to list the
    /// products that are not yet back.
    /// </summary>
    private bool IsInStock(AccountInfo account, int productIndex) =>
        TestStore.NextDelivery(productIndex, account.PackageProductPurchaseTime) <= Clock.Now;

    /// <summary>Comes after a product's own limits, which tell more than that it is back tomorrow.</summary>
    private void TakeFromStock(AccountInfo account, CashShopSpec product)
    {
        // Check and stamp belong together: the stamp is what makes the next check fail until the
        // product is back. Callers do this before they hand out gems or goods.
        Require.That(IsInStock(account, product.UniqueIndex), ServerFailureType.CashShop_AlreadyHandedOutToday);
        account.PackageProductPurchaseTime[product.UniqueIndex] = Clock.Now;
    }

    /// <summary>What comes on top does not count as bought.</summary>
    private void DeliverGems(Player player, CashShopSpec product, BoughtCashShopProductInfo bought)
    {
        AccountInfo account = player.Account;
        EventInfo events = Tables.Calendar.EventsAt(Clock.Now);
        int index = product.UniqueIndex, bonus = product.BonusPerSupply;
        // A discounted product counts against the limit of the current event. The end of that
        // event is noted so that ForgetOldDiscounts can clear the counts after it, when the
        // calendar may no longer give it.
        if (CashShopSpecManager.DiscountProductIndexes.Contains(index))
        {
            Require.That(CheckEventProductPurchasable(player, index), ServerFailureType.CashShop_CannotBuyPackageProductInDuration);
            account.CashDiscountProductPurchaseCount[index] = account.CashDiscountProductPurchaseCount.GetValueOrDefault(index) + 1;
            HistoryOf(player).DiscountEnd = CommonCalculator.EventEndTime(events, LimitedEventType.CashDiscount);
        }

        TakeFromStock(account, product);
        // The event bonus comes once for each product until ForgetOldBonuses empties the list; the
        // product's own bonus comes with each purchase.
        if (CommonCalculator.IsEventActivated(events, LimitedEventType.GemBonus, Clock.Now) && !account.BonusReceivedGemPackageIndex.Contains(index))
        {
            account.BonusReceivedGemPackageIndex.Add(index);
            bonus += CommonCalculator.FirstPurchaseBonus(product, events);
        }

        // The amount goes in as paid gems and the bonus as free ones, but the answer shows the
        // sum: 100 bought with a bonus of 20 reads 120.
        Wallet.Earn(player, CostType.PaidGem, product.AmountPerSupply);
        Wallet.Earn(player, CostType.Gem, bonus);
        bought.ReceivedMoneys[CostType.Gem] = product.AmountPerSupply + bonus;
    }

    private void DeliverDailyGems(Player player, CashShopSpec product, BoughtCashShopProductInfo bought)
    {
        // A service that still runs can't be bought again, apart from a small tolerance at its
        // end. Days of the old one not yet mailed are sent now, because BeginService overwrites
        // its entry and they would be lost.
        if (player.Account.DailyReceiptProductServices.TryGetValue(product.UniqueIndex, out DailyReceiptProductServiceInfo? last))
        {
            Require.That(last.ServiceEndTime <= Clock.Now + ServerClock.Tolerance, ServerFailureType.DailyReceiptProduct_AlreadyBought);
            MailDueDays(player, last);
        }

        TakeFromStock(player.Account, product);
        // For daily products the bonus field holds the gems paid at once, and the supply amount is
        // what BeginService keeps as gems a day.
        Wallet.Earn(player, CostType.PaidGem, product.BonusPerSupply);
        bought.FirstReceivedAmount = product.BonusPerSupply;
        BeginService(player, product, bought);
    }

    private void BeginService(Player player, CashShopSpec product, BoughtCashShopProductInfo bought)
    {
        // The next receipt starts at the present, so MailDueDays pays the first day immediately
        // and moves the time on. The answer is filled after that and so shows the following
        // receipt.
        DailyReceiptProductServiceInfo service = player.Account.DailyReceiptProductServices[product.UniqueIndex] = new()
        {
            ProductIndex = product.UniqueIndex,
            NextReceiveTime = Clock.Now,
            ServiceEndTime = CommonCalculator.DailyReceiptProductServiceEndTime(Clock.Now, product),
            GemsADay = product.AmountPerSupply,
        };
        MailDueDays(player, service);
        bought.NextReceiveTime = service.NextReceiveTime;
        bought.ServiceEndTime = service.ServiceEndTime;
    }

    private void MailDueDays(Player player, DailyReceiptProductServiceInfo service)
    {
        int days = 0;
        // Steps through the due times up to the present, but not past the end of the service, and
        // sums them into one mail. Three due days at 25 gems give one mail of 75. Since the time
        // moves on with each step, a second call right after finds nothing due and sends nothing.
        for (; service.NextReceiveTime < service.ServiceEndTime && service.NextReceiveTime <= Clock.Now + ServerClock.Tolerance; days++)
            service.NextReceiveTime = CommonCalculator.NextDailyReceiptProductServiceTime(service.NextReceiveTime);
        int gems = days * service.GemsADay;
        if (gems > 0) Mail.Send(player, SharedConstants.MailType_DailyReceiptProductGem, Goods.Of(CostType.Gem, gems));
    }

    private void ForgetEndedServices(Player player)
    {
        Dictionary<int, DailyReceiptProductServiceInfo> services = player.Account.DailyReceiptProductServices;
        // A service goes only when it has ended and its last day has been mailed; one with days
        // still owed stays, so that they can be taken. Removing entries while enumerating a
        // Dictionary is allowed in current .NET.
        foreach ((int index, DailyReceiptProductServiceInfo service) in services)
            if (service.ServiceEndTime <= Clock.Now && service.ServiceEndTime <= service.NextReceiveTime) services.Remove(index);
    }

    /// <summary>Each discount has its own limits.</summary>
    private void ForgetOldDiscounts(Player player)
    {
        Dictionary<int, int> counts = player.Account.CashDiscountProductPurchaseCount;
        // While no discount end has been noted the comparison is false, and the counts stay.
        if (counts.Count > 0 && HistoryOf(player).DiscountEnd <= Clock.Now) counts.Clear();
    }

    /// <summary>Each gem weekend adds its gems to a first purchase of its own.</summary>
    private void ForgetOldBonuses(Player player)
    {
        if (Tables.Calendar.Next(LimitedEventType.GemBonus, Clock.Now) is { } next && player.Record<EventVisit>("gembonus").Turns(next))
            player.Account.BonusReceivedGemPackageIndex.Clear();
    }

    private sealed class StoreHistory
    {
        public UTCDateTime? DiscountEnd { get; set; }

        public UTCDateTime? LastOffer { get; set; }

        /// <summary>What each product promised that was bought before its service said so itself.</summary>
        public Dictionary<int, int> GemsADay { get; set; } = [];

        /// <summary>
        /// Unique indexes of the growth goals already mailed; removing one would pay that goal
        /// again.
        /// </summary>
        public List<int> PaidGrowthRewards { get; set; } = [];
    }
}
