using Kestrom.Engine;

namespace Orvane.Base.Common.Spec;

[Awaits("Shops")]
public sealed class GuildShopSpecManager(ITableSource tables) : SpecTable<GuildShopSpec>(tables, "GuildShopSpec_Data");
