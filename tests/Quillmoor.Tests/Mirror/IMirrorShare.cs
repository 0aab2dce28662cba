using Quillmoor.Server.Players;

namespace Quillmoor.Tests.Mirror;

/// <summary>What client and server must agree on in one subject. The check finds shares by itself.</summary>
internal interface IMirrorShare
{
    void Compare(MirrorCheck check, PlayerData client, Player server);
}
