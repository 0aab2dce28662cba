/*
 * Groups four independent shops, each sending its purchases through RequestWithLoading. They share
 * no state, and an index passed to one shop's method goes only to that shop's path.
 */
namespace Orvane.Client.Network.Services;

/// <summary>Draws for honor points.</summary>
public class HonorShop(RawClientRequestHelper client)
{
    public void Gacha(int shopItemIndex, CallbackDelegate<HonorShopResponseInfo>? callback) =>
        client.RequestWithLoading("/honorshop/gacha", shopItemIndex, callback);

    /// <summary>
    /// Same payload and result type as Gacha; only the path marks the tutorial draw.
    /// </summary>
    public void TutoGacha(int shopItemIndex, CallbackDelegate<HonorShopResponseInfo>? callback) =>
        client.RequestWithLoading("/honorshop/tutogacha", shopItemIndex, callback);
}

/// <summary>Draws for the coins of the infinite dungeon.</summary>
public class InfiniteShop(RawClientRequestHelper client)
{
    public void Purchase(InfiniteGachaType gachaType, CallbackDelegate<InfiniteShopResponseInfo>? callback) =>
        client.RequestWithLoading("/infiniteshop/purchase", new InfiniteShopRequestInfo { GachaType = gachaType }, callback);
}

/// <summary>Products for guild points; they come by mail.</summary>
public class GuildShop(RawClientRequestHelper client)
{
    /// <summary>
    /// Confirms without product data, so there is no item here to add to an inventory.
    /// </summary>
    public void BuyProduct(int index, CallbackDelegate? callback) =>
        client.RequestWithLoading("/guildshop/buyproduct", index, callback);
}

/// <summary>The shop that opens on some days of the week.</summary>
public class LuckyShop(RawClientRequestHelper client)
{
    public void GetShopList(CallbackDelegate<LuckyShopInfo>? callback) =>
        client.RequestWithLoading("/luckyshop/getlist", callback);

    /// <summary>
    /// Returns only a bought-item result, not a LuckyShopInfo, so the list on screen must be
    /// updated separately.
    /// </summary>
    public void Purchase(int index, CallbackDelegate<LuckyShopBoughtInfo>? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/luckyshop/purchase", index, callback, failover);

    /// <summary>
    /// Gives the same LuckyShopInfo as GetShopList, so the caller can replace its list with the
    /// answer.
    /// </summary>
    public void ForceRefreshShopList(CallbackDelegate<LuckyShopInfo>? callback) =>
        client.RequestWithLoading("/luckyshop/forcerefresh", callback);
}
