/*
 * Drives the playing screen directly and reads the transparency of its parts: the wave gauge, the
 * warning before a great blow, health gauges and the score. Most tests use a standoff, so that no
 * foe raises or ends a warning by itself. Warnings are tied to the actor who began them, which is
 * why the tests pass particular foes to ShowWarning, BreakWarning and HideWarning; pairs of alphas
 * then tell the warning from its broken form.
 */
using static Quillmoor.Tests.PlayedGame;
using static Quillmoor.Tests.PlayedRun;

namespace Quillmoor.Tests.BattleTests;

public sealed class PlayingScreenTests : HudTest
{
    [Fact]
    public void ACutSceneRemembersWhatTheWaveGaugeShouldShow()
    {
        EnterStandoff();
        Screen.HideCommonUI();
        // The second call must not take the hidden gauge for the state to restore, or the alpha
        // would come back as 0 and not 1.
        Screen.HideCommonUI();
        Screen.ShowHeroHitEffect(Color.White);
        Step();
        Assert.Equal((0, 0), (Screen.WaveUI.Alpha, Screen.HeroHitLeft.Alpha));
        Screen.RestoreCommonUI();
        Assert.Equal(1, Screen.WaveUI.Alpha);

        Screen.HideCommonUI();
        // Closing the gauge while it is hidden must change what is remembered, so that restoring
        // leaves it at 0.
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
        // The first foe's warning is still on, so the second foe's break must leave it as it is.
        Screen.BreakWarning(Foes[1]);
        Play("wait 0.3");
        Assert.Equal((1, 0), (Screen.Warning.Alpha, Screen.WarningBroken.Alpha));

        MainViewTargetGroupController.Instance!.ChangeViewTo(ScreenType.Inn);
        // The break has to work while the screen is out of the tree, where it might not be
        // updated.
        Until(() => !Screen.ActiveInTree);
        Screen.BreakWarning(Foes[0]);
        Assert.Equal((0, 1), (Screen.Warning.Alpha, Screen.WarningBroken.Alpha));
        Play("wait 1");
        Assert.Equal(0, Screen.WarningBroken.Alpha);
    }

    [Fact]
    public void TheWarningGoesOnForWhoeverBeganMeanwhile()
    {
        EnterStandoff();
        Screen.ShowWarning(Foes[0]);
        Screen.ShowWarning(Foes[1]);
        Screen.BreakWarning(Foes[0]);
        Play("wait 1");
        // With one owner gone and one left, the warning stays whole and shows no sign of breaking.
        Assert.Equal((1, 0), (Screen.Warning.Alpha, Screen.WarningBroken.Alpha));
        Screen.HideWarning(Foes[1]);
        Play("wait 1");
        Assert.Equal((0, 0), (Screen.Warning.Alpha, Screen.WarningBroken.Alpha));
    }

    [Fact]
    public void AWarningDiesWithItsOwner()
    {
        EnterStandoff();
        Screen.ShowWarning(Foes[0]);
        // Waits for the full warning, so that the later 0 is a change and not the starting state.
        Until(() => Screen.Warning.Alpha == 1);
        Slay(Foes[0]);
        Play("wait 0.3");
        Assert.Equal(0, Screen.Warning.Alpha);
    }

    [Fact]
    public void AGreatBlowKeepsItsWarningFromTheBossesArrivalUntilThePlayerBreaksIt()
    {
        Run.Enter("Woods_Easy_05");
        Until(() =>
        {
            // Clears the lesser foes at each poll, so that the waves pass quickly until a boss
            // stands among them.
            Foes.FindAll(foe => !foe.HeroData.HeroSpec.IsBoss).ForEach(Slay);
            return Foes.Exists(foe => foe.HeroData.HeroSpec.IsBoss);
        });
        HeroActor boss = Foes.Find(foe => foe.HeroData.HeroSpec.IsBoss)!;
        // From here the boss does only what the test orders.
        Dungeon.LevelData.StopTacticsOfAllActors();
        Until(() => Screen.Warning.Alpha == 1);
        SkillSpec blow = boss.HeroData.HeroSkill.ActiveSkills.First(skill => skill is { UsePickingCancel: true })!;
        boss.actionControl.UseSkill(blow);
        Play("wait 0.3");
        // Keeps the lowest alpha of 120 steps, so a flicker of a single frame shows; starting at
        // 1, it stays 1 only if the warning never faded.
        float faintest = 1;
        for (int frame = 0; frame < 120; frame++)
        {
            Step();
            faintest = Math.Min(faintest, Screen.Warning.Alpha);
        }

        Assert.Equal((1, HeroActorStateType.AttackWithWarmUp), (faintest, boss.actorState.type));
        while (boss.PickingCount < blow.PickingCountToCancel) boss.Pick();
        // The loop above has reached the number of picks that cancels this blow, so the boss must
        // leave its attack.
        Until(() => !boss.actorState.IsAttacking);
        Assert.Equal((0, 1), (Screen.Warning.Alpha, Screen.WarningBroken.Alpha));
        Play("wait 1");
        Assert.Equal((0, 0), (Screen.Warning.Alpha, Screen.WarningBroken.Alpha));
    }

    [Fact]
    public void GaugesOverOneSpotMakeWayForEachOther()
    {
        EnterStandoff("Cave_Hard_45");
        // Foes of one kind have gauges of the same size, which the comparison of a single width
        // and height below relies on.
        List<HeroActor> twins = Foes.FindAll(foe => foe.HeroData.HeroSpec == Foes[0].HeroData.HeroSpec);
        twins[1].moveControl.SetPosition(twins[0].Position + Vector3.UnitX * .05f);
        Play("wait 0.2");
        List<Sprite> bars = twins.ConvertAll(twin => twin.CombatHeadEvent.HPGaugeManager.HPGauge!.Background);
        // Two equal bars are clear of each other if they differ by a whole width or a whole
        // height. Bars 20 wide and 4 high pass at an offset of (3, 5) and fail at (3, 3).
        Vector3 apart = Vector3.Abs(bars[0].Owner.Parent!.LocalPosition - bars[1].Owner.Parent!.LocalPosition);
        Assert.True(apart.X >= bars[0].Width || apart.Y >= bars[0].Height, apart.ToString());
    }

    [Fact]
    public void TheScoreEndsAtItsHolderAndHidesDigitsItNoLongerNeeds()
    {
        BattleDungeonPlayingUI screen = MainViewTargetGroupController.Instance!.ScenarioDungeonView.BattleDungeonPlayingUI;
        screen.SetScore(1250);
        // A shorter score after a longer one leaves digit sprites over, which must be switched
        // off.
        screen.SetScore(70);
        List<Sprite> digits = screen.ScoreHolder.FindAll<Sprite>(inactive: true).FindAll(digit => digit.Owner.Active);
        // Sorted by position, because the order in which sprites are found need not be the order
        // in which they are read.
        Assert.Equal("70p", string.Concat(digits.OrderBy(digit => digit.Owner.LocalPosition.X).Select(digit => digit.SpriteName[^1])));
        // The right edge of the last sprite is its position plus its width, and may lie at most 3
        // past the origin.
        Assert.InRange(digits.Max(digit => digit.Owner.LocalPosition.X + digit.Width), 0, 3);
    }

    private static string WordsOf(Widget ribbon) => ribbon.Owner.Find<Label>()!.Text;
}
