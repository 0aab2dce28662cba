namespace Orvane.Base.Common.Items;

/// <summary>Which options a piece of equipment may get: none that does nothing for whoever the piece is good for.</summary>
public static class OptionRules
{
    public static bool IsFor(ItemGenOptionSpec option, ItemSourceType source, ItemGenBaseSpec item) =>
        option.Frequency > 0 && option.CreatePlace == source
        && option.Rarity == item.Rarity && option.OptionType == item.OptionType && option.IsHonor == item.IsHonor
        && Serves(option.ParamType, UserOf(item.MainValueType.ToParamType()))
        && (option.ParamType != ParamType.RegenerationBonus || EquipRules.FitsClass(item, ClassType.Supporter));

    /// <summary>How those fight who have use for a stat; Invalid for one that serves all.</summary>
    public static HeroType UserOf(ParamType stat) => stat switch
    {
        ParamType.PhysicalAtk or ParamType.EnemyPDefDown => HeroType.Physical,
        ParamType.MagicalAtk or ParamType.EnemyMDefDown or ParamType.RegenerationBonus => HeroType.Magical,
        _ => HeroType.Invalid,
    };

    public static bool Serves(ParamType stat, HeroType user) =>
        user == HeroType.Invalid || UserOf(stat) == HeroType.Invalid || UserOf(stat) == user;
}
