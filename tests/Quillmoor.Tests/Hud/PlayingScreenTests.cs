/*
 * Tests parts of the fighting screen whose state must outlast an interruption: the wave gauge, the
 * warning and the score digits. The first two run in a standoff with foes; the score test takes
 * its screen from the scenario dungeon view.
 */
using Hearth;
using static Quillmoor.Tests.PlayedGame;
using static Quillmoor.Tests.PlayedRun;

namespace Quillmoor.Tests.Hud;

public sealed class PlayingScreenTests : HudTest
{
    [Fact]
    public void ACutSceneRemembersWhatTheWaveGaugeShouldShow()
    {
        EnterStandoff();
        Screen.HideCommonUI();
        // The second call must not store the hidden alpha of 0 as the value to restore.
        Screen.HideCommonUI();
        Screen.ShowHeroHitEffect(Color.White);
        Step();
        Assert.Equal((0, 0), (Screen.WaveUI.Alpha, Screen.HeroHitLeft.Alpha));
        Screen.RestoreCommonUI();
        Assert.Equal(1, Screen.WaveUI.Alpha);

        Screen.HideCommonUI();
        // Closed while hidden, so restoring must now bring back 0.
        Screen.CloseWaveGauge();
        Screen.RestoreCommonUI();
        Assert.Equal(0, Screen.WaveUI.Alpha);
    }

    [Fact]
    public void OnlyItsOwnerEndsAWarningEvenBehindAnotherView()
    {
        EnterStandoff();
        Screen.ShowWarning(Foes[0]);
        Screen.ShowWarning(Foes[1]);
        // The first foe's warning is still up, so the second can't end it.
        Screen.BreakWarning(Foes[1]);
        Play("wait 0.3");
        Assert.Equal((1, 0), (Screen.Warning.Alpha, Screen.WarningBroken.Alpha));

        MainViewTargetGroupController.Instance!.ChangeViewTo(ScreenType.Inn);
        Until(() => !Screen.ActiveInTree);
        // The view is inactive, yet the alphas must switch at once, without a step.
        Screen.BreakWarning(Foes[0]);
        Assert.Equal((0, 1), (Screen.Warning.Alpha, Screen.WarningBroken.Alpha));
        Play("wait 1");
        Assert.Equal(0, Screen.WarningBroken.Alpha);
    }

    [Fact]
    public void TheScoreEndsAtItsHolderAndHidesDigitsItNoLongerNeeds()
    {
        BattleDungeonPlayingUI screen = MainViewTargetGroupController.Instance!.ScenarioDungeonView.BattleDungeonPlayingUI;
        screen.SetScore(1250);
        screen.SetScore(70);
        List<Sprite> digits = screen.ScoreHolder.FindAll<Sprite>(inactive: true).FindAll(digit => digit.Owner.Active);
        // Four digits shrink to two; leftovers would show up in this text, read from left to
        // right.
        Assert.Equal("70p", string.Concat(digits.OrderBy(digit => digit.Owner.LocalPosition.X).Select(digit => digit.SpriteName[^1])));
        Assert.InRange(digits.Max(digit => digit.Owner.LocalPosition.X + digit.Width), 0, 3);
    }
}
