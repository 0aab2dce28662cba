using Kestrom.Engine;
using Orvane.Network.API.Definitions.Spec.CashShop;

namespace Orvane.Base.Common.Spec;

[Awaits("Shops")]
public sealed class GachaSpecManager(ITableSource tables) : SpecTable<GachaHeroSpec>(tables, "CashshopSpec_GachaHero");
