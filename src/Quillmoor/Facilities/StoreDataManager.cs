namespace Quillmoor;

/// <summary>What the inn's stores have on consignment, by the id of their level. Nothing opens a store, so guests find none.</summary>
public sealed class StoreDataManager
{
    private readonly Dictionary<long, ConsignmentSaleInfo> consignmentSaleInfos = [];

    /// <summary>Items that a guest has asked the server for, so that the next guest takes another.</summary>
    public HashSet<long> PurchasesUnderWay { get; } = [];

    public void LoadFromServer(AccountInfo info)
    {
        foreach ((string storeId, ConsignmentSaleInfo sale) in info.ConsignmentSaleInfo)
            consignmentSaleInfos.Add(long.Parse(storeId, CultureInfo.InvariantCulture), sale);
    }

    public void AddConsignmentSaleInfo(ConsignmentSaleInfo sale) => consignmentSaleInfos[sale.StoreId] = sale;

    public void RemoveConsignmentSaleInfo(long levelId) => consignmentSaleInfos.Remove(levelId);

    public bool HasStore(long levelId) => consignmentSaleInfos.ContainsKey(levelId);

    public ConsignmentSaleInfo GetConsignmentSaleInfo(long levelId) =>
        consignmentSaleInfos.GetValueOrDefault(levelId) ?? throw new InvalidOperationException("check HasStore() please.");

    public long[] GetOnConsignmentSaleProducts(long levelId) => [.. GetConsignmentSaleInfo(levelId).ProductsOnSale];

    public List<long> GetAllProductIdsOnSale() => [.. consignmentSaleInfos.Values.SelectMany(sale => sale.ProductsOnSale)];

    public void SellConsignmentSaleProduct(long storeId, long itemId, SoldEquipmentToHeroInfo sale)
    {
        ConsignmentSaleInfo store = GetConsignmentSaleInfo(storeId);
        store.ProductsOnSale.Remove(itemId);
        store.SoldOutProducts.Add(sale.SoldInfo);
    }
}
