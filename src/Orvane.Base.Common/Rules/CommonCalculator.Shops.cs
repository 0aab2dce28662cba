using Orvane.Network.API.Definitions.Spec.CashShop;
using Orvane.Network.API.Definitions.Spec.LuckyShop;

namespace Orvane.Base.Common.Rules;

public static partial class CommonCalculator
{
    /// <summary>By how many percent a product is cheaper now; only draws ever are.</summary>
    public static int GachaDiscountPercent(CashShopSpec product, EventInfo? events, UTCDateTime now) =>
        product.ShopType == CashShopType.GachaShop && IsEventActivated(events, LimitedEventType.GachaDiscount, now)
            ? GetEventValue(events, LimitedEventType.GachaDiscount)
            : 0;

    /// <summary>What a product costs now.</summary>
    public static int CashShopPrice(CashShopSpec product, EventInfo? events, UTCDateTime now) =>
        DiscountedCost(product.Price, GachaDiscountPercent(product, events, now) / 100f);

    /// <summary>The gems that a first purchase adds while the gem bonus runs.</summary>
    public static int FirstPurchaseBonus(CashShopSpec product, EventInfo? events) =>
        (int)MathF.Floor(GetEventValue(events, LimitedEventType.GemBonus) * (float)product.AmountPerSupply / 100);

    /// <summary>Whether a package may be bought now.</summary>
    /// <param name="lastPurchases">Times of the last purchase by product index.</param>
    /// <param name="purchaseCounts">Purchases in the current period by product index.</param>
    public static bool PackageProductEnable(
        CashShopSpec product, Dictionary<int, UTCDateTime>? lastPurchases, Dictionary<int, int>? purchaseCounts, UTCDateTime now)
    {
        if (product.ShopType != CashShopType.PackageShop) return false;
        if (lastPurchases == null || !lastPurchases.TryGetValue(product.UniqueIndex, out UTCDateTime last)) return true;
        if (HasPackagePeriodTurned(product, last, now)) return true;
        bool isBelowLimit = CountOf(purchaseCounts, product.UniqueIndex) is not { } count || count < product.MaxPurchaseCount;
        return isBelowLimit && product.PurchaseDuration switch
        {
            CashShopPackageIntervalType.Week or CashShopPackageIntervalType.Month => true,
            CashShopPackageIntervalType.Limited => product.MaxPurchaseCount != 1,
            _ => false,
        };
    }

    /// <summary>How many of a package have been bought in the day, week, month or year that runs now.</summary>
    public static int PackagePurchaseCount(
        CashShopSpec product, Dictionary<int, UTCDateTime>? lastPurchases, Dictionary<int, int>? purchaseCounts, UTCDateTime now)
    {
        bool isCurrent = lastPurchases != null && lastPurchases.TryGetValue(product.UniqueIndex, out UTCDateTime last)
            && !HasPackagePeriodTurned(product, last, now);
        return isCurrent ? CountOf(purchaseCounts, product.UniqueIndex) ?? 0 : 0;
    }

    /// <summary>Whether a lucky-shop product may be bought now.</summary>
    public static bool LuckyShopProductEnable(
        LuckyShopSpec product, Dictionary<int, UTCDateTime>? lastPurchases, Dictionary<int, int>? purchaseCounts, UTCDateTime now)
    {
        if (CountOf(purchaseCounts, product.UniqueIndex) is not { } count || count < product.PurchaseLimit) return true;
        return HasLuckyShopProductRested(product, lastPurchases, now);
    }

    public static bool HasLuckyShopProductRested(LuckyShopSpec product, Dictionary<int, UTCDateTime>? lastPurchases, UTCDateTime now)
    {
        if (lastPurchases == null || !lastPurchases.TryGetValue(product.UniqueIndex, out UTCDateTime last)) return true;
        return (UtcDate(now) - UtcDate(last)).Days >= product.PurchaseDurationDay;
    }

    /// <summary>False in the last five minutes before the weekly reset, when a purchase could fall into either week.</summary>
    public static bool IsWeeklyPackagePurchasable(UTCDateTime time, CashShopSpec spec) =>
        UtcDate(time).DayOfWeek == spec.ResetDayOfWeek || UtcDate(time.AddMinutes(5)).DayOfWeek != spec.ResetDayOfWeek;

    public static bool IsLuckyShopOpened(UTCDateTime now) => SharedConstants.LuckyShopOpenDays.Contains(UtcDate(now).DayOfWeek);

    /// <summary>The first midnight from now on with which a day begins on which it is open.</summary>
    public static UTCDateTime NextLuckyShopOpening(UTCDateTime now)
    {
        UTCDateTime midnight = NextDailyMissionStartTime(now);
        while (!IsLuckyShopOpened(midnight)) midnight += TimeSpan.FromDays(1);
        return midnight;
    }

    /// <summary>How often a discounted product may be bought: the event's value holds the limits of two products, two digits each.</summary>
    public static int GetCashDiscountProductPurchaseLimit(EventInfo? eventInfo, CashShopSpec product)
    {
        if (product.PurchaseProductID?.Contains(SharedConstants.EventGemProductPostfix) != true) return 0;
        int limits = GetEventValue(eventInfo, LimitedEventType.CashDiscount);
        return (product.UniqueIndex % 100) switch
        {
            1 => limits / 100,
            2 => limits % 100,
            _ => 0,
        };
    }

    public static int GetCashDiscountProductPurchaseCount(Dictionary<int, int>? purchaseCounts, int productIndex) =>
        CountOf(purchaseCounts, productIndex) ?? 0;

    private static int? CountOf(Dictionary<int, int>? counts, int index) => counts != null && counts.TryGetValue(index, out int count) ? count : null;

    private static bool HasPackagePeriodTurned(CashShopSpec product, UTCDateTime last, UTCDateTime now)
    {
        (DateTime lastDate, DateTime today) = (UtcDate(last), UtcDate(now));
        return product.PurchaseDuration switch
        {
            CashShopPackageIntervalType.Day => (now - last).TotalDays >= 1,
            CashShopPackageIntervalType.Week => (now - last).TotalDays >= 7
                || DaysSinceReset(lastDate, product.ResetDayOfWeek) > DaysSinceReset(today, product.ResetDayOfWeek),
            CashShopPackageIntervalType.Month => (lastDate.Year, lastDate.Month) != (today.Year, today.Month),
            CashShopPackageIntervalType.Year => lastDate.Year != today.Year,
            CashShopPackageIntervalType.Limited => false,
            _ => true,
        };
    }

    private static int DaysSinceReset(DateTime date, DayOfWeek resetDay) => ((int)date.DayOfWeek - (int)resetDay + 7) % 7;

    /// <summary>The store's name for the application of an edition.</summary>
    public static string GetBundleIdentifier(BuildType edition) => edition switch
    {
        BuildType.Japan => SharedConstants.BundleIdentifier_Japan,
        BuildType.America => SharedConstants.BundleIdentifier_America,
        BuildType.ZEV => SharedConstants.BundleIdentifier_ZEV,
        _ => SharedConstants.BundleIdentifier_Global,
    };
}
