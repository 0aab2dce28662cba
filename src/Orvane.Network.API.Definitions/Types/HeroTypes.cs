namespace Orvane.Network.API.Definitions.Types;

/// <summary>Stars of a hero: five stars are <see cref="Grade5"/>, number 4.</summary>
public enum HeroGrade { Grade1, Grade2, Grade3, Grade4, Grade5, Grade6, Grade7, Grade8, Grade9, COUNT, Random, Invalid }

public enum HeroType { Invalid, Physical, Magical }
public enum HeroSizeType { None, Small, Medium, Large }
public enum HeroMasteryType { Alchemy, Blacksmith, Cook, Build, Exploration, None }
public enum PassiveSkillGrade { F, D, C, B, A, S }
public enum ActorType { Hero, Monster, NPC, None }
public enum ActorSize { Small, Medium, Large, Huge }

/// <summary>The side somebody stands on.</summary>
public enum ActorFoeType { Friend, Enemy, NPC, Citizen, Noblesse, User, DeliveryMan, QuestHero }

public enum ActorAttackType { None, Melee, Ranged }

/// <summary>What calls a hero away from the present errand.</summary>
public enum InterruptType { None, CallForDungeon, CallForBlacksmith, CallForRestaurant, CallForTraining }

public enum WorkType { Invalid, Build, Alchemy, Cook, Bed, Training, Modify, Exploration, GameMachine }

public enum MercenaryConditionType
{
    MasteryBuild, MasteryBlacksmith, MasteryExploration, MasteryCook, MasteryAlchemy, ClassArcher, ClassTanker, ClassMagician,
    ClassSupporter, ClassDealer, SexMale, SexFemale, StatSumAtk, StatPhysicalAC, StatMagicalAC, StatHit, StatHP, StatDodge, HonorHero,
    HonorMaxLevel, HeroMinLevel, All, None
}

public enum HeroSortingType
{
    Grade, Honor, EvolutionLevel, Reinforcement, Level, HeroName, Class, PhysicalAtk, MagicalAtk, PhysicalAC, MagicalAC, HP,
    MasteryAlchemy, MasteryBlacksmith, MasteryCook, MasteryBuild, MasteryExploration, ActionType, IsLocked, Invalid
}

public enum HeroEffectSoundType { WALK_L_01, WALK_R_01, RUN_L_01, RUN_R_01, SIT_01, STAND_R_01, STAND_L_01, DOWN, SKILL_BASE }

/// <summary>Stats. <see cref="MAX"/> counts the plain ones; what follows weakens enemies or multiplies.</summary>
public enum ParamType
{
    PhysicalAtk, MagicalAtk, HP, Hit, Dodge, PhysicalAC, MagicalAC, Critical, CriticalDmg, Block, BlockDmg, ManaMax, ManaGain,
    ExplorationPoint, ExplorationMax, BlacksmithPoint, BlacksmithMax, CookPoint, CookMax, AlchemyPoint, AlchemyMax, BuildPoint, BuildMax,
    CurHP, KnockBack, SumAtk, SumAC, Regeneration, ReflectDamage, DrainLife, Exploration_HeroExp, Exploration_AddItem, MAX, EnemyPDefDown,
    EnemyMDefDown, EnemyDodgeDown, EnemyBlockDown, EnemyBlockShieldReduction, AggroReduction, EnemyPAtkReduction, EnemyMAtkReduction,
    EnemyCriticalReduction, EnemyCriticalDmgReduction, EnemyHitChanceReduction, AggroBonus, RegenerationBonus, ResistBurn, ResistPoison,
    ResistBleed, ResistPetrify, ResistStun, ResistKnockback, ResistFreeze, ResistConfusion, ResistSilence, Atk_Multiply, HP_Multiply,
    AC_Multiply, CriticalDmg_Addition, Invalid
}
