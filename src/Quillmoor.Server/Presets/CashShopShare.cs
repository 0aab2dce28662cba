/*
 * Marks the shop tutorial as cleared for both presets, and leaves the rest of the shop untouched
 * for "mid". For "late" it writes a past free draw and a running daily supply, each for the first
 * product of its list and keyed by that product's index.
 */
using Orvane.Network.API.Definitions.Spec.CashShop;

namespace Quillmoor.Server.Presets;

/// <summary>"mid" has both free draws before it; "late" had the hero's this morning, gets gems by the day, and is past the starter offer.</summary>
internal sealed class CashShopShare(Realm realm) : PresetShare(realm)
{
    private const int HoursSinceFreeDraw = 3, DailyDaysLeft = 12;

    public override void Fill(Player player, AccountPreset preset)
    {
        AccountInfo account = player.Account;
        account.IsShopTutoCleared = true;
        if (preset != AccountPreset.Late) return;

        CashShopSpec draw = Tables.CashShop.GetProductList(CashShopType.GachaShop)[0];
        // Both times are measured from the same draw: with an interval of 24 hours, it was 3 hours
        // ago and the next is 21 hours ahead.
        account.FreePurchaseHistory[draw.UniqueIndex] = new()
        {
            CashShopSpecIndex = draw.UniqueIndex,
            LastPurchaseTime = Clock.Now + TimeSpan.FromHours(-HoursSinceFreeDraw),
            NextPurchaseTime = Clock.Now + TimeSpan.FromHours(draw.FreePurchaseIntervalHour - HoursSinceFreeDraw),
            LastIntervalHour = draw.FreePurchaseIntervalHour,
        };
        CashShopSpec daily = Tables.CashShop.GetProductList(CashShopType.DailyShop)[0];
        account.DailyReceiptProductServices[daily.UniqueIndex] = new()
        {
            ProductIndex = daily.UniqueIndex,
            NextReceiveTime = Clock.NextMidnight,
            ServiceEndTime = Clock.NextMidnight + TimeSpan.FromDays(DailyDaysLeft),
            GemsADay = daily.AmountPerSupply,
        };
        // Expiring now is what puts the offer behind the player.
        account.ShowStarterPackagePopupExpireTime = Clock.Now;
    }
}
