using Orvane.Network.API.Definitions.PacketInfo;
using Orvane.Network.API.Definitions.Spec;
using Quillmoor.Server.Players;

namespace Quillmoor.Tests.Mirror;

/// <summary>The taps of a game in the inn are counted by the client alone.</summary>
internal sealed class CommissionMirror : IMirrorShare
{
    public void Compare(MirrorCheck check, PlayerData client, Player server)
    {
        PubRequestDataManager pub = client.PubRequestDataManager;
        PubRequestInfo saved = server.Account.PubRequestInfo;
        check.Same("paid refresh of the pub", pub.PubRequestRefreshed, server.Account.PubRequestRefreshed);
        check.SameEntries(
            "commissions",
            pub.CurrentCommissionList.Select(one => (one.InstanceID, one.Spec.Id, one.IsCompleted)),
            saved.CurrentCommissionList.Select(one => (one.Key, one.Value, saved.CompletedCommissionList.Contains(one.Key))));
        check.SameEntries(
            "accepted commissions",
            pub.AcceptedCommissions.Select(one => (one.InstanceID, one.Spec.RequestType == PubRequestType.Playing ? 0 : one.CurrentProgress)),
            saved.PurchasedCommissionList.Values.Select(one => (one.InstanceID, one.CurrentProgress)));
    }
}
