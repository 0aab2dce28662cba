/*
 * Sets a hero of Battlefield against still monsters to see how an active skill breaks into the
 * ordinary fight, how a stopped hero loses it, and which row a level-up picks.
 */
namespace Quillmoor.Tests.BattleTests;

public sealed class ActiveSkillTests : Battlefield
{
    [Fact]
    public void TheSkillBreaksIntoAnAttackAndTheHeroFightsOnAfterwards()
    {
        HeroActor hero = Hero(0), slain = Monster(1.3f), next = Monster(-2);
        ActiveSkillController skill = hero.HeroData.ActiveSkillController;
        int hits = 0;
        hero.HeroData.StartTactics();
        Until(() => Lost(slain) > 0);
        slain.CheckAsDead();

        // Counting starts only once the first monster is dead, so the ordinary blows that killed
        // it are left out. The final wait needs more hits than the skill has, which only a renewed
        // attack can bring.
        hero.skillHandler.Set_OnSkillHandlerCalled(() => hits++);
        skill.UseSkill();
        Assert.True(hero.Status.IsUsingActiveSkill && hero.Tactics.isSuspended);
        Until(() => !skill.IsSkillUsing);
        Assert.Equal(skill.GetSkillSpec()!.HitCount, hits);
        Assert.True(Lost(next) > 0 && !hero.Status.IsUsingActiveSkill);
        Until(() => hits > skill.GetSkillSpec()!.HitCount);
    }

    [Theory]
    [InlineData("Stunned", 0)]
    [InlineData("Stunned", .3f)]
    [InlineData("Petrified", 0)]
    public void AHeroWhoIsStoppedLosesTheSkillAndStaysStoppedForAsLongAsItLasts(string debuff, float after)
    {
        HeroActor hero = Hero(-2), slime = Monster(2);
        hero.HeroData.StartTactics();
        hero.HeroData.ActiveSkillController.UseSkill();
        Seconds(after);
        Afflict(hero, debuff, slime);
        Seconds(1.5f);

        Assert.False(hero.HeroData.ActiveSkillController.IsSkillUsing || hero.Status.IsUsingActiveSkill);
        // The hero was placed 2 to the left of the middle. An unchanged X and an unhurt slime show
        // that neither the skill nor the ordinary attack went on.
        Assert.Equal((0, Middle.X - 2), (Lost(slime), hero.Position.X));
        Until(() => !hero.Or(UnusualCondition.Stun | UnusualCondition.Petrify));
        Until(() => Lost(slime) > 0);
    }

    [Fact]
    public void AnEnhancedSkillIsItsNextRow()
    {
        ActiveSkillController skill = Hero(0).HeroData.ActiveSkillController;
        skill.LevelUpSkill();
        Assert.Same(Skill("BreadKnife", level: 2), skill.GetSkillSpec());
    }
}
