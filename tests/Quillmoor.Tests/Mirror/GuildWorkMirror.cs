/*
 * Compares which heroes work for the guild: the client's by ActionType, the server's by joining
 * the id lists of all its guild works.
 */
using Quillmoor.Server.Players;

namespace Quillmoor.Tests.Mirror;

internal sealed class GuildWorkMirror : IMirrorShare
{
    public void Compare(MirrorCheck check, PlayerData client, Player server) => check.SameEntries(
        "heroes who work for the guild",
        client.HeroManager.AllHiredHeroes.Where(hero => hero.ActionType.HasActionType(HeroActionType.GuildReinforce)).Select(hero => hero.InstanceID),
        server.Account.GuildReinforceStatus.Values.SelectMany(ids => ids));
}
