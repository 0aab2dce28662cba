/*
 * Serves the lucky shop's products and packages from two tables that are loaded at construction
 * and searched row by row.
 */
using Orvane.Network.API.Definitions.Spec.LuckyShop;

namespace Orvane.Base.Common.Spec;

public sealed class LuckyShopSpecManager(ITableSource tables) : SpecTable<LuckyShopSpec>(tables, SharedConstants.SpecName_LuckyShopSpec)
{
    private readonly List<LuckyShopPackageSpec> packageSpecList =
        new SpecLoader<LuckyShopPackageSpec>(tables, SharedConstants.SpecName_LuckyShopPackageSpec).GetAllSpecList();

    /// <summary>
    /// FindAll returns a new list, so reordering it leaves SpecList as it was, though the rows
    /// themselves are shared.
    /// </summary>
    public List<LuckyShopSpec> GetProductList(LuckyShopShopType type) => SpecList.FindAll(product => product.ShopType == type);

    public LuckyShopSpec? GetLuckyShopSpecByIndex(int index) => SpecList.Find(product => product.UniqueIndex == index);

    public LuckyShopPackageSpec? GetLuckyShopPackageSpecByIndex(int index) => packageSpecList.Find(package => package.UniqueIndex == index);
}
