/*
 * Checks that both sides agree on whether the player has entered an invitation code.
 */
using Quillmoor.Server.Players;

namespace Quillmoor.Tests.Mirror;

internal sealed class FriendMirror : IMirrorShare
{
    public void Compare(MirrorCheck check, PlayerData client, Player server) =>
        check.Same("has entered an invitation code", client.AccountData.InviteCodeEntered, server.Account.InviteCodeEntered);
}
