using System.Numerics;
using Hearth;
using Orvane.Base.Common.Heroes;
using Orvane.Network.API.Definitions.Spec;
using Orvane.Network.API.Definitions.Types;
using static Quillmoor.Tests.PlayedGame;
using static Quillmoor.Tests.PlayedRun;

namespace Quillmoor.Tests.BattleTests;

/// <summary>The leader of a pack winds up for a blow that hits everybody.</summary>
public sealed class GreatBlowTests : HudTest
{
    [Fact]
    public void FewTapsBreakWhatTheSignNames()
    {
        HeroActor leader = AwaitBlow();
        Assert.Equal(1, Screen.Warning.Alpha);
        Play("expect PickingIndicator Cheese Rush");
        int taps = leader.CurrentSkillSpec!.PickingCountToCancel;
        Play($"expect PickingIndicator Tap! {taps}");
        TapTheSign();
        Play($"expect PickingIndicator Tap! {taps - 1}");
        for (int tap = 1; tap < taps; tap++) Tap(leader.actionControl.boxConnector.PickingBoxes[0].Owner);
        Play("gone PickingIndicator");
        Assert.Equal(1, Screen.WarningBroken.Alpha);
        Play("expect \"Warning broken\" Broken!");
        Until(() => leader.Is(UnusualCondition.Stun));
        LoseTheFight();
        Play("gone Lesson");
    }

    [Fact]
    public void TheSignIsAboutTheBlowThatHasBegun()
    {
        HeroActor boss = AwaitBlow("Cave_Easy_10");
        Play("expect PickingIndicator Cheese Rage", $"expect PickingIndicator Tap! {boss.CurrentSkillSpec!.PickingCountToCancel}");
        HeroProcedure.ModifyCurrentHP(boss.HeroData, (int)boss.HeroData.Parameters.MaxHP(heroOnly: false) / 2);
        Until(() => boss.CurrentSkillSpec.SkillName == "SecondHelping" && FingerKickProcedure.AsksForFinger(boss));
        Play("expect PickingIndicator Second Helping");
        for (int tap = boss.CurrentSkillSpec.PickingCountToCancel; tap > 0; tap--)
        {
            Play($"expect PickingIndicator Tap! {tap}");
            boss.Pick();
            Step();
        }

        Until(() => boss.Is(UnusualCondition.Stun));
        Assert.Empty(boss.buffControl.BuffList);
    }

    [Fact]
    public void TheWarningStandsUntilItLandsOnEverybodyInLargeNumbers()
    {
        AwaitBlow();
        DamageNum[] numbers = [];
        Until(() =>
        {
            numbers = [.. Dungeon.AllFriendList.SelectMany(friend => friend.HeroData.DamageTexts.OfType<DamageNum>())];
            Assert.True(numbers.Length > 0 || Screen.Warning.Alpha == 1);
            return numbers.Length > 0;
        });
        Play("expect Warning Cheese Rush");
        Assert.True(numbers.Length > 1);
        Assert.All(numbers, number => Assert.Equal(DamageNum.CriticalSize, number.Size));
    }

    [Fact]
    public void AButtonCallsForAStunThatBreaksItToo()
    {
        HeroActor leader = AwaitBlow();
        foreach (string hero in new[] { "Tansy_01", "Pip_01" }) FillMana(ButtonOf(hero));
        Until(() => ButtonOf("Pip_01").Call.Active);
        Assert.False(ButtonOf("Tansy_01").Call.Active);
        Tap(ButtonOf("Pip_01").ButtonWidget.Owner);
        Assert.False(ButtonOf("Pip_01").Call.Active);
        Until(() => leader.Is(UnusualCondition.Stun));
        Assert.Equal((0, 1), (Screen.Warning.Alpha, Screen.WarningBroken.Alpha));
        Play("expect \"Warning broken\" Stunned by Pip!");
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhoeverIsOnGuardWaitsForAHastyFinger(bool isHasty)
    {
        HeroActor snail = AwaitBlow("Cave_Easy_07");
        Play("expect PickingIndicator Hands off!");
        TapTheSign();
        Touch.Press(PlaceOfSign());
        Play("wait 0.6");
        Touch.Release(Touch.Position);
        Play("wait 0.1");
        Assert.True(FingerKickProcedure.IsOnGuard(snail));
        if (isHasty)
        {
            TapTheSign();
            Play("expect Warning Too early!");
            Until(() => Screen.HeroHitLeft.Alpha > 0);
            Play("wait 0.3", "expect Warning Too early!");
            Assert.Equal(1, Screen.Warning.Alpha);
            return;
        }

        Until(() => FingerKickProcedure.AsksForFinger(snail));
        Play($"expect PickingIndicator Tap! {snail.CurrentSkillSpec!.PickingCountToCancel}");
        while (FingerKickProcedure.AsksForFinger(snail)) TapTheSign();
        Until(() => snail.Is(UnusualCondition.Stun));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AFirmFingerHoldsWhomTapsDoNotStop(bool isFirm)
    {
        HeroActor moth = AwaitBlow("Cave_Easy_14");
        Play($"expect PickingIndicator Hold down! {moth.CurrentSkillSpec!.PickingCountToCancel}");
        if (isFirm) Touch.Press(PlaceOfSign());
        while (FingerKickProcedure.AsksToBeHeld(moth))
        {
            if (isFirm) Step();
            else TapTheSign();
        }

        Touch.Release(Touch.Position);
        Until(() => !moth.actorState.IsAttacking);
        Assert.Equal(isFirm, moth.Is(UnusualCondition.Stun));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ItEndsWithWhoeverWindsUp(bool isSwept)
    {
        HeroActor leader = AwaitBlow();
        if (isSwept) Dungeon.OnBossEnemyDied();
        else Slay(leader);
        for (float elapsed = 0; elapsed < 1; elapsed += GameTime.Step)
        {
            Assert.Equal(0, Screen.WarningBroken.Alpha);
            Step();
        }

        Assert.Equal(0, Screen.Warning.Alpha);
    }

    [Theory]
    [InlineData("Cave_Easy_01", "Cheese Rush: 6 quick taps on Head Rat, or a stun, would have stopped it!")]
    [InlineData("DailyWednesday_Easy", "Wing Storm: only tap Head Bat once the sign says Tap!, or use a stun.")]
    public void ADefeatSaysWhatWouldHaveBrokenIt(string stage, string lesson)
    {
        HeroActor leader = AwaitBlow(stage);
        Until(() => !leader.actorState.IsAttacking);
        LoseTheFight();
        Play($"expect Lesson {lesson}");
    }

    [Fact]
    public void ABlowThatOnlyHelpsItsOwnerTeachesNothing()
    {
        HeroActor boss = AwaitBlow("Cave_Easy_10");
        Until(() => !boss.actorState.IsAttacking);
        HeroProcedure.ModifyCurrentHP(boss.HeroData, (int)boss.HeroData.Parameters.MaxHP(heroOnly: false) / 2);
        Until(() => boss.CurrentSkillSpec!.SkillName == "SecondHelping" && boss.buffControl.BuffList.Count > 0);
        LoseTheFight();
        Assert.Contains("Cheese Rage", ((RebirthPlayingUI)Screen).LessonLabel.Text, StringComparison.Ordinal);
    }

    [Fact]
    public void ABlowThatHitsNobodyTeachesNothing()
    {
        HeroActor king = AwaitBlow("Cave_Easy_05");
        Dungeon.AllFriendList.ForEach(friend => friend.moveControl.SetPosition(king.Position - Vector3.UnitZ * 9));
        Until(() => !king.actorState.IsAttacking);
        LoseTheFight();
        Play("gone Lesson");
    }

    [Fact]
    public void SlowFingersCanBreakEachOfThem()
    {
        const float reactionSeconds = .8f, tapsPerSecond = 3;
        SkillSpecManager skills = GameInstance.Instance.SkillSpec;
        SkillSpec[] blows = [.. skills.SkillNames.Select(name => skills.FindByNameAndLevel(name, 1)!)
            .Where(skill => skill.UsePickingCancel)];
        Assert.NotEmpty(blows);
        Assert.All(blows, blow =>
        {
            float seconds = blow.UsePickingHold
                ? blow.PickingCountToCancel * HeroActorStateAttackWithWarmUp.HoldSeconds
                : (blow.PickingCountToCancel - 1) / tapsPerSecond;
            Assert.InRange(reactionSeconds + seconds, 0, blow.PickingWaitDuration - blow.PickingGuardDuration);
        });
    }

    private static Vector2 PlaceOfSign() =>
        Scene.Find<FingerKickNotiPositionControl>()!.Shown.Middle - UiProcedure.UserTouchPositionToTexturePosition(default);

    private static void TapTheSign()
    {
        Vector2 sign = PlaceOfSign();
        Touch.Press(sign);
        Touch.Release(sign);
        Step();
    }

    private static void LoseTheFight()
    {
        Dungeon.AllFriendList.FindAll(friend => friend.AmIAlive).ForEach(Slay);
        Play("wait FailedPanel");
    }

    /// <summary>Nobody else is left, and the party looks on.</summary>
    private HeroActor AwaitBlow(string stage = "Cave_Easy_01")
    {
        EnterStandoff(stage);
        HeroActor? leader = null;
        Until(() =>
        {
            Dungeon.AllFriendList.ForEach(friend => friend.HeroData.StopTactics());
            Foes.FindAll(foe => !foe.HeroData.HeroSpec.IsBoss).ForEach(Slay);
            leader = Foes.Find(foe => foe.actorState is HeroActorStateAttackWithWarmUp { IsWarmUpStarted: true });
            return leader is not null;
        });
        return leader!;
    }
}
