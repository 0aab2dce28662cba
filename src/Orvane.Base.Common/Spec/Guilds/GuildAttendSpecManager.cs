using Kestrom.Engine;

namespace Orvane.Base.Common.Spec;

[Awaits("Guilds")]
public sealed class GuildAttendSpecManager(ITableSource tables) : SpecTable<GuildAttendSpec>(tables, "GuildSpec_AttendReward");
