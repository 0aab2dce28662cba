namespace Orvane.Base.Common.Items;

public static class ItemMainValueTypeHelper
{
    /// <summary>The stat that an item's main value raises; <see cref="ParamType.Invalid"/> when it raises none.</summary>
    public static ParamType ToParamType(this ItemMainValueType type) => type switch
    {
        ItemMainValueType.PhysicalAtk => ParamType.PhysicalAtk,
        ItemMainValueType.PhysicalAC => ParamType.PhysicalAC,
        ItemMainValueType.MagicalAtk => ParamType.MagicalAtk,
        ItemMainValueType.MagicalAC => ParamType.MagicalAC,
        ItemMainValueType.Critical => ParamType.Critical,
        ItemMainValueType.CriticalDmg => ParamType.CriticalDmg,
        ItemMainValueType.Dodge => ParamType.Dodge,
        ItemMainValueType.Block => ParamType.Block,
        ItemMainValueType.HP => ParamType.HP,
        ItemMainValueType.Atk_Multiply => ParamType.Atk_Multiply,
        ItemMainValueType.HP_Multiply => ParamType.HP_Multiply,
        ItemMainValueType.AC_Multiply => ParamType.AC_Multiply,
        ItemMainValueType.CriticalDmg_Addition => ParamType.CriticalDmg_Addition,
        _ => ParamType.Invalid,
    };
}
