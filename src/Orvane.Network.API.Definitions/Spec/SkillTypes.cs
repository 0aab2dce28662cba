/*
 * Names the choices that skill rows store, such as target, area and handler.
 */
namespace Orvane.Network.API.Definitions.Spec;

public enum SkillType { Base, Active }
/// <summary>
/// Enemy is the zero value, so a default never means Invalid.
/// </summary>
public enum SkillTargetType { Enemy, EnemyAll, Party, PartyAll, Self, Invalid }
public enum SkillRangeType { Circle, Box, None }
public enum SkillRangeTarget { Self, TargetEnemy, None }
public enum SkillHandler
{
    NONE = 0,
    Heal = 1,
    LogicalHitOnTarget = 2,
    StraightProjectile = 3,
    WhirlWind = 4,
    LeapAttack = 5,
    StraightPiercingProjectile = 6,
    FingerKick = 7,
}

public enum SkillHitEffectType { Trailing, FixedCenter, FixedOnCollider }
public enum EffectHitStartType { OnHit, OnBeginning }
/// <summary>
/// IgnoreBoth is 3, the sum of IgnoreDamage (1) and IgnoreKnockBackPoint (2).
/// </summary>
public enum SuperArmorType { NONE, IgnoreDamage, IgnoreKnockBackPoint, IgnoreBoth }
public enum PassiveSkillType { Normal, Advanced }
