/*
 * Names the grades, kinds, jobs, sort keys and stats by which heroes and other actors are
 * described. Several enums list the same ideas in different orders, so a cast between them can
 * silently give another member; convert by name unless the numbers are known to agree. Where zero
 * is a real member, a default value looks like a deliberate choice.
 */
namespace Orvane.Network.API.Definitions.Types;

/// <summary>Stars of a hero: five stars are <see cref="Grade5"/>, number 4.</summary>
public enum HeroGrade
{
    Grade1 = 0,
    Grade2 = 1,
    Grade3 = 2,
    Grade4 = 3,
    Grade5 = 4,
    Grade6 = 5,
    Grade7 = 6,
    Grade8 = 7,
    Grade9 = 8,
    /// <summary>
    /// Equals the number of real grades, so a loop from 0 while below COUNT visits Grade1 to Grade9
    /// and leaves out Random and Invalid.
    /// </summary>
    COUNT = 9,
    Random = 10,
    Invalid = 11,
}

/// <summary>
/// Invalid is 0, so an unset type is recognisable.
/// </summary>
public enum HeroType { Invalid, Physical, Magical }
public enum HeroSizeType { None, Small, Medium, Large }
/// <summary>
/// The order matches the mastery keys of HeroSortingType, which start at 12: Cook is 2 here and 14
/// there. None is 5, so a default value means Alchemy.
/// </summary>
public enum HeroMasteryType { Alchemy, Blacksmith, Cook, Build, Exploration, None }
/// <summary>
/// Ascends from F (0) to S (5), so comparing numbers compares letters.
/// </summary>
public enum PassiveSkillGrade { F, D, C, B, A, S }
public enum ActorType { Hero, Monster, NPC, None }
/// <summary>
/// Small is 0 here but 1 in HeroSizeType, so a direct cast is one size off, and Huge has no
/// counterpart there.
/// </summary>
public enum ActorSize { Small, Medium, Large, Huge }

/// <summary>The side somebody stands on.</summary>
public enum ActorFoeType { Friend, Enemy, NPC, Citizen, Noblesse, User, DeliveryMan, QuestHero }

public enum ActorAttackType { None, Melee, Ranged }

/// <summary>What calls a hero away from the present errand.</summary>
public enum InterruptType { None, CallForDungeon, CallForBlacksmith, CallForRestaurant, CallForTraining }

public enum WorkType
{
    Invalid = 0,
    Build = 1,
    Alchemy = 2,
    Cook = 3,
    Bed = 4,
    Training = 5,
    Modify = 6,
    Exploration = 7,
    GameMachine = 8,
}

/// <summary>
/// Masteries are ordered differently from HeroMasteryType: Build is 0 here and 3 there. Classes
/// also differ from HeroFilteringType, so neither converts by adding an offset.
/// </summary>
public enum MercenaryConditionType
{
    MasteryBuild = 0,
    MasteryBlacksmith = 1,
    MasteryExploration = 2,
    MasteryCook = 3,
    MasteryAlchemy = 4,
    ClassArcher = 5,
    ClassTanker = 6,
    ClassMagician = 7,
    ClassSupporter = 8,
    ClassDealer = 9,
    SexMale = 10,
    SexFemale = 11,
    StatSumAtk = 12,
    StatPhysicalAC = 13,
    StatMagicalAC = 14,
    StatHit = 15,
    StatHP = 16,
    StatDodge = 17,
    HonorHero = 18,
    HonorMaxLevel = 19,
    HeroMinLevel = 20,
    All = 21,
    /// <summary>
    /// Must be assigned explicitly, because the default is MasteryBuild.
    /// </summary>
    None = 22,
}

public enum HeroSortingType
{
    Grade = 0,
    Honor = 1,
    EvolutionLevel = 2,
    Reinforcement = 3,
    Level = 4,
    HeroName = 5,
    Class = 6,
    PhysicalAtk = 7,
    MagicalAtk = 8,
    PhysicalAC = 9,
    MagicalAC = 10,
    HP = 11,
    MasteryAlchemy = 12,
    MasteryBlacksmith = 13,
    MasteryCook = 14,
    MasteryBuild = 15,
    MasteryExploration = 16,
    ActionType = 17,
    IsLocked = 18,
    Invalid = 19,
}

/// <summary>Stats. <see cref="MAX"/> counts the plain ones; what follows weakens enemies or multiplies.</summary>
public enum ParamType
{
    PhysicalAtk = 0,
    MagicalAtk = 1,
    HP = 2,
    Hit = 3,
    Dodge = 4,
    PhysicalAC = 5,
    MagicalAC = 6,
    Critical = 7,
    CriticalDmg = 8,
    Block = 9,
    BlockDmg = 10,
    ManaMax = 11,
    ManaGain = 12,
    /// <summary>
    /// From here to BuildMax, points and limits alternate, so a limit's number is its point's plus
    /// one, as with CookPoint 17 and CookMax 18.
    /// </summary>
    ExplorationPoint = 13,
    ExplorationMax = 14,
    BlacksmithPoint = 15,
    BlacksmithMax = 16,
    CookPoint = 17,
    CookMax = 18,
    AlchemyPoint = 19,
    AlchemyMax = 20,
    BuildPoint = 21,
    BuildMax = 22,
    CurHP = 23,
    KnockBack = 24,
    SumAtk = 25,
    SumAC = 26,
    Regeneration = 27,
    ReflectDamage = 28,
    DrainLife = 29,
    Exploration_HeroExp = 30,
    Exploration_AddItem = 31,
    /// <summary>
    /// An array of this length has slots 0 to 31; EnemyPDefDown, 33, would fall outside it.
    /// </summary>
    MAX = 32,
    EnemyPDefDown = 33,
    EnemyMDefDown = 34,
    EnemyDodgeDown = 35,
    EnemyBlockDown = 36,
    EnemyBlockShieldReduction = 37,
    AggroReduction = 38,
    EnemyPAtkReduction = 39,
    EnemyMAtkReduction = 40,
    EnemyCriticalReduction = 41,
    EnemyCriticalDmgReduction = 42,
    EnemyHitChanceReduction = 43,
    AggroBonus = 44,
    RegenerationBonus = 45,
    ResistBurn = 46,
    ResistPoison = 47,
    ResistBleed = 48,
    ResistPetrify = 49,
    ResistStun = 50,
    ResistKnockback = 51,
    ResistFreeze = 52,
    ResistConfusion = 53,
    ResistSilence = 54,
    Atk_Multiply = 55,
    HP_Multiply = 56,
    AC_Multiply = 57,
    CriticalDmg_Addition = 58,
    Invalid = 59,
}
