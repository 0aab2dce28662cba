/*
 * Fetches the prices of the gold and draw shops and writes them into the shared product specs,
 * where later price readings find them. The method hands itself to the failover, so that the
 * request can be repeated.
 */
namespace Quillmoor;

public static class CashShopCostProcedure
{
    /// <summary>Writes the server's prices over those of the table.</summary>
    public static void GetAllProductsCost() => Game.Network.CashShop.GetAllProductCost(costs =>
    {
        CashShopSpecManager shop = Game.CashShopSpecManager;
        foreach (CashShopSpec product in shop.GetProductList(CashShopType.GoldShop).Concat(shop.GetProductList(CashShopType.GachaShop)))
        {
            // Price type and amount are replaced together. A product missing from the reply keeps
            // the values it had, and the loop goes on.
            if (costs.ProductCostList.TryGetValue(product.UniqueIndex, out KeyValuePair<CostType, int> cost))
                (product.PriceType, product.Price) = cost;
            else LoggerQM.Error($"No enter here! The server has no price for the product {product.UniqueIndex}.");
        }
    }, Game.NetworkEnvironment.FailOverThenRepeat(GetAllProductsCost));
}
