/*
 * Holds the ordered lists that decide which stat lands in which row. StatRows.Fill walks a list
 * from its start and stops when the rows run out, so in a short table the last stats are the ones
 * left out. The arrays are handed out without a copy, so a change to one would reach all its
 * users.
 */
namespace Quillmoor;

public enum CurrentBaseStatType
{
    Summary,
    /// <summary>
    /// Has no list of its own: GetTypeList gives null, Fill sees an empty span, and only the battle
    /// power row is written.
    /// </summary>
    BattlePower,
    Battle,
    Resist,
    BattleSupport,
    Living,
}

/// <summary>Which stats each category lists, in the order of its rows.</summary>
public static class CurrentBaseStatTypeProcedure
{
    /// <summary>
    /// Must stay above SummaryParamTypes. Static fields are initialised in the order of the text,
    /// and the spread below would otherwise meet null.
    /// </summary>
    public static readonly ParamType[] LivingParamTypes =
        [ParamType.ExplorationPoint, ParamType.BlacksmithPoint, ParamType.CookPoint, ParamType.AlchemyPoint, ParamType.BuildPoint];

    /// <summary>
    /// These are 17 stats, so with the battle power in front a full summary takes 18 rows, and the
    /// five masteries land in rows 5 to 9.
    /// </summary>
    public static readonly ParamType[] SummaryParamTypes =
    [
        ParamType.SumAtk, ParamType.PhysicalAC, ParamType.MagicalAC, ParamType.HP, .. LivingParamTypes, ParamType.Critical, ParamType.CriticalDmg,
        ParamType.ManaMax, ParamType.ManaGain, ParamType.Hit, ParamType.Dodge, ParamType.Block, ParamType.BlockDmg,
    ];

    public static readonly ParamType[] BattleParamTypes =
    [
        ParamType.SumAtk, ParamType.PhysicalAC, ParamType.MagicalAC, ParamType.HP, ParamType.ManaMax, ParamType.ManaGain, ParamType.Hit,
        ParamType.Dodge, ParamType.Block, ParamType.BlockDmg, ParamType.Critical, ParamType.CriticalDmg,
    ];

    public static readonly ParamType[] ResistParamTypes =
    [
        ParamType.ResistBurn, ParamType.ResistPoison, ParamType.ResistBleed, ParamType.ResistPetrify, ParamType.ResistStun,
        ParamType.ResistKnockback, ParamType.ResistFreeze, ParamType.ResistConfusion, ParamType.ResistSilence,
    ];

    public static readonly ParamType[] BattleSupportParamTypes =
    [
        ParamType.EnemyPAtkReduction, ParamType.EnemyMAtkReduction, ParamType.EnemyPDefDown, ParamType.EnemyMDefDown,
        ParamType.EnemyHitChanceReduction, ParamType.EnemyBlockDown, ParamType.EnemyBlockShieldReduction, ParamType.EnemyDodgeDown,
        ParamType.EnemyCriticalReduction, ParamType.EnemyCriticalDmgReduction, ParamType.AggroReduction, ParamType.AggroBonus,
        ParamType.RegenerationBonus,
    ];

    public static ParamType[]? GetTypeList(CurrentBaseStatType type) => type switch
    {
        CurrentBaseStatType.Summary => SummaryParamTypes,
        CurrentBaseStatType.Battle => BattleParamTypes,
        CurrentBaseStatType.Resist => ResistParamTypes,
        CurrentBaseStatType.BattleSupport => BattleSupportParamTypes,
        CurrentBaseStatType.Living => LivingParamTypes,
        _ => null,
    };
}
