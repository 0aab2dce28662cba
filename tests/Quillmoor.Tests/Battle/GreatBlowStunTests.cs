/*
 * Arranges small fights to check which stun skills are called for while a boss winds up, and that
 * a tapped one then stops the blow. WindUp starts the boss's cancellable skill, FindToStop asks
 * which boss the hero's active skill could stop, and UseSkill with isTapped sends it off. The same
 * stun laid on the boss without a tap must fail during the wind-up. The numbers given to Hero and
 * Monster place them along a line, which decides who is near and who is far.
 */
using Hearth;
using Orvane.Network.API.Definitions.Spec;
using Orvane.Network.API.Definitions.Types;

namespace Quillmoor.Tests.BattleTests;

/// <summary>Stuns that the player taps while somebody winds up for a great blow.</summary>
public sealed class GreatBlowStunTests : Battlefield
{
    private const string Boss = "FatRatBoss_01";

    [Theory]
    [InlineData("Pott_01", true)]
    [InlineData("Grub_01", true)]
    [InlineData("Pip_01", true)]
    [InlineData("Bodo_01", false)]
    [InlineData("Dottie_01", false)]
    [InlineData("Korva_01", false)]
    public void ASkillIsAskedForExactlyWhenItStopsTheBlow(string kind, bool stops)
    {
        // At any other time a great boss resists four stuns in ten.
        for (int round = 0; round < 5; round++)
        {
            HeroActor hero = Hero(-4, kind: kind), inFront = Monster(0), boss = Monster(3, kind: Boss);
            // Nobody winds up yet, so there is nothing to stop, whatever the hero's skill is.
            Assert.Null(FindToStop(hero));
            WindUp(boss);
            Assert.Equal(stops ? boss : null, FindToStop(hero));

            // The hero is already fighting the monster in front, so the tapped stun has to leave
            // its target and go for the boss.
            hero.TargetChange(inFront);
            // Waits until the skill would no longer be in time with .05 seconds to spare, and so
            // taps at nearly the last useful moment.
            if (stops) Until(() => FindToStop(hero, spareSeconds: .05f) is null);
            hero.HeroData.ActiveSkillController.UseSkill(isTapped: true);
            Until(() => !GreatBlowProcedure.IsWindingUp(boss));
            // The wind-up ends either way, by a stun or by the blow itself, so only the stun tells
            // the two apart.
            Assert.Equal(stops, boss.Is(UnusualCondition.Stun));
            // Everybody is removed, so that the next round starts with fresh bodies and no stun
            // left over.
            foreach (HeroActor body in new[] { hero, inFront, boss }) Cave.RemoveActor(body);
        }
    }

    [Fact]
    public void NoStunStopsItByItself()
    {
        HeroActor knight = Hero(-1, kind: "Pott_01"), boss = Monster(1, kind: Boss);
        knight.TargetChange(boss);
        SkillSpec stun = knight.HeroData.ActiveSkillController.GetSkillSpec()!;
        WindUp(boss);
        // Ten tries, so that a stun which merely happened to be resisted once would not pass for
        // one that cannot work.
        for (int i = 0; i < 10; i++) knight.buffControl.TargetBuff(boss, stun);
        Assert.False(boss.Is(UnusualCondition.Stun));
        Until(() => !GreatBlowProcedure.IsWindingUp(boss));
        // After the wind-up the boss resists only by chance, so the same stun is repeated until it
        // takes.
        Until(() =>
        {
            knight.buffControl.TargetBuff(boss, stun);
            return boss.Is(UnusualCondition.Stun);
        });
    }

    /// <summary>A blow may throw the archer down as soon as it has left.</summary>
    [Fact]
    public void AnArrowOnItsWayStopsItWhateverBecomesOfItsArcher()
    {
        HeroActor archer = Hero(-5, kind: "Pip_01"), boss = Monster(4, kind: Boss);
        WindUp(boss);
        archer.HeroData.ActiveSkillController.UseSkill(isTapped: true);
        Until(() => Scene.Find<ProjectileActor>() is not null);
        archer.actionControl.StartPowerfullyHit(boss.Position, byActiveSkill: false, byKilled: false);
        Until(() => !archer.HeroData.ActiveSkillController.IsSkillUsing);
        // The archer's skill has ended but the arrow has not landed, so what stops the blow next
        // is the arrow alone.
        Assert.True(GreatBlowProcedure.IsWindingUp(boss));
        Until(() => !GreatBlowProcedure.IsWindingUp(boss));
        Assert.True(boss.Is(UnusualCondition.Stun));
    }

    [Fact]
    public void EachStunGoesAtTheNextToStrike()
    {
        HeroActor knight = Hero(-1, kind: "Pott_01"), archer = Hero(-2, kind: "Pip_01");
        // The one that winds up first stands farther away, so choosing by distance would give the
        // wrong answer.
        HeroActor late = Monster(1, kind: Boss), early = Monster(3, kind: Boss);
        WindUp(early);
        Seconds(.5f);
        WindUp(late);
        Assert.Equal(early, FindToStop(knight));
        Assert.Equal(early, FindToStop(archer));
        archer.HeroData.ActiveSkillController.UseSkill(isTapped: true);
        // The archer's stun is already on its way to the early one, so the knight's must go to the
        // other instead of being spent on the same boss.
        Assert.Equal(late, FindToStop(knight));
        knight.HeroData.ActiveSkillController.UseSkill(isTapped: true);
        Until(() => early.Is(UnusualCondition.Stun) && late.Is(UnusualCondition.Stun));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void NoOtherHarmKeepsTheStunOff(bool isSkill)
    {
        HeroActor archer = Hero(-2, kind: "Pip_01"), boss = Monster(1, kind: Boss);
        WindUp(boss);
        // The boss already suffers from something else when the stun comes, and must still be
        // offered as its target.
        Afflict(boss, "Ablaze", archer);
        Assert.Equal(boss, FindToStop(archer));
        if (isSkill)
        {
            archer.HeroData.ActiveSkillController.UseSkill(isTapped: true);
        }
        else
        {
            // Taps are made only once the warm-up has started, and then exactly as many as the
            // skill needs to be cancelled.
            Until(() => boss.actorState is HeroActorStateAttackWithWarmUp { IsWarmUpStarted: true });
            for (int tap = 0; tap < boss.CurrentSkillSpec!.PickingCountToCancel; tap++) boss.Pick();
        }

        Until(() => boss.actorState is not HeroActorStateAttackWithWarmUp);
        Seconds(.1f);
        Assert.True(boss.Is(UnusualCondition.Stun));
    }

    /// <summary>
    /// Asks with the hero's current active skill. A spareSeconds above 0 demands that the skill be
    /// in time with that much left over, so the answer turns to null earlier.
    /// </summary>
    private static HeroActor? FindToStop(HeroActor hero, float spareSeconds = 0) =>
        GreatBlowProcedure.FindToStop(hero, hero.HeroData.ActiveSkillController.GetSkillSpec()!, spareSeconds);

    /// <summary>
    /// Starts the first skill that can be cancelled by taps; First throws for a monster that has
    /// none.
    /// </summary>
    private static void WindUp(HeroActor boss) =>
        boss.actionControl.UseSkill(boss.HeroData.HeroSkill.ActiveSkillRows.First(skill => skill is { UsePickingCancel: true })!);
}
