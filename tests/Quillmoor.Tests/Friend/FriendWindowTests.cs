/*
 * Plays the friend window the way a player would and checks the messages, the account and the
 * friend list. A test enters with an account first, calls Open, and then gives Play written steps
 * that tap, type, wait or skip time. Dismiss deals with the message that a step should have
 * brought up. Other people act through game.OnServer, which changes the realm directly, and
 * game.Proxy makes chosen requests fail. What the server side changes reaches the window only
 * after a step that lets the client read again.
 */
using Quillmoor.Server.Players;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.FriendTests;

public sealed class FriendWindowTests : IDisposable
{
    private readonly PlayedGame game = new(patches: true);

    public FriendWindowTests() => game.StartOn("device");

    /// <summary>
    /// Looks up the current list at each use, so a test that compares before and after must keep
    /// the old length itself. It fails if no list has been loaded yet.
    /// </summary>
    private static AccountEnquiryResult[] Friends => FriendProcedure.Friends.FriendList!;

    private static bool IsLobbyMarked() => Game.GlobalObjects.InnBottomMenu.HasNewEvent(MenuItemType.Lobby);

    public void Dispose() => game.Dispose();

    [Fact]
    public void ANewInnkeeperFindsGreetsAndRemovesAFriend()
    {
        EnterAs("new");
        UiWinFriend window = Open();
        Assert.True(window.FriendListTabController.EmptyLabel.Owner.Active);
        Play("tap Find tab/Picture", "tap Stranger/Add", "tap UiWinSimpleConfirm/OK");
        // This stranger becomes a friend at once, with AcceptDone and no waiting. A person made on
        // the server has to agree first, as the next test shows.
        Dismiss(ConstString.UI_Friend_AcceptDone);
        string name = Assert.Single(Friends).UserName;

        Play("tap Find/Input", $"type {name}", "tap Find tab/Picture", "tap Find/Search", "tap Found/Add");
        Dismiss(ConstString.UI_AlreadyFriend);
        Play("tap Friends tab/Picture", "expect Friends/Count Friends: 1/10", "tap Friend/Send", "tap UIWinAmountOfFriendshipPoints/OK");
        Play($"expect Friend/Send {ConstString.SendDone}", "tap Send to all");
        // The one friend has just been sent points, so sending to all finds nobody left.
        Dismiss(ConstString.UI_NoTargetSendFriendShipPoint);

        // After starting and entering again, the 5 points and the friend must still be there. A
        // day later the button offers sending once more, which brings the points to 10.
        game.StartOn("device");
        EnterAgain();
        Open();
        Assert.Equal(5, PlayedGame.Account.FriendshipPoint);
        Play($"expect Friend/Name {name}", "skip 1d", $"expect Friend/Send {ConstString.Send}");
        Play("tap Friend/Send", "tap UIWinAmountOfFriendshipPoints/OK");
        Assert.Equal(10, PlayedGame.Account.FriendshipPoint);
        Play("tap Friend/Remove", "tap UiWinSimpleConfirm/OK");
        Dismiss(ConstString.UI_Friend_DeleteDone);
        Play("expect Friends/Count Friends: 0/10");
    }

    [Fact]
    public void APersonIsAskedAndIsAFriendOnceSheSaysYes()
    {
        EnterAs("new");
        // Nobody plays this person, so her request stays open and the list empty until Join stands
        // in for her yes.
        game.OnServer((realm, _) => realm.Players.Rename(NewAccount.Make(realm, "DEV:person"), "Bram"));
        Open();
        Play("tap Find tab/Picture", "tap Find/Input", "type Bram", "tap Find/Search", "tap Found/Add", "tap UiWinSimpleConfirm/OK");
        Dismiss(ConstString.UI_Friend_SendRequestDone);
        Assert.Empty(Friends);
        game.OnServer((realm, player) => realm.Friendships.Join(player, realm.Players.FindByName("Bram")!));
        Play("tap Friends tab/Picture", "expect Friend/Name Bram");
    }

    [Fact]
    public void WhatWasDoneShowsAlthoughTheListCannotBeReadAnew()
    {
        EnterAs("mid");
        Open();
        // Skipping a day makes sending possible again. The numbers are noted after that, so that
        // just the taps below can change them.
        Play("skip 1d", "wait 1");
        (long points, int friends) = (PlayedGame.Account.FriendshipPoint, Friends.Length);
        // Reading the list is refused, while sending and removing still succeed. The window
        // therefore has to show both results without a new list.
        game.Proxy.Refuse("/friend/getfriendsystemdata", ServerFailureType.CouchbaseLockFailed);
        Play("tap Friend/Send", "tap UIWinAmountOfFriendshipPoints/OK");
        Dismiss(ConstString.UI_CouchBaseLockFailedErrorMsg);
        Assert.Equal(points + 5, PlayedGame.Account.FriendshipPoint);
        Play($"expect Friend/Send {ConstString.SendDone}", "tap Friend/Remove", "tap UiWinSimpleConfirm/OK");
        Dismiss(ConstString.UI_Friend_DeleteDone);
        // Removing brings two messages: first that it was done, then that the list could not be
        // read.
        Dismiss(ConstString.UI_CouchBaseLockFailedErrorMsg);
        Assert.Equal(friends - 1, Friends.Length);

        game.Proxy.ClearRules();
        // The old object is kept because a new reading shows in the reference even when the
        // content is equal.
        FriendSystemData old = FriendProcedure.Friends.FriendSystemData!;
        Play("skip 1m", "wait 1");
        Assert.NotSame(old, FriendProcedure.Friends.FriendSystemData);
    }

    [Fact]
    public void WhoeverHasNoRoomForAllPointsIsAskedFirst()
    {
        // The purse has room for 2 more points, while a gift earns 5. Sending to all and sending
        // to one friend both ask first; the first question is cancelled, so the single gift still
        // finds the full room of 2.
        game.EnterAs(AccountPreset.Mid, (realm, player) => player.Friends.FriendShipPoint = realm.Tables.Constants.MaxFriendShipPoint - 2);
        Open();
        Play("skip 1d", "wait 1", "tap Send to all", "tap UiWinSimpleConfirm/Cancel", "gone UiWinSimpleConfirm", "tap Friend/Send");
        Dismiss(string.Format(ConstString.UI_FriendshipPointPurseTooSmallMsg, 5, 2));
        // The friend gets all 5 although just 2 reach the player.
        Play("expect Sent/Amount 5", "expect Got/Amount 2",
            $"expect Got/Meaning {ConstString.UI_FriendshipPointPurseFullMsg}", "tap UIWinAmountOfFriendshipPoints/OK");
    }

    [Fact]
    public void RequestsAreAcceptedAndDeclined()
    {
        EnterAs("mid");
        Assert.True(IsLobbyMarked());
        UIFriendPrepareAccept page = Open().FriendPrepareAcceptTabController;
        int before = Friends.Length;
        Play("tap Requests tab/Picture", "tap Request/Accept");
        Dismiss(ConstString.UI_Friend_AcceptDone);
        Play("tap Request/Decline", "tap UiWinSimpleConfirm/OK");
        Dismiss(ConstString.UI_Friend_DeclineDone);
        // One request was accepted and one declined, which uses up both. That leaves one friend
        // more, an empty page and no mark on the lobby.
        Assert.Equal((before + 1, true, false), (Friends.Length, page.EmptyLabel.Owner.Active, IsLobbyMarked()));
        // With no request left, declining all just says so.
        Play("tap Decline all");
        Dismiss(ConstString.UI_Frined_NoFriendsRequests);
    }

    [Fact]
    public void TheLobbyIsMarkedFromARequestUntilItLapses()
    {
        EnterAs("new");
        Assert.False(IsLobbyMarked());
        // The request is made behind the client's back, so the mark can appear only once time has
        // passed and the client has asked the server again.
        game.OnServer((realm, player) => realm.Friendships.Ask(realm.Neighbours.Visit(realm.Neighbours.Ids.First()), player));
        Play("skip 1h", "wait 1");
        Assert.True(IsLobbyMarked());
        UIFriendPrepareAccept page = Open().FriendPrepareAcceptTabController;
        // After 31 days the request has lapsed, and both the mark and the row must go without a
        // tap by the player.
        Play("tap Requests tab/Picture", "wait Request/Accept", "skip 31d", "wait 1");
        Assert.Equal((false, true), (IsLobbyMarked(), page.EmptyLabel.Owner.Active));
    }

    [Fact]
    public void ARequestOfSomebodyWhoHasLeftGoesAwayButTheirLetterStays()
    {
        EnterAs("new");
        game.OnServer((realm, player) =>
        {
            // The request and the letter have to be made before the account is removed, as both
            // need its owner or name. The letter carries the name itself and so can outlive the
            // account.
            Player gone = NewAccount.Make(realm, "DEV:gone");
            realm.Players.Rename(gone, "Bram");
            realm.Friendships.Ask(gone, player);
            realm.Mail.Send(player, SharedConstants.MailType_TextMail, new(), "Bram");
            realm.Players.Remove(gone);
        });
        UIFriendPrepareAccept page = Open().FriendPrepareAcceptTabController;
        Play("tap Requests tab/Picture");
        // The page may still show the request at first, so the test waits for it to empty.
        Until(() => page.EmptyLabel.Owner.Active);
        Assert.Single(Game.PlayerData.MailBox.MailList, mail => mail.SenderName == "Bram");
    }

    [Fact]
    public void TheListIsSortedInSixWays()
    {
        EnterAs("mid");
        UIFriendList page = Open().FriendListTabController;
        AssertFirst(Friends.MinBy(friend => friend.UserName, StringComparer.CurrentCulture)!, thenNextType: false);
        AssertFirst(Friends.MaxBy(friend => friend.UserName, StringComparer.CurrentCulture)!, thenNextType: true);
        // Equal times or levels are settled by name. Taking Last of the ascending order means that
        // the descending list must be its exact reverse, names included.
        AssertFirst(Friends.OrderBy(friend => friend.LastLoginTime.Ticks).ThenBy(friend => friend.UserName).Last(), thenNextType: false);
        AssertFirst(Friends.OrderBy(friend => friend.LastLoginTime.Ticks).ThenBy(friend => friend.UserName).First(), thenNextType: true);
        AssertFirst(Friends.OrderBy(friend => friend.AccountLevel).ThenBy(friend => friend.UserName).Last(), thenNextType: false);
        AssertFirst(Friends.OrderBy(friend => friend.AccountLevel).ThenBy(friend => friend.UserName).First(), thenNextType: true);

        // Checks the order now shown and then taps towards the next: Direction turns the same key
        // round, and Sort moves on to another key. The six calls therefore depend on their order.
        // The first row is found by ItemIndex, since the order of the row objects need not match
        // the screen.
        void AssertFirst(AccountEnquiryResult expected, bool thenNextType)
        {
            Assert.Equal(expected.UserName, page.Owner.FindAll<UIFriendListItem>().Single(row => row.ItemIndex == 0).UserNameLabel.Text);
            Play(thenNextType ? "tap Friends/Sort" : "tap Friends/Direction", "wait 0.1");
        }
    }

    [Fact]
    public void AFriendWhoseNameHasBracesCanBeAskedAbout()
    {
        EnterAs("new");
        // Braces in a name would break the text if the name were formatted a second time, so {1}}
        // must come out unchanged. The friend need not exist, because only the question is
        // checked.
        FriendProcedure.DeleteFriend(new() { UserName = "{1}}" }, () => { });
        Assert.StartsWith("Remove {1}} from", Await<UiWinSimpleConfirm>().MessageLabel.Text);
    }

    [Fact]
    public void ACodeIsThankedForOnceAndALinkIsCopied()
    {
        EnterAs("new");
        string code = "";
        // The code leaves the action through a captured variable, so OnServer must have finished
        // before it is typed below.
        game.OnServer((realm, _) =>
        {
            Player inviter = NewAccount.Make(realm, "DEV:inviter");
            realm.Players.Rename(inviter, "Bram");
            code = inviter.Friends.InvitationCode;
        });
        UIFriendRecommend page = Open().FriendRecommendTabController;
        Play("tap Invite tab/Picture", "tap Send invitation");
        Dismiss(ConstString.UI_FacebookInviteDone);
        Assert.EndsWith("/" + FriendProcedure.Friends.FriendSystemData!.InvitationCode, Host.Current.Clipboard);

        // The code is typed in small letters, so the search must not depend on case.
        Play("tap My code", "tap Code page/Input", $"type {code.ToLowerInvariant()}", "tap Code page/Search", "expect Found/Name Bram");
        Play("tap Found/Thank", "tap UiWinSimpleConfirm/OK");
        // Once the inviter has been thanked, the field for a code goes away, and the person found
        // with it.
        Until(() => !page.CodeInputArea.Active);
        Assert.False(page.SearchingFriendInfo.Owner.Active);
    }

    /// <summary>
    /// Both searches get the same test, since each could mistake a missing answer for an unknown
    /// name or code.
    /// </summary>
    [Theory]
    [InlineData("Find tab/Picture", "Find/Input", "Find/Search")]
    [InlineData("Invite tab/Picture", "Code page/Input", "Code page/Search")]
    public void ALostConnectionIsNotTakenForAWrongNameOrCode(string tab, string input, string search)
    {
        EnterAs("new");
        Open();
        // My code is tapped only if the input is not there yet, which lets one script serve both
        // tabs.
        Play("tap " + tab, "tap My code unless " + input, "tap " + input, "type Bram", "wait 1");
        // Dropping begins just before the search, so entering and opening the window still reach
        // the server.
        game.Proxy.Drop("/");
        Play("tap " + search);
        string message = string.Format(ConstString.UI_ServerTimeOutMsg, 288);
        // The message about the server must appear, and closing it must restart the game.
        Restarts(() => Dismiss(message));
        game.Proxy.ClearRules();
    }

    private static UiWinFriend Open()
    {
        // Create does not hand the window over here, so Await fetches it once it is open.
        UiWinFriend.Create();
        return Await<UiWinFriend>();
    }
}
