/*
 * Covers spending: buying in the shop, having store receipts checked, the age limit, the split of
 * gems and gold, and coupon codes. The classes are independent of each other, and each one passes
 * its requests to the helper with the loading indicator on. None of them changes a balance
 * locally, so callers must act on the replies.
 */
namespace Orvane.Client.Network.Services;

/// <summary>Products for gems and other money of the game.</summary>
public class CashShop(RawClientRequestHelper client)
{
    /// <summary>
    /// The indicator matters here, since it keeps further taps away while a purchase is under way.
    /// </summary>
    public void BuyProduct(
        BuyCashShopProductRequestInfo request, CallbackDelegate<BoughtCashShopProductInfo>? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/cashshop/buyproduct", request, callback, failover);

    public void GetAllProductCost(CallbackDelegate<ProductCostInfo>? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/cashshop/getallproductcost", callback, failover);

    /// <summary>
    /// The request is a bare number, sent as the whole body.
    /// </summary>
    public void CheckEventProductPurchasable(int request, CallbackDelegate<bool>? callback) =>
        client.RequestWithLoading("/cashshop/checkeventproduct", request, callback);

    public void GetWeeklyHeroClass(CallbackDelegate<ClassType>? callback) =>
        client.RequestWithLoading("/cashshop/getweeklyheroclass", callback);
}

/// <summary>Has the receipts of a store checked.</summary>
public class InAppPurchase(RawClientRequestHelper client)
{
    /// <summary>
    /// Both stores share the request and reply types, so the compiler won't notice a receipt passed
    /// to the wrong method; only the route tells them apart.
    /// </summary>
    public void VerifyGoogleReceipt(IAPRequestInfo requestInfo, CallbackDelegate<IAPResponseInfo>? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/iap/verifygoogle", requestInfo, callback, failover);

    public void VerifyAppleReceipt(IAPRequestInfo requestInfo, CallbackDelegate<IAPResponseInfo>? callback) =>
        client.RequestWithLoading("/iap/verifyapple", requestInfo, callback);

    public void GetAllSKUs(CallbackDelegate<IAPSKUInfo>? callback) =>
        client.RequestWithLoading("/iap/getsku", callback);
}

/// <summary>The limit on what young players may spend.</summary>
public class PurchaseLimitByAge(RawClientRequestHelper client)
{
    /// <summary>
    /// The request carries a product but no age, so the verdict has to rest on what the server
    /// already knows about the player.
    /// </summary>
    public void CheckAgeLimit(string productId, CallbackDelegate<bool>? callback) =>
        client.RequestWithLoading("/purchaselimitbyage/checkagelimit", productId, callback);

    public void SetAge(PurchaseLimitByAgeInfo info, CallbackDelegate? callback) =>
        client.RequestWithLoading("/purchaselimitbyage/setage", info, callback);
}

/// <summary>How much of the gems and the gold was bought, and how much earned.</summary>
public class GemGoldDetail(RawClientRequestHelper client)
{
    public void GetInfo(CallbackDelegate<GemGoldDetailInfo>? callback) =>
        client.RequestWithLoading("/gemgolddetail/getinfo", callback);
}

/// <summary>Rewards for a code; they come by mail.</summary>
public class Coupon(RawClientRequestHelper client)
{
    /// <summary>
    /// The callback carries no rewards, only word of the reply. This method and the next both take
    /// a plain string, so mixing up the link and the typed code compiles but reaches the wrong
    /// route.
    /// </summary>
    public void GetCouponRewards(string url, CallbackDelegate? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/coupon/getreward", url, callback, failover);

    public void GetCouponRewardsFromUserInputCode(string code, CallbackDelegate? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/coupon/getreward_userinputcode", code, callback, failover);
}
