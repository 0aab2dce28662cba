/*
 * Compares the guild's id, where a client without guild info counts as 0.
 */
using Quillmoor.Server.Players;

namespace Quillmoor.Tests.Mirror;

internal sealed class GuildMirror : IMirrorShare
{
    public void Compare(MirrorCheck check, PlayerData client, Player server) =>
        check.Same("guild", client.GuildDataManager.Info?.ID ?? 0, server.Account.guildId);
}
