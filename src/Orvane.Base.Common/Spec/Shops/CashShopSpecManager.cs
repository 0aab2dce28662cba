using Kestrom.Engine;
using Orvane.Network.API.Definitions.Spec.CashShop;

namespace Orvane.Base.Common.Spec;

[Awaits("Shops")]
public sealed class CashShopSpecManager(ITableSource tables) : SpecTable<CashShopSpec>(tables, "CashshopSpec_CashShop");
