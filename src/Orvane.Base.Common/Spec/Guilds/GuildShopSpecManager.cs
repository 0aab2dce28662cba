using Kestrom.Engine;

namespace Orvane.Base.Common.Spec;

[Awaits("Guilds")]
public sealed class GuildShopSpecManager(ITableSource tables) : SpecTable<GuildShopSpec>(tables, "GuildShopSpec_Data");
