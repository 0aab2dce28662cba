/*
 * Tells which shop events are running and keeps the gem products whose first-purchase bonus is
 * used up. The event checks are static and compare the event information with the current time on
 * each call. The purchase record is filled by LoadFromServer and extended by
 * BonusPurchaseComplete.
 */
namespace Quillmoor;

/// <summary>Which gem products have given their bonus for a first purchase.</summary>
public sealed class CashShopDataManager
{
    private static readonly LimitedEventType[] ShopEvents =
    [
        LimitedEventType.CashDiscount, LimitedEventType.GachaDiscount, LimitedEventType.NewHeroGacha, LimitedEventType.GemBonus,
        LimitedEventType.PaidGemShopOpen, LimitedEventType.HeroGachaUP, LimitedEventType.EquipGachaUp,
    ];

    public static bool IsShopEventActivated => EventsNow != 0;

    /// <summary>A bit for each of the shop's events that is running.</summary>
    public static int EventsNow
    {
        get
        {
            int running = 0;
            // The bit is the event's place in ShopEvents. CashDiscount at 0 and GemBonus at 3
            // running together give 1 + 8 = 9. Reordering the array changes the numbers, and an
            // int has room for 32 entries.
            for (int i = 0; i < ShopEvents.Length; i++) running |= IsActive(ShopEvents[i]) ? 1 << i : 0;
            return running;
        }
    }

    public EventTally FirstPurchases { get; } = new(LimitedEventType.GemBonus);

    public static bool IsActive(LimitedEventType type) => CommonCalculator.IsEventActivated(Game.EventInfo, type, TimeManager.Now);

    public void LoadFromServer(AccountInfo info) => FirstPurchases.Load(info.BonusReceivedGemPackageIndex);

    /// <summary>
    /// Both must hold: the bonus event is running and this product is not yet recorded.
    /// </summary>
    public bool IsBonusPurchase(int uniqueIndex) => IsActive(LimitedEventType.GemBonus) && !FirstPurchases.Ids.Contains(uniqueIndex);

    public void BonusPurchaseComplete(int uniqueIndex)
    {
        // A product already recorded is skipped, so repeated calls add it once.
        if (!FirstPurchases.Ids.Contains(uniqueIndex)) FirstPurchases.Add(uniqueIndex);
    }
}
