/*
 * Plays two keepers against one server from a single game, which switches between the devices
 * Marla and Bram. Found enters a device with a preset account, and Visit comes back to it later;
 * the steps after either call act for that device's keeper. The order of the steps therefore
 * matters: what one keeper does is looked for at the other's next visit. Two static helpers open
 * the friend window and press a button in a named person's row.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.FriendTests;

/// <summary>Two inns on one server, whose keepers come and go in turn.</summary>
public sealed class TwoInnsTests : IDisposable
{
    private const string Yes = "tap UiWinSimpleConfirm/OK", Read = "tap UiWinSimpleNotification/OK";

    private readonly PlayedGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void ARequestOutlivesANewNameAndBothGreetAndPart()
    {
        Found("Marla", "new");
        Found("Bram", "mid");
        OpenLobby();
        // Pippa is the keeper on Marla's device. The request goes out before its sender is renamed
        // to Odile, so Marla's list must follow the new name.
        Play("tap Find tab/Picture", "tap Find/Input", "type Pippa", "tap Find/Search", "tap Found/Add", Yes);
        Dismiss(ConstString.UI_Friend_SendRequestDone);
        Play("tap UiWinFriend/Close", "open UiWinPopupChangeUserName", "tap UiWinPopupChangeUserName/Name", "type Odile",
            "tap UiWinPopupChangeUserName/OK", Read);

        Visit("Marla");
        OpenLobby();
        Play("tap Requests tab/Picture", "expect Request/Name Odile", "tap Request/Accept");
        Dismiss(ConstString.UI_Friend_AcceptDone);
        Play("tap Friends tab/Picture", "expect Friend/Name Odile", "tap Friend/Send", "tap UIWinAmountOfFriendshipPoints/OK");

        Visit("Bram");
        Assert.Contains(Game.PlayerData.MailBox.MailList,
            mail => (mail.MailType, mail.SenderName) == (SharedConstants.MailType_FriendshipPoint, "Pippa"));
        OpenLobby();
        // The deletion is started by a direct call instead of a tap, and Yes then answers the
        // confirmation it brings up.
        FriendProcedure.DeleteFriend(FriendProcedure.Friends.FriendList!.Single(friend => friend.UserName == "Pippa"), () => { });
        Play(Yes);
        Dismiss(ConstString.UI_Friend_DeleteDone);

        Visit("Marla");
        OpenLobby();
        Play("expect Friends/Count Friends: 0/10");
    }

    [Fact]
    public void AnApplicantWithANewNameIsLetInLeadsTheGuildAndSendsItsFounderAway()
    {
        Found("Marla", "late");
        string guild = "";
        Until(() => (guild = GuildProcedure.State.Info?.Name ?? "") != "");
        game.OnServer((realm, player) =>
        {
            Server.Guilds.Guild led = realm.Guilds.LedBy(player);
            led.IsPrivate = true;
            // ConvertAll copies the ids first, so Release can take members out of the guild while
            // the loop runs.
            foreach (long id in led.Members.ConvertAll(member => member.UserId).Where(id => id != player.UserId))
                realm.Guilds.Release(led, realm.Players[id]);
        });
        Found("Bram", "new");
        Play("tap MenuCategory_Guild", "tap Find tab/Picture", "tap Find/Input", $"type {guild}", "tap Find/Search", "tap Found/Join");
        Dismiss(ConstString.UI_GuildJoinRequestSent);

        Visit("Marla");
        Play("tap MenuCategory_Guild", "tap Manage tab/Picture", "tap Join requests");
        TapInRowOf<UiGuildJoinRequestListItem>("Pippa", "Accept");
        Play(Yes, Read, "tap UiWinPopUpGuildJoinRequest/OK", "tap Manage members", "wait Member");
        // The rename happens on the server while Marla's member list is open. Her row still reads
        // Pippa, and handing over to that row must work all the same.
        game.OnServer((realm, _) => realm.Players.Rename(realm.Players.FindByName("Pippa")!, "Odile"));
        TapInRowOf<UiGuildMemberListItem>("Pippa", "Hand over");
        Play(Yes, Read);
        Await<UiWinGuild>();

        Visit("Bram");
        Play("tap MenuCategory_Guild", "tap Manage tab/Picture", "tap Manage members");
        TapInRowOf<UiGuildMemberListItem>("Wolfgangamadeus", "Expel");
        Play(Yes, Read);

        Visit("Marla");
        Play("tap MenuCategory_Guild");
        Await<UiWinNoGuild>();
    }

    private static void OpenLobby()
    {
        UiWinFriend.Create();
        Await<UiWinFriend>();
    }

    private static void TapInRowOf<T>(string name, string button) where T : UIFriendItem
    {
        T? row = null;
        // The lambda keeps the row it finds, so row is set once Until returns.
        Until(() => (row = Stack.Peek()!.Owner.FindAll<T>().Find(shown => shown.UserNameLabel.Text == name)) is not null);
        Play("wait 1");
        Tap(row!.Owner.FindObject(button)!);
    }

    private void Found(string device, string preset)
    {
        game.StartOn(device);
        EnterAs(preset);
    }

    private void Visit(string device)
    {
        game.StartOn(device);
        EnterAgain();
        Play("wait 1");
    }
}
