/*
 * Opens the guild tables on first use and keeps them; the shop also gets the shared Random.
 */
namespace Quillmoor.Server.Tables;

internal sealed partial class GameTables
{
    public GuildAttendSpecManager GuildAttend => field ??= new(Source);

    public GuildLevelSpecManager GuildLevels => field ??= new(Source);

    public GuildReinforceSpecManager GuildReinforce => field ??= new(Source);

    public GuildShopSpecManager GuildShop => field ??= new(Source, Random);
}
