/*
 * Describes one buff or debuff as its table row gives it: how long it lasts and stacks, what it
 * shows and which values it changes. The fields after the columns are filled in a second step, so
 * code that needs the linked specs or the sums by ParamType must run after that.
 */
namespace Orvane.Network.API.Definitions.Buff;

public enum BuffType { None, Buff, Debuff }

/// <summary>A row of BuffSpec_Data.</summary>
public class BuffSpec
{
    /// <summary>How many buffs a body carries at once.</summary>
    public const int buffMax = 3;
    /// <summary>How many debuffs.</summary>
    public const int debuffMax = 1;

    public string UniqueName;
    public BuffType BuffType;
    public float Duration;
    public int MaxStack;
    public string NextBuff;
    public string RelayBuff;
    public string EffectName;
    public BuffEffectLocationType EffectLocationType;
    public string LastEffectName;
    public string IconName;
    public string HeadEventName;
    public bool IsRemove;
    public float DamageValue;
    public float MagicalDamageValue;
    public float DamageSelf;
    public float LastDamageValue;
    public float Heal;
    public float Drain;
    public float CutHP;
    public float Critical;
    public float CriticalDmgRatio;
    public float AnimationSpeed;
    public float Attack;
    public float Defence;
    public float MagicalAttack;
    public float MagicalDefence;
    public float Dodge;
    public float Hit;
    public float BlockChance;
    public float ReduceDamage;
    public float ReflectDamage;
    public float ManaGain;
    public float KnockBack;
    public float Cycle;
    public float Shield;
    public float MainValue;
    public ImmuneType ImmuneType;
    /// <summary>
    /// ImmuneType and UnusualCondition differ from their ninth bit on, so the numbers of these two
    /// fields must not be compared or cast into each other.
    /// </summary>
    public UnusualCondition ConditionType;

    // Not columns: filled once the table has been read.
    public BuffSpec NextBuffSpec;
    /// <summary>
    /// Null until it is filled; the column RelayBuff holds only text.
    /// </summary>
    public BuffSpec RelayBuffSpec;
    /// <summary>
    /// Starts empty, not null. A ParamType that the buff leaves alone may have no entry, so look it
    /// up with TryGetValue.
    /// </summary>
    public Dictionary<ParamType, float> AddBuffs = [];
    public Dictionary<ParamType, float> MulBuffs = [];
}
