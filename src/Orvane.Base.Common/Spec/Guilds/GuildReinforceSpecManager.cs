using Kestrom.Engine;

namespace Orvane.Base.Common.Spec;

[Awaits("Guilds")]
public sealed class GuildReinforceSpecManager(ITableSource tables) : SpecTable<GuildReinforceSpec>(tables, "GuildReinforceSpec_Data");
