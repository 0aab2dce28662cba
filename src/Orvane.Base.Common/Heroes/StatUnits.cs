namespace Orvane.Base.Common.Heroes;

/// <summary>In what stats are counted. A new stat needs a line here when it isn't a share.</summary>
public static class StatUnits
{
    private static readonly HashSet<ParamType> Points =
    [
        ParamType.HP, ParamType.CurHP, ParamType.PhysicalAtk, ParamType.MagicalAtk, ParamType.SumAtk,
        ParamType.PhysicalAC, ParamType.MagicalAC, ParamType.SumAC, ParamType.ManaMax, ParamType.ManaGain,
        ParamType.ExplorationPoint, ParamType.ExplorationMax, ParamType.BlacksmithPoint, ParamType.BlacksmithMax,
        ParamType.CookPoint, ParamType.CookMax, ParamType.AlchemyPoint, ParamType.AlchemyMax, ParamType.BuildPoint, ParamType.BuildMax,
    ];

    /// <summary>Of heroes and of what they wear. All else is a share, which players read in percent.</summary>
    public static bool IsInPoints(this ParamType stat) => Points.Contains(stat);

    /// <summary>Passive skills raise every stat by a share, except the size of the mana gauge and what an exploration finds.</summary>
    public static bool IsShareInPassives(this ParamType stat) => stat is not (ParamType.ManaMax or ParamType.Exploration_AddItem);
}
