/*
 * Takes players through the guild windows: searching, joining, checking in, founding, managing,
 * leaving and being sent away. Each test enters with a preset that fixes its starting point: new
 * has no guild, mid belongs to one and late leads one. Taps go through the windows, while OnServer
 * changes the guild behind the client's back to show how it catches up. Results are read from the
 * dialogs and from GuildProcedure.State. Two further tests check sorting and number rules without
 * entering an account.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.GuildTests;

public sealed class GuildWindowTests : IDisposable
{
    private const string OpenGuild = "tap MenuCategory_Guild", Yes = "tap UiWinSimpleConfirm/OK", No = "tap UiWinSimpleConfirm/Cancel";

    private readonly PlayedGame game = new(patches: true);

    public GuildWindowTests() => game.StartOn("device");

    /// <summary>
    /// Usable only while the client knows of a guild; State.Info is null without one.
    /// </summary>
    private static GuildInfo Info => GuildProcedure.State.Info!;

    public void Dispose() => game.Dispose();

    [Fact]
    public void ANewInnkeeperAsksTakesItBackJoinsCollectsAndLeaves()
    {
        EnterAs("new");
        Play(OpenGuild, "tap Find tab/Picture", "tap Find/Input", "type Nobody", "tap Find/Search");
        Dismiss(ConstString.UI_SearchGuildFailed);
        Play("expect Find/Input Nobody");
        // The failed search leaves its words in the input, so they are cleared before Ask types
        // the next name.
        Window<UiWinNoGuild>().SearchGuildTab.Input.Value = "";
        Ask();
        Play("tap Requests tab/Picture", "tap Asked/Take back");
        Dismiss(ConstString.UI_GuildJoinRequestCanceled);
        Play("wait Requests/Empty", "tap Find tab/Picture");
        Ask();
        // The request is granted during the ten seconds skipped, so the same button now opens the
        // guild's own window.
        Play("tap UiWinNoGuild/Close", "skip 10s", OpenGuild, "expect \"Guild name\" Feather Beds");

        long points = Info.GuildPoint;
        Play("tap Check in", "tap Collect");
        Dismiss(ConstString.UI_GuildAttendRewardReceived);
        Assert.True(MainTopPanel.Instance.RealGuildPoint > points);
        Play("tap All rewards", "tap UiWinPopUpGuildAttendCheckList/OK", "tap UiWinPopUpGuildAttendCheck/OK");

        game.StartOn("device");
        EnterAgain();
        // The check-in is tried again after a restart, so the refusal cannot come from something
        // the old session remembered.
        Play(OpenGuild, "tap Check in", "tap Collect");
        Dismiss(ConstString.UI_AlreadyGuildAttendRewardReceived);
        Play("tap UiWinPopUpGuildAttendCheck/OK", "tap Manage tab/Picture", "tap Leave", Yes);
        Dismiss(ConstString.UI_GuildQuitSuccessMsg);
        Assert.Equal((0, GuildDataManager.NoGuild), (Stack.Count, GuildProcedure.State.GuildID));

        // The name is typed in small letters and must still find Feather Beds. This guild takes
        // requests, so the dialog says sent and not joined.
        static void Ask()
        {
            Play("tap Find/Input", "type feather beds", "tap Find/Search", "tap Found/Join");
            Dismiss(ConstString.UI_GuildJoinRequestSent);
        }
    }

    [Fact]
    public void WhoeverWasSentAwayOrLetInHearsOfItWithoutAskingForTheGuild()
    {
        EnterAs("mid");
        HeroData helper = Game.PlayerData.HeroManager.AllHiredHeroes.First(HeroProcedure.IsStillFree);
        // Marks the hero as working for the guild on the client only. The mark has to go when the
        // client learns that it has no guild.
        GuildReinforceProcedure.SetWorking(helper, isWorking: true);
        game.OnServer((realm, player) => realm.Guilds.Release(realm.Guilds.Of(player)!, player));
        OpenSettings();
        // Held before the clock moves, so the request that the five minutes bring about can be
        // caught on its way. It runs in the background and must not show the loading indicator.
        Action answer = game.Proxy.Hold("/guild/getinfo");
        game.Clock.Skip(TimeSpan.FromMinutes(5));
        Until(() => game.Proxy.HeldCount > 0);
        Assert.Equal(0, Stack.LoadingIndicatorRequested);
        answer();
        Play("close windows");
        Until(() => GuildProcedure.State.Info is null && HeroProcedure.IsStillFree(helper));

        Play(OpenGuild);
        Await<UiWinNoGuild>();
        // The player is let in while the window for those without a guild is open. The next tab
        // press finds this out and leads to the guild's window.
        game.OnServer((realm, player) => realm.Guilds.Admit(realm.Guilds.Ranking().First(guild => realm.Guilds.FreePlaces(guild) > 0), player));
        Play("tap Requests tab/Picture");
        Dismiss(ConstString.UI_AlreadyGuildJoined_JoinRequestButton);
        Await<UiWinGuild>();
    }

    [Fact]
    public void AFounderDressesTheGuildLetsOneInSendsThemAwayAndClosesIt()
    {
        EnterAs("late");
        game.OnServer((realm, player) =>
        {
            Server.Guilds.Guild led = realm.Guilds.LedBy(player);
            // The lead passes to the first member before the player is released, so the old guild
            // keeps a leader and the player is free to found a new one.
            led.MasterId = led.Members[0].UserId;
            realm.Guilds.Release(led, player);
        });
        Play(OpenGuild, "tap Create tab/Picture", "tap Create/Name", "type Night Owls", "tap Private");
        Play("tap Choose logo");
        Choose("Shields", 3);
        Choose("Emblems", 9);
        Play("tap UiWinPopUpSelectGuildLogo/OK", "tap Choose flag");
        Choose("Flags", 3);
        // Cancel drops the flag just chosen, which is why the country code is still int below. The
        // notice test confirms the same flag and gets br.
        Play("tap UiWinPopUpSelectGuildFlag/Cancel");
        Play("tap Found guild", "tap UiWinSimpleConfirmUseGem/OK");
        Dismiss(ConstString.UI_GuildCreateSuccessMsg);
        Await<UiWinGuild>();
        // Shield 3 and emblem 9 make logo 309: the shield counts hundreds.
        Assert.Equal(("Night Owls", 309, "int", true), (Info.Name, Info.LogoID, Info.CountryCode, Info.IsPrivateGuild));

        // Five minutes pass with the name window open, long enough for the client to ask for the
        // guild again. The window must still take the new name afterwards.
        Play("tap Manage tab/Picture", "tap Change name", "skip 5m", "wait 1",
            "tap UiWinPopUpChangeGuildName/Name", "type Day Owls", "tap UiWinPopUpChangeGuildName/OK");
        Dismiss(ConstString.UI_GuildNameChangedMsg);
        Assert.Equal("Day Owls", Info.Name);
        Play("tap Manage members");
        Dismiss(ConstString.UI_NoGuildMember);
        Play("tap Join requests", "tap Applicant/Decline", Yes, "tap UiWinSimpleNotification/OK");
        // A guild with a member left cannot be closed, so the first Close guild is refused and the
        // second, after the expulsion, succeeds.
        Play("tap Applicant/Accept", Yes, "tap UiWinSimpleNotification/OK", "tap UiWinPopUpGuildJoinRequest/OK", "tap Close guild", Yes);
        Dismiss(ConstString.UI_OnlyMasterInGuildBeforeDeleteGuildMsg);
        Play("tap Manage members", "tap Member/Expel", Yes, "tap UiWinSimpleNotification/OK");
        Dismiss(ConstString.UI_NoGuildMember);
        Play("tap Close guild", Yes);
        Dismiss(ConstString.UI_GuildDeleteSuccessMsg);
        Assert.Equal(0, Stack.Count);
    }

    [Fact]
    public void ANoticeIsPlainTextAndOutlivesOtherSettingsAndAHandOver()
    {
        // Looks like a colour tag around a format placeholder. It must be shown letter for letter,
        // so neither may be interpreted on the way.
        const string notice = "[FF0000]{0}[-]";
        EnterAs("late");
        // Changing tabs keeps the draft without a question. Closing the window, Escape and Cancel
        // each ask first, and No keeps the draft each time.
        Play(OpenGuild, "tap Notice/Edit", "tap Notice/Input", "type Tea", "tap Manage tab/Picture", "tap UiWinGuild/Close", No, "key Escape", No,
            "tap Info tab/Picture", "tap Notice/Cancel", No);
        UiWinGuildInfo page = Window<UiWinGuild>().GuildInfoTab;
        // Three lines are refused, but the text stays in the input for correction; the expected
        // words have spaces where the lines break.
        page.GuildNoticeInput.Value = "1\n2\n3";
        Play("tap Notice/OK");
        Dismiss(ConstString.UI_GuildNoticeInvalid);
        Play("wait 1", "expect Notice/Input 1 2 3");
        page.GuildNoticeInput.Value = notice;
        Play("tap Notice/OK", $"expect Notice/Words {notice}");

        Play("tap Manage tab/Picture", "tap Change join type", "tap UiWinPopUpChangeGuildJoinType/OK");
        Dismiss(ConstString.UI_GuildStatusNoChangedMsg);
        // Picks whichever type the guild does not have now, because confirming the present one
        // only brings the message above.
        Play(Info.IsPrivateGuild ? "tap Public" : "tap Private", "tap UiWinPopUpChangeGuildJoinType/OK");
        Dismiss(ConstString.UI_GuildJoinTypeChangedMsg);
        Play("tap Change description", "skip 5m", "wait 1", "tap Description", "type  Still.", "tap UiWinPopUpChangeGuildDescription/OK");
        Dismiss(ConstString.UI_GuildDescriptionChangedMsg);
        Play("tap Change logo", "tap Choose flag");
        Choose("Flags", 3);
        Play("tap UiWinPopUpSelectGuildFlag/OK", "tap UiWinPopUpChangeGuildLogo/OK");
        Dismiss(ConstString.UI_GuildLogoChangedMsg);
        Play("tap Write to all", "tap Subject", "type Bye", "tap Body", "type Thanks!", "tap UiWinPopUpSendTextMail/Send");
        Dismiss(ConstString.UI_SendTextMailToGuildMemberCompletedMsg);
        Play("tap Manage members", "tap Member/Hand over", Yes, "tap UiWinSimpleNotification/OK");
        // The notice has outlived the other changes and the hand over, while the button to edit it
        // goes with the lead.
        Play($"expect Notice/Words {notice}", "gone Notice/Edit");
        Assert.Same(Await<UiWinGuild>(), Stack.Peek());
        Assert.Equal((1, "br"), (Stack.Count, Info.CountryCode));
        Assert.Contains("Still.", Info.Description);
    }

    [Fact]
    public void ALeaderIsNotAskedWhetherToDeleteTheAccount()
    {
        EnterAs("late");
        // The client must have loaded the guild before Delete is tapped, as the refusal rests on
        // the player leading one.
        Until(() => GuildProcedure.State.Info is not null);
        Play("open UiWinSettingPopup", "tap UiWinSettingPopup/Delete");
        Dismiss(ConstString.UI_GuildMasterCannotDeleteAccount);
    }

    [Fact]
    public void WhoIsSentAwayWithTheWindowOpenSeesTheOtherGuildsAndCanJoinOne()
    {
        EnterAs("mid");
        Play(OpenGuild, "wait Check in");
        game.OnServer((realm, player) => realm.Guilds.Release(realm.Guilds.Of(player)!, player));
        // The window still shows the guild when Check in is tapped. That request reveals the
        // release, and the Find tab pressed next belongs to the window for those without a guild.
        Play("tap Check in", "tap Find tab/Picture", "tap Find/Input", "type First Kettle", "tap Find/Search", "tap Found/Join");
        Dismiss(ConstString.UI_GuildJoinCompleted);
        Await<UiWinGuild>();
        Assert.Equal((1, "First Kettle"), (Stack.Count, Info.Name));
    }

    /// <summary>
    /// A and B tie on points and on inn level, so their attendance of 1 and 2 decides. The
    /// direction holds for that key too: B comes before A when descending and after A when
    /// ascending.
    /// </summary>
    [Theory]
    [InlineData(UiWinGuildInfo.ListSortType.RecentPoint, true, "BAC")]
    [InlineData(UiWinGuildInfo.ListSortType.RecentPoint, false, "CAB")]
    [InlineData(UiWinGuildInfo.ListSortType.InnLevel, true, "CBA")]
    public void TiesAreBrokenByTheOtherKeys(UiWinGuildInfo.ListSortType type, bool isDescending, string order)
    {
        List<GuildMemberInfo> members =
        [
            new() { UserName = "A", RecentGuildPoint = 9, RecentAttendCheckCount = 1, AccountLevel = 1 },
            new() { UserName = "B", RecentGuildPoint = 9, RecentAttendCheckCount = 2, AccountLevel = 1 },
            new() { UserName = "C", RecentGuildPoint = 1, RecentAttendCheckCount = 7, AccountLevel = 5 },
        ];
        UiWinGuildInfo.SortMemberList(members, type, isDescending);
        Assert.Equal(order, string.Concat(members.Select(member => member.UserName)));
    }

    [Fact]
    public void NumbersAreShortenedAndTheBarRunsFromTierToTier()
    {
        float[] points = [9999.9f, 15999, 999999, 2500000, -3.7f];
        // Digits are cut off and not rounded: 15999 gives 15K, and -3.7 gives -3.
        Assert.Equal(["9,999", "15K", "999K", "2M", "-3"], points.Select(GuildDataManager.PointString));
        List<GuildAttendSpec> tiers = [.. ((int[])[5, 10, 20]).Select(members => new GuildAttendSpec { AttendCheckedMembers = members })];
        // Three tiers make two halves of the bar. 7 lies two fifths of the way from 5 to 10, so .5
        // * .4 = .2; 15 lies midway from 10 to 20, so .5 + .25 = .75. Below the first tier it is
        // 0, beyond the last 1.
        Assert.Equal([0, .2f, .75f, 1], ((int[])[4, 7, 15, 25]).Select(attended => UiWinPopUpGuildAttendCheck.ProgressOf(tiers, attended)));
    }

    /// <summary>
    /// Presses a picture by its place in the grid's data, counted from 0. The icon is found by the
    /// data it shows, not by its own place among the icons.
    /// </summary>
    private static void Choose(string grid, int picture)
    {
        Play($"wait {grid}");
        InventoryControllerPicture pictures = Stack.Peek()!.Owner.FindAll<InventoryControllerPicture>().Single(found => found.Owner.Name == grid);
        Tap(pictures.Owner.FindAll<InventoryIconOther>().Single(icon => icon.CurrentIconContext == pictures.IconDataList[picture]).IconHandler.Owner);
    }
}
