using Kestrom.Engine;
using Orvane.Network.API.Definitions;
using Orvane.Network.API.Definitions.Spec.CashShop;
using Orvane.Network.API.Definitions.Types;

namespace Orvane.Base.Common.Spec;

[Awaits("Shops")]
public sealed class CashShopSpecManager(ITableSource tables) : SpecTable<CashShopSpec>(tables, "CashshopSpec_CashShop")
{
    public List<CashShopSpec> GetProductList(CashShopType shopType, BuildType buildType) => [];

    public PackageProductSpec? GetPackageWithPackageId(int id) => null;
}
