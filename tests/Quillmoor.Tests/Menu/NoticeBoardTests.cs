/*
 * Follows the notice board from the start of the game through hiding, reading and trading. Begin
 * sets the day by moving the clock before the game starts and may add snow globes to the account,
 * while OpensAfterRestart starts again and reports whether the board came up by itself. Trades are
 * checked by the globes left and the requests counted at the proxy, so a tap that must do nothing
 * is seen to send nothing. Which events hang depends on the day, so the days passed to Begin
 * matter.
 */
using Kestrom.Engine.Tests;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.MenuTests;

/// <summary>A play begins on a Wednesday; Gorvath comes the day after, and the mid account has fourteen of his snow globes.</summary>
public sealed class NoticeBoardTests : IDisposable
{
    private const int SnowGlobe = 800003;

    private readonly PlayedGame game = new() { OpensNoticeBoard = true };

    private static int Globes => Game.PlayerData.InventoryData.GetMiscItemTotalCount(SnowGlobe);

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheBoardOpensAtEachStartUntilItIsHiddenForTheDay()
    {
        Begin(days: 0);
        Assert.True(OpensAfterRestart());
        Play("tap InnMenu/Events", "tap UiWinNotice/Skip", "gone UiWinNotice");
        Assert.False(OpensAfterRestart());
        // The board stays hidden when the device is moved to another time zone, so the day is not
        // lost by travelling.
        using (new DeviceSettings("Pacific/Honolulu")) Assert.True(UiWinNotice.IsSkippedToday);

        // Taking the mark away does not bring the board back at the next start of the same day. A
        // day later it opens again, and without the mark.
        Play("tap InnMenu/Events", "wait Skip/Mark", "tap UiWinNotice/Skip", "gone Skip/Mark", "tap UiWinNotice/OK");
        Assert.False(OpensAfterRestart());

        Play("skip 1d");
        Assert.True(OpensAfterRestart());
        Play("tap InnMenu/Events", "wait UiWinNotice", "gone Skip/Mark");
    }

    /// <summary>
    /// Both rows describe one event, from midnight to midnight UTC on March 4: New York is five
    /// hours behind and Sydney eleven ahead at that time of year.
    /// </summary>
    [Theory]
    [InlineData("America/New_York", "From 3/3 19:00 to 3/4 19:00")]
    [InlineData("Australia/Sydney", "From 3/4 11:00 to 3/5 11:00")]
    public void ANoticeSaysFromWhenToWhenOnThePlayersClock(string zone, string period)
    {
        using DeviceSettings device = new(zone);
        Begin(days: 0);
        Play("tap InnMenu/Events", "expect Letter/Heading Double Gold", "expect Letter/Period " + period);
    }

    [Fact]
    public void NoticesSayWhoTheNeighboursAreAndWhatTheStoreCosts()
    {
        Begin(days: 0);
        Play("tap InnMenu/Events", "expect Letter/Heading Double Gold", "tap Notice_Neighbours");
        Assert.Contains("computer players", Window<UiWinNotice>().NoticeText.Text);
        // The list is dragged first to bring the later notice within reach of a tap.
        Play("drag Notice_Neighbours 0 300", "wait 1", "tap Notice_TestStore");
        Assert.Contains("on the house", Window<UiWinNotice>().NoticeText.Text);
    }

    [Fact]
    public void WhoeverIsNewReadsAboutTheHouseAlone()
    {
        game.StartOn("device");
        EnterAs("new");
        Play("tap InnMenu/Events", "expect Letter/Heading Welcome to the inn!");
        // Invalid marks a notice that belongs to no event, so a new account is shown none of the
        // events.
        Assert.All(Window<UiWinNotice>().Notices, notice => Assert.Equal(LimitedEventType.Invalid, notice.EventType));
    }

    [Fact]
    public void AVisitIsOpenFromTheFirstDayAndNewsOnceExplorersSetOut()
    {
        game.Clock.Skip(TimeSpan.FromDays(1));
        game.StartOn("device");
        EnterAs("new");
        // The visitor's button can be tapped on the first day of the visit, although the board
        // does not mention him until the quest below has been taken.
        Play("drag BaseUIPanel -500 0", "tap GorvathCollaboButton", "tap UiWinPopUpEventStageSelection/Close", "drag BaseUIPanel 500 0");
        Play("quest 15");
        Assert.False(IsNews());
        MainQuestSteps.OpenPub();
        MainQuestSteps.Take();
        Play("tap UIWinOpenContentConfirm/OK");
        Assert.True(IsNews());

        static bool IsNews() => NoticeProcedure.CurrentNotices().Exists(notice => notice.CollaborationType == CollaborationType.Gorvath);
    }

    [Fact]
    public void ItemsAreTradedWhileTheyAndTheLimitLastAlsoAcrossARestart()
    {
        // 14 and 11 make 25 globes. Each trade of Exchange_7 costs 6, so one leaves 19 and all
        // three leave 7.
        Begin(days: 1, extraGlobes: 11);
        Play("tap InnMenu/Events", "expect Owned/Count x25", "tap Exchange_9/Trade");
        Trade();
        Play("expect Owned/Count x19", "expect Exchange_7/Limit/Label 2 left", "tap Exchange_8/Trade");
        // The taps on Exchange_9 and Exchange_8 must have sent nothing, as the one trade accounts
        // for the only request.
        Assert.Equal(1, game.Proxy.Count("collectevent/getreward"));

        // Called for the restart alone. The limit must still read 2 afterwards.
        OpensAfterRestart();
        Play("tap InnMenu/Events", "expect Exchange_7/Limit/Label 2 left");
        Trade();
        Trade();
        // With the limit used up, a further tap must send no fourth request. Each trade made has
        // left its reward in the mail.
        Play("wait Exchange_7/Done", "tap Exchange_7/Trade", "wait 1");
        Assert.Equal((7, 3), (Globes, game.Proxy.Count("collectevent/getreward")));
        Assert.Equal(3, Game.PlayerData.MailBox.MailList.Count(mail => mail.MailType == SharedConstants.MailType_CollectEventRewardGold));

        static void Trade()
        {
            Play("tap Exchange_7/Trade");
            Dismiss(ConstString.UI_EventRewardReceivedMsg);
        }
    }

    [Fact]
    public void AnEventThatEndsLeavesTheOpenBoardWithoutAWord()
    {
        // Four days after the Wednesday is a Sunday, the last day of the visit. The skips are
        // split so that the board is opened shortly before the end and is still open when it
        // comes.
        Begin(days: 4);
        Play("skip 13h59m", "dismiss greetings", "tap InnMenu/Events", "wait Exchange_7");
        UiWinNotice board = Window<UiWinNotice>();
        Play("skip 2m", "wait 2");
        Assert.DoesNotContain(board.Notices, notice => notice.EventType == LimitedEventType.ItemCollect);
        Assert.True(board.IsInStack && !board.EventListArea.Active);
        Assert.Null(Stack.FindWindow<UiWinSimpleNotification>());
    }

    [Fact]
    public void ARefusedTradeCostsNothing()
    {
        Begin(days: 1);
        game.Proxy.Refuse("collectevent/getreward", ServerFailureType.AlreadyTerminatedEvent);
        Play("tap InnMenu/Events", "tap Exchange_7/Trade");
        Dismiss(ConstString.UI_EventTerminated);
        // The count must still be the 14 of the account, so globes may not be taken before the
        // server agrees.
        Play("expect Owned/Count x14", "tap UiWinNotice/Close", "gone UiWinNotice");
    }

    /// <summary>
    /// The late account has reached 13 goals and no longer sees the notice, while the mid one with
    /// 4 does. Without the purchase no goal counts as reached.
    /// </summary>
    [Theory]
    [InlineData("mid", false, 0, false)]
    [InlineData("mid", true, 4, true)]
    [InlineData("late", true, 13, false)]
    public void GrowthGoalsHangOnTheBoardForBuyersUntilTheLastIsTicked(string preset, bool isBought, int reached, bool hangs)
    {
        game.StartOn("device");
        game.EnterAs(Enum.Parse<AccountPreset>(preset, ignoreCase: true), (realm, player) =>
        {
            // Entered on the server as bought now, before the account is entered, so the client
            // loads it with the purchase.
            if (isBought) player.Account.PackageProductPurchaseTime[SharedConstants.GrowthPackageCashShopSpecUniqueID] = realm.Clock.Now;
        });
        Assert.Equal(reached, Game.EventRewardSpecManager.GetEventRewardList(LimitedEventType.GrowthPackage).Count(NoticeProcedure.IsReached));
        Assert.Equal(hangs, NoticeProcedure.CurrentNotices().Exists(notice => notice.EventType == LimitedEventType.GrowthPackage));
    }

    [Fact]
    public void LargeAmountsAreShortenedInTheUnitsOfTheLanguage()
    {
        game.StartOn("device");
        Play("wait Touch");
        // In English 15,000 becomes 15K, but 15,500 is written out because shortening would lose
        // the 500, and 2,000 is written out because it is too small.
        Assert.Equal(
            ["x 15K", "x 15,500", "x 2,000", "x 2K", "x 15K", "x 1,500", "x 999"],
            new[] { (15_000, false), (15_500, false), (2_000, false), (20_000, true), (15_000, true), (1_500, true), (999, true) }
                .Select(each => UiWinNoticeEventItem.ShortAmount(each.Item1, each.Item2 ? LanguageType.Korean : LanguageType.English)));
    }

    /// <summary>
    /// The clock is moved before the start, so the account is entered on the chosen day. Extra
    /// globes come on top of those the account already has.
    /// </summary>
    private void Begin(int days, int extraGlobes = 0)
    {
        game.Clock.Skip(TimeSpan.FromDays(days));
        game.StartOn("device");
        game.EnterAs(AccountPreset.Mid, (realm, player) => realm.Rewards.Grant(player, new() { Items = realm.Rewards.Make(SnowGlobe, extraGlobes) }));
    }

    private bool OpensAfterRestart()
    {
        game.StartOn("device");
        Play("wait Touch", "tap Start");
        Until(() => GameInitializer.IsInitialized);
        // Looked up once the game is ready but before the greetings are dismissed, so that command
        // cannot change the answer. The game is left running for the steps that follow.
        bool isOpen = Stack.FindWindow<UiWinNotice>() is not null;
        Play("dismiss greetings");
        return isOpen;
    }
}
