/*
 * Checks how actors choose whom to fight: by priority, by gathered anger, under conditions that
 * override both, and by the shape of a skill. The tests set up positions, health and aggro points,
 * then call the search methods directly or let the tactics run until somebody is hurt. Since the
 * expected choice rests on relative distances and health, moving one actor can change the answer
 * of a whole test.
 */
using static Quillmoor.TargetProcedure;

namespace Quillmoor.Tests.BattleTests;

public sealed class TargetingTests : Battlefield
{
    [Fact]
    public void PrioritiesChooseAmongThoseWhoFight()
    {
        HeroActor slime = Monster(3), knight = Hero(1, kind: "Pott_01"), archer = Hero(-4, kind: "Pip_01"), priest = Hero(-2, kind: "Barley_01");
        // This hero stands nearer to the slime than the knight does, but is out of battle and must
        // be passed over.
        Hero(2).Status.SetIsInBattle(false);
        SetHealth(priest, .5f);
        (TargetingPriority, HeroActor?)[] cases =
        [
            (TargetingPriority.Nearest, knight), (TargetingPriority.Farthest, archer), (TargetingPriority.LowestHpRatio, priest),
            (TargetingPriority.Archer, archer), (TargetingPriority.Supporter, priest), (TargetingPriority.Dealer, null),
        ];

        Assert.All(cases, one => Assert.Same(one.Item2, FindAliveTargetByPriority(slime, one.Item1, TargetingGroup.Enemy, 0)));
        // In the cases above a limit of 0 still finds the archer 7 units away, so 0 means no
        // limit, while .01 leaves nobody.
        Assert.Null(FindAliveTargetByPriority(slime, TargetingPriority.Nearest, TargetingGroup.Enemy, maxDistanceFromBase: .01f));
    }

    [Fact]
    public void AMonsterTurnsToWhoAngersItMostAndTheEyesFollow()
    {
        HeroActor slime = Monster(3), boss = Monster(5, kind: "SlimeBoss_01"), near = Hero(1), far = Hero(-3);
        AggroPointUIControl eyes = new() { MonsterEyes = [new("1"), new("2"), new("3")], BossMonsterEyes = [new("B1"), new("B2"), new("B3")] };
        eyes.Init(far);
        Assert.Same(near, FindAliveTarget(slime, TargetingPriority.Nearest, TargetingGroup.Enemy));

        // Far gets just as many points as near already has. A tie keeps the present target, and
        // the single point added below tips it.
        slime.AggroPointControl.AddPoint(slime.AggroPointControl.PointsOf(near), far);
        Assert.Same(near, slime.AggroPointControl.MaxAggroPointTarget);
        slime.AggroPointControl.AddPoint(1, far);
        // The slime now aims at near while far angers it most, and in that state HasTarget does
        // not hold.
        slime.TargetChange(near);
        Assert.False(Holds(slime, "HasTarget"));
        Assert.Equal("1", eyes.ActiveIcon?.Name);

        // Now two monsters are after far, one of them a boss, so the second boss icon lights up.
        // The boss's death brings back the first ordinary icon, and only one may be active at a
        // time.
        boss.AggroPointControl.AddFirstTarget(far);
        Assert.Equal("B2", eyes.ActiveIcon?.Name);
        Slay(boss);
        Assert.Equal("1", Assert.Single(eyes.MonsterEyes.Concat(eyes.BossMonsterEyes), icon => icon.Active).Name);

        slime.AggroPointControl.Remove(far);
        Assert.Null(eyes.ActiveIcon);
        Slay(near);
        Assert.Null(slime.AggroPointControl.MaxAggroPointTarget);
    }

    [Fact]
    public void ATauntOutweighsAngerAndConfusionTurnsAMonsterOnItsOwn()
    {
        HeroActor slime = Monster(1), other = Monster(3), hated = Hero(-1), taunter = Hero(-4);
        // The lead of 1000 points shows that the taunt overrides anger and does not merely add to
        // it.
        slime.AggroPointControl.AddPoint(1000, hated);
        Afflict(slime, "Taunted", taunter);
        slime.HeroData.StartTactics();
        Until(() => Lost(taunter) > 0);
        Assert.Equal(0, Lost(hated));

        // The taunt has to go first, or it would still steer the slime. Standing one unit from the
        // other monster puts that one within easy reach.
        slime.buffControl.ClearAll();
        slime.moveControl.SetPosition(other.Position - Vector3.UnitX);
        Afflict(slime, "Dizzy", taunter);
        Until(() => Lost(other) > 0);
    }

    [Fact]
    public void WhoFindsNoTargetJoinsACompanion()
    {
        HeroActor hero = Hero(-3), friend = Hero(-1), slime = Monster(3);
        friend.TargetChange(slime);
        // No tanker stands among the enemies, so the search comes back empty and the hero takes
        // over its friend's target.
        Do(hero, "SetTarget Tanker Enemy 0");
        Assert.Same(slime, hero.ActionTargetActor);
    }

    [Fact]
    public void AShotIsAimedAtThoseAheadAndAHealAtTheWeakest()
    {
        HeroActor archer = Hero(0), friend = Hero(-1, 1), far = Monster(4), near = Monster(2, .5f);
        Monster(-2);
        Monster(3, -1.5f);

        // Far is passed in as the current target, yet the plain shot takes near, which stands
        // first in its path. The monsters behind and well to the side are left out.
        Assert.Equal([near], GetCandidateTargets(archer, far, Skill("Shot")));
        Assert.Equal([far, near], GetCandidateTargets(archer, far, Skill("PiercingShot")));
        Assert.Equal([friend], GetCandidateTargets(archer, far, Skill("Mend")));
        SetHealth(archer, .5f);
        Assert.Equal([archer], GetCandidateTargets(archer, far, Skill("Mend")));
    }

    [Fact]
    public void SearchingAndAimingAllocateNothing()
    {
        HeroActor hero = Hero(0), slime = Monster(2);
        hero.TargetChange(slime);
        // The list and the skills are made outside the measured delegate, so only the searches
        // themselves are counted.
        List<HeroActor> found = [];
        SkillSpec[] skills = [Skill("WideSwing"), Skill("Starlight"), Skill("Shot"), Skill("Mend")];
        Assert.Equal(0, Allocations.Least(() =>
        {
            FindAliveTarget(hero, TargetingPriority.LowestHpRatio, TargetingGroup.Enemy);
            FindAliveTarget(slime, TargetingPriority.Nearest, TargetingGroup.Enemy);
            foreach (SkillSpec skill in skills) GetCandidateTargets(hero, slime, skill, found);
        }));
    }
}
