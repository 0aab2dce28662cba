/*
 * Loads the cash shop's products and packages and finds them by page, index, store id or package.
 * The constructor sorts the products before it groups them by page, and the grouping keeps that
 * order, so page lists need no sorting later. It then turns the numbered product columns of each
 * package into dictionaries. GetProductList keeps to one edition, whereas the look-ups by index
 * and by store id search the rows of all editions.
 */
using Orvane.Network.API.Definitions.Spec.CashShop;

namespace Orvane.Base.Common.Spec;

/// <summary>The cash shop's products and packages. All look-ups share the same rows, so a price from the server shows everywhere.</summary>
public sealed class CashShopSpecManager : SpecTable<CashShopSpec>
{
    /// <summary>
    /// The order matters: it is the order of the store list and of the search by store id.
    /// </summary>
    private static readonly CashShopType[] StorePages = [CashShopType.GemShop, CashShopType.DailyShop, CashShopType.PackageShop];

    private readonly ILookup<CashShopType, CashShopSpec> shopTypeToProducts;
    private readonly Dictionary<int, CashShopSpec> cashShopProductIndexMap;
    private readonly List<PackageProductSpec> packageProductSpecList;

    public CashShopSpecManager(ITableSource tables) : base(tables, SharedConstants.SpecName_CashShopSpec)
    {
        shopTypeToProducts = SpecList.OrderBy(row => row.SortNumber).ToLookup(row => row.ShopType);
        // A UniqueIndex used twice stops the constructor.
        cashShopProductIndexMap = SpecList.ToDictionary(row => row.UniqueIndex);
        packageProductSpecList = new SpecLoader<PackageProductSpec>(tables, SharedConstants.SpecName_CashShopPackageSpec).GetAllSpecList();
        packageProductSpecList.ForEach(FillMaps);
    }

    /// <summary>The two gem products that are sold only while their discount runs.</summary>
    public static IReadOnlyList<int> DiscountProductIndexes { get; } =
        [SharedConstants.CashDiscountProduct1_Index, SharedConstants.CashDiscountProduct2_Index];

    /// <summary>What the first draw on the shop's page costs, in gems.</summary>
    public int FirstDrawPrice => GetProductList(CashShopType.GachaShop).First(product => product.SortNumber > 0).Price;

    /// <summary>A new list, in the order of the page.</summary>
    public List<CashShopSpec> GetProductList(CashShopType shopType, BuildType buildType = SharedConstants.Edition) =>
        [.. shopTypeToProducts[shopType].Where(row => row.BuildType == buildType)];

    /// <summary>What is bought through the store.</summary>
    public List<CashShopSpec> GetStoreProductList() => [.. StorePages.SelectMany(page => GetProductList(page))];

    /// <summary>
    /// A product whose PackageID has no package row gives null here, which equals no type, so it is
    /// left out.
    /// </summary>
    public List<CashShopSpec> GetPackageProductList(CashShopPackageType type) =>
        GetProductList(CashShopType.PackageShop).FindAll(row => GetPackageWithPackageId(row.PackageID)?.PackageType == type);

    public CashShopSpec? GetCashShopSpecByIndex(int index) => cashShopProductIndexMap.GetValueOrDefault(index);

    /// <summary>
    /// The first match in page order wins, whatever its edition.
    /// </summary>
    public CashShopSpec? GetProductWithPurchaseProductId(string? productId) =>
        StorePages.SelectMany(page => shopTypeToProducts[page]).FirstOrDefault(row => row.PurchaseProductID == productId);

    public PackageProductSpec? GetPackageWithPackageId(int id) => packageProductSpecList.Find(row => row.PackageID == id);

    private static void FillMaps(PackageProductSpec row)
    {
        row.ProductAmounts = [];
        row.ProductRarities = [];
        // The first product is added whatever its amount, the others only with an amount above 0:
        // amounts of 100, 0 and 5 give two entries, for the first and third types.
        Add(row.ProductType1, row.ProductRarity1, row.ProductAmount1);
        if (row.ProductAmount2 > 0) Add(row.ProductType2, row.ProductRarity2, row.ProductAmount2);
        if (row.ProductAmount3 > 0) Add(row.ProductType3, row.ProductRarity3, row.ProductAmount3);

        void Add(CashShopPackageProductType type, Rarity rarity, int amount)
        {
            // The type is the key, so a package may name each type only once; a second time throws
            // and stops the constructor.
            row.ProductAmounts.Add(type, amount);
            row.ProductRarities.Add(type, rarity);
        }
    }
}
