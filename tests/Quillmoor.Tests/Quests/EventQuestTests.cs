/*
 * Follows Sandy's quest chain during Beach Day, from her indicator through the detail, branch and
 * result windows, and checks how it stands up to choices, restarts, lost games and the end of her
 * visit. Begin sets the clock to the event's first morning and writes quest, progress and instance
 * id into the server's account. Accept, SkipScene and WinOnTheBeach do the recurring steps, and
 * Look tells which state the indicator shows. Restart waits for that indicator, so once she has
 * gone StartOn and EnterAgain are called directly.
 */
using Quillmoor.Tests.Mirror;
using static Orvane.Network.API.Definitions.Spec.QuestSpec.MissionTypes;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.QuestsTests;

/// <summary>Sandy's chain by taps, on the first morning of Beach Day.</summary>
public sealed class EventQuestTests : IDisposable
{
    private const int DaysToBeachDay = 15, Shell = 800001;
    /// <summary>
    /// The order of the numbers is not the order of play. Choice leads to Party with its first
    /// answer and to Home with its second; Party goes on to Family, Home to Tenants, and Tenants to
    /// Family, after which the chain ends.
    /// </summary>
    private const int FirstStage = 1, Choice = 2, Party = 3, Home = 4, Family = 5, Tenants = 6;
    private const string Detail = "UiWinPopupEventQuestDetail", Branch = "UiWinPopupEventQuestBranch", Result = "UiWinPopupEventQuestResult";

    private readonly PlayedGame game = new();

    private static EventQuestDataManager Quests => Game.PlayerData.EventQuestDataManager;

    private static int Shells => Game.PlayerData.InventoryData.GetMiscItemTotalCount(Shell);

    /// <summary>
    /// Null when there is no indicator, which is how the tests tell that she has gone.
    /// </summary>
    private static EventQuestIndicator.State? Look => Game.EventQuestManager.Indicator?.CurrentState;

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheChainLeadsThroughAStageAndAChoiceToItsEnd()
    {
        Begin();
        game.ExpectCounted(ClearedEventQuestIndex);
        long gems = PlayedGame.Account.GemCount;
        Assert.Equal(EventQuestIndicator.State.CanReceiveQuest, Look);
        Accept();
        Assert.Equal(EventQuestIndicator.State.QuestReceived, Look);

        WinOnTheBeach();
        SkipScene();
        // A second tap on the same answer takes the choice back, so OK is refused. Afterwards the
        // last answer tapped counts: Second, then First, leads to Party.
        Play($"tap {Branch}/First", $"tap {Branch}/First", $"tap {Branch}/OK");
        Dismiss(ConstString.UI_EventQuest_ScriptNotSelected);
        Play($"tap {Branch}/Second", $"tap {Branch}/First", $"tap {Branch}/OK");
        SkipScene();
        Assert.Equal(Party, Quests.StartedQuest?.Id);
        Play($"gone {Branch}");

        Restart();
        int shells = Game.PlayerData.InventoryData.GetMiscItemTotalCount(Shell);
        // Party asks for shells that the account already holds, so the reward is ready without any
        // deed.
        Assert.Equal(EventQuestIndicator.State.CanReceiveReward, Look);
        Play("tap EventQuestIndicator/Button", $"tap {Detail}/Complete", $"tap {Result}/OK");
        SkipScene();
        SkipScene();
        Assert.Equal(shells - 10, Game.PlayerData.InventoryData.GetMiscItemTotalCount(Shell));
        Play($"expect {Detail}/Name The Whole Family", $"tap {Detail}/Accept", $"gone {Detail}/Accept", $"tap {Detail}/Close");

        // Family takes three wins. The restart in each round shows that the progress was stored,
        // and the message about completion is expected with the third win.
        for (int win = 1; win <= 3; win++)
        {
            WinOnTheBeach();
            if (win == 3) Play($"expect UiSysMsgRequestClear/Message {ConstString.UI_CompletedEventQuest}");
            Restart();
            Assert.Equal(win, Quests.CurrentProgress);
        }

        // Escape must lead on as OK does: the scene still follows the result.
        Play("tap EventQuestIndicator/Button", $"tap {Detail}/Complete", $"wait {Result}", "wait 1", "key Escape");
        SkipScene();
        Play($"expect {Detail}/Name The End", $"tap {Detail}/Close", "gone EventQuestIndicator");
        Assert.Equal(gems + 20 + 20 + 40, PlayedGame.Account.GemCount);
    }

    [Theory]
    [InlineData(FirstStage, true)]
    [InlineData(Choice, false)]
    [InlineData(Choice, true)]
    public void AChoiceThatWasCutOffAtAnyStepComesAgain(int quest, bool isStarted)
    {
        Begin(quest, isStarted, progress: quest == FirstStage ? 1 : 0);
        Play("tap EventQuestIndicator/Button");
        if (quest == FirstStage) Play($"tap {Detail}/Complete");
        if (quest == FirstStage || !isStarted) SkipScene();
        Play($"wait {Branch}", "wait 1");
        // The cut is made by closing all windows, without a restart. The next tap on the indicator
        // then leads to the branch window without repeating the scene.
        Stack.CloseAllWindowStack();
        Assert.Equal(0, Stack.Count);

        Play("tap EventQuestIndicator/Button", $"tap {Branch}/Second", $"tap {Branch}/OK");
        SkipScene();
        Play($"expect {Detail}/Name A Room with a View");
        Assert.Equal(Home, Quests.StartedQuest?.Id);
    }

    /// <summary>Also before a timed quest, which has not begun.</summary>
    [Theory]
    [InlineData(Party, 2, Family)]
    [InlineData(Home, 1, Tenants)]
    public void WhatWasCutOffAtAQuestsEndComesWithTheNextStart(int quest, int scenes, int next)
    {
        Begin(quest, isStarted: true, progress: 1);
        Play("tap EventQuestIndicator/Button", $"tap {Detail}/Complete", "wait " + Result);
        game.StartOn("device");
        EnterAgain();
        // Read after the restart, when the reward is already paid, so confirming the repeated
        // result must add nothing.
        long gold = PlayedGame.Account.GoldCount;
        Play($"tap {Result}/OK");
        for (int scene = 0; scene < scenes; scene++) SkipScene();
        Restart();
        Assert.Equal((gold, 0, next), (PlayedGame.Account.GoldCount, Stack.Count, Quests.CurrQuestIndex));
    }

    [Fact]
    public void AChoiceDoesNotLeadToASpotThatIsStillClosed()
    {
        // With the regions cleared, the second answer, which leads to Home, is refused with the
        // condition of region 1. The window stays open for the first answer.
        Begin(Choice, isStarted: true, isMoorOpen: false);
        Play("tap EventQuestIndicator/Button", $"tap {Branch}/Second", $"tap {Branch}/OK");
        Dismiss(ExplorationRegionDataManager.UnlockCondition(1));
        Play($"tap {Branch}/First", $"tap {Branch}/OK");
        SkipScene();
        Assert.Equal(Party, Quests.StartedQuest?.Id);
    }

    /// <summary>
    /// Party is the case with something earned: its shells suffice, so ten of them are exchanged
    /// for 4000 gold by mail. The other two bring no gold and leave the shells alone.
    /// </summary>
    [Theory]
    [InlineData(FirstStage, false, Detail + "/Accept", 0)]
    [InlineData(Party, true, Detail + "/Complete", 4000)]
    [InlineData(Choice, true, Branch + "/OK", 0)]
    public void SheLeavesWithHerWindowsAndSendsWhatWasEarned(int quest, bool isStarted, string button, int gold)
    {
        Begin(quest, isStarted);
        int shells = Shells;
        Play("tap EventQuestIndicator/Button", "wait " + button, "skip 4d", "dismiss greetings", "gone " + button, "gone EventQuestIndicator");
        if (gold > 0) Play("expect UiSysMsgRequestClear/Message " + ConstString.UI_EventQuest_PaidByMail);
        Assert.Equal((0, 0), (Stack.Count, game.Proxy.Count("eventquest/")));
        Assert.Equal(gold > 0 ? shells - 10 : shells, Shells);

        game.StartOn("device");
        EnterAgain();
        Assert.Equal((0, null), (Quests.CurrQuestIndex, Look));
        long before = PlayedGame.Account.GoldCount;
        Claim(SharedConstants.MailType_FinishedQuest_Gold);
        Assert.Equal(before + gold, PlayedGame.Account.GoldCount);
    }

    [Fact]
    public void TheRewardThatIsBeingReadOutlastsHerVisit()
    {
        Begin(Party, isStarted: true);
        Play("tap EventQuestIndicator/Button", $"tap {Detail}/Complete", "wait " + Result, "skip 4d", "gone " + Detail);
        // The window is kept by reference, because greetings may lie over it; they are dismissed
        // until this very window is on top again.
        UiWindow reward = Window<UiWinPopupEventQuestResult>();
        while (Stack.Peek() != reward) Play("dismiss greetings", "wait 0.1");
        Play($"tap {Result}/OK");
        SkipScene();
        Play("wait 1");
        Assert.Equal(0, Stack.Count);
    }

    [Fact]
    public void AWinThatComesAfterHerVisitCountsForNothing()
    {
        // One win short of the end: at 2 of 3, the win that follows would complete the quest if it
        // still counted.
        Begin(Family, isStarted: true, progress: 2);
        MainViewTargetGroupController.Instance!.ChangeViewTo(ScreenType.ScenarioDungeon);
        Play("tap SummerEventDungeonButton", "tap Summer_Easy", "tap Ready", "tap EnterButton");
        Until(() => PlayedRun.IsInBattle);
        Play("skip 4d", "dismiss greetings");
        PlayedRun.SlayAllWaves();
        Play("wait GetRewardButton 30", "tap GetRewardButton", "wait ExitButton 30", "tap ExitButton");
        Until(() => !PlayedRun.IsRunning);
        Play("wait 1");
        Assert.NotEqual(ConstString.UI_CompletedEventQuest, Stack.Owner.Find<UiSysMsgRequestClear>()?.RequestClearMessage.Text);
        Assert.DoesNotContain(Game.PlayerData.MailBox.MailList, mail => MailMirror.FinishedQuest.Contains(mail.MailType));
    }

    [Fact]
    public void AWindowThatIsStillOpenAtHerNextVisitOffersTheFirstQuestAgain()
    {
        Begin(Party, isStarted: true);
        // After 28 days her next visit is on. The open window must change from the old quest's
        // Complete to the Accept of a new chain.
        Play("tap EventQuestIndicator/Button", $"wait {Detail}/Complete", "skip 28d", "dismiss greetings", $"wait {Detail}/Accept");
        Play($"gone {Detail}/Complete");
    }

    [Fact]
    public void AfterASleepUntilHerNextVisitTheFirstTapMayStillBeForTheLast()
    {
        Begin(Party, isStarted: true);
        Play("tap EventQuestIndicator/Button", $"wait {Detail}/Complete");

        // An answer from before the sleep comes after it.
        string answered = TimeManager.Now.ToUniversalTime().ToString("O");
        // The clock jumps 28 days, yet the time answer handed over next is from before the jump.
        // The client therefore still offers the old quest, and the tap on Complete reveals the
        // change: a notification, then the first quest's Accept.
        game.Clock.Error = TimeSpan.FromDays(28);
        TimeManager.SetServerTimeDifference(answered);
        Play($"tap {Detail}/Complete", "tap UiWinSimpleNotification/OK", "dismiss greetings", $"wait {Detail}/Accept");
    }

    [Fact]
    public void AVisitThatBeginsWhileTheGameRunsBringsHerWithANewChain()
    {
        game.StartOn("device");
        EnterAs("mid");
        // Play begins 14 hours before a new day, so 14 days, 14 hours and two seconds end just
        // inside Beach Day, with the game running all the while.
        Play($"skip {DaysToBeachDay - 1}d", "skip 14h2s", "dismiss greetings", "wait EventQuestIndicator");
        Accept();
        Restart();
        Assert.Equal((FirstStage, EventQuestIndicator.State.QuestReceived), (Quests.CurrQuestIndex, Look));

        Play("skip 28d", "dismiss greetings");
        Until(() => Look == EventQuestIndicator.State.CanReceiveQuest);
        Accept();
        Restart();
        Assert.Equal((FirstStage, EventQuestIndicator.State.QuestReceived), (Quests.CurrQuestIndex, Look));
    }

    [Fact]
    public void ATimedQuestIsOfferedAgainAfterARestartOrATimeOutAndPaidWhenWon()
    {
        Begin(Tenants);
        BeginGame();
        Restart();
        Assert.Equal(EventQuestIndicator.State.CanReceiveQuest, Look);

        EmergencyRequestController bar = BeginGame();
        game.Proxy.Refuse("/eventquest/fail", ServerFailureType.NoSpec);
        // The client has to give the quest back, with its instance id at 0, although the server
        // refuses to hear of the loss.
        Until(() => !bar.IsRunning && Quests.CurrentInstanceID == 0);
        Play("wait 1");
        Stack.CloseAllWindowStack();
        Assert.Equal(EventQuestIndicator.State.CanReceiveQuest, Look);

        game.Proxy.ClearRules();
        bar = BeginGame();
        for (int tap = 0; tap < Quests.StartedQuest!.PlayingSpec.ClearConditionNum; tap++) bar.IncreaseProgress();
        Until(() => !bar.IsRunning);
        Assert.Equal(EventQuestIndicator.State.CanReceiveReward, Look);
        Play("wait 1");
        Restart();
        Assert.Equal(EventQuestIndicator.State.CanReceiveReward, Look);
        Play("tap EventQuestIndicator/Button", $"tap {Detail}/Complete", $"wait {Result}");
        Assert.Equal(Family, Quests.CurrQuestIndex);

        static EmergencyRequestController BeginGame()
        {
            Play("tap EventQuestIndicator/Button", $"tap {Detail}/Accept", "wait 1", "dismiss greetings");
            Until(() => MainTopPanel.Instance.EmergencyController.IsRunning);
            Assert.Equal(0, Stack.Count);
            return MainTopPanel.Instance.EmergencyController;
        }
    }

    [Fact]
    public void ARefusedHandInKeepsTheItemsAndTheButton()
    {
        Begin(Party, isStarted: true);
        game.Proxy.Refuse("eventquest/complete", ServerFailureType.AlreadyTerminatedEvent);
        Play("tap EventQuestIndicator/Button", $"tap {Detail}/Complete");
        Dismiss(ConstString.UI_EventTerminated);
        Assert.Equal(14, Game.PlayerData.InventoryData.GetMiscItemTotalCount(Shell));

        game.Proxy.ClearRules();
        // The report that the scenes were seen may fail: the chain goes on, and the call is made
        // once and not repeated.
        game.Proxy.Refuse("eventquest/cleardialogstatus", ServerFailureType.NoSpec);
        Play($"tap {Detail}/Complete", $"tap {Result}/OK");
        SkipScene();
        SkipScene();
        Play($"expect {Detail}/Name The Whole Family");
        Assert.Equal((Family, 1), (Quests.CurrQuestIndex, game.Proxy.Count("eventquest/cleardialogstatus")));
    }

    [Fact]
    public void OnlyAPartyWithTheWantedHeroCounts()
    {
        Begin(Family, isStarted: true);
        game.AllowDrift();
        StageSpec beach = QuestStageSpecSearchProcedure.FindQuestStageSpecByName("Summer_Easy");
        HeroData wanted = Game.PlayerData.HeroManager.AllHiredHeroes[0];
        List<HeroData> others = [.. Game.PlayerData.HeroManager.AllHiredHeroes.Where(hero => hero.HeroSpec.SetID != wanted.HeroSpec.SetID)];
        // The condition is written into the client's spec, so these checks do not depend on which
        // hero the table asks for.
        Quests.StartedQuest!.ActingSpec.UsingHeroSetID = wanted.HeroSpec.SetID;

        Assert.False(EventQuestProcedure.CheckMissionTarget(beach, others));
        Assert.True(EventQuestProcedure.CheckMissionTarget(beach, [wanted]));
        // Another stage is not bound to the wanted hero. Of the two reports below, both for the
        // quest's own stage, only the one with that hero raises the progress.
        Assert.True(EventQuestProcedure.CheckMissionTarget(QuestStageSpecSearchProcedure.FindQuestStageSpecByName("Summer_Hard"), others));
        DeedProcedure.Report(Deed.Cleared(beach, others.Select(hero => hero.HeroSpec)));
        DeedProcedure.Report(Deed.Cleared(beach, [wanted.HeroSpec]));
        Assert.Equal(1, Quests.CurrentProgress);
    }

    /// <summary>
    /// The letters are copied into an array first, because the same ones are needed for the request
    /// and for processing its results, and claiming can change the list.
    /// </summary>
    private static void Claim(string type)
    {
        MailInfoViewOnly[] letters = [.. Game.PlayerData.MailBox.MailList.Where(mail => mail.MailType == type)];
        Game.PlayerData.MailBox.RunAction([.. letters.Select(mail => mail.ID)], results => MailActionRewardProcessor.Process(letters, results));
        Play("wait 1", "dismiss greetings");
    }

    /// <summary>
    /// Holds on to the window and waits until that one has left the stack. Two scenes can follow
    /// each other, and a check for the type alone would confuse the second with the first.
    /// </summary>
    private static void SkipScene()
    {
        Until(() => Stack.Peek() is UiWinStoryPlayer { CanSkip: true });
        UiWindow scene = Stack.Peek()!;
        Play("tap UiWinStoryPlayer/Skip");
        Until(() => !scene.IsInStack);
    }

    private static void Accept()
    {
        Play("tap EventQuestIndicator/Button", $"tap {Detail}/Accept");
        SkipScene();
        Play($"tap {Detail}/Close");
    }

    private static void WinOnTheBeach()
    {
        MainViewTargetGroupController.Instance!.ChangeViewTo(ScreenType.ScenarioDungeon);
        Play("tap SummerEventDungeonButton", "tap Summer_Easy", "tap Ready", "tap EnterButton");
        // FirstStage has a scene of its own before the battle and is completed by this one win.
        // The index is read again before ExitButton is tapped, while the quest is still the
        // current one.
        if (Quests.CurrQuestIndex == FirstStage) SkipScene();
        Until(() => PlayedRun.IsInBattle);
        PlayedRun.SlayAllWaves();
        Play("wait GetRewardButton 30", "tap GetRewardButton", "wait ExitButton 30");
        if (Quests.CurrQuestIndex == FirstStage) Play($"expect UiSysMsgRequestClear/Message {ConstString.UI_QuestCompleteTitle}");
        Play("tap ExitButton");
        Until(() => !PlayedRun.IsRunning);
    }

    private void Restart()
    {
        Play("wait 1");
        game.StartOn("device");
        EnterAgain();
        Play("wait EventQuestIndicator");
    }

    private void Begin(
        int quest = FirstStage, bool isStarted = false, int progress = 0, bool isMoorOpen = true)
    {
        game.Clock.Skip(TimeSpan.FromDays(DaysToBeachDay));
        game.StartOn("device");
        game.EnterAs(AccountPreset.Mid, (realm, player) =>
        {
            // CatchUp comes first, so that the event state fits the clock's day before its fields
            // are overwritten; in the other order it could undo the settings.
            EventQuestInfo state = realm.CatchUp(player).Account.EventQuestInfo;
            state.CurrentQuestIndex = quest;
            // A new id marks the quest as accepted, 0 as merely offered.
            state.CurrentInstanceID = isStarted ? realm.NewId() : 0;
            state.CurrentProgress = progress;
            if (!isMoorOpen) player.Account.UnlockedExplorationRegions.Clear();
        });
        Play("wait EventQuestIndicator");
    }
}
