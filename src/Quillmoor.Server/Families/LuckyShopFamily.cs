/*
 * Sells products for gems on days when the shop is open, each up to a limit. Both operations read
 * the player's record through HistoryOf, which first forgets products that have rested long
 * enough. Purchase then checks the limit, takes the gems, notes the count and time, and delivers
 * through DrawEquipment or OpenPackage, depending on the product's shop type.
 */
using Orvane.Network.API.Definitions.Spec.LuckyShop;

namespace Quillmoor.Server.Families;

internal sealed class LuckyShopFamily(Realm realm) : Family(realm)
{
    /// <summary>Also on a closed day: a window that was opened just before midnight then closes by itself.</summary>
    [Operation("/luckyshop/getlist")]
    public LuckyShopInfo GetList(Player player)
    {
        LuckyShopInfo history = HistoryOf(player);
        return new()
        {
            NextRefreshTime = IsOpen ? Clock.NextMidnight : Clock.Now,
            ProductPurchasedCount = history.ProductPurchasedCount,
            ProductPurchasedTime = history.ProductPurchasedTime,
        };
    }

    [Operation("/luckyshop/purchase")]
    public LuckyShopBoughtInfo Purchase(Player player, int index)
    {
        LuckyShopSpec product = Require.Present(Tables.LuckyShop.GetLuckyShopSpecByIndex(index), ServerFailureType.LuckyShop_InvalidItem);
        Require.That(IsOpen, ServerFailureType.LuckyShop_ShopClosed);
        LuckyShopInfo history = HistoryOf(player);
        // A product without an entry counts as bought 0 times. With a PurchaseLimit of 2, the
        // purchases at 0 and 1 pass and the one at 2 is refused.
        int bought = history.ProductPurchasedCount.GetValueOrDefault(index);
        Require.That(bought < product.PurchaseLimit, ServerFailureType.LuckyShop_PurchaseCountExceeded);

        Wallet.Pay(player, CostType.Gem, product.GemCost);
        history.ProductPurchasedCount[index] = bought + 1;
        // Each purchase overwrites the time, so a product's rest is judged by the latest one.
        history.ProductPurchasedTime[index] = Clock.Now;
        return product.ShopType == LuckyShopShopType.EquipShop ? DrawEquipment(player, product) : OpenPackage(player, product);
    }

    private bool IsOpen => CommonCalculator.IsLuckyShopOpened(Clock.Now);

    /// <summary>A product that has rested long enough is as good as never bought.</summary>
    private LuckyShopInfo HistoryOf(Player player)
    {
        // Purchase writes its count and time straight into the record returned here. The two
        // dictionaries are created on first use, so callers need not check them for null.
        LuckyShopInfo history = player.Record<LuckyShopInfo>("lucky-shop");
        history.ProductPurchasedCount ??= [];
        history.ProductPurchasedTime ??= [];
        // Goes through the products rather than the history, so entries can be removed during the
        // loop. Count and time go together; a time left behind would speak of a purchase that no
        // longer counts.
        foreach (LuckyShopSpec product in Tables.LuckyShop.SpecList)
        {
            if (!CommonCalculator.HasLuckyShopProductRested(product, history.ProductPurchasedTime, Clock.Now)) continue;
            history.ProductPurchasedCount.Remove(product.UniqueIndex);
            history.ProductPurchasedTime.Remove(product.UniqueIndex);
        }

        return history;
    }

    private LuckyShopBoughtInfo DrawEquipment(Player player, LuckyShopSpec product)
    {
        Inventory.RequireRoomForPurchase(player, InventoryType.Equipment);
        // The first draw picks a group for this product, and the second picks an item whose
        // EquipGachaID equals it.
        int group = Tables.LuckyShopGacha.SelectRandomLuckyShopEquipGachaSpec(product.UniqueIndex).EquipGachaID;
        ItemInfo drawn = Rewards.DrawItem(item => item.EquipGachaID == group);
        // The shop has its own odds for the inner grade, which replaces whatever grade the draw
        // gave before the item is stored.
        drawn.InnerGrade = Tables.Items.SelectRandomInnerGradeByLuckyShop();
        return new() { PurchasedItem = Inventory.Add(player, drawn) };
    }

    private LuckyShopBoughtInfo OpenPackage(Player player, LuckyShopSpec product)
    {
        switch (product.PackageType)
        {
            case LuckyShopPackageType.Item:
                LuckyShopPackageSpec package =
                    Require.Present(Tables.LuckyShop.GetLuckyShopPackageSpecByIndex(product.PackageID), ServerFailureType.LuckyShop_InvalidItem);
                Inventory.RequireRoomForPurchase(player, InventoryType.Miscellaneous);
                // The answer has room for one item, so Single throws unless the package makes
                // exactly one stack.
                return new() { PurchasedItem = Inventory.Add(player, Rewards.Make(package.ItemIndex, package.ItemCount).Single()) };
            case LuckyShopPackageType.GoldGacha:
                int gold = Tables.LuckyShopGacha.GetRandomGoldGachaAmount();
                Wallet.Earn(player, CostType.Gold, gold);
                return new() { CostType = CostType.Gold, PurchasedCostAmount = gold };
            case LuckyShopPackageType.ArenaTicket or LuckyShopPackageType.HonorArenaTicket:
                // Both kinds of ticket share this case, and the flag tells them apart. The answer
                // stays empty, as it names neither an item nor a currency.
                Realm.ArenaTickets.Refill(player, isHonor: product.PackageType == LuckyShopPackageType.HonorArenaTicket);
                return new();
            default:
                // A new name is bought through the account.
                throw new GameServerException(ServerFailureType.LuckyShop_InvalidPackageType);
        }
    }
}
