/*
 * Casts skills in small staged battles and checks whom they hit, when, and with what side effects.
 * The shared Battlefield base supplies the actors and the helpers that land a skill, pass time or
 * read lost health. A test places actors along one line, triggers a skill, and then reads aggro,
 * buffs, projectiles or losses. Where timing matters, FramesOfLosses steps the game loop itself
 * and notes the frames in which health dropped.
 */
namespace Quillmoor.Tests.BattleTests;

public sealed class SkillHitTests : Battlefield
{
    private static int Projectiles => Game.EffectBase.FindAll<ProjectileActor>(inactive: true).Count;

    [Fact]
    public void ABlowAngersItsTargetFullyAndBystandersALittleButHeroesNotAtAll()
    {
        HeroActor hero = Hero(0), target = Monster(1.5f), bystander = Monster(4);
        Land(hero, "Slash", target);
        Land(target, "Splat", hero);

        // The bystander must be unhurt, so that the anger measured below comes from watching and
        // not from a blow.
        Assert.True(Lost(target) > 0 && Lost(hero) > 0 && Lost(bystander) == 0);
        Assert.Equal(Skill("Slash").AggroPoint, target.AggroPointControl.PointsOf(hero), .01f);
        Assert.Equal(Skill("Slash").AggroPoint * .3f, bystander.AggroPointControl.PointsOf(hero), .01f);
        Assert.Null(hero.AggroPointControl.MaxAggroPointTarget);
    }

    [Fact]
    public void HealsStopAtFullHealthAndBuffsReachTheLiving()
    {
        HeroActor priest = Hero(-3, kind: "Barley_01"), hurt = Hero(-1), fallen = Hero(1), slime = Monster(4);
        SetHealth(priest, .99f);
        SetHealth(hurt, .1f);
        SetHealth(fallen, 0);
        Slay(fallen);

        Land(priest, "MendAll", target: null);
        Land(priest, "WarSong", target: null);

        Assert.Equal(1, priest.HpRatio, .005f);
        Assert.True(hurt.HpRatio > .11f && fallen.HpRatio == 0);
        // The first lookup is spelled in lower case and must still find the buff. The slime is
        // alive but on the other side, so it goes without.
        Assert.True(Holds(hurt, "CheckMyBuff attackup") && !Holds(fallen, "CheckMyBuff AttackUp") && !Holds(slime, "CheckMyBuff AttackUp"));
        Assert.Same(priest, slime.AggroPointControl.MaxAggroPointTarget);
    }

    [Theory]
    [InlineData("Shot", false, 1, 0)]
    [InlineData("Shot", true, 0, 1)]
    [InlineData("PiercingShot", false, 1, 1)]
    public void AProjectileHitsWhenItArrivesAndIsGoneAfterwards(string skill, bool targetDies, int hitsOnTarget, int hitsBehind)
    {
        HeroActor archer = Hero(-4, kind: "Jonty_01"), target = Monster(1), behind = Monster(4);
        Land(archer, skill, target);
        Seconds(.1f);
        // After a tenth of a second the arrow is still in flight and the target is whole, so
        // damage belongs to the arrival and not to the cast.
        Assert.Equal((1, 0), (Projectiles, Lost(target)));
        if (targetDies) target.CheckAsDead();

        // With the target dead in mid-flight, a plain shot flies on and hits the monster behind,
        // hence 0 and 1. The piercing shot hits both.
        Assert.Equal([hitsOnTarget, hitsBehind], FramesOfLosses(seconds: 2, target, behind).Select(frames => frames.Count));
        Assert.Equal(0, Projectiles);
    }

    [Fact]
    public void AProjectileArrivesWhereItsTargetIsShown()
    {
        HeroActor archer = Hero(-4, kind: "Jonty_01"), target = Monster(1);
        target.Owner.Aside = Vector3.UnitZ;
        Land(archer, "Shot", target);
        ProjectileActor arrow = Game.EffectBase.FindAll<ProjectileActor>(inactive: true).Single();
        Assert.Equal(default, arrow.Owner.Aside);
        Until(() => arrow.IsHit);
        // Only the shown position moves aside, by up to the target's one unit. The logical Z
        // checked next stays on the archer's line.
        Assert.InRange(arrow.Owner.Aside.Z, .75f, 1);
        Assert.Equal(archer.Position.Z, arrow.Owner.Position.Z, .01f);
    }

    [Fact]
    public void ACarpetTicksOnTimeAndKeepsItsDeadCasterUntilTheLastHasEnded()
    {
        HeroActor imp = Monster(1, kind: "ImpBoss_01"), hero = Hero(-1, kind: "Pott_01");
        Land(imp, "Bonfire", hero);
        List<int> ticks = FramesOfLosses(seconds: 3, hero)[0];
        // The first tick comes after .2 s and the others .525 s apart, so the fourth is due at .2
        // + 3 * .525 = 1.775 s.
        float[] expected = [.2f, .725f, 1.25f, 1.775f];
        Assert.Equal(expected, ticks.Select(frame => (float)frame / FramesPerSecond), (a, b) => MathF.Abs(a - b) < .08f);
        Assert.False(imp.CarpetActive);

        // The second carpet starts 1.5 s into the first, before its last tick, so two overlap when
        // the caster dies. The body must outlast the first and go only after the second.
        Land(imp, "Bonfire", hero);
        Seconds(1.5f);
        Land(imp, "Bonfire", hero);
        Slay(imp);
        Seconds(2);
        Assert.True(imp.isKilled);
        Assert.True(imp.Exists());
        Until(() => !imp.Exists());
    }

    [Fact]
    public void ALeapEndsAtTheTargetAndAWhirlwindGoesOnToTheNext()
    {
        HeroActor leaper = Hero(-5, kind: "Grub_01"), first = Monster(1), second = Monster(3.5f);
        leaper.TargetChange(first);
        leaper.actionControl.UseSkill(Skill("BigLeap"));
        Until(() => Lost(first) > 0);
        Assert.InRange(Vector3.Distance(leaper.Position, Middle + Vector3.UnitX), 1, 1.5f);
        Until(() => !leaper.actorState.IsAttacking);

        second.moveControl.SetPosition(Middle + Vector3.UnitX * 4);
        leaper.actionControl.UseSkill(Skill("Whirlwind"));
        // The first target dies just after the whirlwind starts, which forces the skill to choose
        // the second while it is running.
        first.CheckAsDead();
        Until(() => !leaper.actorState.IsAttacking);
        Assert.Same(second, leaper.ActionTargetActor);
        Assert.True(Vector3.Distance(leaper.Position, second.Position) < 1.5f);
    }

    private static List<int>[] FramesOfLosses(int seconds, params HeroActor[] bodies)
    {
        List<int>[] frames = [.. bodies.Select(_ => new List<int>())];
        for (int frame = 1; frame <= seconds * FramesPerSecond; frame++)
        {
            // Losses are compared with those just before the step, so several hits within one
            // frame count as one entry. Frames are numbered from 1.
            int[] before = [.. bodies.Select(Lost)];
            Loop.Step();
            for (int i = 0; i < bodies.Length; i++)
                if (Lost(bodies[i]) > before[i]) frames[i].Add(frame);
        }

        return frames;
    }
}
