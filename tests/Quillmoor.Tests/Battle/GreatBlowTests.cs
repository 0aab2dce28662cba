/*
 * Plays great blows in real stages and checks the warning, the tap sign, the ways to break the
 * blow and the lesson shown after a defeat. AwaitBlow brings a test to the point where a boss has
 * begun its warm-up and the party has stopped fighting. From there a test taps, stuns, slays or
 * simply waits, and reads the result from the screen. The lesson is read after LoseTheFight, since
 * it belongs to the defeat panel.
 */
using Quillmoor.Tests.Balance;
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
        // The first tap hits the sign and the others the monster itself, and both must count. With
        // 6 taps needed the sign then says 5, and the loop makes those five.
        TapTheSign();
        Play($"expect PickingIndicator Tap! {taps - 1}");
        for (int tap = 1; tap < taps; tap++) Tap(leader.actionControl.boxConnector.PickingBoxes[0].Owner);
        Play("gone PickingIndicator");
        Assert.Equal(1, Screen.WarningBroken.Alpha);
        Play("expect \"Warning broken\" Broken!");
        Until(() => leader.Is(UnusualCondition.Stun));
        // A blow that was broken has nothing to teach, so the defeat shows no lesson.
        LoseTheFight();
        Play("gone Lesson");
    }

    [Fact]
    public void TheSignIsAboutTheBlowThatHasBegun()
    {
        HeroActor boss = AwaitBlow("Cave_Easy_10");
        Play("expect PickingIndicator Cheese Rage", $"expect PickingIndicator Tap! {boss.CurrentSkillSpec!.PickingCountToCancel}");
        // Half its health makes the boss turn to its other skill, and the sign must then change
        // its name and its count.
        HeroProcedure.ModifyCurrentHP(boss.HeroData, (int)boss.HeroData.Parameters.MaxHP(heroOnly: false) / 2);
        Until(() => boss.CurrentSkillSpec.SkillName == "SecondHelping" && SlowFinger.IsAsking(boss));
        Play("expect PickingIndicator Second Helping");
        // The sign is read before each pick, so it has to count down from the full number to 1.
        for (int tap = boss.CurrentSkillSpec.PickingCountToCancel; tap > 0; tap--)
        {
            Play($"expect PickingIndicator Tap! {tap}");
            boss.Pick();
            Step();
        }

        Until(() => boss.Is(UnusualCondition.Stun));
        // The blow would have strengthened its owner, so once it is stopped no buff may be left on
        // the boss.
        Assert.Empty(boss.buffControl.BuffList);
    }

    [Fact]
    public void TheWarningStandsUntilItLandsOnEverybody()
    {
        AwaitBlow();
        // Until a first friend shows a damage number the warning must stay at full alpha. The wait
        // ends when a second is struck, which shows that the blow hits more than one.
        Until(() =>
        {
            int struck = Dungeon.AllFriendList.Count(static friend => friend.HeroData.DamageTexts.Exists(static text => text is DamageNum));
            Assert.True(struck > 0 || Screen.Warning.Alpha == 1);
            return struck > 1;
        });
        Play("expect Warning Cheese Rush");
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(0, false)]
    public void AStunBreaksItByItsOwnChance(float chance, bool breaks)
    {
        HeroActor leader = AwaitBlow(), archer = ButtonOf("Pip_01").TargetHero!.Actor!;
        BuffSpec stun = Game.BuffSpecManager.Find("Stunned")!;
        // A chance of 1 must stun the leader and end the attack; a chance of 0 must leave both as
        // they were.
        archer.buffControl.TargetBuff(leader, new() { TargetBuffSpec = stun, TargetBuffChance = chance });
        Assert.Equal((breaks, !breaks), (leader.Is(UnusualCondition.Stun), leader.actorState.IsAttacking));
        if (breaks) Play("expect \"Warning broken\" Stunned by Pip!");
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ItEndsWithWhoeverWindsUp(bool isSwept)
    {
        HeroActor leader = AwaitBlow();
        // The boss goes either through the dungeon's own handling of a dead boss or by being
        // slain, and neither may be announced as a broken blow.
        if (isSwept) Dungeon.OnBossEnemyDied();
        else Slay(leader);
        // Checked in each frame for a whole second, because a brief flash of the message would be
        // missed by a single look at the end.
        for (float elapsed = 0; elapsed < 1; elapsed += GameTime.Step)
        {
            Assert.Equal(0, Screen.WarningBroken.Alpha);
            Step();
        }

        Assert.Equal(0, Screen.Warning.Alpha);
    }

    [Fact]
    public void ADefeatSaysWhatWouldHaveBrokenIt()
    {
        HeroActor leader = AwaitBlow();
        // Nobody interferes, so the blow runs its course and hits the party before the defeat.
        Until(() => !leader.actorState.IsAttacking);
        LoseTheFight();
        Play("expect Lesson Cheese Rush: 6 quick taps on Head Rat, or a stun, would have stopped it!");
    }

    [Fact]
    public void ABlowThatOnlyHelpsItsOwnerTeachesNothing()
    {
        HeroActor boss = AwaitBlow("Cave_Easy_10");
        Until(() => !boss.actorState.IsAttacking);
        HeroProcedure.ModifyCurrentHP(boss.HeroData, (int)boss.HeroData.Parameters.MaxHP(heroOnly: false) / 2);
        // A buff on the boss shows that the second skill has taken effect and was not merely
        // begun.
        Until(() => boss.CurrentSkillSpec!.SkillName == "SecondHelping" && boss.buffControl.BuffList.Count > 0);
        LoseTheFight();
        // The lesson must still be about the earlier blow, which did hit the party, and not about
        // the latest one.
        Assert.Contains("Cheese Rage", ((RebirthPlayingUI)Screen).LessonLabel.Text, StringComparison.Ordinal);
    }

    [Fact]
    public void ABlowThatHitsNobodyTeachesNothing()
    {
        HeroActor king = AwaitBlow("Cave_Easy_05");
        // The party is set 9 units away along Z, so that the blow runs its course and reaches
        // nobody.
        Dungeon.AllFriendList.ForEach(friend => friend.moveControl.SetPosition(king.Position - Vector3.UnitZ * 9));
        Until(() => !king.actorState.IsAttacking);
        LoseTheFight();
        Play("gone Lesson");
    }

    [Fact]
    public void SlowFingersCanBreakEachOfThem()
    {
        // Someone who needs .8 seconds to react and taps three times a second must manage each
        // blow in time. The first tap comes with the reaction, so 6 taps take .8 + 5 / 3, about
        // 2.5 seconds, which must fit in PickingWaitDuration.
        const float reactionSeconds = .8f, tapsPerSecond = 3;
        SkillSpecManager skills = Game.SkillSpec;
        SkillSpec[] blows = [.. skills.SkillNames.Select(name => skills.FindByNameAndLevel(name, 1)!)
            .Where(skill => skill.UsePickingCancel)];
        Assert.NotEmpty(blows);
        Assert.All(blows, blow =>
            Assert.InRange(reactionSeconds + (blow.PickingCountToCancel - 1) / tapsPerSecond, 0, blow.PickingWaitDuration));
    }

    private static void TapTheSign()
    {
        // The sign's place is in texture coordinates, while Touch takes touch coordinates.
        // Converting a touch at zero gives the offset between the two, and subtracting it leads
        // back.
        Vector2 sign = Scene.Find<FingerKickNotiPositionControl>()!.Shown.Middle - UiProcedure.UserTouchPositionToTexturePosition(default);
        Touch.Press(sign);
        Touch.Release(sign);
        Step();
    }

    /// <summary>
    /// Slays those who still live and waits for the panel that carries the lesson.
    /// </summary>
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
            // Done again on each pass, so that no friend goes on striking the leader and monsters
            // that join later are slain too, until only the boss is left to wind up.
            Dungeon.AllFriendList.ForEach(friend => friend.HeroData.StopTactics());
            Foes.FindAll(foe => !foe.HeroData.HeroSpec.IsBoss).ForEach(Slay);
            leader = Foes.Find(foe => foe.actorState is HeroActorStateAttackWithWarmUp { IsWarmUpStarted: true });
            return leader is not null;
        });
        return leader!;
    }
}
