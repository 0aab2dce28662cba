using Kestrom.Engine;
using Orvane.Network.API.Definitions.Spec.LuckyShop;

namespace Orvane.Base.Common.Spec;

[Awaits("Shops")]
public sealed class LuckyShopSpecManager(ITableSource tables) : SpecTable<LuckyShopSpec>(tables, "LuckyShopSpec_Data");
