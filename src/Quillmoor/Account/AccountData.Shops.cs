/*
 * Keeps what the shops need to know of the account: purchase histories, the discount tally, the
 * invite code and the player's birth year and month. InitShops takes it from the server's record,
 * and the setters replace parts of it later. The dictionaries are assigned without copying, so a
 * change made through another reference to them shows here.
 */
namespace Quillmoor;

public sealed partial class AccountData
{
    public Dictionary<int, FreePurchaseHistoryInfo> FreePurchaseHistory { get; private set; } = [];

    public Dictionary<int, UTCDateTime> PackageProductPurchaseTime { get; private set; } = [];

    public Dictionary<int, int> PackageProductPurchaseCount { get; private set; } = [];

    public EventTally BoughtDiscounts { get; } = new(LimitedEventType.CashDiscount);

    public UTCDateTime NA_StarterPackageRemainTime { get; private set; }

    public LuckyShopInfo? LuckyShopInfo { get; set; }

    public bool InviteCodeEntered { get; private set; }

    public int UserBirthYear { get; private set; }

    public int UserBirthMonth { get; private set; }

    /// <summary>
    /// Starts on a blank argument so that it isn't null before the load. InitShops puts a new
    /// instance here, so a reference taken earlier goes stale.
    /// </summary>
    public DailyReceiptProductServiceManager DailyReceiptProductServiceManager { get; private set; } = new(new());

    public void SetInviteCodeEntered(bool entered) => InviteCodeEntered = entered;

    public void SetBirthDate(int year, int month)
    {
        UserBirthYear = year;
        UserBirthMonth = month;
    }

    /// <summary>
    /// A null leaves that dictionary as it was. Anything else replaces it whole, without merging:
    /// if products 1 and 2 are held and only 3 is passed, 1 and 2 are gone.
    /// </summary>
    public void UpdatePackagePurchases(Dictionary<int, UTCDateTime>? times, Dictionary<int, int>? counts)
    {
        PackageProductPurchaseTime = times ?? PackageProductPurchaseTime;
        PackageProductPurchaseCount = counts ?? PackageProductPurchaseCount;
    }

    private void InitShops(AccountInfo info)
    {
        FreePurchaseHistory = info.FreePurchaseHistory;
        BoughtDiscounts.Load(info.CashDiscountProductPurchaseCount);
        PackageProductPurchaseTime = info.PackageProductPurchaseTime;
        PackageProductPurchaseCount = info.PackageProductPurchaseCount;
        NA_StarterPackageRemainTime = info.ShowStarterPackagePopupExpireTime;
        InviteCodeEntered = info.InviteCodeEntered;
        UserBirthYear = info.UserBirthYear;
        UserBirthMonth = info.UserBirthMonth;
        DailyReceiptProductServiceManager = new(info);
    }
}
