/*
 * Plays the daily, guerrilla and event dungeons from the map to their result, with the clock moved
 * to the weekday a test needs. Begin sets the day, starts the client, prepares the account on the
 * server and swipes to the map; EnterChosenStage, WaitForBattle and WinAndLeave then carry a run
 * through. Several tests start the client again in the middle of a run and take it up through the
 * confirm window. Others let the clock pass midnight under an open window and check its entries,
 * stages and buttons.
 */
using static Orvane.Network.API.Definitions.Spec.QuestSpec.MissionTypes;
using static Quillmoor.Tests.DungeonsTests.WorldMapTests;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.DungeonsTests;

/// <summary>The daily, guerrilla and event dungeons by taps. A play begins on a Wednesday, the guerrilla event's hot time and last day.</summary>
public sealed class LimitedDungeonTests : IDisposable
{
    /// <summary>
    /// Days to skip from the starting Wednesday: 5 lead to Monday, 1 to Thursday.
    /// </summary>
    private const int Monday = 5, Thursday = 1;

    private readonly PlayedGame game = new();

    private static AccountData Purse => PlayedGame.Account;

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The same goblin stage pays 8000 on the Wednesday, in the hot time, and 4000 on the Monday.
    /// </summary>
    [Theory]
    [InlineData(0, "DungeonMenu/Daily", "DailyWednesday_Normal", 2680)]
    [InlineData(0, "GuerrillaDungeonButton", "GoblinGold_Easy", 8000)]
    [InlineData(Monday, "GuerrillaDungeonButton", "GoblinGold_Easy", 4000)]
    [InlineData(Thursday, "GorvathCollaboButton", "Gorvath_Normal", 2750)]
    public void ARunGoesFromItsListThroughAKillToItsResult(int days, string button, string stage, int gold)
    {
        Begin(days);
        if (button == "GuerrillaDungeonButton") game.ExpectCounted(GuerrillaDungeonPlayCount);
        Play("tap " + button, "tap " + stage);
        EnterChosenStage();
        (long goldBefore, int stamina) = (Purse.GoldCount, Purse.Stamina);
        // Gold and stamina were noted after the entry, so the stage's price is already paid and
        // neither defeat nor restart may charge it again.
        PlayedRun.LoseAndBeReborn();

        game.StartOn("device");
        EnterAgain();
        // Each Cancel has to bring a confirm window back, or the next tap would find nothing. The
        // OK then resumes the run.
        Play("tap UiWinSimpleConfirm/Cancel", "tap UiWinSimpleConfirm/Cancel", "tap UiWinSimpleConfirm/OK");
        WaitForBattle();
        Assert.Equal((stamina, 1), (Purse.Stamina, game.Proxy.Count("dungeon/enter")));
        PlayedRun.LoseAndBeReborn();
        WinAndLeave();
        Assert.Equal(goldBefore + gold, Purse.GoldCount);
        Assert.True(Game.GlobalObjects.DungeonBottomMenu.MenuStatus);
    }

    [Fact]
    public void WhatAVisitorSaysInTheDungeonIsToldUntilTheFirstRunIsOver()
    {
        Begin(Thursday);
        Play("tap GorvathCollaboButton", "tap Gorvath_Easy", "tap Ready", "tap EnterButton");
        while (!IsTelling()) Play("dismiss greetings", "wait 0.1");
        // Restarts while the visitor is still talking; the resumed run has to tell the story
        // again.
        game.StartOn("device");
        EnterAgain();
        Play("tap UiWinSimpleConfirm/OK");
        Until(IsTelling);
        WaitForBattle();
        WinAndLeave();

        game.StartOn("device");
        EnterAgain();
        SwipeToMap();
        Play("tap GorvathCollaboButton", "tap Ready", "tap EnterButton");
        // Dismisses nothing, unlike WaitForBattle, because after a finished run the visitor should
        // have no more to say.
        Until(() => PlayedRun.IsInBattle);

        static bool IsTelling() => PlayedRun.IsRunning && Stack.Peek() is UiWinStoryPlayer;
    }

    [Fact]
    public void UsedUpDailyEntriesAreRefilledOnceAndTheOpenWindowTurnsAtMidnight()
    {
        Begin(days: 0, account =>
        {
            // Clears count upwards here, so 3 of them on the starting day show as 0/3 entries.
            account.WeeklyDungeonClearedCount = 3;
            account.WeeklyDungeonClearedTime = new(Start.UtcDateTime);
        });
        long gems = Purse.GemCount;
        Play("tap DungeonMenu/Daily", "expect Entries/Count Entries: 0/3", "tap Ready", "tap UiWinSimpleConfirmUseGem/OK");
        Dismiss(ConstString.UI_DailyDungeonRefreshedMsg);
        // The entries are full again, yet this refusal is about the refill already used. The gems
        // therefore fall by 50 once, not twice.
        Play("expect Entries/Count Entries: 3/3", "tap Refill");
        Dismiss(ConstString.UI_CannotDailyDungeonResetMsgByRefreshCount);
        Assert.Equal(gems - 50, Purse.GemCount);

        // The party window opens on Wednesday and stays open while 14 hours carry the clock past
        // midnight, so its stage is out of date when the entry is tapped.
        Play("tap Ready", "wait EnterButton", "skip 14h", "dismiss greetings", "tap EnterButton");
        Dismiss(ConstString.UI_DailyDungeonDayIsOver);
        // The new day has brought Thursday's stages and full entries, so the refill is now refused
        // for another reason than before.
        Play("key Escape", "wait DailyThursday_Easy", "tap Refill");
        Dismiss(ConstString.UI_CannotDailyDungeonResetMsgByFullCount);
    }

    [Fact]
    public void GuerrillaClearsComeBackAtMidnightAndTheButtonGivesWayToTheVisitor()
    {
        // This field counts downwards, unlike the daily one: 0 means nothing is left and shows as
        // 0/3.
        Begin(Monday, account => account.GuerrillaDungeonClearLimitCount = 0);
        Play("tap GuerrillaDungeonButton", "expect Entries/Count Entries: 0/3", "tap Ready");
        Dismiss(ConstString.UI_GuerrillaDungeon_ClearCountLimit);
        // From Monday, 14 hours lead to Tuesday, where the entries are back, and one more day to
        // Wednesday with its hot time.
        Play("skip 14h", "dismiss greetings", "expect Entries/Count Entries: 3/3", "skip 1d", "dismiss greetings",
            "wait Entries/Hot time", "key Escape");

        // Goes on to Thursday, when the visitor's button has taken the place, and 4 days later to
        // Monday, when the visitor's window closes by itself and the guerrilla button returns.
        Play("skip 1d2s", "dismiss greetings", "tap LindelleCollaboButton", "wait Lindelle_Easy", "skip 4d", "dismiss greetings",
            "gone UiWinPopUpEventStageSelection", "wait GuerrillaDungeonButton");
    }

    [Fact]
    public void ARunWhoseStageIsGoneIsGivenUp()
    {
        Begin(days: 0);
        // Puts a run with a stage name unknown to the client straight into the server, with one
        // free hero and at no cost.
        game.OnServer((realm, player) => realm.Runs.Enter(player, PartyType.WeeklyDungeon, "Gone",
            [realm.Roster.Free(player)[0].InstanceID], stamina: 0, helpItem: 0));
        game.StartOn("device");
        EnterAgain();
        Play("tap UiWinSimpleConfirm/OK");
        Dismiss(ConstString.UI_RetryDungeonUnusable);
        Assert.Equal(ScreenType.Inn, MainUiConnector.Instance.CurrentView);
        // The run must be gone on the server too, or the next start would offer it again.
        game.OnServer((realm, player) => Assert.Null(realm.Runs.Current(player)));
    }

    private static void EnterChosenStage()
    {
        Play("tap Ready", "tap EnterButton");
        WaitForBattle();
    }

    /// <summary>A visitor has something to say until the first run is over.</summary>
    private static void WaitForBattle()
    {
        while (!PlayedRun.IsInBattle) Play("dismiss greetings", "wait 0.1");
    }

    private static void WinAndLeave()
    {
        PlayedRun.SlayAllWaves();
        Play("wait GetRewardButton 30", "tap GetRewardButton", "wait ExitButton 30", "tap ExitButton");
        Until(() => !PlayedRun.IsRunning);
    }

    private void Begin(int days, Action<AccountInfo>? change = null)
    {
        // The clock moves before the client starts, so the login already happens on the chosen
        // day.
        game.Clock.Skip(TimeSpan.FromDays(days));
        game.StartOn("device");
        // CatchUp comes first, so what the test changes is laid over the account as brought up to
        // date.
        game.EnterAs(AccountPreset.Mid, (realm, player) => change?.Invoke(realm.CatchUp(player).Account));
        EmptyTheInn();
        SwipeToMap();
    }
}
