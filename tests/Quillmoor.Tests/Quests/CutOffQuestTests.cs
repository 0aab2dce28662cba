/*
 * Kills the game at one step after another of a main quest's beginning, end or tutorial, and
 * checks that the next start shows again what was not finished, pays nothing twice and stays quiet
 * once all has been seen. The cases enter an account, let JumpTo set the story to a quest, and act
 * in the pub. Cut then restarts on the same device without dismissing news, so the test sees what
 * comes up by itself. Some cases also leave a fight open before the cut, and that has to be
 * settled before the story speaks.
 */
using static Quillmoor.Tests.MainQuestSteps;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.QuestsTests;

/// <summary>The program is killed while a quest brings its news; the next start brings what has not been seen.</summary>
public sealed class CutOffQuestTests : IDisposable
{
    private const string News = "UIWinOpenContentConfirm";

    private readonly PlayedGame game = new(patches: true);

    public CutOffQuestTests() => game.StartOn("device");

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheEndOfAQuestComesAgainUntilItsSceneIsOver()
    {
        const int AnvilQuest = 5;
        EnterAs("new");
        JumpTo(game, AnvilQuest, isStarted: true, (_, player) => player.Account.MainQuestInfo.CurrentProgress = 1);
        OpenPub();
        Play($"tap {Board}/Collect", "wait " + News);

        Cut();
        (int, long, long) paid = Purse();
        // Each round gets one window further before the cut: news, result, closing scene. The next
        // start begins again at the news until the closing scene has been read to its end.
        Play($"tap {News}/OK", "wait " + Result);
        Cut();
        Play($"tap {News}/OK", $"tap {Result}/OK", "wait UiWinStoryPlayer");
        Cut();
        Play($"tap {News}/OK", $"tap {Result}/OK");
        List<string> closing = ReadScene();
        Assert.Equal(paid, Purse());
        Until(() => Stack.Peek() is UiWinStoryPlayer { CanSkip: true });

        Cut();
        List<string> opening = ReadScene();
        Assert.NotEqual(closing, opening);
        Play("wait 1");
        Cut();
        Assert.Equal((0, AnvilQuest + 1, false), (Stack.Count, Story.CurrQuestIndex, Story.IsHandingIn));

        static (int, long, long) Purse() => (PlayedGame.Account.AccountLevel, PlayedGame.Account.AccountExp, PlayedGame.Account.GoldCount);
    }

    /// <summary>
    /// Quest 22 begins with news, quest 25 goes straight to a scene. Either comes again after a
    /// cut, and no more once it has been closed.
    /// </summary>
    [Theory]
    [InlineData(22, true)]
    [InlineData(25, false)]
    public void TheBeginningOfAQuestComesAgain(int quest, bool hasNews)
    {
        EnterAs("mid");
        JumpTo(game, quest);
        OpenPub();
        Take();
        string first = hasNews ? News : nameof(UiWinStoryPlayer);
        Play("wait " + first);

        Cut();
        Play("wait " + first);
        if (hasNews) Play($"tap {News}/OK");
        else ReadScene();
        Play("wait 1");
        Cut();
        Assert.Equal((0, quest), (Stack.Count, Story.StartedQuest?.Id));
    }

    /// <param name="lateStep">Shortly before what is done there counts on the server: a guest or gems have been spent by the client alone.</param>
    [Theory]
    [InlineData(SharedConstants.TutorialQuestShop, TutorialNames.ShopTutorial, 26)]
    [InlineData(SharedConstants.TutorialQuestHonorShop, TutorialNames.HonorShopTutorial, 10)]
    [InlineData(SharedConstants.TutorialQuestExploration, TutorialNames.ExplorationTutorial, 21)]
    public void ItsTutorialComesAgainUntilItIsOver(int quest, string tutorial, int lateStep)
    {
        // The client opens and pays only when its news is closed.
        game.AllowDrift();
        EnterAs("new");
        JumpTo(game, quest, prepare: (_, player) => player.Account.mileage = 600);
        OpenPub();
        Take();
        Play("wait " + News);
        Cut();
        (long, long, int) before = Owned();
        // Cuts right after the news, four steps into the tutorial and at the late step. Each round
        // has to close the news again, because the restart has brought it back.
        foreach (string next in (string[])["wait 1", $"follow {tutorial} 4", $"follow {tutorial} {lateStep}"])
        {
            CloseNews();
            Play(next);
            Cut();
            Assert.Equal(before, Owned());
        }

        CloseNews();
        Play($"follow {tutorial}", "wait 1");
        Assert.True(Flag());
        // Drift was allowed on the way, but with the tutorial over client and server must agree
        // again.
        Assert.Empty(game.Differences());
        Cut();
        Assert.Equal((0, quest, true), (Stack.Count, Story.StartedQuest?.Id, Flag()));

        void CloseNews()
        {
            Play($"tap {News}/OK");
            if (quest == SharedConstants.TutorialQuestShop) Play("tap UiWinStoryPlayer/Skip");
        }

        static (long, long, int) Owned() =>
            (PlayedGame.Account.GemCount, PlayedGame.Account.Mileage, Game.PlayerData.HeroManager.AllHiredHeroes.Count);

        bool Flag() => quest switch
        {
            SharedConstants.TutorialQuestShop => PlayedGame.Account.IsShopTutoCleared,
            SharedConstants.TutorialQuestHonorShop => PlayedGame.Account.IsHonorShopTutoCleared,
            _ => PlayedGame.Account.IsExplorationTutoCleared,
        };
    }

    [Fact]
    public void AnInvitesAnswerWaitsForTheTutorialThatIsAboutToBegin()
    {
        // The client opens only when its news is closed.
        game.AllowDrift();
        EnterAs("new");
        JumpTo(game, SharedConstants.TutorialQuestHonorShop, prepare: (_, player) => player.Account.mileage = 600);
        OpenPub();
        Take();
        Play("wait " + News);
        // The link is set before the cut, so this start is the one that reads it and asks the
        // server at once. The answer is held back until the tutorial and the shop window are
        // closed.
        FirebaseInit.DeepLinkURL = "quillmoor://invite/999999";
        Cut();
        // The next start may come without the link.
        Assert.Equal(1, game.Proxy.Count("/coupon/"));
        Play($"tap {News}/OK", $"follow {TutorialNames.HonorShopTutorial}", "tap UIWinHonorShop/Close");
        Dismiss(ConstString.UI_InvalidCouponCode);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AnOpenFightIsSettledBeforeTheStoryGoesOn(bool isTakenUp)
    {
        EnterAs("mid");
        JumpTo(game, SharedConstants.TutorialQuestExploration, prepare: (_, player) => player.Account.IsExplorationTutoCleared = false);
        GoFromAFightToThePub();
        Take();
        Play("wait " + News);
        FirebaseInit.DeepLinkURL = "quillmoor://invite/999999";
        Cut();
        // Taking up the fight leads away from the inn, so the view is changed back for the news to
        // appear. Declining it takes a cancel, a confirmation and a notification.
        if (isTakenUp)
        {
            TakeUpTheFightAndLeave();
            MainViewTargetGroupController.Instance!.ChangeViewTo(ScreenType.Inn);
        }
        else
        {
            Play("tap UiWinSimpleConfirm/Cancel", "tap UiWinSimpleConfirm/OK", "tap UiWinSimpleNotification/OK");
        }

        Play($"tap {News}/OK", $"follow {TutorialNames.ExplorationTutorial}");
        Dismiss(ConstString.UI_InvalidCouponCode);
    }

    [Fact]
    public void AfterAnOpenFightALinkToThePubBringsTheEndOfAQuestFirst()
    {
        const int DailyDungeonQuest = 18;
        EnterAs("mid");
        JumpTo(game, DailyDungeonQuest, isStarted: true, (_, player) => player.Account.MainQuestInfo.CurrentProgress = 1);
        GoFromAFightToThePub();
        Play($"tap {Board}/Collect", "wait " + News);
        Cut();
        TakeUpTheFightAndLeave();
        UiWinPub.Visit();
        Play($"tap {News}/OK", $"tap {Result}/OK");
        ReadScene();
        Assert.Equal(DailyDungeonQuest + 1, Story.CurrQuestIndex);
    }

    /// <summary>The way from the fight to the pub leads past the first quiet moment in the inn.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AfterAnOpenFightNewsWaitForAGameInTheInnAndAreForgottenOnceThePlayerHasGoneOn(bool plays)
    {
        const int EvolutionQuest = 22, Slimes = 19;
        game.AllowDrift();
        EnterAs("mid");
        JumpTo(game, EvolutionQuest);
        GoFromAFightToThePub();
        Take();
        Play("wait " + News);
        // Set on the server alone, so the goal is reached by the next start, and the Collect
        // further down finds the quest done.
        game.ChangeOnServer(account => account.MainQuestInfo.CurrentProgress = 1);
        Cut();
        TakeUpTheFightAndLeave();
        UiWinPub.Visit();
        Play("wait " + Board);
        if (plays)
        {
            // The game is begun and ended directly, without accepting a commission. No window may
            // open during it, and the news follows once it has ended.
            EmergencyRequestProcedure.Begin(Game.PubRequestSpecManager.FindRequestByIndex(Slimes)!, EmergencyRequestController.QuestType.PubRequest);
            Play("wait 2");
            Assert.Equal(0, Stack.Count);
            EmergencyRequestProcedure.End();
            Play("wait " + News);
            return;
        }

        // Collecting goes straight to the result. The news tapped afterwards belongs to the next
        // quest, and nothing of the old one may come up once the pub is closed.
        Play($"tap {Board}/Collect", $"tap {Result}/OK");
        ReadScene();
        Take();
        Play($"tap {News}/OK", "tap UiWinPub/Close", "wait 2");
        Assert.Equal((0, EvolutionQuest + 1), (Stack.Count, Story.StartedQuest?.Id));
    }

    /// <summary>
    /// Changing the view to the inn leaves the run open, which is what the next start will ask
    /// about.
    /// </summary>
    private static void GoFromAFightToThePub()
    {
        StageShortcut.Enter("Cave_Easy_01", []);
        Until(() => PlayedRun.IsInBattle);
        MainViewTargetGroupController.Instance!.ChangeViewTo(ScreenType.Inn);
        OpenPub();
    }

    private static void TakeUpTheFightAndLeave()
    {
        Play("tap UiWinSimpleConfirm/OK");
        Until(() => PlayedRun.IsInBattle);
        Play("wait 1");
        // No news and no tutorial may break into the fight.
        Assert.Equal((0, false), (Stack.Count, Game.TutorialManager.IsPlayingTutorial));
        Play("key Escape", "tap UiWinSimpleConfirm/OK");
        Until(() => !PlayedRun.IsRunning);
    }

    /// <summary>
    /// Closes package offers and nothing else, because dismissing every window would swallow the
    /// news under test. Offers can come one after another, hence the loop.
    /// </summary>
    private void Cut()
    {
        game.StartOn("device");
        Play("wait Touch", "tap Start");
        Until(() => GameInitializer.IsInitialized);
        Play("wait 1");
        while (Stack.Peek() is UiWinPackageOffer offer) Play($"tap {offer.GetType().Name}/Close", "wait 1");
    }
}
