/*
 * Tests a hero against a broker's request, by grade in FitsGrade and by its two conditions in
 * UnmetCondition. Meets picks the test for a condition and reads the hero's row, the level or the
 * finished stats, while the conversion methods turn condition kinds into stat, class and gender
 * types. The hero, level and stats must belong together, since nothing here compares them.
 */
using static Orvane.Network.API.Definitions.Types.MercenaryConditionType;

namespace Orvane.Base.Common.Heroes;

/// <summary>Which heroes the broker takes.</summary>
public static class TradeRules
{
    /// <summary>So many heroes must stay in the inn.</summary>
    public const int MinimumResidentHeroCountLimit = 4;

    /// <summary>
    /// Evolution levels count from 0, as FindEvolution in HeroSpecManager shows, so this is the
    /// form that players read as 5.
    /// </summary>
    private const int LastEvolution = 4;

    /// <summary>
    /// The honor request turns the test round: it takes heroes up to Grade3 and ignores its own
    /// grade, while other requests set a minimum.
    /// </summary>
    public static bool FitsGrade(MercenaryBrokerSpec request, HeroSpec hero) =>
        request.UniqueID == MercenaryBrokerSpecManager.HonorHeroId ? hero.Grade <= HeroGrade.Grade3 : hero.Grade >= request.Grade;

    /// <summary>The first condition of the request that the hero does not meet; null when there is none.</summary>
    public static MercenaryConditionType? UnmetCondition(MercenaryBrokerSpec request, HeroSpec hero, int level, HeroStats stats)
    {
        // When both conditions fail, the first is reported; the second shows up only once the
        // first is met.
        if (!Meets(request.Condition1, request.ConditionValue1, hero, level, stats)) return request.Condition1;
        return Meets(request.Condition2, request.ConditionValue2, hero, level, stats) ? null : request.Condition2;
    }

    /// <summary>
    /// Meets uses this for mastery alone. The battle stats have entries too, but
    /// GetAbsoluteValueCommon holds no own value for them, so Meets calls their own methods.
    /// </summary>
    public static ParamType ToParamType(MercenaryConditionType type) => type switch
    {
        MasteryBuild => ParamType.BuildPoint,
        MasteryBlacksmith => ParamType.BlacksmithPoint,
        MasteryExploration => ParamType.ExplorationPoint,
        MasteryCook => ParamType.CookPoint,
        MasteryAlchemy => ParamType.AlchemyPoint,
        StatSumAtk => ParamType.SumAtk,
        StatPhysicalAC => ParamType.PhysicalAC,
        StatMagicalAC => ParamType.MagicalAC,
        StatHit => ParamType.Hit,
        StatHP => ParamType.HP,
        StatDodge => ParamType.Dodge,
        _ => ParamType.Invalid,
    };

    /// <summary>
    /// Invalid marks a condition that isn't about class; Meets asks only for the five listed kinds.
    /// </summary>
    public static ClassType ToClassType(MercenaryConditionType type) => type switch
    {
        ClassArcher => ClassType.Archer,
        ClassTanker => ClassType.Tanker,
        ClassMagician => ClassType.Magician,
        ClassSupporter => ClassType.Supporter,
        ClassDealer => ClassType.Dealer,
        _ => ClassType.Invalid,
    };

    public static GenderType ToGenderType(MercenaryConditionType type) => type switch
    {
        SexMale => GenderType.Male,
        SexFemale => GenderType.Female,
        _ => GenderType.None,
    };

    /// <summary>
    /// Minimums include the value itself, so 100 satisfies a request for 100; class, gender and
    /// honor conditions ignore it. StatSumAtk compares the one attack that fits the hero's type,
    /// not both added up. The honor conditions need exactly the highest level of the hero's row. A
    /// kind without a case is refused, so a new one needs a line here.
    /// </summary>
    private static bool Meets(MercenaryConditionType type, float value, HeroSpec hero, int level, HeroStats stats) => type switch
    {
        MasteryBuild or MasteryBlacksmith or MasteryExploration or MasteryCook or MasteryAlchemy =>
            stats.GetAbsoluteValueCommon(heroOnly: false, ToParamType(type)) >= value,
        ClassArcher or ClassTanker or ClassMagician or ClassSupporter or ClassDealer => hero.HeroClassType == ToClassType(type),
        SexMale or SexFemale => hero.GenderType == ToGenderType(type),
        StatSumAtk => stats.Attack(heroOnly: false, HeroStats.TypeOf(hero)) >= value,
        StatPhysicalAC => stats.Defence(heroOnly: false, HeroType.Physical) >= value,
        StatMagicalAC => stats.Defence(heroOnly: false, HeroType.Magical) >= value,
        StatHit => stats.Accuracy(heroOnly: false) >= value,
        StatHP => stats.MaxHP(heroOnly: false) >= value,
        StatDodge => stats.Dodge(heroOnly: false) >= value,
        HonorHero => HonorHeroDataProcedure.IsHonorHero(hero) && level == hero.MaxLevel,
        HonorMaxLevel => hero.EvolutionLevel == LastEvolution && level == hero.MaxLevel,
        HeroMinLevel => level >= value,
        All or None => true,
        _ => false,
    };
}
