/*
 * Measures what options on worn equipment do to damage, conditions, knockback, aggro and healing.
 * The constructor gives both duellists known defence and chances, from which the expected gains
 * can be worked out by hand. A test puts on an item through PutOn, measures, sets the option's
 * value on that same item and measures again. Random blows are averaged over many throws, while
 * the other effects are checked directly.
 */
namespace Quillmoor.Tests.BattleTests;

/// <summary>Whatever an option gives must be felt in a fight.</summary>
public class WornStatTests : DuelTest
{
    /// <summary>
    /// Thrown in one direction. A gain needs both directions before and after the change, so one
    /// case throws 80000 blows. Fewer blows would need a wider tolerance.
    /// </summary>
    private const int Blows = 20000;

    /// <summary>Six times as far as luck usually leads, and not as far as the weakest option.</summary>
    private const double Tolerance = .06;

    public WornStatTests(Inn inn) : base(inn)
    {
        // Defence equal to this factor halves a blow, so taking the defence away doubles the
        // damage.
        int halving = Game.QuillmoorConstantSpecManager.Constants.DefFactor;
        // With these chances an average blow is scaled by .9 for dodging, by .6 + .4 * 2 = 1.4 for
        // criticals and by 1 - .5 * .5 = .75 for blocks. The gains below change one factor: .3
        // more critical chance gives .3 + .7 * 2 = 1.7, hence 1.7 / 1.4. Changing a number here
        // means working out those gains again.
        foreach (HeroSpec kind in (HeroSpec[])[SpecOf(Hero), SpecOf(Foe)])
        {
            // Equal minimum and maximum leave no random spread in the defence.
            kind.PhysicalDefMin = kind.PhysicalDefMax = kind.MagicalDefMin = kind.MagicalDefMax = halving;
            (kind.DodgeChance, kind.CriticalChance, kind.CriticalDmgBonus, kind.BlockChance, kind.BlockDmgReduction) = (.1f, .4f, 2, .5f, .5f);
        }
    }

    /// <param name="gain">How many times better the hero fares: it deals more, or takes less.</param>
    [Theory]
    [InlineData(ParamType.Hit, .1f, 1 / .9)]
    [InlineData(ParamType.Critical, .3f, 1.7 / 1.4)]
    [InlineData(ParamType.CriticalDmg, 1, 1.8 / 1.4)]
    [InlineData(ParamType.EnemyPDefDown, 1, 2)]
    [InlineData(ParamType.EnemyMDefDown, 1, 2)]
    [InlineData(ParamType.EnemyDodgeDown, .1f, 1 / .9)]
    [InlineData(ParamType.EnemyBlockDown, .5f, 1 / .75)]
    [InlineData(ParamType.EnemyBlockShieldReduction, .5f, 1 / .75)]
    [InlineData(ParamType.Dodge, .2f, .9 / .7)]
    [InlineData(ParamType.Block, .2f, .75 / .65)]
    [InlineData(ParamType.BlockDmg, .5f, .75 / .5)]
    [InlineData(ParamType.EnemyPAtkReduction, .5f, 2)]
    [InlineData(ParamType.EnemyMAtkReduction, .5f, 2)]
    [InlineData(ParamType.EnemyHitChanceReduction, .2f, .9 / .7)]
    [InlineData(ParamType.EnemyCriticalReduction, .4f, 1.4)]
    [InlineData(ParamType.EnemyCriticalDmgReduction, 1, 1.4)]
    public void AnOptionMakesBlowsHarderOrSofter(ParamType stat, float value, double gain)
    {
        // These two options only show against magical blows, so both fighters change their way of
        // attacking before anything is measured.
        if (stat is ParamType.EnemyMDefDown or ParamType.EnemyMAtkReduction) TakeUpMagic();
        ItemInstance worn = PutOn(stat);
        // The item is already worn here, so whatever else it brings is on both sides of the
        // comparison.
        double before = Fares();
        worn.OptionValues[0] = value;
        Assert.InRange(Fares() / before / gain, 1 - Tolerance, 1 + Tolerance);

        // Dividing blows dealt by blows taken makes a stronger attack and a better defence both
        // raise the result, so one formula serves all the options.
        double Fares() => AverageBlow(Hero, Foe) / AverageBlow(Foe, Hero);
    }

    [Theory]
    [InlineData(ParamType.ResistBurn, UnusualCondition.Burn)]
    [InlineData(ParamType.ResistPoison, UnusualCondition.Poison)]
    [InlineData(ParamType.ResistBleed, UnusualCondition.Bleed)]
    [InlineData(ParamType.ResistPetrify, UnusualCondition.Petrify)]
    [InlineData(ParamType.ResistStun, UnusualCondition.Stun)]
    [InlineData(ParamType.ResistFreeze, UnusualCondition.Freezing)]
    [InlineData(ParamType.ResistConfusion, UnusualCondition.Confusion)]
    [InlineData(ParamType.ResistSilence, UnusualCondition.Silence)]
    public void AnOptionResistsItsOwnCondition(ParamType stat, UnusualCondition resisted)
    {
        // A value of 1 is full resistance.
        PutOn(stat).OptionValues[0] = 1;
        UnusualCondition[] all =
        [
            UnusualCondition.Burn, UnusualCondition.Poison, UnusualCondition.Bleed, UnusualCondition.Petrify, UnusualCondition.Stun,
            UnusualCondition.Freezing, UnusualCondition.Confusion, UnusualCondition.Silence,
        ];
        // The base chance is 1, so a condition can only fail through resistance. Both sequences
        // keep the order of the array, which lets them be compared directly.
        Assert.Equal(all.Except([resisted]), all.Where(condition => HeroActorBuffControl.GetChance(1, Condition(condition), Hero)));
    }

    [Fact]
    public void AnOptionKeepsTheHeroOnItsFeet()
    {
        ItemInstance worn = PutOn(ParamType.ResistKnockback);
        Assert.True(KnockbackPointProcedure.CheckKnockback(1, Hero.HeroData));
        worn.OptionValues[0] = 1;
        Assert.False(KnockbackPointProcedure.CheckKnockback(1, Hero.HeroData));
    }

    [Theory]
    [InlineData(ParamType.AggroReduction, 5)]
    [InlineData(ParamType.AggroBonus, 15)]
    public void AnOptionTurnsAngerAwayOrDrawsIt(ParamType stat, float points)
    {
        PutOn(stat).OptionValues[0] = .5f;
        // Of 10 points, the value .5 takes away or adds half, which leaves 5 or 15.
        new SkillLogicalHit().AddAggroPoints(Hero, [Foe], new() { AggroPoint = 10 });
        Assert.Equal(points, Foe.AggroPointControl.PointsOf(Hero));
    }

    [Fact]
    public void AnOptionHealsMore()
    {
        ItemInstance worn = PutOn(ParamType.RegenerationBonus);
        float before = Heal();
        worn.OptionValues[0] = .5f;
        Assert.Equal(before * 1.5f, Heal());

        float Heal() => BattleProcedure.CalculateHealing(Hero.HeroData, Hero.HeroData, new SkillSpec { SkillDamageValue = 1 });
    }

    [Fact]
    public void SomebodyHasMoreThanNothingOfEveryStatThatTheHeroWindowShows()
    {
        HeroData newcomer = Body(Level).HeroData;
        // A stat that starts at nothing passes as long as some item can carry an option for it.
        Assert.All(BaseStatUpdater.BattleParamTypes, stat => Assert.True(StatRows.ValueOf(newcomer, stat).Value > 0 || FindOption(stat) is not null));
    }

    private static double AverageBlow(HeroActor attacker, HeroActor defender)
    {
        (HeroData from, HeroData to) = (attacker.HeroData, defender.HeroData);
        SkillSpec blow = new() { SkillDamageValue = 10 };
        // An evaded blow counts as 0 instead of being left out, which is how dodging and hit
        // chance enter the average.
        return Enumerable.Range(0, Blows).Average(_ => BattleProcedure.IsAttackEvaded(from, to, from.FindMainAttackSkill()!)
            ? 0
            : BattleProcedure.CalculateDamageBySkill(from, to, blow, useCarpet: false).FinalDamageValue);
    }

    /// <summary>A thing to wear that can have it, and the option.</summary>
    private static (ItemGenBaseSpec Item, ItemGenOptionSpec Option)? FindOption(ParamType stat)
    {
        foreach (ItemSubCategory kind in (ItemSubCategory[])[ItemSubCategory.Weapon, ItemSubCategory.Armor, ItemSubCategory.Accessory])
        {
            ItemGenBaseSpec item = Game.ItemGenSpec.FindBaseSpec(kind, Rarity.Grade1)!;
            // The first category whose pool holds the stat wins, in the order weapon, armor,
            // accessory. If none does, the result is null, and PutOn throws when it asks for the
            // value.
            if (Game.ItemGenSpec.OptionPool(ItemSourceType.Gacha, item).Find(option => option.ParamType == stat) is { } found) return (item, found);
        }

        return null;
    }

    private ItemInstance PutOn(ParamType stat)
    {
        (ItemGenBaseSpec kind, ItemGenOptionSpec option) = FindOption(stat)!.Value;
        ItemInstance item = Game.ItemGenSpec.CreateVanillaEquipment(kind, fromGacha: true);
        // Only the option's index is set here. The caller writes its strength into OptionValues[0]
        // of the returned item, which is the very one being worn, so the change counts at once.
        item.Options[0] = option.UniqueIndex;
        Hero.HeroData.Equipments[0] = item;
        return item;
    }

    private void TakeUpMagic()
    {
        foreach (HeroActor body in (HeroActor[])[Hero, Foe])
        {
            HeroSpec kind = SpecOf(body);
            kind.PhysicalAtkMin = 0;
            kind.PhysicalAtkMax = 0;
            kind.MagicalAtkMin = Attack;
            kind.MagicalAtkMax = Attack;
            // The changed spec has to be handed to the body again after the attack values are set.
            body.HeroData.SetHeroType(kind);
        }
    }
}
