/*
 * Ties guild levels, attendance rewards, shop and reinforcement to their tables, each loaded in
 * full when its manager is constructed.
 */
namespace Quillmoor;

[Awaits("Guilds")]
public sealed class GuildLevelSpecManager() : SpecTable<GuildLevelSpec>("GuildSpec_Data");

[Awaits("Guilds")]
public sealed class GuildAttendSpecManager() : SpecTable<GuildAttendSpec>("GuildSpec_AttendReward");

[Awaits("Guilds")]
public sealed class GuildShopSpecManager() : SpecTable<GuildShopSpec>("GuildShopSpec_Data");

[Awaits("Guilds")]
public sealed class GuildReinforceSpecManager() : SpecTable<GuildReinforceSpec>("GuildReinforceSpec_Data");
