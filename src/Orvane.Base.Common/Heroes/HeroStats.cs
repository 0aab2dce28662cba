/*
 * Works out a hero's battle stats from the row, level, reinforcement, skill and equipment that a
 * derived class supplies. Health, attack and defence go through RangedStat, which grows them
 * between two ends, and the chances through ChanceStat, which ignores level and reinforcement.
 * Both add flat bonuses first and multiply afterwards, but they treat the bed differently.
 * BattlePower folds the finished stats into one number. A derived class brings in battle buffs by
 * overriding AddedByBuffs and FactorOfBuffs.
 */
namespace Orvane.Base.Common.Heroes;

/// <summary>
/// Every stat of a hero, worked out anew at each question. With <c>heroOnly</c>, equipment, passives and buffs are left out.
/// The order of the operations is fixed: client and server must round alike.
/// </summary>
public abstract partial class HeroStats
{
    public const int MonsterMaxLevel = 220;

    /// <summary>The level at which the stats reach the top of their ranges, whatever level the kind can reach.</summary>
    public int MaxLevel => Spec.ActorType == ActorType.Monster ? MonsterMaxLevel : Constants.HeroMaxLevel;

    protected abstract QuillmoorConstants Constants { get; }

    protected abstract ItemGenSpecManager Items { get; }

    protected abstract HeroSpec Spec { get; }

    protected abstract int Level { get; }

    protected abstract int ReinforceLevel { get; }

    protected abstract HeroSkill Skill { get; }

    /// <summary>Null for an empty slot.</summary>
    protected abstract List<ItemInstance?> Equipments { get; }

    /// <summary>What a night in a bed still gives; null when nothing.</summary>
    protected abstract PassiveSkillSpec? BedroomBuff { get; }

    protected virtual HeroType AttackType => TypeOf(Spec);

    /// <summary>
    /// Only the physical minimum decides, so a row in which both minimums are 0 counts as magical.
    /// </summary>
    public static HeroType TypeOf(HeroSpec spec) => spec.PhysicalAtkMin == 0 ? HeroType.Magical : HeroType.Physical;

    public float MaxHP(bool heroOnly) => RangedStat(heroOnly, ParamType.HP, Spec.HPMin, Spec.HPMax, ParamType.HP_Multiply);

    public float Attack(bool heroOnly, HeroType type) => type switch
    {
        HeroType.Physical => RangedStat(heroOnly, ParamType.PhysicalAtk, Spec.PhysicalAtkMin, Spec.PhysicalAtkMax, ParamType.Atk_Multiply),
        HeroType.Magical => RangedStat(heroOnly, ParamType.MagicalAtk, Spec.MagicalAtkMin, Spec.MagicalAtkMax, ParamType.Atk_Multiply),
        _ => 0,
    };

    public float Defence(bool heroOnly, HeroType type) => type switch
    {
        HeroType.Physical => RangedStat(heroOnly, ParamType.PhysicalAC, Spec.PhysicalDefMin, Spec.PhysicalDefMax, ParamType.AC_Multiply),
        HeroType.Magical => RangedStat(heroOnly, ParamType.MagicalAC, Spec.MagicalDefMin, Spec.MagicalDefMax, ParamType.AC_Multiply),
        _ => 0,
    };

    public float Critical(bool heroOnly) => ChanceStat(heroOnly, ParamType.Critical, Spec.CriticalChance);

    /// <summary>
    /// Relics for CriticalDmg_Addition join the sum before it is multiplied, so passives and buffs
    /// enlarge them too.
    /// </summary>
    public float CriticalDamage(bool heroOnly) =>
        ChanceStat(heroOnly, ParamType.CriticalDmg, Spec.CriticalDmgBonus, RelicAddValue(ParamType.CriticalDmg_Addition));

    public float Dodge(bool heroOnly) => ChanceStat(heroOnly, ParamType.Dodge, Spec.DodgeChance);

    public float Block(bool heroOnly) => ChanceStat(heroOnly, ParamType.Block, Spec.BlockChance);

    public float BlockReduceDamage(bool heroOnly) => ChanceStat(heroOnly, ParamType.BlockDmg, Spec.BlockDmgReduction);

    public float Accuracy(bool heroOnly) => ChanceStat(heroOnly, ParamType.Hit, Spec.HitChance);

    /// <summary>
    /// The hero has no value of their own, so heroOnly gives 0, and a factor alone can't raise the
    /// stat without something from equipment or buffs.
    /// </summary>
    public float ReflectDamageRatio(bool heroOnly) => ChanceStat(heroOnly, ParamType.ReflectDamage, own: 0);

    /// <summary>For one use of the skill.</summary>
    public float ManaGain(bool heroOnly, SkillSpec skill)
    {
        float own = Spec.ManaGain + skill.SkillManaGain;
        if (heroOnly) return own;
        // The bed counts in the factor here and not in the sum. A row of 10, a skill of 5, an item
        // of 3 and a passive of 0.1 give 18 * 1.1 = 19.8.
        return (own + AddItemValue(ParamType.ManaGain) + AddedByBuffs(ParamType.ManaGain)) * MultiplyBuffPercentage(ParamType.ManaGain);
    }

    /// <summary>Health, plus the damage dealt, less the damage let through.</summary>
    public int BattlePower()
    {
        const float SkillWeightPerLevel = .16f;
        float attack = Attack(heroOnly: false, AttackType == HeroType.Physical ? HeroType.Physical : HeroType.Magical);
        float critical = Critical(heroOnly: false);
        float block = Block(heroOnly: false);
        // Critical hits are taken out of the accuracy so that they don't count twice. Critical
        // 0.2, critical damage 1.5, accuracy 0.9 and skill level 5 give 30 + 70 + 14 = 114.
        float offence = critical * CriticalDamage(heroOnly: false) * 100 + (Accuracy(heroOnly: false) - critical) * 100
            + (Skill.SkillLevel * SkillWeightPerLevel + 2) * 5;
        // Blocks are first taken off in full, then the part of their damage that still gets
        // through is put back. Dodge 0.1, block 0.2 and block reduction 0.5 give 50 - 15 + 5 = 40.
        float exposure = 50 - (Dodge(heroOnly: false) + block) * 50 + block * 50 * (1 - BlockReduceDamage(heroOnly: false));
        float mitigation = ShareLetThrough(HeroType.Physical) + ShareLetThrough(HeroType.Magical);
        // The cast cuts off the fraction. Health 1000, attack 100, offence 114, exposure 40 and
        // mitigation 1 give (1000 + 11400 - 4000) / 10 = 840.
        return (int)((MaxHP(heroOnly: false) + attack * offence - attack * (exposure * mitigation)) / 10);
    }

    /// <summary>The mastery that the hero has earned or was born with.</summary>
    protected abstract int OwnMastery(HeroMasteryType type);

    protected virtual float AddedByBuffs(ParamType type) => 0;

    /// <summary>
    /// The neutral value is 1 and not 0, because the shares of passives are added to it before it
    /// multiplies the stat.
    /// </summary>
    protected virtual float FactorOfBuffs(ParamType type) => 1;

    private float ShareLetThrough(HeroType type)
    {
        float defence = Defence(heroOnly: false, type);
        // Defence 300 with a DefFactor of 100 lets through 1 - 300 / 400 = 0.25. More defence
        // lowers the share ever more slowly.
        return 1 - defence / (defence + Constants.DefFactor);
    }

    private float RangedStat(bool heroOnly, ParamType type, float min, float max, ParamType relicType)
    {
        // Growth is measured against this class's MaxLevel, not against the highest level in the
        // hero's row.
        float growth = CommonCalculator.StatGrowthFactor(Constants, Level, MaxLevel);
        float reinforcement = HeroReinforceSpecManager.GetBonusIncrementRatioByReinforceLevel(Constants, ReinforceLevel);
        // A range of 100 to 300 at growth 0.5 gives 200, and a reinforcement ratio of 0.1 makes it
        // 220.
        float own = (min + (max - min) * growth) * (reinforcement + 1);
        // Relics of the multiplying type, passives and the bed are summed into one factor. With
        // 220 of their own, 30 from items and shares of 0.1, 0.1 and 0.05, the stat is 250 * 1.25
        // = 312.5.
        return heroOnly ? own : (own + AddItemValue(type) + AddedByBuffs(type)) * (RelicAddValue(relicType) + MultiplyBuffPercentage(type));
    }

    private float ChanceStat(bool heroOnly, ParamType type, float own, float ofRelics = 0)
    {
        if (heroOnly) return own;
        float sum = own + AddItemValue(type) + ofRelics + AddBedroomBuffPassiveSkillValue(type) + AddedByBuffs(type);
        // The bed is already in the sum, so MultiplyBuffPercentage, which includes it, would count
        // it twice. Own 0.1, item 0.05 and bed 0.05 with a passive of 0.1 give 0.2 * 1.1 = 0.22.
        return sum * (FactorOfBuffs(type) + AddPassiveSkillValue(type));
    }
}
