/*
 * Checks that an order is delivered once, and only to the buyer and for the product that its token
 * was made for. Redeem hires a hero as the goods, so a second delivery would show as one hero
 * more.
 */
namespace Quillmoor.Server.Tests;

public sealed class PurchaseTests : RealmTest
{
    [Fact]
    public async Task An_order_is_delivered_once_and_only_with_its_own_receipt()
    {
        IAPRequestInfo receipt = Receipt(userId, "gems.small");
        long first = Read(player => Redeem(player, receipt)).InstanceID;
        await Restart();
        // The same hero comes back after the restart: the order was saved, and nobody is hired
        // again.
        Assert.Equal(first, Read(player => Redeem(player, receipt)).InstanceID);
        Assert.Equal(5, Heroes.Count);

        IAPRequestInfo forOtherProduct = new() { ProductId = "gems.large", OrderId = "2", PurchaseToken = receipt.PurchaseToken };
        // An empty receipt, a token under another product and order, another buyer's token, and a
        // fitting token whose order 1 is already used up.
        IAPRequestInfo[] forgeries = [new(), forOtherProduct, Receipt(userId + 1, "gems.small"), Receipt(userId, "gems.large")];
        foreach (IAPRequestInfo forged in forgeries) AssertRefused(ServerFailureType.InvalidOperation, player => Redeem(player, forged));
    }

    private static IAPRequestInfo Receipt(long buyer, string product) =>
        new() { ProductId = product, OrderId = "1", PurchaseToken = TestStore.PurchaseToken(buyer, product, "1") };

    private HeroInfo Redeem(Player player, IAPRequestInfo receipt) =>
        Realm.Purchases.Redeem(player, receipt, () => Realm.Roster.Hire(player, Realm.Tables.Heroes.FindByName("Pip_01")));
}
