/*
 * Gives derived tests an account whose pub holds just the commissions they name, and the steps to
 * work with them. EnterWith comes first, then OpenPub, and after that Accept and HandIn, which
 * look up their row in the open pub window. The lookups use Single, so a spec id may appear only
 * once among the commissions.
 */
using Quillmoor.Server;
using Quillmoor.Server.Players;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.QuestsTests;

/// <summary>The account "mid" with commissions of the test's choosing.</summary>
public abstract class PubTest : IDisposable
{
    protected const string Result = nameof(UiWinPopUpPubSubQuestResult);

    protected readonly PlayedGame game = new();

    protected static PubRequestDataManager Pub => Game.PlayerData.PubRequestDataManager;

    protected static bool IsPubMarked => Game.GlobalObjects.InnBottomMenu.HasNewEvent(MenuItemType.Pub);

    public void Dispose() => game.Dispose();

    protected static PubRequest Commission(int id) => Pub.CurrentCommissionList.Single(commission => commission.Spec.Id == id);

    protected static void OpenPub() => Play("tap MenuCategory_Inn", "tap MenuItem_Pub", "wait PubListItem", "wait 1");

    protected static PubListItem RowOf(int id) => Window<UiWinPub>().Owner.FindAll<PubListItem>().Single(row => row.Commission?.Spec.Id == id);

    protected static void Accept(int id)
    {
        Tap(RowOf(id).ReceiveButton);
        // The purchase is awaited in the client's data, so a following step can rely on it.
        Until(() => Commission(id).IsPurchased);
        Play("wait 1");
    }

    protected static void HandIn(int id)
    {
        Tap(RowOf(id).CompleteButton);
        Play($"tap {Result}/OK", $"gone {Result}", "wait 1");
    }

    private protected void EnterWith(int[] commissions, Action<Realm, Player>? prepare = null)
    {
        game.StartOn("device");
        game.EnterAs(AccountPreset.Mid, (realm, player) =>
        {
            PubRequestInfo pub = player.Account.PubRequestInfo;
            // Each spec id becomes a value under a fresh key: [3, 7] gives two entries, 3 and 7.
            // Preparation runs last and may change this again.
            pub.CurrentCommissionList = commissions.ToDictionary(_ => realm.NewId());
            pub.PurchasedCommissionList.Clear();
            prepare?.Invoke(realm, player);
        });
    }
}
