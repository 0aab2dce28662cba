/*
 * Holds table rows for carpet effects and passive skills as plain fields. SkillSpec refers to the
 * first kind through its CarpetEffectSpec field, while passive skills stand apart and name the
 * stats they touch by ParamType.
 */
namespace Orvane.Network.API.Definitions.Spec;

/// <summary>A row of SkillSpec_CarpetEffect.</summary>
public class CarpetEffectSpec
{
    public string UniqueName;
    public float DamageValue;
    public float EffectCreationDelay;
    public float Duration;
    public float FirstHitTime;
    public int HitCount;
    public float CameraShakeDuration;
    public float CameraShakeStrength;
    public string EffectName;
    public float OffSetY;
}

/// <summary>A row of SkillSpec_PassiveSkill.</summary>
public class PassiveSkillSpec
{
    public int ID;
    public string UiNameId;
    public string UiDescriptionId;
    /// <summary>
    /// Starts as F, the lowest letter, because F is number 0.
    /// </summary>
    public PassiveSkillGrade Grade;
    public int Level;
    public string SkillIcon;
    public float Attack;
    public float M_Attack;
    public float Defense;
    public float M_Defense;
    public float CriticalRatio;
    public float CriticalDamageRatio;
    public float CreateMana;
    public int MaxMana;
    public float Accuracy;
    public float EvadeChance;
    public float MaxHP;
    public float BlockChance;
    public float DrainLife;
    public int ExplorationPoint;
    public int BlacksmithPoint;
    public int CookPoint;
    public int AlchemyPoint;
    public int BuildPoint;
    public float HeroExp;
    public int FindCount;
    public float Frequency;
    /// <summary>
    /// Takes PassiveSkillType, not the SkillType enum that SkillSpec.Type uses.
    /// </summary>
    public PassiveSkillType SkillType;
    public SkillTargetType FirstTarget;
    /// <summary>
    /// Pairs with FirstTarget, as SecondParameter does with SecondTarget. Unset, it reads as
    /// PhysicalAtk (0), not ParamType.Invalid (59).
    /// </summary>
    public ParamType FirstParameter;
    public SkillTargetType SecondTarget;
    public ParamType SecondParameter;
}
