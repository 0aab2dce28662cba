namespace Orvane.Base.Common.Tests.Content;

/// <summary>
/// Which stats the formulas take from where. Whatever else a table gives is lost without a word.
/// </summary>
internal static class StatSources
{
    /// <summary>Buffs of a fight, formations, potions, and passives for a whole party or against all enemies.</summary>
    public static readonly IReadOnlySet<ParamType> Buffs = new HashSet<ParamType>
    {
        ParamType.HP, ParamType.PhysicalAtk, ParamType.MagicalAtk, ParamType.PhysicalAC, ParamType.MagicalAC, ParamType.ManaGain,
        ParamType.Critical, ParamType.CriticalDmg, ParamType.Hit, ParamType.Dodge, ParamType.Block, ParamType.BlockDmg,
    };

    /// <summary>Life is drained by the rows themselves.</summary>
    public static readonly IReadOnlySet<ParamType> OwnPassives = new HashSet<ParamType>([.. Buffs, ParamType.ManaMax, ParamType.DrainLife]);

    public static readonly IReadOnlySet<ParamType> Beds = new HashSet<ParamType>([.. Buffs, ParamType.ManaMax]);

    /// <summary>Options of what a hero wears.</summary>
    public static readonly IReadOnlySet<ParamType> Options = new HashSet<ParamType>(
    [
        .. Buffs, .. HeroStats.Support, ParamType.ManaMax, ParamType.ReflectDamage,
        ParamType.ExplorationPoint, ParamType.BlacksmithPoint, ParamType.CookPoint, ParamType.AlchemyPoint, ParamType.BuildPoint,
    ]);
}
