/*
 * Compares the pub's refresh flag, the commissions on offer and those accepted. The server keeps
 * completed commissions as a separate list of ids, which is joined to the offers here to match the
 * client's flag. HeardProgress brings the client's progress down to what the server can know.
 */
using Quillmoor.Server.Players;

namespace Quillmoor.Tests.Mirror;

/// <summary>Of a game in the inn, the server hears only that it is won.</summary>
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
            pub.AcceptedCommissions.Select(one => (one.InstanceID, HeardProgress(one))),
            saved.PurchasedCommissionList.Values.Select(one => (one.InstanceID, one.CurrentProgress)));
    }

    /// <summary>
    /// For a game not yet won, a client's progress of 2 is compared as 0. Progress of other
    /// commissions must match exactly.
    /// </summary>
    private static int HeardProgress(PubRequest commission) =>
        RequestRules.IsUnfinishedGame(commission.Spec, commission.CurrentProgress) ? 0 : commission.CurrentProgress;
}
