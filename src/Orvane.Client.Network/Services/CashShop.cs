namespace Orvane.Client.Network.Services;

public class CashShop(RawClientRequestHelper client)
{
    public void BuyProduct(BuyCashShopProductRequestInfo request, CallbackDelegate<BoughtCashShopProductInfo>? callback) =>
        client.RequestWithLoading("/cashshop/buyproduct", request, callback);

    public void GetAllProductCost(CallbackDelegate<ProductCostInfo>? callback) =>
        client.RequestWithLoading("/cashshop/getallproductcost", callback);

    public void CheckEventProductPurchasable(int request, CallbackDelegate<bool>? callback) =>
        client.RequestWithLoading("/cashshop/checkeventproduct", request, callback);

    public void GetWeeklyHeroClass(CallbackDelegate<ClassType>? callback) =>
        client.RequestWithLoading("/cashshop/getweeklyheroclass", callback);
}

public class InAppPurchase(RawClientRequestHelper client)
{
    public void VerifyGoogleReceipt(IAPRequestInfo requestInfo, CallbackDelegate<IAPResponseInfo>? callback) =>
        client.RequestWithLoading("/iap/verifygoogle", requestInfo, callback);

    public void VerifyAppleReceipt(IAPRequestInfo requestInfo, CallbackDelegate<IAPResponseInfo>? callback) =>
        client.RequestWithLoading("/iap/verifyapple", requestInfo, callback);

    public void GetAllSKUs(CallbackDelegate<IAPSKUInfo>? callback) =>
        client.RequestWithLoading("/iap/getsku", callback);
}

public class PurchaseLimitByAge(RawClientRequestHelper client)
{
    public void CheckAgeLimit(string productId, CallbackDelegate<bool>? callback) =>
        client.RequestWithLoading("/purchaselimitbyage/checkagelimit", productId, callback);

    public void SetAge(PurchaseLimitByAgeInfo info, CallbackDelegate? callback) =>
        client.RequestWithLoading("/purchaselimitbyage/setage", info, callback);
}

public class GemGoldDetail(RawClientRequestHelper client)
{
    public void GetInfo(CallbackDelegate<GemGoldDetailInfo>? callback) =>
        client.RequestWithLoading("/gemgolddetail/getinfo", callback);
}

public class Coupon(RawClientRequestHelper client)
{
    public void GetCouponRewards(string url, CallbackDelegate? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/coupon/getreward", url, callback, failover);

    public void GetCouponRewardsFromUserInputCode(string code, CallbackDelegate? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/coupon/getreward_userinputcode", code, callback, failover);
}
