/*
 * Plays the opening fight of a guest in several ways: by blind taps, by doing what the pointer
 * asks, with a broken blow, with a refused finish and with restarts. The constructor leaves the
 * game at the moment the intro tutorial runs, and the tests go on from there with Play commands
 * and Until waits. The blind taps hang on the frame event of the loop, so they must be taken off
 * again before the game is disposed of.
 */
using Quillmoor.Tests.Balance;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.TutorialTests;

public sealed class OpeningFightTests : IDisposable
{
    private readonly PlayedGame game = new(firstTutorial: TutorialNames.IntroTutorial);
    /// <summary>
    /// The fixed seed gives the same row of taps on each run, so a failure can be repeated.
    /// </summary>
    private readonly Random chance = new(1);

    public OpeningFightTests()
    {
        game.StartOn("device");
        SignInAsGuest();
        Until(() => Tutorials.IsPlayingTutorial);
    }

    private static TutorialManager Tutorials => Game.TutorialManager;

    public void Dispose()
    {
        // A test that fails between adding and removing the taps would leave them on the loop.
        // Removing a handler that isn't there does nothing, so this suits the other tests too.
        Loop.FrameBegins -= TapSomewhere;
        game.Dispose();
    }

    [Fact]
    public void WhoeverTapsEverywhereComesThroughAndLeavesNothingBehind()
    {
        Loop.FrameBegins += TapSomewhere;
        Until(() => Tutorials.CurrentTutorialName != TutorialNames.IntroTutorial);
        // The taps end as soon as the tutorial's name changes, so that none of them opens
        // something in the inn while the view is awaited.
        Loop.FrameBegins -= TapSomewhere;
        Until(() => MainUiConnector.Instance.CurrentView == ScreenType.Inn);
        Assert.Equal((1f, false), (GameTime.Scale, Tutorials.IsPlayingIntroBattleTutorial));
        Assert.DoesNotContain(Game.PlayerData.HeroManager.HeroIdMap.Values, hero => hero.HeroSpec.UniqueName == "54_Alice_01");
        Assert.Equal(0, game.Proxy.Count("dungeon"));
        game.ChangeOnServer(account => Assert.Equal(TutorialNames.PortalTutorial, account.CurrentTutorialName));
    }

    [Fact]
    public void ItIsPlayedByDoingOnlyWhatTheGamePointsAtAndLeavesNoGuestInTheInn()
    {
        Play("follow Tutorial1");
        Assert.Empty(Game.InnCitizenCountManager.InnWanderingCitizens.Concat(Game.InnHeroCountManager.InnWanderingHeroes));
    }

    [Fact]
    public void TheWordsOnTheFirstSkillLeaveItInSight()
    {
        Play("follow Tutorial1 9");
        WordsWatch.AssertLeavesInSight<ModuleDungeonHeroSkillButton>();
    }

    [Fact]
    public void TheFirstGreatBlowCanBeBroken()
    {
        const int blow = 13;
        Play($"follow Tutorial1 {blow}");
        SlowFinger finger = new();
        Until(() =>
        {
            finger.Act(Game.ScenarioDungeonController);
            return Tutorials.CurrentStep > blow;
        });
        // The step has passed, yet the boss's special skill was not carried out: that is how a
        // broken blow is told from one that landed.
        Assert.False(Tutorials.IsIntroBattleBossSpecialSkillProcessed);
        Play("follow Tutorial1");
    }

    [Fact]
    public void TheWizardsBlowLeavesNoFoeAtTheEdgeOfThePicture()
    {
        // A foe may end up at most this much further out than it stood: one that was 2 from the
        // middle may be at 2.5, but not at 2.6.
        const float cell = .5f;
        const int blow = 17;
        Play($"follow Tutorial1 {blow}");
        // Distances are taken before the blow and kept by actor, so that each foe is compared with
        // itself afterwards.
        Dictionary<HeroActor, float> before = Game.ScenarioDungeonController.AllEnemyList.ToDictionary(foe => foe, FromTheMiddle);
        Until(() => Tutorials.CurrentStep > blow);
        Assert.All(before, foe => Assert.InRange(FromTheMiddle(foe.Key), 0, foe.Value + cell));

        static float FromTheMiddle(HeroActor foe) => MathF.Abs(foe.Position.X - foe.Grid!.Owner.Position.X);
    }

    [Fact]
    public void ARefusedEndGivesTheInnBackAndTheFightAgainAtTheNextStart()
    {
        // The refusal is set before the fight is played, as the finish is sent at its end. The
        // notice must then close, the inn must answer to taps, and the next start must bring the
        // same tutorial back.
        game.Proxy.Refuse("tutorial/finish", ServerFailureType.AlreadyCleared);
        Play("follow Tutorial1", "tap UiWinSimpleNotification/OK", "wait 1", "tap InnMenu/Mail", "tap UiWinMailBox/Close");
        Assert.False(Game.ScenarioDungeonController.UseFakeClearForTutorial);
        game.StartOn("device");
        Play("wait Touch", "tap Start");
        Until(() => Tutorials.CurrentTutorialName == TutorialNames.IntroTutorial);
    }

    [Fact]
    public void ItBeginsAnewAfterARestartAnywhere()
    {
        const string skip = "tap UiWinStoryPlayer/Skip";
        // The moments run one after another on the same game. Each ends in a restart that must
        // lead back to the beginning, which is why every list counts its skips from the first
        // scene.
        string[][] moments =
        [
            ["wait 2"],
            [skip, "wait WinPopUp2C1"],
            [skip, "wait SkillBar 20", "wait 1"],
            [skip, skip, skip, "wait 3"],
        ];
        foreach (string[] moment in moments)
        {
            Play(moment);
            game.StartOn("device");
            Play("wait Touch", "tap Start");
            Until(() => Tutorials.IsPlayingTutorial);
            Assert.Equal(TutorialNames.IntroTutorial, Tutorials.CurrentTutorialName);
        }
    }

    private void TapSomewhere()
    {
        // The upper bounds are exclusive, so x runs from -360 to 359 and y from -640 to 639.
        Vector2 place = new(chance.Next(-360, 360), chance.Next(-640, 640));
        Touch.Press(place);
        Touch.Release(place);
    }
}
