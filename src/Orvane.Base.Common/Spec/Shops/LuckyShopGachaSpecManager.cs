using Kestrom.Engine;
using Orvane.Network.API.Definitions.Spec.LuckyShop;

namespace Orvane.Base.Common.Spec;

[Awaits("Shops")]
public sealed class LuckyShopGachaSpecManager(ITableSource tables) : SpecTable<LuckyShopGoldGachaSpec>(tables, "LuckyShopSpec_GoldGacha");
