/*
 * Checks that a tap hurts the nearest monster, that a gauge limits the taps, and that the signs
 * asking for taps can be read. Taps go to a body's first picking box, and PickingCount tells whom
 * they reached. The sign tests enter Peak_Easy_03, where a bomb goblin brings a sign of its own,
 * and compare the Shown areas for overlap. Signs that a test adds have to be shown, given a moment
 * to find their places, and hidden again at the end.
 */
using static Quillmoor.Tests.PlayedGame;
using static Quillmoor.Tests.PlayedRun;

namespace Quillmoor.Tests.BattleTests;

public sealed class FingerKickTests : HudTest
{
    private static FingerKickGaugeControl Gauge => Screen.FingerKickGauge;

    [Fact]
    public void ATapHurtsAMonsterAndOneThatItSlaysIsTakenAway()
    {
        EnterStandoff();
        HeroActor foe = Foes[0];
        float health = foe.HeroData.Parameters.CurHP;
        HeroActor finger = Game.User!.Actor!;
        // The kick is dealt in the name of the player's own actor. Afterwards that actor must be
        // in no level and exactly where it was.
        Vector3 outOfSight = finger.Position;
        Tap(PickingBoxOf(foe));
        Assert.True(foe.HeroData.Parameters.CurHP < health);
        Assert.Equal(FingerKickGaugeControl.max - 1, Gauge.cur);
        Assert.Null(finger.ContainingLevel);
        Assert.Equal(outOfSight, finger.Position);

        // With one point of health left, any damage from the next tap is enough to slay.
        HeroProcedure.ModifyCurrentHP(foe.HeroData, 1);
        // The friends lose their targets, so that the tap slays the monster and not one of their
        // blows.
        Dungeon.AllFriendList.ForEach(friend => friend.TargetChange(null));
        Tap(PickingBoxOf(foe));
        Assert.False(foe.AmIAlive);
        Play("wait 5");
        Assert.False(foe.Exists());
    }

    [Theory]
    [InlineData(18, 6)]
    [InlineData(-9, 60)]
    public void AKickMaySlipAsLongAsTheViewStays(int x, int y)
    {
        EnterStandoff();
        // The finger moves between press and release, once mostly sideways and once mostly
        // lengthways, and either way it must count as exactly one kick.
        PlayedGame.Drag(PickingBoxOf(Foes[0]), x, y);
        Assert.Equal(1, Foes[0].PickingCount);
    }

    [Fact]
    public void TheFingerPassesFriendsAndKicksOnlyTheNearestMonster()
    {
        EnterStandoff();
        // A friend stands first and two monsters behind him, so the expected counts 0, 1, 0 show
        // both that the friend is passed over and that the kick stops at the first monster.
        HeroActor[] inLine = [Dungeon.AllFriendList[0], Foes[0], Foes[1]];
        TapThrough(inLine);
        Assert.Equal([0, 1, 0], inLine.Select(body => body.PickingCount));
    }

    [Fact]
    public void AnEmptyGaugeKicksNobodyAndRegainsAPointASecond()
    {
        EnterStandoff();
        while (Gauge.cur > 0) Gauge.Use();
        // With nothing in the gauge the call must leave the monster untouched and light the
        // warning colour instead.
        FingerKickProcedure.FingerKick(Foes[0], Foes[0].Position);
        Step();
        Assert.Equal(0, Foes[0].PickingCount);
        Assert.True(Gauge.WarningColorSprite.FinalAlpha > 0);

        // Three and a half seconds give three whole points; the half keeps the check away from the
        // moment when a point is added.
        Play("wait 3.5");
        Assert.Equal(3, Gauge.cur);
        Assert.Equal(0, Gauge.ProgressBar.Owner.Get<Widget>()!.Alpha);
    }

    [Fact]
    public void ABombGoblinTakesNoDamageUntilTheTapThatSetsItOff()
    {
        EnterStandoff("Peak_Easy_03");
        // Single throws unless there is exactly one bomb goblin in the stage.
        HeroActor goblin = Foes.Single(foe => foe.HeroData.HeroSpec.UniqueName == BombGoblinActorControl.BombGoblinName);
        SkillSpec bomb = goblin.HeroData.HeroSkill.ActiveSkills.First(skill => skill is { UsePickingCancel: true })!;
        float health = goblin.HeroData.Parameters.CurHP;
        Assert.NotNull(goblin.Owner.FindObject("Bomb")!.Find<Effect>());
        Play("wait PickingIndicator");

        // Counting from 1 makes one tap fewer than the bomb needs: if it needs 5, this taps 4
        // times and the sign says that 1 is left.
        for (int tap = 1; tap < bomb.PickingCountToCancel; tap++) Tap(PickingBoxOf(goblin));
        Assert.True(goblin.AmIAlive);
        Assert.Equal(health, goblin.HeroData.Parameters.CurHP);
        Play("expect PickingIndicator Tap! 1");
        // Locking the screen only hides the sign. The taps made so far must survive it, since a
        // single one sets the bomb off afterwards.
        Dungeon.LockScreen();
        Play("gone PickingIndicator");
        Dungeon.UnlockScreen();
        Play("wait PickingIndicator");

        Tap(PickingBoxOf(goblin));
        Assert.False(goblin.AmIAlive);
        Play("gone PickingIndicator", "wait 5");
        Assert.False(goblin.Exists());
    }

    [Fact]
    public void TheTapSignStaysRightOverItsMonsterAndNumbersFindAPlaceAroundIt()
    {
        EnterStandoff("Peak_Easy_03");
        HeroActor goblin = Foes.Single(foe => foe.HeroData.HeroSpec.UniqueName == BombGoblinActorControl.BombGoblinName);
        Play("wait PickingIndicator");
        FingerKickNotiPositionControl sign = Scene.Find<FingerKickNotiPositionControl>()!;
        // Eight numbers pile up around the same monster, and each new one must find a place that
        // does not touch the sign at all.
        for (int blow = 0; blow < 8; blow++)
        {
            DamageTextManager.Manager.CreateDamageText(goblin.HeroData, 1234, DamageTextManager.TextType.Normal);
            Assert.Equal(0, CoveredBy(goblin.HeroData.DamageTexts[^1]));
        }

        // One that floats where the sign comes to stand.
        DamageTextBase older = goblin.HeroData.DamageTexts[^1];
        // Put right in the middle of the sign, so that it has to give way within one step. What
        // may remain covered is its width times 2, a strip two units high: 100 for a number 50
        // wide.
        older.Owner.LocalPosition = new(sign.Shown.Middle, 0);
        Step();
        Assert.InRange(CoveredBy(older), 0, older.Extent.X * 2);

        // A word and its number go the same way, and stay together.
        DamageTextManager.Manager.CreateText(goblin.HeroData, DamageText.Type.TextCritical);
        DamageTextManager.Manager.CreateDamageText(goblin.HeroData, 1234, DamageTextManager.TextType.Critical);
        DamageTextBase number = goblin.HeroData.DamageTexts[^1], word = number.Partner!;
        Vector3 apart = word.Owner.LocalPosition - number.Owner.LocalPosition;
        // The number goes half the distance to one side of the sign's middle and the word half to
        // the other, so the pair straddles the sign with its spacing unchanged.
        number.Owner.LocalPosition = new Vector3(sign.Shown.Middle, 0) - apart / 2;
        word.Owner.LocalPosition = number.Owner.LocalPosition + apart;
        Step();
        // Both must have moved by the same height; had each dodged by itself, this distance would
        // have changed.
        Assert.Equal(apart.Y, (word.Owner.LocalPosition - number.Owner.LocalPosition).Y, .1f);
        Assert.InRange(CoveredBy(number) + CoveredBy(word), 0, word.Extent.X * 2);

        Play("wait .1");
        float gauge = goblin.CombatHeadEvent.HPGaugeManager.HPGauge!.Owner.LocalPosition.Y;
        // The sign must stand above the health gauge, with a gap of no more than 20.
        Assert.InRange(sign.Shown.Bottom - gauge, 0, 20);

        float CoveredBy(DamageTextBase number)
        {
            Vector3 place = number.Owner.LocalPosition;
            return sign.Shown.Shared(new(place.X, place.Y, number.Extent.X, number.Extent.Y));
        }
    }

    [Theory]
    [InlineData(0, 0, 2)]
    [InlineData(-4, -4, 3)]
    [InlineData(0, .5f, 3)]
    [InlineData(4, 3, 3)]
    public void SignsStandSideBySideOnTheScreen(float x, float otherX, int count)
    {
        EnterStandoff("Peak_Easy_03");
        HeroActor goblin = Foes.Single(foe => foe.HeroData.HeroSpec.UniqueName == BombGoblinActorControl.BombGoblinName);
        HeroActor other = Foes.First(foe => foe != goblin);
        Play("wait PickingIndicator");
        // The goblin's own sign is one of the count, so count - 1 are added, all of them for the
        // other monster.
        FingerKickNotiControl[] others = [.. Enumerable.Range(1, count - 1).Select(_ => new FingerKickNotiControl(other))];
        Array.ForEach(others, sign => sign.Show());
        // The other is placed from where the goblin stands before it moves itself, so the two end
        // up otherX - x apart: for 4 and 3 that is one unit, both well off the middle.
        other.Owner.Position = goblin.Owner.Position + Vector3.UnitX * otherX;
        goblin.Owner.Position += Vector3.UnitX * x;
        Play("wait .1");
        AssertApart(count);
        Array.ForEach(others, sign => sign.Hide());
    }

    [Fact]
    public void FourNamedSignsFindRoomToo()
    {
        EnterStandoff("Peak_Easy_03");
        HeroActor goblin = Foes.Single(foe => foe.HeroData.HeroSpec.UniqueName == BombGoblinActorControl.BombGoblinName);
        Play("wait PickingIndicator");
        // All of them belong to the goblin, so four signs want the same place.
        FingerKickNotiControl[] others = [new(goblin), new(goblin), new(goblin)];
        Array.ForEach(others, sign => sign.Show());
        Play("wait .1");
        AssertApart(4);
        Array.ForEach(others, sign => sign.Hide());
        // Hiding the added signs must not take away the goblin's own, which still has its name.
        Play("wait .1", "expect PickingIndicator Last Surprise");
    }

    /// <summary>The highest and the lowest are not in each other's way, but one between them is in that of both.</summary>
    [Fact]
    public void SignsOfDifferentHeightsAgreeOnTheirPlaces()
    {
        EnterStandoff("Peak_Easy_03");
        Play("wait PickingIndicator");
        // False sorts before true, so foes without a sign come first, then those with one, and a
        // friend last. New signs go to the bodies at index 0 and 2.
        HeroActor[] bodies = [.. Foes.OrderBy(foe => foe.HasPickingNotiControl()), Dungeon.AllFriendList[0]];
        Vector3 place = bodies[0].Owner.Position;
        FingerKickNotiControl[] others = [new(bodies[0]), new(bodies[2])];
        Array.ForEach(others, sign => sign.Show());
        // Each body stands .2 to the right of the one before and 1.2 lower, so index 2 ends up 2.4
        // below index 0. The starting place was read before anybody moved.
        foreach ((int i, HeroActor body) in bodies.Index()) body.Owner.Position = place + i * new Vector3(.2f, -1.2f, 0);
        Play("wait .1");
        AssertApart(3);
        Array.ForEach(others, sign => sign.Hide());
    }

    [Fact]
    public void NoWarningCoversTheSignOfATallMonster()
    {
        EnterStandoff("Peak_Easy_03");
        HeroActor goblin = Foes.Single(foe => foe.HeroData.HeroSpec.UniqueName == BombGoblinActorControl.BombGoblinName);
        Play("wait PickingIndicator");
        // Lifted by 5, so that its sign would reach up to where the warning is shown.
        goblin.Owner.Position += Vector3.UnitY * 5;
        Step();
        Vector3 place = Screen.Warning.Owner.LocalPosition;
        Area sign = Scene.Find<FingerKickNotiPositionControl>()!.Shown;
        Assert.InRange(sign.Y, 0, place.Y);
        Assert.Equal(0, sign.Shared(Screen.Warning.Bounds.Moved(new(place.X, place.Y))));
    }

    [Fact]
    public void NobodyIsAskedToTapAfterADefeat()
    {
        EnterStandoff("Peak_Easy_03");
        Play("wait PickingIndicator");
        // Walks a copy, so the loop does not depend on the party's list staying as it is while its
        // members fall.
        Dungeon.AllFriendList.ToList().ForEach(Slay);
        // The goblin outlives the defeat, so its sign must go with the panel and come back with
        // the rebirth.
        Play("wait FailedPanel", "gone PickingIndicator", "tap RebirthButton", "tap UiWinSimpleConfirmUseGem/OK", "wait PickingIndicator");
    }

    /// <summary>
    /// Compares each sign with those before it, so every pair is checked once: 4 signs make 6
    /// pairs. A tenth of a unit is allowed for rounding.
    /// </summary>
    private static void AssertApart(int count)
    {
        List<Area> signs = [.. Scene.FindAll<FingerKickNotiPositionControl>().Select(sign => sign.Shown)];
        Assert.Equal(count, signs.Count);
        foreach ((int i, Area sign) in signs.Index())
        {
            Assert.All(signs.Take(i), before => Assert.Equal(0, sign.Shared(before), .1f));
            // The distance from the middle plus half the width is the outer edge, which must stay
            // within half the reference width on either side.
            Assert.InRange(MathF.Abs(sign.X) + sign.Width / 2, 0, InterfaceRoot.ReferenceWidth / 2f + .1f);
        }
    }

    /// <summary>From near to far.</summary>
    private static void TapThrough(params HeroActor[] inLine) =>
        FingerKickProcedure.CheckFingerKick([.. inLine.Select(body => new Hit(PickingBoxOf(body).Get<Collider>()!, body.Position, 1))]);

    /// <summary>
    /// Takes the first picking box, so the body must have at least one.
    /// </summary>
    private static SceneObject PickingBoxOf(HeroActor body) => body.actionControl.boxConnector.PickingBoxes[0].Owner;
}
