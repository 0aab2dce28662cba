/*
 * Sells gacha boxes for infinite coins. Once the price is paid, a row drawn for the box's type
 * names a group, and one item drawn from that group goes into the inventory.
 */
namespace Quillmoor.Server.Families;

internal sealed class InfiniteShopFamily(Realm realm) : Family(realm)
{
    /// <summary>A box holds one piece of equipment or one rune.</summary>
    [Operation("/infiniteshop/purchase")]
    public InfiniteShopResponseInfo Purchase(Player player, InfiniteShopRequestInfo request)
    {
        InfiniteShopSpec box = Require.Present(Tables.InfiniteShop.FindSpec(request.GachaType), ServerFailureType.NoSpec);
        Inventory.RequireRoomForPurchase(player, InventoryType.Equipment);
        Wallet.Pay(player, CostType.InfiniteCoin, box.Price);
        // This draw picks only the group; the item comes from a second draw among those whose
        // MimicGachaID equals it.
        int group = Tables.InfiniteShopGachaTypes.SelectRandomGachaItem(box.GachaType).ItemGachaID;
        return new()
        {
            ResultItems = [Inventory.Add(player, Rewards.DrawItem(item => item.MimicGachaID == group))],
            ResultInfinitePoint = (int)Wallet.Balance(player, CostType.InfiniteCoin),
        };
    }
}
