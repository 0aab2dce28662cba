using Kestrom.Engine;

namespace Orvane.Base.Common.Spec;

[Awaits("Shops")]
public sealed class InfiniteShopSpecManager(ITableSource tables) : SpecTable<InfiniteShopSpec>(tables, "InfiniteShopSpec_Data");
