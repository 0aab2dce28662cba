namespace Quillmoor.Server.Families;

/// <summary>The shelves are still empty.</summary>
[Awaits("Shops")]
internal sealed class CashShopFamily(Realm realm) : Family(realm)
{
    [Operation("/cashshop/getallproductcost")]
    public ProductCostInfo GetAllProductCost() => new() { ProductCostList = [] };

    [Operation("/iap/getsku")]
    public IAPSKUInfo GetAllSKUs() => new() { SKU = [] };
}
