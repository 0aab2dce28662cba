/*
 * Ties the GuildShopSpec rows to their table through SpecTable.
 */
namespace Quillmoor;

[Awaits("Guilds")]
public sealed class GuildShopSpecManager() : SpecTable<GuildShopSpec>("GuildShopSpec_Data");
