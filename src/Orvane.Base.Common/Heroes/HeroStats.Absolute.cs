/*
 * Reads a stat as the hero's own figure plus what passives, equipment and the bed add. The named
 * methods differ in the ParamType they pass on and end in GetAbsoluteValueCommon, the enemy,
 * aggro, regeneration and resistance ones by way of FullValue. The own figure comes from the
 * hero's row or, for mastery points, from OwnMastery, which a derived class supplies. Nothing is
 * kept between calls, so a full value walks the equipment and passives again.
 */
namespace Orvane.Base.Common.Heroes;

// Stats that are plain sums: no level, no reinforcement and no battle buff changes them.
public abstract partial class HeroStats
{
    /// <summary>Stats that weaken enemies, draw or turn away their anger, or resist what they do. No buff and no passive changes them.</summary>
    public static readonly IReadOnlyList<ParamType> Support =
        [.. Enum.GetValues<ParamType>().Where(type => type is >= ParamType.EnemyPDefDown and <= ParamType.ResistSilence)];

    /// <summary>
    /// Of the methods here, this one alone can gain from the hero's own passives:
    /// GetMainValueOfSpec has a case for ManaMax but none for mastery, enemy, aggro, regeneration
    /// or resistance types. A row of 100, a passive of 10, an item of 20 and a bed of 5 give 135,
    /// or 100 with heroOnly.
    /// </summary>
    public float MaxMana(bool heroOnly) => GetAbsoluteValueCommon(heroOnly, ParamType.ManaMax);

    public float ExplorationPoint(bool heroOnly) => GetAbsoluteValueCommon(heroOnly, ParamType.ExplorationPoint);

    /// <summary>
    /// The bed's mastery fields raise the points and not this maximum, so only equipment is added
    /// to the row here.
    /// </summary>
    public float ExplorationMax(bool heroOnly) => GetAbsoluteValueCommon(heroOnly, ParamType.ExplorationMax);

    public float BlacksmithPoint(bool heroOnly) => GetAbsoluteValueCommon(heroOnly, ParamType.BlacksmithPoint);

    public float BlacksmithMax(bool heroOnly) => GetAbsoluteValueCommon(heroOnly, ParamType.BlacksmithMax);

    public float CookPoint(bool heroOnly) => GetAbsoluteValueCommon(heroOnly, ParamType.CookPoint);

    public float CookMax(bool heroOnly) => GetAbsoluteValueCommon(heroOnly, ParamType.CookMax);

    public float AlchemyPoint(bool heroOnly) => GetAbsoluteValueCommon(heroOnly, ParamType.AlchemyPoint);

    public float AlchemyMax(bool heroOnly) => GetAbsoluteValueCommon(heroOnly, ParamType.AlchemyMax);

    public float BuildPoint(bool heroOnly) => GetAbsoluteValueCommon(heroOnly, ParamType.BuildPoint);

    public float BuildMax(bool heroOnly) => GetAbsoluteValueCommon(heroOnly, ParamType.BuildMax);

    /// <summary>The full points that the hero brings to a job of that kind.</summary>
    public float Mastery(HeroMasteryType type) => type switch
    {
        HeroMasteryType.Exploration => ExplorationPoint(heroOnly: false),
        HeroMasteryType.Blacksmith => BlacksmithPoint(heroOnly: false),
        HeroMasteryType.Cook => CookPoint(heroOnly: false),
        HeroMasteryType.Alchemy => AlchemyPoint(heroOnly: false),
        HeroMasteryType.Build => BuildPoint(heroOnly: false),
        _ => 0,
    };

    /// <summary>
    /// Any type but Physical reads the magical figure, whereas Attack and Defence return 0 for a
    /// type they don't list. From here to RegenerationBonus the switch below has no own value, so
    /// the result comes from equipment alone.
    /// </summary>
    public float EnemyDefDown(HeroType type) => FullValue(type == HeroType.Physical ? ParamType.EnemyPDefDown : ParamType.EnemyMDefDown);

    public float EnemyAtkReduction(HeroType type) =>
        FullValue(type == HeroType.Physical ? ParamType.EnemyPAtkReduction : ParamType.EnemyMAtkReduction);

    public float EnemyDodgeDown() => FullValue(ParamType.EnemyDodgeDown);

    public float EnemyBlockDown() => FullValue(ParamType.EnemyBlockDown);

    public float EnemyBlockShieldReduction() => FullValue(ParamType.EnemyBlockShieldReduction);

    public float EnemyCriticalReduction() => FullValue(ParamType.EnemyCriticalReduction);

    public float EnemyCriticalDmgReduction() => FullValue(ParamType.EnemyCriticalDmgReduction);

    public float EnemyHitChanceReduction() => FullValue(ParamType.EnemyHitChanceReduction);

    public float AggroReduction() => FullValue(ParamType.AggroReduction);

    public float AggroBonus() => FullValue(ParamType.AggroBonus);

    public float RegenerationBonus() => FullValue(ParamType.RegenerationBonus);

    /// <summary>
    /// The resistances start from the hero's row, and equipment adds to that; passives and the bed
    /// have no column for them and contribute 0.
    /// </summary>
    public float ResistBurn() => FullValue(ParamType.ResistBurn);

    public float ResistPoison() => FullValue(ParamType.ResistPoison);

    public float ResistBleed() => FullValue(ParamType.ResistBleed);

    public float ResistPetrify() => FullValue(ParamType.ResistPetrify);

    public float ResistStun() => FullValue(ParamType.ResistStun);

    public float ResistKnockback() => FullValue(ParamType.ResistKnockback);

    public float ResistFreeze() => FullValue(ParamType.ResistFreeze);

    public float ResistConfusion() => FullValue(ParamType.ResistConfusion);

    public float ResistSilence() => FullValue(ParamType.ResistSilence);

    /// <summary>
    /// A type without a case starts from 0 and raises no error. HP, attack, defence and the chances
    /// have none, because their own part needs the formulas of RangedStat or ChanceStat, so ask for
    /// them through MaxHP, Attack and the like.
    /// </summary>
    public float GetAbsoluteValueCommon(bool heroOnly, ParamType pType)
    {
        // Points can be earned, so they are asked of OwnMastery; the maxima are fixed for the kind
        // and come straight from its row.
        float own = pType switch
        {
            ParamType.ManaMax => Spec.ManaMax,
            ParamType.ExplorationPoint => OwnMastery(HeroMasteryType.Exploration),
            ParamType.BlacksmithPoint => OwnMastery(HeroMasteryType.Blacksmith),
            ParamType.CookPoint => OwnMastery(HeroMasteryType.Cook),
            ParamType.AlchemyPoint => OwnMastery(HeroMasteryType.Alchemy),
            ParamType.BuildPoint => OwnMastery(HeroMasteryType.Build),
            ParamType.ExplorationMax => Spec.ExplorationMax,
            ParamType.BlacksmithMax => Spec.BlacksmithMax,
            ParamType.CookMax => Spec.CookMax,
            ParamType.AlchemyMax => Spec.AlchemyMax,
            ParamType.BuildMax => Spec.BuildMax,
            ParamType.ResistBurn => Spec.ResistBurn,
            ParamType.ResistPoison => Spec.ResistPoison,
            ParamType.ResistBleed => Spec.ResistBleed,
            ParamType.ResistPetrify => Spec.ResistPetrify,
            ParamType.ResistStun => Spec.ResistStun,
            ParamType.ResistKnockback => Spec.ResistKnockback,
            ParamType.ResistFreeze => Spec.ResistFreeze,
            ParamType.ResistConfusion => Spec.ResistConfusion,
            ParamType.ResistSilence => Spec.ResistSilence,
            _ => 0,
        };
        // With heroOnly the passives, equipment and bed are not even read. Otherwise the floats
        // are added from left to right, and another order could round differently: a cook with 30
        // points of their own, 12 from items and 5 from the bed has 47.
        return heroOnly ? own : own + AddPassiveSkillValue(pType) + AddItemValue(pType) + AddBedroomBuffPassiveSkillValue(pType);
    }

    /// <summary>
    /// Serves the stats that offer no heroOnly choice.
    /// </summary>
    private float FullValue(ParamType type) => GetAbsoluteValueCommon(heroOnly: false, type);
}
