/*
 * Plays the tutorials that lead a new account to its first quest, and breaks them off at awkward
 * moments. BeginWith writes the name and the current tutorial into the server's account and enters
 * the game, and Play then follows the arrows. Restart starts the program again on the same device,
 * so progress has to come from what the server and the device have kept. Tests that set rules on
 * game.Proxy clear them before the part that is meant to succeed.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.TutorialTests;

/// <summary>A new innkeeper does only what the game points at, from the wizard's visit to the first quest.</summary>
public sealed class FirstEveningTests : IDisposable
{
    private readonly PlayedGame game = new();

    public FirstEveningTests() => game.StartOn("device");

    private static string Running => Game.TutorialManager.CurrentTutorialName;

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheWizardAsksForANameOnce()
    {
        // The empty name is what makes the wizard ask. BeginWith gives one by default, which skips
        // the question elsewhere.
        BeginWith("Tutorial2", name: "");
        Play("follow Tutorial2 5");
        Assert.Equal(("Mira", "Mira"), (PlayedGame.Account.UserName, MainTopPanel.Instance.AccountNameLabel.Text));
        Restart();
        Play("follow Tutorial2");
        // The restart repeats the tutorial, but the name is known by then, so both rounds together
        // send one renaming request.
        Assert.Equal(("Tutorial3", 1), (Running, game.Proxy.Count("changeusername")));
    }

    [Fact]
    public void NobodyHasToWaitUntilTheWizardIsGone()
    {
        BeginWith("Tutorial2");
        Play("follow Tutorial2 5", "tap ClickShield");
        // One tap on the shield moves from step 5 to step 6 without waiting for the scene to play
        // out.
        Assert.Equal(6, Game.TutorialManager.CurrentStep);
        Play("follow Tutorial2");
        Assert.Equal("Tutorial3", Running);
    }

    [Fact]
    public void TheFirstStageIsWonAndTheFirstQuestTaken()
    {
        BeginWith("Tutorial3");

        // Any of the four heroes may be tapped, not only the one with the arrow.
        Play("follow Tutorial3 12", "tap Converters/StandardIcon", "tap Converters/StandardIcon", "follow Tutorial3 17");
        Assert.Equal("0", Window<UIWinPopUpDungeonPartySelection>().StaminaCost!.CostValue.Text);
        Play("follow Tutorial3 20");
        WordsWatch.AssertLeavesInSight<AutoSkillMark>();
        Play("follow Tutorial3");
        Assert.Equal(4, Assert.Single(Game.PlayerData.FormationDataManager.Parties).Heroes.Count);
        Play("follow Tutorial4");
        Assert.Equal(1, Game.PlayerData.MainQuestDataManager.StartedQuest!.Id);
        // After the quest's scene the player is free again: the gem button opens its window, which
        // it does not do during the first fights.
        Play("tap UiWinStoryPlayer/Skip", "wait 1", "dismiss greetings", "tap UiWinPub/Close", "tap Gems/More", "wait UiWinSimpleSelection");
    }

    /// <summary>The program ends before the tutorial's last answer, in the quest's scene, and after it.</summary>
    [Fact]
    public void TheFirstQuestsSceneComesAgainUntilItIsSeen()
    {
        BeginWith("Tutorial4");
        game.Proxy.Drop("finishpubtuto");
        Play("follow Tutorial4 16");
        // Waits for the quest itself, since the tutorial's closing request gets no answer and
        // cannot be waited for.
        Until(() => Game.PlayerData.MainQuestDataManager.StartedQuest is not null);
        game.Proxy.ClearRules();
        Restart();
        Play("follow Tutorial4", "wait UiWinStoryPlayer");
        Restart();
        Play("tap UiWinStoryPlayer/Skip", "wait 1");
        Assert.Equal(0, Stack.Count);
        Restart();
        Play("wait 1");
        Assert.Equal(0, Stack.Count);
        // The tutorial was played twice, yet its piece of equipment was handed out once.
        Assert.Single(Game.PlayerData.InventoryData.EquipItemList);
    }

    /// <summary>Also after a short break in the connection: the next start may come without the link.</summary>
    [Fact]
    public void AnInvitesGiftComesDuringATutorialWithoutAWord()
    {
        BeginWith("Tutorial4");
        const string code = "424242";
        // Adds a second player who owns the code, since an invitation needs somebody who sent it.
        game.OnServer((realm, _) => realm.Players.InvitationCodes.Set(realm.Players.Add(realm.NewId(), "a friend").UserId, code));
        FirebaseInit.DeepLinkURL = InviteLink.For(code);
        // The first try to redeem the code gets no answer. After ClearRules the gift must still
        // arrive without another restart.
        game.Proxy.Drop("/coupon/");
        Restart();
        Play("wait .5");
        game.Proxy.ClearRules();
        Play("follow Tutorial4 3");
        Assert.Contains(Game.PlayerData.MailBox.MailList, mail => mail.MailType == SharedConstants.MailType_CouponRewardGem);
        Play("follow Tutorial4");
    }

    [Fact]
    public void ARefusedInviteIsAnsweredWhenTheLastTutorialIsOver()
    {
        // Nobody on this server owns the code, so it is refused. The message has to wait until the
        // tutorial, the story and the pub window are done with.
        FirebaseInit.DeepLinkURL = "quillmoor://invite/999999";
        BeginWith("Tutorial4");
        Play("follow Tutorial4");
        Play("tap UiWinStoryPlayer/Skip", "wait 1", "dismiss greetings", "tap UiWinPub/Close");
        Dismiss(ConstString.UI_InvalidCouponCode);
    }

    [Theory]
    [InlineData("Tutorial1")]
    [InlineData("Tutorial3")]
    public void AnEndedSessionIsToldAndAnsweredInATutorial(string tutorial)
    {
        // Has to come before the session is ended, because the reason given there is logged as an
        // error.
        game.AllowErrors("a spilt mug");
        BeginWith(tutorial);
        NetworkAPIHelper.ExitSystemByInconsistency("a spilt mug");
        Restarts(() => Dismiss(ConstString.UI_ErrorMsgDefault));
    }

    [Fact]
    public void WhoeverLosesTheFirstFightIsLedToItAgain()
    {
        BeginWith("Tutorial3");
        Play("follow Tutorial3 20", "tap UiWinStoryPlayer/Skip");
        Until(() => PlayedRun.IsInBattle);
        // FindAll makes a list of its own, so slaying may change AllFriendList while ForEach runs.
        PlayedRun.Dungeon.AllFriendList.FindAll(friend => friend.AmIAlive).ForEach(PlayedRun.Slay);
        Play("tap ReturnToInnButton", "follow Tutorial3");
        Assert.Equal("Tutorial4", Running);
    }

    [Theory]
    [InlineData(TutorialNames.IntroTutorial, 13)]
    [InlineData(TutorialNames.ScenarioDungeonTutorial, 20)]
    public void NothingLeadsToTheShopOutOfTheFirstFights(string tutorial, int step)
    {
        BeginWith(tutorial);
        Play($"follow {tutorial} {step}");
        while (Stack.Count > 0) Play("tap UiWinStoryPlayer/Skip", "wait 1");
        // With the stories skipped, the stack is empty. It must stay so after the tap, as no shop
        // may open here.
        Play("tap Gems/More", "wait 1");
        Assert.Equal(0, Stack.Count);
    }

    /// <summary>Among other places in the fight, and between the quest and the reward.</summary>
    [Fact]
    public void WhoeverStartsTheProgramAnewBeginsTheTutorialAnewAndIsPaidOnce()
    {
        BeginWith("Tutorial3");
        // Three restarts at different steps. Each one sends the player back to the start of
        // Tutorial3, so the next "follow" counts from there.
        foreach (int step in (int[])[12, 20, 27])
        {
            Play($"follow Tutorial3 {step}");
            Restart();
        }

        // The second stage is left for the first quest.
        Play("follow Tutorial3");
        game.ChangeOnServer(account => Assert.Single(account.ClearedScenarioDungeonStageNames));
        Play("follow Tutorial4 16");
        Restart();
        // The restart may find the tutorial already finished, and then Running is empty and there
        // is nothing to follow.
        if (Running.Length > 0) Play("follow Tutorial4");
        Assert.Single(Game.PlayerData.InventoryData.EquipItemList);
    }

    [Theory]
    [InlineData("Tutorial2", "finishportaltuto", ServerFailureType.AlreadyCleared)]
    [InlineData("Tutorial3", "scenariodungeon/enter", ServerFailureType.InvalidOperation)]
    [InlineData("Tutorial4", "mainquest/start", ServerFailureType.TimeOut)]
    [InlineData("Tutorial4", "finishpubtuto", ServerFailureType.AlreadyCleared)]
    public void ARefusedRequestLeadsToANewStart(string tutorial, string request, ServerFailureType failure)
    {
        // The failure's name turns up in the error log, which would fail the test if it were not
        // announced.
        game.AllowErrors(failure.ToString());
        BeginWith(tutorial);
        game.Proxy.Refuse(request, failure);
        // The refusal itself makes the program start anew, so SignInAgain is enough below and
        // Restart is not needed.
        Restarts(() => Play("follow " + tutorial));
        game.Proxy.ClearRules();
        SignInAgain();
        Play("follow " + tutorial);
        // Holds for AlreadyCleared too: the account must move on and not be caught in the same
        // tutorial.
        Assert.NotEqual(tutorial, Running);
    }

    /// <summary>Every request of the evening is refused at first, or answered late.</summary>
    [Theory]
    [InlineData(ServerFailureType.NoSpec)]
    [InlineData(null)]
    public void ABusyServerKeepsNobodyFromTheFirstQuest(ServerFailureType? refusal)
    {
        // Without a name the evening includes the renaming request, so that one is refused or
        // delayed as well.
        BeginWith("Tutorial2", name: "");
        if (refusal is { } failure) game.Proxy.RefuseOnce(failure);
        else game.Proxy.Delay(frames: 100);
        Play("follow Tutorial2", "follow Tutorial3", "follow Tutorial4");
        Assert.Equal(1, Game.PlayerData.MainQuestDataManager.StartedQuest!.Id);
    }

    private static void SignInAgain()
    {
        Play("wait Touch", "tap Start");
        // Start returns before the game is loaded, and tests read Game data straight after this.
        Until(() => GameInitializer.IsInitialized);
    }

    private void Restart()
    {
        game.StartOn("device");
        SignInAgain();
    }

    private void BeginWith(string tutorial, string name = "Mira")
    {
        // Name and tutorial are set on the server before the client loads the account, so the game
        // opens in the wanted tutorial.
        game.EnterAs(AccountPreset.New, (realm, player) =>
        {
            realm.Players.Rename(player, name);
            player.Account.CurrentTutorialName = tutorial;
        });
        WordsWatch.Begin();
    }
}
