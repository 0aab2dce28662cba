using Kestrom.Engine;

namespace Orvane.Base.Common.Spec;

[Awaits("Guilds")]
public sealed class GuildLevelSpecManager(ITableSource tables) : SpecTable<GuildLevelSpec>(tables, "GuildSpec_Data");
