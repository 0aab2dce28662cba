/*
 * Compares what the account has drawn for free or bought in the cash shop. Free draws and packages
 * are compared at all times, first purchases and discounts only while their event is active.
 */
using Quillmoor.Server.Players;

namespace Quillmoor.Tests.Mirror;

internal sealed class CashShopMirror : IMirrorShare
{
    public void Compare(MirrorCheck check, PlayerData client, Player server)
    {
        AccountData account = client.AccountData;
        // Of each draw only the key and the next time must agree.
        check.SameEntries("free draws",
            account.FreePurchaseHistory.Select(draw => (draw.Key, draw.Value.NextPurchaseTime)),
            server.Account.FreePurchaseHistory.Select(draw => (draw.Key, draw.Value.NextPurchaseTime)));
        check.SameEntries("bought packages", account.PackageProductPurchaseTime, server.Account.PackageProductPurchaseTime);
        // Outside the event the two records may differ without a report.
        if (CashShopDataManager.IsActive(LimitedEventType.GemBonus))
        {
            check.SameEntries(
                "first purchases", client.CashShopDataManager.FirstPurchases.Ids, server.Account.BonusReceivedGemPackageIndex);
        }

        if (CashShopDataManager.IsActive(LimitedEventType.CashDiscount))
            check.SameEntries("bought discounts", account.BoughtDiscounts.Counts, server.Account.CashDiscountProductPurchaseCount);
    }
}
