namespace Quillmoor;

public static class ItemMainValueTypeExtension
{
    public static string GetValueStringForUI(this ItemMainValueType type, float value) =>
        type is ItemMainValueType.Critical or ItemMainValueType.CriticalDmg_Addition
            or ItemMainValueType.Atk_Multiply or ItemMainValueType.HP_Multiply or ItemMainValueType.AC_Multiply
            ? $"{value * 100:0.##}%"
            : $"{value:0.##}";

    /// <summary>Dodging and blocking have no name as main values.</summary>
    public static string GetValueNameStringForUI(this ItemMainValueType type) => StatProcedure.ConvertParamTypeToUiNameString(
        type is ItemMainValueType.Dodge or ItemMainValueType.Block ? ParamType.Invalid : type.ToParamType());
}
