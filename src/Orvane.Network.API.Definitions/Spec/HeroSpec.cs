/*
 * Describes one hero, foe or boss as a single wide table row, from its identity and looks to its
 * combat values, skills, gacha ids and work points. The columns are read first. SkillSpecNames and
 * PassiveSkillIDs are filled in a second step, and code that wants the skills as a list depends on
 * that step having run.
 */
namespace Orvane.Network.API.Definitions.Spec;

/// <summary>A row of HeroSpec_Data.</summary>
public class HeroSpec
{
    public int LevelMod;
    public string UniqueName;
    public int EvolutionLevel;
    public int MaxLevel;
    public bool IsCollectable;
    public HeroGrade Grade;
    public bool GivenAtInitialization;
    public int HeroGachaID;
    public int EventGachaID;
    public int HonorGachaID;
    public string ActorName;
    public ActorType ActorType;
    public string UiNameId;
    public string UiDescriptionId;
    public ActorFoeType BaseFoeType;
    public ActorAttackType AttackType;
    public string RelicActorName1, RelicActorName2;
    public string FaceIconName;
    public string NPCTacticsName;
    public string NPCTacticsOnInit;
    public string StandbyTacticsName;
    public string BattleTacticsName;
    public bool InitialHitBoxOn;
    public bool IsBoss;
    /// <summary>
    /// Set explicitly so that a row without a class reads as Invalid, whichever member of ClassType
    /// has the value zero.
    /// </summary>
    public ClassType HeroClassType = ClassType.Invalid;
    /// <summary>
    /// The row gives only the two ends of a value. It has no method that works out anything between
    /// them.
    /// </summary>
    public float PhysicalAtkMin, PhysicalAtkMax;
    public float MagicalAtkMin, MagicalAtkMax;
    public float HPMin, HPMax;
    public float HitChance;
    public float DodgeChance;
    public float PhysicalDefMin, PhysicalDefMax;
    public float MagicalDefMin, MagicalDefMax;
    public float ManaMax;
    public float ManaGain;
    public float ResistBurn, ResistPoison, ResistBleed, ResistPetrify, ResistStun, ResistKnockback, ResistFreeze, ResistConfusion, ResistSilence;
    public float CriticalChance;
    public float CriticalDmgBonus;
    public float BlockChance;
    public float BlockDmgReduction;
    public float DeBufDamageRatio;
    public int RewardProb;
    public int DropSetId;
    public bool HasItem;
    public int KillPoint;
    public HeroSizeType HeroSizeType;
    public int PassiveSkill1, PassiveSkill2;
    public string Skill1, Skill2, Skill3, Skill4, Skill5, Skill6, Skill7, Skill8, Skill9, Skill10;
    public int GachaFrequency;
    /// <summary>
    /// PubActingRequestSpec.CheckUsingHero compares this with the set a request asks for, so
    /// changing it changes which heroes fulfil such requests. Zero there means that no set is asked
    /// for, so a request cannot single out heroes whose SetID is 0.
    /// </summary>
    public int SetID;
    public string Personality;
    public int VisitRuleInnLevel;
    public int VisitRuleInnFunction;
    public string VisitRuleOwnHero;
    public int EventCoolTime;
    public int EventSpeechOccur;
    public GenderType GenderType;
    public int HeroLineUp;
    public int ExplorationPoint, ExplorationMax;
    public int BlacksmithPoint, BlacksmithMax;
    public int CookPoint, CookMax;
    public int AlchemyPoint, AlchemyMax;
    public int BuildPoint, BuildMax;
    public HeroMasteryType HeroMasteryType;
    public CollaborationType CollaborationType;
    public string HeroVoiceSpec;

    // Not columns: filled once the table has been read.
    public List<string> SkillSpecNames = [];
    /// <summary>
    /// Starts empty rather than null, as SkillSpecNames does, so a loop over it before the second
    /// step runs zero times instead of failing. An empty list therefore does not show whether the
    /// hero has no passives or the row is not finished yet.
    /// </summary>
    public List<int> PassiveSkillIDs = [];
}
