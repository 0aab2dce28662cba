/*
 * Ties the GuildReinforceSpec rows to their table through SpecTable.
 */
namespace Quillmoor;

[Awaits("Guilds")]
public sealed class GuildReinforceSpecManager() : SpecTable<GuildReinforceSpec>("GuildReinforceSpec_Data");
