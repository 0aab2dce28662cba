namespace Quillmoor;

[Awaits("Facilities")]
public sealed class StoreDataManager
{
    /// <summary>Items that a guest has asked the server for, so that the next guest takes another.</summary>
    public HashSet<long> PurchasesUnderWay { get; } = [];

    public bool HasStore(long levelId) => false;

    public long[] GetOnConsignmentSaleProducts(long levelId) => [];

    public void SellConsignmentSaleProduct(long storeId, long itemId, SoldEquipmentToHeroInfo sale) { }
}
