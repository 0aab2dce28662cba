using Kestrom.Engine;

namespace Orvane.Base.Common.Spec;

[Awaits("Shops")]
public sealed class InfiniteShopGachaTypeSpecManager(ITableSource tables)
    : SpecTable<InfiniteShopGachaTypeSpec>(tables, "InfiniteShopSpec_GachaType");
