/*
 * Holds one skill row as plain public fields, with no checks or methods here. The table supplies
 * names and numbers, and a later step fills the object references at the end, which stay null
 * until then. Code that needs a buff or carpet effect as an object must therefore run after that
 * step. Enum fields left unset take the member numbered 0, which is not always the "none" choice.
 */
namespace Orvane.Network.API.Definitions.Spec;

/// <summary>A row of SkillSpec_Data.</summary>
public partial class SkillSpec
{
    public string SkillName;
    public string UiNameId;
    public string UiDescriptionId;
    public int Level;
    public SkillType Type;
    public int ManaCost;
    public float SkillManaGain;
    public string SkillAnimName;
    public string UiIconName;
    public float SkillDamageValue;
    public int HitCount;
    public string TargetBuffName;
    public float TargetBuffChance;
    public float AggroDuration;
    public float CriticalRatio;
    public float CriticalDamageRatio;
    public float AttackReadyInS;
    public SuperArmorType SuperArmorType;
    /// <summary>
    /// Left unset, this is Enemy, number 0; Invalid is 5 and has to be assigned.
    /// </summary>
    public SkillTargetType SkillTarget;
    public float SkillDistance;
    /// <summary>
    /// Unset means Circle, since None comes last in its enum.
    /// </summary>
    public SkillRangeType SkillRangeType;
    public SkillRangeTarget SkillRangeTarget;
    public float SkillRangeDistance;
    public float SkillRangeRadius;
    public float SkillRangeDegree;
    public float SkillRangeX;
    public float SkillRangeY;
    public float CoolTime;
    public float KnockBackPoint;
    public float AggroPoint;
    public SkillHandler SkillHandler;
    public string CarpetEffect;
    public string ProjectileEffect;
    public string ProjectileCastingEffect;
    public float ProjectileCastingEffectTime;
    public string CastingEffect;
    public float CastingEffectDistance;
    public float CastingEffectTime;
    public string EffectHit;
    public EffectHitStartType EffectHitStartType;
    public SkillHitEffectType EffectHitType;
    public float CameraShakeDuration;
    public float CameraShakeStrength;
    public string SoundSkillCasting;
    public string SoundSkillMain;
    public string SoundHit;
    public string SoundCriticalHit;
    public bool UsePickingCancel;
    public string CancelBuffName;
    public int PickingCountToCancel;
    public float PickingWaitDuration;
    public string PickingNotiMaterial;

    // Not columns: filled once the table has been read.
    public BuffSpec TargetBuffSpec;
    /// <summary>
    /// The field shares its type's name, which C# tells apart by context.
    /// </summary>
    public CarpetEffectSpec CarpetEffectSpec;
    public BuffSpec CancelBuff;
}
