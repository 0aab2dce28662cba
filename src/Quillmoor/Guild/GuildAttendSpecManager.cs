/*
 * Ties the GuildAttendSpec rows to their table through SpecTable.
 */
namespace Quillmoor;

[Awaits("Guilds")]
public sealed class GuildAttendSpecManager() : SpecTable<GuildAttendSpec>("GuildSpec_AttendReward");
