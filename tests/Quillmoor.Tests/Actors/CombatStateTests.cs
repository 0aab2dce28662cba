/*
 * Checks what fighting does to figures: skills and their cooldowns, warm-ups cancelled by taps,
 * knocks, death, petrification and shields. The tests put bodies into a cave, act on them through
 * actionControl, Status or the body itself, and step frames until the state they wait for arrives.
 * Hits are counted by listening to the clip event named in HitEvent. Dying takes separate steps:
 * Damage lowers the health, CheckAsDead settles the death, and isKilled marks its end.
 */
namespace Quillmoor.Tests.ActorsTests;

public sealed class CombatStateTests(Inn inn) : BodyTest(inn)
{
    /// <summary>
    /// The name of the method serves as the name of the clip event, and nameof keeps the two
    /// together if the method is renamed.
    /// </summary>
    private const string HitEvent = nameof(HeroActorActionControl.ActorAction_LogicalTargetHit);

    [Theory]
    [InlineData("Bodo_01")]
    [InlineData("Pip_01")]
    [InlineData("Fizz_01")]
    [InlineData("Dragon_01")]
    public void EachSkillFacesItsTargetHitsAsOftenAsItSaysAndEndsOnGuard(string name)
    {
        LevelData cave = Cave();
        HeroActor body = Body(cave, name), foe = Body(cave, "Slime_01", ActorFoeType.Enemy);
        // The foe stands 4 units along -X, whereas a new body faces +Z. The body therefore has to
        // turn before the final check of its direction can hold.
        foe.moveControl.SetPosition(body.Position - Vector3.UnitX * 4);
        body.TargetChange(foe);
        int hits = 0;
        body.actionControl.Animation!.On(HitEvent, () => hits++);
        foreach (SkillSpec? skill in body.HeroData.HeroSkill!.ActiveSkills)
        {
            hits = 0;
            body.actionControl.UseSkill(skill!);
            Assert.True(body.actorState.IsAttacking && body.Status.IsSuperArmor);
            // A hit during the skill must not break it off, since the body has super armour.
            // Otherwise fewer hits than HitCount would be counted.
            body.actionControl.StartHit(byActiveSkill: false);
            UntilState(body, HeroActorStateType.BStand);
            Assert.Equal(skill!.HitCount, hits);
            Assert.False(body.Status.IsSuperArmor);
            AssertNear(-Vector3.UnitX, body.Forward);
        }
    }

    [Fact]
    public void AnActiveSkillCoolsDownInGameTimeFromItsFirstReset()
    {
        HeroActor body = Body(Cave());
        SkillSpec skill = body.HeroData.HeroSkill!.ActiveSkills.First(one => one!.Type == SkillType.Active)!;
        Inn.Frames((int)(skill.CoolTime + 1) * Second);
        // More than a full cooling time has passed and the skill is still not ready, because the
        // cooling starts with the first reset and not with the body's creation.
        Assert.False(body.Status.IsSkillCoolDowned(skill));

        body.Status.ResetSkillCool(skill);
        GameTime.Scale = 2;
        // At double speed the wait takes half the frames: a cooling time of 10 s would need 300
        // frames instead of 600.
        Assert.Equal(skill.CoolTime * Second / 2, Until(() => body.Status.IsSkillCoolDowned(skill)), tolerance: 1.5);
    }

    [Theory]
    [InlineData(0, HeroActorStateType.Down)]
    [InlineData(1, HeroActorStateType.BStand)]
    public void EnoughTapsCancelAWarmUpAndTheSkinComesBackEitherWay(int tapsMissing, HeroActorStateType outcome)
    {
        HeroActor boss = Body(Cave(), "GoblinBoss_01", ActorFoeType.Enemy);
        Material skin = WarmUpMaterialControl.FindMainRenderer(boss)!.Material;
        SkillSpec skill = Skill("BombToss");
        int hits = 0;
        boss.actionControl.Animation!.On(HitEvent, () => hits++);
        // Taps from before the skill must not count. If these 100 were kept, the case with one tap
        // missing could be cancelled too.
        boss.PickingCount = 100;
        boss.actionControl.UseSkill(skill);
        Until(() => skin.Flash.A > 0);
        // The warning flash stays lit for about 60 frames and dark for about 30 before it lights
        // again.
        Assert.Equal(Second, Until(() => skin.Flash.A == 0), tolerance: 2.0);
        Assert.Equal(Second / 2, Until(() => skin.Flash.A > 0), tolerance: 2.0);

        // Starting at tapsMissing leaves out that many taps. With 0 the count is reached and the
        // boss falls, with 1 it is one short and the skill goes through.
        for (int tap = tapsMissing; tap < skill.PickingCountToCancel; tap++) boss.Pick();
        Until(() => !boss.actorState.IsAttacking);
        Assert.Equal(outcome, boss.actorState.type);
        // The number of missing taps is also the number of hits: none after a cancel, one when the
        // toss is carried out.
        Assert.Equal(tapsMissing, hits);
        Assert.Equal(0, skin.Flash.A);
    }

    [Theory]
    [InlineData(4, 1, 1.9f)]
    [InlineData(90, 2, 12)]
    public void AKnockedBodyFliesBackwardsWithinTheRoomAndStaysDownWhileStunned(float speed, float least, float most)
    {
        LevelData cave = Cave();
        HeroActor body = Body(cave);
        Vector3 start = body.Position;
        body.moveControl.ImmediateRotate(90);
        // Raises the flag to 1. Stun and the fall lower it for as long as they last, so a final
        // value of 1 shows that both gave back what they took.
        body.Status.SetIsActiveSkillUsable(true);
        body.On(UnusualCondition.Stun);
        // The blow comes from one unit along +X, so the body flies towards -X and the distance
        // below is positive.
        body.actionControl.StartPowerfullyHit(start + Vector3.UnitX, speed, byActiveSkill: false, byKilled: false);
        Inn.Frames(3 * Second);
        Assert.True(body.actorState.IsStayingDown && !body.Status.IsActiveSkillUsable);
        Assert.InRange(start.X - body.Position.X, least, most);
        // The speed of 90 is the case that would carry a body through the wall if the flight were
        // not held within the grid.
        Assert.True(cave.LvRendering!.BoxConnector.PropMatrix!.IsValidPosition(body.Position));

        body.Off(UnusualCondition.Stun);
        UntilState(body, HeroActorStateType.BStand);
        Assert.Equal(1, body.Status.FlagIsActiveSkillUsable);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AHeroDiesOnceEvenIfTheFallIsInterruptedAndCanBeRevived(bool isInterrupted)
    {
        HeroActor body = Body(Cave());
        List<string> told = [];
        body.Set_OnHeroDeath(() => told.Add("death"));
        body.Set_OnHeroRebirth(() => told.Add("rebirth"));
        body.Damage(1e9f);
        // Called twice on purpose: the list of events checked at the end must still hold a single
        // death.
        body.CheckAsDead();
        body.CheckAsDead();
        body.actionControl.StartPowerfullyHit(body.Position + body.Forward, byActiveSkill: false, byKilled: true);
        // Another state takes over before the fall is through, and isKilled must come true all the
        // same.
        if (isInterrupted) body.ChangeState(HeroActorStateType.BStand);
        Until(() => body.isKilled);
        Assert.Equal(-1, body.Status.FlagIsActiveSkillUsable);

        MeshBody mesh = WarmUpMaterialControl.FindMainRenderer(body)!;
        body.TurnOffRendering();
        body.TurnOnRendering();
        // Switching the rendering off and on must not bring a dead body back into view.
        Assert.False(mesh.Visible);
        // Noted before the rebirth, since the hero is expected to rise where the relic lies.
        Vector3 relic = body.HeroData.Relic!.Position;

        body.HeroData.HeroSpec.BattleTacticsName = "JustStay";
        body.Rebirth();
        Assert.True(body.AmIAlive && mesh.Visible && body.actorState.IsStanding);
        // The maximum is cut down to a whole number, as the current health is one.
        Assert.Equal((int)body.HeroData.Parameters.MaxHP(heroOnly: false), body.HeroData.Parameters.CurHP);
        AssertNear(relic, body.Position);
        Assert.Equal(["death", "rebirth"], told);
    }

    [Fact]
    public void ASlainMonsterLeavesTheLevelWhenItHasFallen()
    {
        LevelData cave = Cave();
        HeroActor monster = Body(cave, "Slime_01", ActorFoeType.Enemy);
        monster.CheckAsDead();
        monster.actionControl.StartPowerfullyHit(monster.Position + monster.Forward, byActiveSkill: false, byKilled: true);
        // Removal waits for the fall: 30 to 60 frames pass between the blow and the monster's end.
        Assert.InRange(Until(() => !monster.Exists()), Second / 2, Second);
        Assert.Empty(cave.EnemyActors);
    }

    [Fact]
    public void AMonsterThatEndsWithoutAFallStaysUntilNobodyAimsAtIt()
    {
        LevelData cave = Cave();
        HeroActor hero = Body(cave), monster = Body(cave, "Slime_01", ActorFoeType.Enemy);
        hero.TargetChange(monster);
        monster.CheckAsDead();
        // Set by hand, which skips the fall. The hero's target is then the one thing that keeps
        // the monster in the level.
        monster.isKilled = true;
        Inn.Frames(Second);
        Assert.True(monster.Exists());

        hero.TargetChange(null);
        Inn.Frames(1);
        Assert.False(monster.Exists());
        Assert.Empty(cave.EnemyActors);
    }

    [Fact]
    public void APetrifiedBodyKeepsItsState()
    {
        HeroActor body = Body(Cave());
        body.ChangeState(HeroActorStateType.Stun);
        body.On(UnusualCondition.Petrify);
        // Petrification blocks the change of state, so the stun set before it stays.
        body.ChangeState(HeroActorStateType.Idle);
        Assert.True(body.actorState.IsStunned);
        Assert.Equal(-1, body.Status.FlagIsActiveSkillUsable);
    }

    [Theory]
    [InlineData(60, 20, 100)]
    [InlineData(110.7f, 0, 69)]
    [InlineData(500, 0, 0)]
    [InlineData(-5, 80, 100)]
    public void ShieldsTakeDamageBeforeHealthDoes(float damage, float shieldLeft, int healthLeft)
    {
        HeroActor body = Body(Cave());
        HeroProcedure.ModifyCurrentHP(body.HeroData, 100);
        // Two buffs add up to a shield of 80. Damage of 60 leaves 20 and full health, while 110.7
        // uses up the shield and takes 30.7 from 100, which counts as 69 in whole numbers.
        // Negative damage changes nothing.
        body.AddBuff(new() { Shield = 30 }, body);
        body.AddBuff(new() { Shield = 50 }, body);
        body.Damage(damage);
        Assert.Equal((shieldLeft, healthLeft), (body.GetShield(), body.HeroData.Parameters.CurHP));
        // Holds even for damage of 500, which leaves no health: Damage does not declare a death,
        // CheckAsDead does.
        Assert.True(body.AmIAlive);
    }
}
