/*
 * Checks the daily, weekly and achievement missions: counting, claiming, their marks, and the turn
 * of days and weeks. The tests move the game's clock with "skip" steps or Clock.Skip, and make
 * requests fail through rules on the game's proxy, which stay until ClearRules. Claims go through
 * Collect, which taps a row of the open quest window, while Rows reads the data behind the list.
 * Starting again on the same "device" keeps what was stored there, which the restart tests rely
 * on.
 */
using static Orvane.Network.API.Definitions.Spec.QuestSpec.MissionTypes;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.QuestsTests;

public sealed class MissionTests : IDisposable
{
    /// <summary>
    /// Ids of mission specs. FiftyNaps follows FiveNaps in one chain and is listed only after that
    /// one has been claimed.
    /// </summary>
    private const int FiveStages = 1001, FiveNaps = 90, FiftyNaps = 91;

    private readonly PlayedGame game = new();

    private static MissionManager Missions => Game.PlayerData.MissionManager;

    private static bool IsMenuMarked => Game.GlobalObjects.InnBottomMenu.HasNewEvent(MenuItemType.Quest);

    /// <summary>
    /// Takes the items of the list itself and not the drawn rows, in the order shown. The quest
    /// window has to be open.
    /// </summary>
    private static List<MissionListItem.Data> Rows =>
        [.. Window<UiWinQuest>().Owner.Find<MissionListController>()!.List.GetItemDataDirectly()!.Cast<MissionListItem.Data>()];

    public void Dispose() => game.Dispose();

    [Fact]
    public void AnAchievementIsAnnouncedOnceAndItsChainCountsAnewAfterTheClaim()
    {
        game.StartOn("device");
        EnterAs("mid");
        Play("skip 1h", "tap MenuCategory_Inn", "tap MenuItem_Bedroom");
        for (int bed = 0; bed < 2; bed++) Play("tap Bed/Collect", "tap UiWinPopUpUsingBedResult/OK");
        Assert.Contains(FiveNaps, Missions.CanClearInfo.Achievements);

        game.StartOn("device");
        Play("wait Touch", "tap Start");
        Until(() => GameInitializer.IsInitialized);
        // The search includes inactive objects, so null means that no announcement was even
        // prepared after the restart, while the mark on the menu remains.
        Assert.Null(MainUiConnector.Instance.SystemMessageController.Owner.Find<UiSysMsgQuestClear>(inactive: true));
        Assert.True(IsMenuMarked);

        long gems = PlayedGame.Account.GemCount;
        Play("dismiss greetings", "tap MenuCategory_Quest", "tap Achievements tab/Picture", "wait 1");
        Assert.False(IsMenuMarked);
        Assert.DoesNotContain(Rows, row => row.Spec.Id == FiftyNaps);
        Collect(FiveNaps);
        Play("tap WinAmountOfGoodsGained/OK", "wait 1");
        Assert.Equal(gems + 10, PlayedGame.Account.GemCount);
        // The next link starts from 0: the naps that fulfilled the first one are not carried over.
        Assert.Equal(0, Rows.Single(row => row.Spec.Id == FiftyNaps).CurrentValue);
        // Claimable rows stand first and those already cleared last.
        Assert.True(Rows[0].IsClaimable && Rows[^1].AlreadyCleared);
    }

    [Fact]
    public void DaysAndWeeksTurnWhileTheGameRunsAndAFailedTurnIsTriedAgain()
    {
        game.StartOn("device");
        EnterAs("mid");
        game.ExpectCounted(CompletedDailyMissionCount);
        Play("tap MenuCategory_Quest", "wait 1");
        // The first claim is refused and has to leave the row claimable, so that the same tap
        // works after ClearRules.
        game.Proxy.Refuse("/quest/clear", ServerFailureType.NotEnoughValue);
        Collect(FiveStages);
        Dismiss(ConstString.UI_QuestNotEnoughValue);
        game.Proxy.ClearRules();
        Play("wait 1");
        Collect(FiveStages);
        Play("tap WinAmountOfGoodsGained/OK", "tap UiWinQuest/Close");
        Assert.True(Missions.IsCleared(FiveStages));
        Assert.Empty(game.Differences());

        Play("skip 1d");
        Assert.False(Missions.IsCleared(FiveStages));

        // Kept for comparison. After the refused turn the old missions must still be listed
        // although their counter already reads 0; with the rule gone, a minute more is enough for
        // a new list.
        List<int> week = Missions.WeeklyMissionList;
        game.Proxy.Refuse("/quest/resetweeklymission", ServerFailureType.NoExplorationInfo);
        Play("skip 3d", "wait 2");
        Assert.Equal(week, Missions.WeeklyMissionList);
        Assert.Equal(0, Missions.GetCurrentValue(new() { Type = QuestSpec.Types.WeeklyMission, MissionType = CompletedDailyMissionCount }));
        game.Proxy.ClearRules();
        Play("skip 1m", "wait 2");
        Assert.NotEqual(week, Missions.WeeklyMissionList);
    }

    [Fact]
    public void AnOpenListBeginsTheNewDayAndTheNewWeek()
    {
        game.StartOn("device");
        EnterAs("mid");
        Play("tap MenuCategory_Quest", "wait 1");
        UiWinQuest window = Window<UiWinQuest>();
        Assert.True(window.TabController.TabList[0].IsMarked());
        // Skips just the time that is left until midnight, nine hours if it is 15:00. The claim
        // follows at once, before any wait, and must not leave a claimable row of the old day.
        game.Clock.Skip(TimeManager.GetMidnightOfToday() - TimeManager.Now);
        Collect(FiveStages);
        Assert.DoesNotContain(Rows, row => row.IsClaimable);

        Until(() => !window.TabController.TabList[0].IsMarked());

        Play("tap Weekly tab/Picture", "skip 3d", "wait 3");
        IEnumerable<MissionListItem.Data> listed = window.WeeklyMissionController.List.GetItemDataDirectly()!.Cast<MissionListItem.Data>();
        // Both sides are sorted because the window orders its rows in its own way; only the set of
        // missions counts.
        Assert.Equal(Missions.WeeklyMissionList.Order(), listed.Select(row => row.Spec.Id).Order());
    }

    [Fact]
    public void AnUnseenRewardMarksTheMenuOverARestartAndUntilItsDayIsOver()
    {
        game.StartOn("device");
        EnterAs("mid");
        game.StartOn("device");
        EnterAgain();
        Assert.True(IsMarked());
        // Fourteen hours lead into the next day, in which yesterday's reward is gone and its mark
        // with it.
        Play("skip 14h", "wait 1");
        Assert.False(IsMarked());

        static bool IsMarked() => Game.PlayerData.LocalStorage.NewQuestStorage.Has(FiveStages);
    }

    [Fact]
    public void ADeedCountsForTheDayOfTheServerWhenItsAnswerComesDaysLater()
    {
        game.StartOn("device");
        EnterAs("mid");
        game.ExpectCounted(CompletedDailyMissionCount, CompletedUsingBedCount);
        Play("skip 1h", "tap MenuCategory_Quest", "wait 1");
        // Set before the claim, since it has to catch that very request. The deed is done on one
        // day and the client hears of it five days later, yet both must count it alike.
        LoseAnswerForDays("/quest/clear");
        Collect(FiveStages);
        Play("tap WinAmountOfGoodsGained/OK", "tap UiWinQuest/Close", "wait 2", "dismiss greetings");
        Assert.Empty(game.Differences());

        Play("tap MenuCategory_Inn", "tap MenuItem_Bedroom");
        LoseAnswerForDays("/bedroom/completeusing");
        Play("tap Bed/Collect", "tap UiWinPopUpUsingBedResult/OK");
        Assert.Empty(game.Differences());
    }

    [Fact]
    public void ADayThatBeganTooEarlyIsTakenBack()
    {
        game.StartOn("device");
        EnterAs("mid");
        // Puts only the client's time five days ahead, so it believes in a new day and offers no
        // claim. Fetching the states from the server has to undo that.
        TimeManager.SetServerTimeDifference(game.Clock.Now.AddDays(5).ToString("O"));
        Assert.False(Missions.CanClaim(Game.QuestSpecManager.GetSpecById(FiveStages)));
        Missions.GetMissionStatesFromServer(QuestSpec.Types.DailyMission, () => { });
        Missions.GetMissionStatesFromServer(QuestSpec.Types.WeeklyMission, () => { });
        Play("wait 1");
        Assert.True(Missions.CanClaim(Game.QuestSpecManager.GetSpecById(FiveStages)));
    }

    [Fact]
    public void AWeekThatTurnsBehindTheLoadingScreenIsNotMissed()
    {
        game.StartOn("device");
        EnterAs("mid");
        game.StartOn("device");
        Play("wait Touch", "tap Start");
        // Picks the gap in which the login has been counted but the loading screen still stands.
        // Seven days then pass a turn of the week, whatever day it was.
        Until(() => MainUiConnector.Instance.LoadingScreen.Owner.Active && PlayedGame.Account.LoginCount > 0);
        game.Clock.Skip(TimeSpan.FromDays(7));
        Until(() => GameInitializer.IsInitialized);
        Play("dismiss greetings", "wait 2");
        Assert.Equal(0, Missions.GetCurrentValue(new() { Type = QuestSpec.Types.WeeklyMission, MissionType = ScenarioDungeonPlayCount }));
    }

    [Theory]
    [InlineData(121, "UiWinPopUpCashShopHeroGachaResult")]
    [InlineData(130, "UIWinPopUpLuckyShopGoodsGained")]
    [InlineData(2006, "UiWinPopUpEquipDetail")]
    [InlineData(2010, "UiWinPopUpConsumableDetail")]
    public void HeroesAndItemsArriveWithTheirPopup(int id, string popup)
    {
        game.StartOn("device");
        EnterAs("mid");
        QuestSpec spec = Game.QuestSpecManager.GetSpecById(id);
        // Only the claim of a weekly mission moves this counter. Weekly missions also change from
        // week to week, so the loop below skips weeks until the wanted one is listed.
        if (spec.Type == QuestSpec.Types.WeeklyMission) game.ExpectCounted(CompletedWeeklyMissionCount);
        while (!Missions.GetListedSpecs(spec.Type).Contains(spec)) Play("skip 7d", "wait 2", "dismiss greetings");
        // Nothing is played here, so the full count is given to both sides: the client needs it to
        // offer the claim and the server to grant it.
        game.OnServer((realm, player) => realm.Progress.Report(player, spec.MissionType, spec.ClearValue));
        Missions.AddMissionCount(spec.MissionType, spec.ClearValue);
        Play("tap MenuCategory_Quest", spec.Type == QuestSpec.Types.Achievement ? "tap Achievements tab/Picture" : "tap Weekly tab/Picture",
            "wait 1");
        Collect(id);
        Play($"wait {popup} 30");
    }

    /// <summary>The client asks again, and is told what was done.</summary>
    private void LoseAnswerForDays(string path) => game.Proxy.On(path, async http =>
    {
        // The rule removes itself first, so the repeated request passes normally. The server does
        // its work, but its answer goes into an empty stream; five days later the client gets a
        // 500, set last so that it replaces the status of the forwarded call.
        game.Proxy.ClearRules();
        http.Response.Body = Stream.Null;
        await game.Proxy.Forward(http);
        game.Clock.Skip(TimeSpan.FromDays(5));
        http.Response.StatusCode = 500;
    });

    /// <summary>
    /// Rows that show nothing compare as unequal and drop out. Single then fails if the mission is
    /// not drawn or is drawn twice.
    /// </summary>
    private static void Collect(int id) =>
        Tap(Window<UiWinQuest>().Owner.FindAll<MissionListItem>().Single(row => row.Shown?.Spec.Id == id).ReceiveButtonSprite.Owner);
}
