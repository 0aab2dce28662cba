using Kestrom.Engine;

namespace Orvane.Base.Common.Spec;

[Awaits("Shops")]
public sealed class HonorShopSpecManager(ITableSource tables) : SpecTable<HonorShopSpec>(tables, "HonorshopSpec_Data");
