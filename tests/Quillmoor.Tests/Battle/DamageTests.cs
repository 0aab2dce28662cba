/*
 * Checks how a blow, a tick or a heal becomes a number and what that number does to health. Strike
 * lands a real hit between the two fighters, while CalculateDamageBySkill gives the figure without
 * one. Chances are measured by Share over many rolls. Flags and listeners that reach beyond the
 * duel are reset before anything is asserted, so a failed assert does not carry them into other
 * tests.
 */
using static Quillmoor.BattleProcedure;

namespace Quillmoor.Tests.BattleTests;

public class DamageTests(Inn inn) : DuelTest(inn)
{
    /// <summary>
    /// With this many rolls a share near .7 strays by about .007, so a tolerance of .05 fails by
    /// chance practically never.
    /// </summary>
    private const int Rolls = 4000;

    [Theory]
    [InlineData(0, 2, 200)]
    [InlineData(1, 2, 100)]
    [InlineData(3, 4, 100)]
    public void DefenceLetsAShareOfTheBlowThrough(int timesTheConstant, float factor, float expected)
    {
        // The share let through is constant / (constant + defence). Three times the constant lets
        // a quarter through, so a factor of 4 on an attack of 100 gives 100. Equal bounds keep the
        // defence from being rolled.
        SpecOf(Foe).PhysicalDefMin = SpecOf(Foe).PhysicalDefMax = timesTheConstant * Game.QuillmoorConstantSpecManager.Constants.DefFactor;
        int damage = Strike(Hero, Foe, factor).FinalDamageValue;
        AssertAbout(expected, damage);
        Assert.Equal(Health - damage, HealthOf(Foe));
    }

    [Theory]
    [InlineData(30, 28, 31)]
    [InlineData(100, 95, 104)]
    [InlineData(0, 1, 1)]
    public void TheSpreadRoundsHalvesToEvenAndLeavesAtLeastOne(int damage, int least, int most)
    {
        // The spread runs from -5 to +4 percent. For 30 that is 28.5, rounded to the even 28, up
        // to 31.2, rounded to 31. For 100 it is 95 to 104, and 0 is lifted to 1.
        int[] spread = [.. Enumerable.Range(0, Rolls).Select(_ => BattleProcedure.AddPercentRandDamge(damage, 5))];
        Assert.Equal((least, most), (spread.Min(), spread.Max()));
    }

    [Fact]
    public void NoChanceGrowsBeyondItsCap()
    {
        // A chance of 5 is far beyond certain, so the shares measured below are the caps
        // themselves.
        SpecOf(Hero).CriticalChance = SpecOf(Foe).BlockChance = SpecOf(Foe).DodgeChance = 5;
        (HeroData hero, HeroData foe) = (Hero.HeroData, Foe.HeroData);
        Assert.Equal(.7, Share(() => BattleProcedure.IsCritical(hero, foe)), tolerance: .05);
        Assert.Equal(.7, Share(() => BattleProcedure.IsBlock(hero, foe)), tolerance: .05);
        Assert.Equal(.3, Share(() => BattleProcedure.IsAttackEvaded(hero, foe, hero.FindMainAttackSkill()!)), tolerance: .05);
        // An active skill cannot be dodged even by a foe at the cap. On the next line the sides
        // are swapped, and the foe's dodging does not help the hero.
        Assert.Equal(0, Share(() => BattleProcedure.IsAttackEvaded(hero, foe, hero.HeroSkill.ActiveSkills[1]!)));
        Assert.Equal(0, Share(() => BattleProcedure.IsAttackEvaded(foe, hero, foe.FindMainAttackSkill()!)));
    }

    [Theory]
    [InlineData(2, .25f, 150)]
    [InlineData(.5f, -1, 100)]
    public void CriticalAndBlockMultiplyButNeverTheWrongWay(float bonus, float reduction, float expected)
    {
        SpecOf(Hero).CriticalChance = SpecOf(Foe).BlockChance = 1;
        SpecOf(Hero).CriticalDmgBonus = bonus;
        SpecOf(Foe).BlockDmgReduction = reduction;
        // Neither chance is certain even at 1, because both are capped, so hits are rolled until
        // one is critical and blocked at once.
        BattleProcedure.DamageContext both = Enumerable.Range(0, Rolls)
            .Select(_ => BattleProcedure.CalculateDamageBySkill(Hero.HeroData, Foe.HeroData, new() { SkillDamageValue = 1 }, useCarpet: false))
            .First(hit => hit.Is(DamageContextType.Critical | DamageContextType.Blocked));
        // The first row is 100 * 2 * (1 - .25) = 150. In the second a bonus below 1 and a negative
        // reduction both count as no change, which leaves 100.
        AssertAbout(expected, both.FinalDamageValue);
    }

    [Fact]
    public void SuperArmorAndThoseOutsideTheBattleIgnoreHits()
    {
        Foe.CurrentSkillSpec = new() { SuperArmorType = SuperArmorType.IgnoreDamage };
        Foe.WearSuperArmor();
        Hero.Status.SetIsInBattle(false);
        Assert.True(Strike(Foe, Hero).Is(DamageContextType.Ignored));
        Assert.True(Strike(Hero, Foe, knockBack: 1).Is(DamageContextType.Ignored));
        Assert.Equal((Health, Health), (HealthOf(Hero), HealthOf(Foe)));
        // The armour stops the damage but not the knock-back of the same blow.
        Assert.Equal(HeroActorStateType.Down, Foe.actorState.type);
    }

    [Theory]
    [InlineData(500, true)]
    [InlineData(20, false)]
    public void AShieldSavesItsBearerFromWhatItCanAbsorb(int shield, bool survives)
    {
        SetHealth(Foe, 100);
        Foe.AddBuff(Buff(buff => buff.Shield = shield), Foe);
        // The blow is about 150. A shield of 500 takes it all and health stays at 100, while one
        // of 20 lets about 130 through, more than is left.
        Strike(Hero, Foe, factor: 1.5f);
        Assert.Equal((survives, survives ? 100 : 0), (Foe.AmIAlive, HealthOf(Foe)));
    }

    [Fact]
    public void StoneLosesAFixedShareAndBreaksAtTheThirdHit()
    {
        Foe.AddBuff(Game.BuffSpecManager.Find("Petrified")!, Hero);
        for (int hit = 0; hit < 3; hit++)
        {
            Assert.True(Foe.Is(UnusualCondition.Petrify));
            // A factor of 9 would deal about 900, but stone loses only 5 percent of 1000, about
            // 50. The check before each blow shows that the first two do not break it.
            AssertAbout(Health * .05f, Strike(Hero, Foe, factor: 9).FinalDamageValue);
        }

        // Breaking must also lift the pause and the limit on skills that came with the stone.
        Assert.False(Foe.Is(UnusualCondition.Petrify) || Foe.Status.IsPaused || Foe.Is(LimitedAction.Skill));
    }

    [Theory]
    [InlineData(1, 47, 52)]
    [InlineData(0, 1, 1)]
    public void ThornsThrowBackAShareAndAtLeastOne(float factor, int least, int most)
    {
        List<(HeroData Hurt, int Damage)> reports = [];
        BattleProcedureDamageEventDelegate note = (_, defender, damage) => reports.Add((defender, damage));
        BuffSpec thorns = Buff(buff => buff.ConditionType = UnusualCondition.Thorn);
        thorns.ReflectDamage = .5f;
        Foe.AddBuff(thorns, Foe);
        BattleProcedure.Damage += note;
        Strike(Hero, Foe, factor);
        BattleProcedure.Damage -= note;
        // A blow of 95 to 104 throws back half, 47 to 52. At factor 0 the blow is still 1, and
        // half of that is raised to 1 again.
        Assert.InRange(Health - HealthOf(Hero), least, most);
        // The blow is reported before the damage it throws back, each with the one who was hurt.
        Assert.Equal([(Foe.HeroData, Health - HealthOf(Foe)), (Hero.HeroData, Health - HealthOf(Hero))], reports);
    }

    [Fact]
    public void APassiveSometimesGivesBackAShareOfTheDamage()
    {
        const int secondHelping = 12, wounded = 100;
        HeroSkill skills = Hero.HeroData.HeroSkill;
        SkillInfo known = skills.GenSkillInfo();
        known.PassiveSkillIDs = [secondHelping];
        // The passive is planted by changing the exported info and loading it again. Its row can
        // be read only after that.
        skills.InitFromInfo(known);
        PassiveSkillSpec passive = skills.PassiveSkillRows[0]!;

        Assert.Equal(passive.Frequency, Share(() =>
        {
            // Health is set anew for each roll, so that a gain belongs to that roll alone and has
            // room below the maximum.
            SetHealth(Hero, wounded);
            int damage = BattleProcedure.CalculateDamageBySkill(Hero.HeroData, Foe.HeroData, new() { SkillDamageValue = 1 }, useCarpet: false)
                .FinalDamageValue;
            int gained = HealthOf(Hero) - wounded;
            if (gained > 0) Assert.Equal(damage * passive.DrainLife, gained, tolerance: 1);
            return gained > 0;
        }), tolerance: .05);
    }

    [Fact]
    public void SuddenDeathTriplesBlowsAndHalvesHealsAndAWoundLowersThem()
    {
        SkillSpec heal = new() { SkillDamageValue = 2 };
        Hero.Status.SetIsPvP(true);
        Game.ArenaBattleDungeonController.SuddenDeathBegin = true;
        int damage = Strike(Hero, Foe).FinalDamageValue;
        // A heal of factor 2 is 200, halved to 100 in sudden death. Once that is over, the wound
        // of .25 lowers the same 200 to 150.
        float healing = BattleProcedure.CalculateHealing(Hero.HeroData, Hero.HeroData, heal);
        Game.ArenaBattleDungeonController.SuddenDeathBegin = false;
        AssertAbout(300, damage);
        Assert.Equal(100, healing);
        Hero.AddBuff(Debuff(wound => wound.Heal = .25f), Foe);
        Assert.Equal(150, BattleProcedure.CalculateHealing(Hero.HeroData, Hero.HeroData, heal));
    }

    [Theory]
    [InlineData(900, 200)]
    [InlineData(150, 150)]
    public void TheOpeningBossLeavesAFifth(int health, int left)
    {
        SetHealth(Hero, health);
        Game.TutorialManager.IsIntroBossSkillLogicalHit = true;
        // The blow of about 5000 would kill at either health. It stops at 200, a fifth of 1000,
        // but a hero already below that loses nothing and is not lifted to it.
        Strike(Foe, Hero, factor: 50);
        Game.TutorialManager.IsIntroBossSkillLogicalHit = false;
        Assert.Equal(left, HealthOf(Hero));
    }

    [Fact]
    public void NobodyBurnsToDeathInTheOpeningFight()
    {
        SetHealth(Hero, 10);
        Game.TutorialManager.IsPlayingIntroBattleTutorial = true;
        BattleProcedure.DamageOverTime(Hero, Foe, 50);
        Game.TutorialManager.IsPlayingIntroBattleTutorial = false;
        // The whole tick is dropped; it does not stop at 1.
        Assert.Equal(10, HealthOf(Hero));
    }

    [Theory]
    [InlineData(UnusualCondition.None, false)]
    [InlineData(UnusualCondition.None, true)]
    [InlineData(UnusualCondition.Stun, true)]
    [InlineData(UnusualCondition.Petrify, false)]
    [InlineData(UnusualCondition.Confusion, false)]
    public void WhoeverDiesOfATickFallsAndStaysDown(UnusualCondition condition, bool isLying)
    {
        if (isLying) Strike(Foe, Hero, knockBack: 1);
        Hero.AddBuff(Condition(condition), Foe);
        BattleProcedure.DamageOverTime(Hero, Foe, Health);
        UntilState(Hero, HeroActorStateType.Die);

        // The dead must take no further tick, heal or blow. The wait then outlasts the condition,
        // whose end must not bring the tactics back.
        BattleProcedure.DamageOverTime(Hero, Foe, 1);
        BattleProcedure.HealOverTime(Hero, Foe, 1);
        Strike(Foe, Hero, knockBack: 1);
        Pass(3);
        Assert.Equal((HeroActorStateType.Die, 0, ""), (Hero.actorState.type, HealthOf(Hero), Hero.Tactics.TacticsName));
    }

    /// <summary>
    /// Calls the roll exactly Rolls times, so whatever it does besides answering happens as often.
    /// The cast keeps the division from being cut to 0.
    /// </summary>
    private static double Share(Func<bool> roll) => Enumerable.Range(0, Rolls).Count(_ => roll()) / (double)Rolls;
}
