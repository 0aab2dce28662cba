/*
 * Plays the lessons that three main quests start, undisturbed first and then with refused, late or
 * missing answers, restarts and interruptions. TakeQuest brings the account to a quest and takes
 * it, and Play then carries out written steps, where "follow" obeys the lesson up to a given step
 * or to its end. Rules on game.Proxy decide how the server's answers arrive, and they stay in
 * force until ClearRules. AssertItCountsAsTaught closes several tests by starting the program
 * again and expecting no lesson.
 */
using static Quillmoor.Tests.MainQuestSteps;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.TutorialTests;

/// <summary>The tutorials that main quests start.</summary>
public sealed class FeatureTutorialTests : IDisposable
{
    /// <summary>
    /// TakeQuest grants 600. One hero leaves 350 and a second leaves 100, so the money is enough
    /// for both purchases.
    /// </summary>
    private const int HonorPaid = 600, HonorPrice = 250;

    private readonly PlayedGame game = new();

    public FeatureTutorialTests()
    {
        game.StartOn("device");
        EnterAs("new");
    }

    private static int Heroes => Game.PlayerData.HeroManager.AllHiredHeroes.Count;

    public void Dispose() => game.Dispose();

    [Fact]
    public void AHeroIsDrawnAndGoesTravelling()
    {
        TakeQuest(SharedConstants.TutorialQuestShop);
        // Read after the quest is taken, so that its own gifts do not count. The draw must leave
        // the gems as they are and add to the honor.
        long gems = PlayedGame.Account.GemCount, honor = PlayedGame.Account.Mileage;
        Play("tap UiWinStoryPlayer/Skip", "tap WinAmountOfGoodsGained/OK", "follow Shop 23", "wait 1");
        SceneObject trade = Stack.FindWindow<UiWinMercenaryTrade>()!.Owner;
        Button[] waysOut = [trade.FindObject("Close")!.Get<Button>()!, trade.FindObject("Cancel")!.Get<Button>()!];
        Assert.All(waysOut, way => Assert.True(IsShownOff(way)));
        // Turns Cancel off for a reason other than the lesson. When the lesson lets go of the
        // buttons, Close has to look normal again while Cancel stays off.
        waysOut[1].LooksOff = true;
        Play("tap Tutorial/Indicator/Button");
        Assert.Equal([false, true], waysOut.Select(IsShownOff));
        Play("follow Shop", "tap UiWinMercenaryTradeResult/OK", "wait 1");
        Assert.Equal((gems, 4, true), (PlayedGame.Account.GemCount, Heroes, PlayedGame.Account.IsShopTutoCleared));
        Assert.True(PlayedGame.Account.Mileage > honor);
        Assert.True(Game.PlayerData.MainQuestDataManager.IsGoalReached);
        // The lesson's draw must not use up the shop's free purchase.
        Assert.Contains(Game.CashShopSpecManager.SpecList, CashShopHelper.CheckCanFreePurchase);

        static bool IsShownOff(Button button) => button.Owner.Get<Sprite>()!.Instead == button.OffSprite;
    }

    [Fact]
    public void TheQuestsStarRestsUntilTheLastTap()
    {
        TakeQuest(SharedConstants.TutorialQuestShop);
        Play("tap UiWinStoryPlayer/Skip", "tap WinAmountOfGoodsGained/OK", "follow Shop 6", "wait 1");
        Assert.False(IsStarShown());
        Play("follow Shop", "tap UiWinMercenaryTradeResult/OK", "wait 1");
        Assert.True(IsStarShown());

        // A star that is present but fully transparent counts as hidden.
        static bool IsStarShown() => Scene.FindAll<QuestNotiIconControl>()
            .Exists(mark => mark.Owner.Get<Sprite>() is { SpriteName: "star", FinalAlpha: > 0 });
    }

    [Fact]
    public void HonorBuysAHeroAndAnotherFromTheSameShelf()
    {
        TakeQuest(SharedConstants.TutorialQuestHonorShop);
        Play("follow HonorShop", "wait 1");
        Assert.Equal((HonorPaid - HonorPrice, 5), (PlayedGame.Account.Mileage, Heroes));

        // Rows are found by price, so this is the shelf that the lesson has just bought from.
        UIHonorShopItem shelf = Stack.FindWindow<UIWinHonorShop>()!.ProductList.FindRow<UIHonorShopItem>(row => row.Spec!.Price == HonorPrice)!;
        Tap(shelf.PurchaseButton);
        Play("tap UiWinSimpleConfirmUseMileage/OK", "wait Again 30", $"expect Again/Number {HonorPrice}");
        Assert.Equal((HonorPaid - (2 * HonorPrice), 6), (PlayedGame.Account.Mileage, Heroes));
    }

    [Fact]
    public void APartyExploresAndIsBackAtOnce()
    {
        TakeQuest(SharedConstants.TutorialQuestExploration);
        Play("follow Exploration");
        Assert.Equal(ScreenType.Inn, MainUiConnector.Instance.CurrentView);
        Assert.True(Game.PlayerData.MainQuestDataManager.CheckQuestCompleted(Story.StartedQuest, Story.CurrentProgress));
    }

    /// <summary>Every request of theirs is refused at first, or answered late.</summary>
    [Theory]
    [InlineData(ServerFailureType.NoSpec)]
    [InlineData(null)]
    public void ABusyServerKeepsNobodyFromTheirEnds(ServerFailureType? refusal)
    {
        (int Quest, string Name)[] tutorials =
        [
            (SharedConstants.TutorialQuestShop, "Shop"), (SharedConstants.TutorialQuestExploration, "Exploration"),
            (SharedConstants.TutorialQuestHonorShop, "HonorShop"),
        ];
        // One game goes through all three lessons, sorted by quest number so that the account
        // moves forward through the quests.
        foreach ((int quest, string name) in tutorials.OrderBy(tutorial => tutorial.Quest))
        {
            TakeQuest(quest);
            // Set after the quest is taken, so that it strikes the lesson's requests. Null stands
            // for the late answers, here by 100 frames.
            if (refusal is { } failure) game.Proxy.RefuseOnce(failure);
            else game.Proxy.Delay(frames: 100);
            if (quest == SharedConstants.TutorialQuestShop) Play("tap UiWinStoryPlayer/Skip", "tap WinAmountOfGoodsGained/OK");
            Play("follow " + name, "wait 1");
            // A delay would otherwise go on into the next TakeQuest.
            game.Proxy.ClearRules();
        }
    }

    [Theory]
    [InlineData(SharedConstants.TutorialQuestShop, "Shop", "mercenarybroker/trade")]
    [InlineData(SharedConstants.TutorialQuestHonorShop, "HonorShop", "honorshop/tutogacha")]
    [InlineData(SharedConstants.TutorialQuestExploration, "Exploration", "exploration/finish")]
    [InlineData(SharedConstants.TutorialQuestHonorShop, "HonorShop", "honorshop/tutogacha", ServerFailureType.FatalError)]
    public void ARefusalThatLastsCostsOnlyTheLesson(
        int quest, string name, string request, ServerFailureType failure = ServerFailureType.InvalidOperation)
    {
        TakeQuest(quest);
        game.Proxy.Refuse(request, failure);
        if (quest == SharedConstants.TutorialQuestShop) Play("tap UiWinStoryPlayer/Skip", "tap WinAmountOfGoodsGained/OK");
        Play("follow " + name);
        Dismiss(ConstString.UI_FailureText);
        // Cleared before the program starts again, so that the refusal cannot touch the next
        // sign-in.
        game.Proxy.ClearRules();
        AssertItCountsAsTaught();
        if (quest == SharedConstants.TutorialQuestShop) Assert.Contains(Game.CashShopSpecManager.SpecList, CashShopHelper.CheckCanFreePurchase);
        // The party did set off and the refusal hit its return, so it is still out after the
        // restart and has to be fetched by hand.
        if (quest != SharedConstants.TutorialQuestExploration) return;

        MainViewTargetGroupController.Instance!.ChangeViewTo(ScreenType.Exploration);
        Play("wait 1", "tap Finish", "tap UiWinPopUpExplorationResult/Exit");
    }

    /// <summary>The first is taken for an outage. A request that is never answered must not bring the lesson at every start.</summary>
    [Fact]
    public void AfterATimeOutItComesAgainAndAfterAnotherNoMore()
    {
        TakeQuest(SharedConstants.TutorialQuestHonorShop);
        // The rule is not cleared, so the repeated lesson gets no answer either. The first silence
        // restarts the program, and the second just ends the lesson.
        game.Proxy.Drop("honorshop/tutogacha");
        Restarts(() => Play("follow HonorShop"));
        Play("wait Touch", "tap Start", "tap UIWinOpenContentConfirm/OK", "follow HonorShop");
        AssertItCountsAsTaught();
    }

    [Fact]
    public void APartyThatSetsOffAsTheLessonEndsIsBackAtOnce()
    {
        TakeQuest(SharedConstants.TutorialQuestExploration);
        // Holds back the answer until release is called, so that the lesson can be abandoned while
        // the party's start is still under way.
        Action release = game.Proxy.Hold("exploration/start");
        Play("follow Exploration 13");
        Game.TutorialManager.AbandonLesson("a spilt mug");
        // The menu stays hidden until the answer has come, although the lesson is over.
        Assert.False(MenuPanel.Instance!.InnMenuController.Owner.ActiveInTree);
        release();
        Play("wait 1", "tap Finish", "tap UiWinPopUpExplorationResult/Exit");
    }

    [Fact]
    public void ALessonThatEndsOverThePartysFindsLeavesItsPlaceOpen()
    {
        TakeQuest(SharedConstants.TutorialQuestExploration);
        Play("follow Exploration 25");
        Game.TutorialManager.AbandonLesson("a spilt mug");
        // The spot must be free for a new party once the finds are off the screen.
        Play("gone UiWinPopUpExplorationResult", "tap Spot 1/Explore", "wait UiWinPopUpExplorationReady");
    }

    [Fact]
    public void WhatOnlyTheClockAsksForEndsNoLesson()
    {
        TakeQuest(SharedConstants.TutorialQuestHonorShop);
        Play("follow HonorShop 7");
        game.Proxy.Refuse("/attendcheck/", ServerFailureType.InvalidOperation);
        // A day's jump makes the game ask for the daily attendance by itself. That refusal must
        // leave the lesson running, and five heroes are what it yields undisturbed.
        Play("skip 1d", "wait 5");
        game.Proxy.ClearRules();
        Play("follow HonorShop", "wait 1");
        Assert.Equal(5, Heroes);
    }

    [Fact]
    public void NobodyIsAskedToSendALostLessonsGuestAway()
    {
        TakeQuest(SharedConstants.TutorialQuestShop);
        Play("tap UiWinStoryPlayer/Skip", "tap WinAmountOfGoodsGained/OK", "follow Shop 19");
        UiWinSimpleNotification.CreateA1("It rains.");
        Play("tap UiWinSimpleNotification/OK", "wait 1");
        // An empty stack shows that the trade window went away with the lesson instead of waiting
        // for a decision.
        Assert.Equal((0, false), (Stack.Count, Game.TutorialManager.IsPlayingTutorial));
    }

    /// <summary>Between the program's end and the lesson that comes again. Nobody announces once more what the quest has brought.</summary>
    [Theory]
    [InlineData(SharedConstants.TutorialQuestShop, "Shop")]
    [InlineData(SharedConstants.TutorialQuestHonorShop, "HonorShop")]
    public void WhoeverHasSpentTheMoneyForItIsNotHeldToTheDraw(int quest, string name)
    {
        // The account is changed behind the game's back below, which would otherwise be reported
        // as a difference.
        game.AllowDrift();
        TakeQuest(quest);
        game.RestartAfter((_, player) => player.Account.gem = player.Account.mileage = 0);
        Play("tap UIWinOpenContentConfirm/OK");
        if (quest == SharedConstants.TutorialQuestShop) Play("tap UiWinStoryPlayer/Skip");
        Play("follow " + name);
        // The lesson ends in a popup, as the draw cannot be paid, and does not insist on it.
        Assert.IsAssignableFrom<UiPopUp>(Stack.Peek());
        AssertItCountsAsTaught();
    }

    private void AssertItCountsAsTaught()
    {
        Play("wait 1");
        // Checked before the restart, which loads the account afresh and would hide a difference.
        Assert.Empty(game.Differences());
        game.StartOn("device");
        EnterAgain();
        Play("wait 1");
        Assert.Equal((0, false), (Stack.Count, Game.TutorialManager.IsPlayingTutorial));
    }

    private void TakeQuest(int quest)
    {
        // The honor is granted while the account is prepared, before the quest is taken, so each
        // lesson starts from the same sum.
        JumpTo(game, quest, prepare: (_, player) => player.Account.mileage = HonorPaid);
        WordsWatch.Begin();
        OpenPub();
        Take();
        // Closes the notice of the newly opened content. For the shop quest a story and a reward
        // window still come before the lesson.
        Play("tap UIWinOpenContentConfirm/OK");
    }
}
