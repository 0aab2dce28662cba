/*
 * Checks the formulas that turn a hero's kind, level, passives, bed and worn items into stats. The
 * tables are made up here with values such as .25 and .5, which a float holds exactly, so most
 * results can be compared without a tolerance. Wim builds a hero at the lowest level and Item
 * builds what he wears; both rely on the indices and IDs in the tables field. All reads the stats
 * into one array, by which the test of the options sees whether anything has changed.
 */
using Orvane.Base.Common.Tests.Content;

namespace Orvane.Base.Common.Tests.Heroes;

public class HeroStatsTests
{
    /// <summary>
    /// These are the UniqueIndex values in ItemGenSpec_BaseItem below: the sword adds 30 attack,
    /// the relic adds a share of 0.25, and the pie is food.
    /// </summary>
    private const int Sword = 1, Relic = 2, Pie = 3;

    private static readonly PassiveSkillSpec Bed = new() { MaxHP = .25f, CriticalRatio = .25f, CookPoint = 7 };

    /// <summary>
    /// Level 1 gives the Min columns and level 101 the Max columns. The option table gets one row
    /// for each ParamType, numbered by OptionOf, so that Item can ask for any of them. Tables whose
    /// content plays no part here hold a single row.
    /// </summary>
    private readonly HeroStatTables tables = new(
        new() { HeroMinLevel = 1, HeroMaxLevel = 101, HeroStatGrowthFactor = 2, DefFactor = 100, EnchantBonus = .5f, EnchantFactor = 1 },
        new(
            Tables.Of<HeroSpec>(
                "UniqueName,ActorType,HPMin,HPMax,PhysicalAtkMin,PhysicalAtkMax,PhysicalDefMin,PhysicalDefMax,"
                + "CriticalChance,CriticalDmgBonus,HitChance,DodgeChance,BlockChance,BlockDmgReduction,CookPoint\n"
                + "Wim,Hero,100,500,10,50,100,100,0.25,2,1,0.25,0.25,0.5,20\n"
                + "Rat,Monster,100,500,10,50,0,0,0,0,0,0,0,0,0"),
            Tables.Of<HeroPersonalitySpec>("UniqueName\nShy"),
            new Random(1)),
        new(Tables.Of<SkillSpec>("SkillName,Level\nSlash,1")),
        new(Tables.Of<PassiveSkillSpec>("""
            ID,Level,SkillType,Attack,MaxHP,CriticalRatio,FirstTarget,FirstParameter,SecondTarget,SecondParameter
            1,1,Normal,0.5,0.5,1,Self,Invalid,Self,Invalid
            2,1,Advanced,0.5,0.5,0,Self,PhysicalAtk,PartyAll,HP
            3,1,Advanced,0.5,0.5,0,Self,PhysicalAtk,Enemy,HP
            """)),
        new ItemGenSpecManager(
            new Tables
            {
                ["ItemGenSpec_BaseItem"] = """
                    UniqueIndex,ItemCategory,MainValueType,MainValueBase
                    1,Equipment,PhysicalAtk,30
                    2,Equipment,Atk_Multiply,0.25
                    3,Equipment,Food,5
                    """,
                ["ItemGenSpec_Option"] =
                    "UniqueIndex,ParamType\n" + string.Join('\n', Enum.GetValues<ParamType>().Select(type => $"{OptionOf(type)},{type}")),
                ["ItemGenSpec_ItemInnerGradeData"] = "InnerGrade,MainValueFactor\nGrade1,1",
                ["ItemGenSpec_RarityConfig"] = "ConfigRarity\nGrade1",
                ["ItemGenSpec_ItemCraftData"] = "RecipeIndex\n1",
                ["ItemGenSpec_ItemReinforceData"] = "Rarity\nGrade1",
                ["ItemGenSpec_ItemModifyData"] = "Rarity\nGrade1",
                ["ItemGenSpec_ItemMainValueFactorData"] = "Index\n1",
            },
            new Random(1)));

    /// <summary>
    /// Growth is squared: level 51 is halfway, and 100 + 0.5² × 400 = 200. Reinforcement 99 adds
    /// the whole EnchantBonus, 500 × 1.5 = 750. Levels outside 1 to 101 count as the nearest end,
    /// so the rat has 500 at level 220 and 100 at level 0.
    /// </summary>
    [Theory]
    [InlineData("Wim", 1, 0, 100)]
    [InlineData("Wim", 51, 0, 200)]
    [InlineData("Wim", 101, 0, 500)]
    [InlineData("Wim", 101, 99, 750)]
    [InlineData("Rat", 220, 0, 500)]
    [InlineData("Rat", 0, 0, 100)]
    public void HealthGrowsWithLevelAndReinforcement(string kind, int level, int reinforcement, float health)
    {
        HeroInfo hero = new() { UniqueName = kind, CurrentLevel = level, ReinfoceLevel = reinforcement };
        Assert.Equal(health, new HeroInfoStats(tables, hero).MaxHP(heroOnly: false));
    }

    [Fact]
    public void ItemsAddAndThenAllSharesMultiplyAsOne()
    {
        // The null stands for an empty place among the worn items and must do no harm. The pie
        // carries 1000 HP that must not count, because food is not worn for its options.
        HeroStats stats = Wim([1], Bed, Item(Sword, ParamType.HP, 60), null!, Item(Relic), Item(Pie, ParamType.HP, 1000));
        // Shares are summed before they multiply: 40 × 1.75 = 70, where one after the other would
        // give 40 × 1.25 × 1.5 = 75.
        Assert.Equal((10 + 30) * (1 + .25f + .5f), stats.Attack(heroOnly: false, HeroType.Physical));
        Assert.Equal((100 + 60) * (1 + .5f + .25f), stats.MaxHP(heroOnly: false));
        // With heroOnly neither the items nor the bed nor the passive count, which leaves the 100
        // of level 1.
        Assert.Equal(100, stats.MaxHP(heroOnly: true));
    }

    /// <summary>
    /// Passive 1 has a CriticalRatio of 1 and so doubles the chance: (0.25 + 0.25) × 2 = 1. Added
    /// after the passive, the bed would give only 0.75.
    /// </summary>
    [Fact]
    public void ABedAddsToAChanceBeforePassivesMultiplyIt() => Assert.Equal((.25f + .25f) * 2, Wim([1], Bed).Critical(heroOnly: false));

    /// <summary>
    /// Both passives give Wim half his attack on top, 10 × 1.5 = 15. Their second half is HP, which
    /// passive 2 gives to PartyAll, hence 150, and passive 3 aims at Enemy, hence 100.
    /// </summary>
    [Theory]
    [InlineData(2, 150)]
    [InlineData(3, 100)]
    public void TheSecondHalfOfAnAdvancedPassiveCountsOnlyWhenItIsForTheParty(int passive, float health)
    {
        Assert.Equal(15, Wim([passive]).Attack(heroOnly: false, HeroType.Physical));
        Assert.Equal(health, Wim([passive]).MaxHP(heroOnly: false));
    }

    /// <summary>
    /// A recorded -1 means that the kind's own value applies: 20 + 3 from the option + 7 from the
    /// bed = 30. A recorded 0 is a real value and gives 0 + 3 + 7 = 10.
    /// </summary>
    [Theory]
    [InlineData(-1, 30)]
    [InlineData(0, 10)]
    public void MasteryIsTheHerosOrItsKindsWithOptionsAndBed(int recorded, float mastery)
    {
        HeroInfo hero = new() { UniqueName = "Wim", CookPoint = recorded, EquipmentsPacked = [Item(Sword, ParamType.CookPoint, 3)] };
        Assert.Equal(mastery, new HeroInfoStats(tables, hero, Bed).Mastery(HeroMasteryType.Cook));
    }

    [Fact]
    public void OptionsRaiseJustTheStatsThatAreListedForThem()
    {
        float[] usual = All(Wim([], worn: Item(Sword)));
        // Tries each ParamType as the only difference to a plain sword and keeps those that move
        // some stat. The result must equal StatSources.Options in both directions, so a stat that
        // a formula begins or ceases to take from options has to be changed there too.
        Assert.Equal(
            StatSources.Options.Order(),
            Enum.GetValues<ParamType>().Where(type => !All(Wim([], worn: Item(Sword, type, 1))).SequenceEqual(usual)));
    }

    /// <summary>Offence 135.8, exposure 31.25, mitigation 1.5: (100 + 1358 - 468.75) / 10.</summary>
    [Fact]
    public void BattlePowerIsCutToAWholeNumber() => Assert.Equal(98, Wim([]).BattlePower());

    /// <summary>
    /// A stat that is missing here makes its option look as if it did nothing, so a new stat that
    /// options can raise belongs in this list.
    /// </summary>
    private static float[] All(HeroStats stats) =>
    [
        stats.MaxHP(false), stats.Attack(false, HeroType.Physical), stats.Attack(false, HeroType.Magical),
        stats.Defence(false, HeroType.Physical), stats.Defence(false, HeroType.Magical), stats.Critical(false), stats.CriticalDamage(false),
        stats.Accuracy(false), stats.Dodge(false), stats.Block(false), stats.BlockReduceDamage(false), stats.ReflectDamageRatio(false),
        stats.MaxMana(false), stats.ManaGain(false, new()), .. Enum.GetValues<HeroMasteryType>().Select(stats.Mastery),
        stats.EnemyDefDown(HeroType.Physical), stats.EnemyDefDown(HeroType.Magical), stats.EnemyAtkReduction(HeroType.Physical),
        stats.EnemyAtkReduction(HeroType.Magical), stats.EnemyDodgeDown(), stats.EnemyBlockDown(), stats.EnemyBlockShieldReduction(),
        stats.EnemyCriticalReduction(), stats.EnemyCriticalDmgReduction(), stats.EnemyHitChanceReduction(), stats.AggroReduction(),
        stats.AggroBonus(), stats.RegenerationBonus(), stats.ResistBurn(), stats.ResistPoison(), stats.ResistBleed(), stats.ResistPetrify(),
        stats.ResistStun(), stats.ResistKnockback(), stats.ResistFreeze(), stats.ResistConfusion(), stats.ResistSilence(),
    ];

    /// <summary>
    /// Index 0 marks an empty option slot, so the numbers are shifted by one to keep the type with
    /// value 0 usable.
    /// </summary>
    private static int OptionOf(ParamType type) => (int)type + 1;

    /// <summary>
    /// The first slot is empty but holds the value 99, which would show up in a stat if empty slots
    /// were counted. Grade and factor are both 1, so the main value stays at MainValueBase.
    /// </summary>
    private static ItemInfo Item(int kind, ParamType option = ParamType.Invalid, float value = 0) => new()
    {
        BaseItemIndex = kind,
        InnerGrade = ItemInnerGrade.Grade1,
        MainValueFactor = 1,
        Options = [0, OptionOf(option)],
        OptionValues = [99, value],
        OptionFixed = [false, false],
    };

    /// <summary>
    /// The bed comes before the worn items, so a call without a bed has to name the argument worn.
    /// Passives are given by ID and looked up at level 1, the only level in the table.
    /// </summary>
    private HeroInfoStats Wim(List<int> passives, PassiveSkillSpec? bed = null, params ItemInfo[] worn) => new(
        tables,
        new()
        {
            UniqueName = "Wim",
            CurrentLevel = 1,
            HeroSkill = new() { SkillLevel = 1, ActiveSkillNames = [], PassiveSkillIDs = passives },
            EquipmentsPacked = [.. worn],
        },
        bed);
}
