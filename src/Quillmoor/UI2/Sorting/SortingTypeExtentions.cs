/*
 * Sorts heroes, and holds the helpers that the item half of this partial class shares.
 * SortingMethodPhases turns the chosen key into a list of keys to compare one after another, and
 * GetValue gives the number of a hero for one such key. Ascending order is reached by negating
 * that number, so the comparing code can keep putting the larger value first. Keys that must lead
 * in both directions are exempt from the negation.
 */
namespace Quillmoor;

/// <summary>
/// The names of the sort keys, the order in which they break ties, and their values. Lists put the larger value first.
/// </summary>
public static partial class SortingTypeExtentions
{
    /// <summary>Stands for what has no name for players.</summary>
    public const string NoName = "(N/A)";

    /// <summary>
    /// Tie-breakers in order of weight. The masteries, ActionType and IsLocked are absent: a
    /// mastery comes in as the chosen key, the other two through SortingMethodPhases.
    /// </summary>
    private static readonly HeroSortingType[] HeroPhases =
    [
        HeroSortingType.Grade, HeroSortingType.Honor, HeroSortingType.EvolutionLevel, HeroSortingType.Reinforcement, HeroSortingType.Level,
        HeroSortingType.HeroName, HeroSortingType.Class, HeroSortingType.PhysicalAtk, HeroSortingType.MagicalAtk, HeroSortingType.PhysicalAC,
        HeroSortingType.MagicalAC, HeroSortingType.HP,
    ];

    public enum SortItemType { Hero, Equip, Misc, Invalid }

    /// <summary>
    /// Masteries, ActionType and IsLocked have no case here and give NoName.
    /// </summary>
    public static string ToString(HeroSortingType type) => type switch
    {
        HeroSortingType.Grade => ConstString.UI_Sorting_Grade,
        HeroSortingType.Honor => ConstString.UI_Sorting_Honor,
        HeroSortingType.EvolutionLevel => ConstString.UI_Sorting_Evolution,
        HeroSortingType.Reinforcement => ConstString.UI_Sorting_Reinforcement,
        HeroSortingType.Level => ConstString.UI_Sorting_Level,
        HeroSortingType.HeroName => ConstString.UI_Sorting_HeroName,
        HeroSortingType.Class => ConstString.UI_Sorting_Class,
        HeroSortingType.PhysicalAtk => ConstString.UI_Sorting_PhysicalAttack,
        HeroSortingType.MagicalAtk => ConstString.UI_Sorting_MagicalAttack,
        HeroSortingType.PhysicalAC => ConstString.UI_Sorting_PhysicalDefence,
        HeroSortingType.MagicalAC => ConstString.UI_Sorting_MagicalDefence,
        HeroSortingType.HP => ConstString.UI_Sorting_HP,
        _ => NoName,
    };

    /// <param name="actionTypeFirst">Idle heroes lead, as they always do in a sort by mastery.</param>
    /// <param name="usingLocked">Unlocked heroes lead even those.</param>
    public static List<HeroSortingType> SortingMethodPhases(HeroSortingType type, bool actionTypeFirst, bool usingLocked)
    {
        // LedBy makes a new list on each call, so the inserts below leave the shared HeroPhases
        // untouched.
        List<HeroSortingType> phases = LedBy(type, HeroPhases);
        // A range test on enum values: the masteries must stay declared in one run from
        // MasteryAlchemy to MasteryExploration, or a new one outside it would lose the lead of
        // idle heroes.
        bool isMastery = type is >= HeroSortingType.MasteryAlchemy and <= HeroSortingType.MasteryExploration;
        if (isMastery || actionTypeFirst) phases.Insert(0, HeroSortingType.ActionType);
        // Inserted after ActionType and thus in front of it. Level with both flags set gives
        // IsLocked, ActionType, Level, Grade, Honor and so on.
        if (usingLocked) phases.Insert(0, HeroSortingType.IsLocked);
        return phases;
    }

    /// <summary>Idle and unlocked heroes stay in front in both directions. Names have no value: they are compared as texts.</summary>
    public static float GetValue(HeroSortingType type, HeroData hero, bool isAscending) =>
        isAscending && type is not (HeroSortingType.ActionType or HeroSortingType.IsLocked) ? -ValueOf(type, hero) : ValueOf(type, hero);

    /// <summary>
    /// The value before the direction is applied. IsLocked is turned round: an unlocked hero gives
    /// 1 and a locked one 0, which puts the unlocked first. HeroName falls to the default, so two
    /// heroes always tie on it here and the caller has to compare the names.
    /// </summary>
    private static float ValueOf(HeroSortingType type, HeroData hero) => type switch
    {
        HeroSortingType.Grade => (int)hero.HeroSpec.Grade,
        HeroSortingType.Honor => OneIf(HonorHeroDataProcedure.IsHonorHero(hero.HeroSpec)),
        HeroSortingType.EvolutionLevel => hero.HeroSpec.EvolutionLevel,
        HeroSortingType.Reinforcement => hero.ReinforceLevel.Level,
        HeroSortingType.Level => hero.CurrentLevel,
        HeroSortingType.Class => (int)hero.HeroSpec.HeroClassType,
        HeroSortingType.PhysicalAtk => hero.Parameters.Attack(heroOnly: false, HeroType.Physical),
        HeroSortingType.MagicalAtk => hero.Parameters.Attack(heroOnly: false, HeroType.Magical),
        HeroSortingType.PhysicalAC => hero.Parameters.Defence(heroOnly: false, HeroType.Physical),
        HeroSortingType.MagicalAC => hero.Parameters.Defence(heroOnly: false, HeroType.Magical),
        HeroSortingType.HP => hero.Parameters.MaxHP(heroOnly: false),
        HeroSortingType.MasteryAlchemy => hero.Parameters.AlchemyPoint(heroOnly: false),
        HeroSortingType.MasteryBlacksmith => hero.Parameters.BlacksmithPoint(heroOnly: false),
        HeroSortingType.MasteryCook => hero.Parameters.CookPoint(heroOnly: false),
        HeroSortingType.MasteryBuild => hero.Parameters.BuildPoint(heroOnly: false),
        HeroSortingType.MasteryExploration => hero.Parameters.ExplorationPoint(heroOnly: false),
        HeroSortingType.ActionType => OneIf(hero.ActionType.IsActionType(HeroActionType.DoNothing)),
        HeroSortingType.IsLocked => OneIf(!hero.IsLocked),
        _ => 0,
    };

    /// <summary>
    /// Except drops the leading key from the rest, so it is not compared twice. A key that isn't
    /// among the phases is simply put before all of them: Class leaves the 12 hero phases at 12,
    /// MasteryCook makes them 13.
    /// </summary>
    private static List<T> LedBy<T>(T first, T[] phases) where T : struct, Enum => [first, .. phases.Except([first])];

    /// <summary>
    /// Turns a condition into a sort value; since larger values lead, whatever meets the condition
    /// comes first unless the value is negated.
    /// </summary>
    private static float OneIf(bool holds) => holds ? 1 : 0;
}
