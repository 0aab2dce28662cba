/*
 * Ties the GuildLevelSpec rows to their table through SpecTable.
 */
namespace Quillmoor;

[Awaits("Guilds")]
public sealed class GuildLevelSpecManager() : SpecTable<GuildLevelSpec>("GuildSpec_Data");
