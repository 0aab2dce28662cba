/*
 * Checks, without starting a game, that selling a consigned product moves it from the goods on
 * sale to those sold, and that a store once removed can no longer be read.
 */
namespace Quillmoor.Tests.FacilitiesTests;

public sealed class StoreTests
{
    [Fact]
    public void ASaleMovesOneItemToWhatIsSoldAndAClosedStoreIsNotRead()
    {
        StoreDataManager stores = new();
        stores.LoadFromServer(new() { ConsignmentSaleInfo = new() { ["12"] = new() { ProductsOnSale = [5, 6], SoldOutProducts = [] } } });
        // Taken before the sale and compared after it: the array must still hold 5 and 6, so it
        // may not change along with the store.
        long[] before = stores.GetOnConsignmentSaleProducts(12);
        SoldOutInfo sold = new();
        stores.SellConsignmentSaleProduct(12, itemId: 5, new() { SoldInfo = sold });
        Assert.Equal([5, 6], before);
        Assert.Equal([6], stores.GetAllProductIdsOnSale());
        Assert.Equal([sold], stores.GetConsignmentSaleInfo(12).SoldOutProducts);

        stores.RemoveConsignmentSaleInfo(12);
        Assert.Throws<InvalidOperationException>(() => stores.GetOnConsignmentSaleProducts(12));
    }
}
