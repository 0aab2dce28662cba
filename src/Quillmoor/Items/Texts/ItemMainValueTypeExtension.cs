namespace Quillmoor;

public static class ItemMainValueTypeExtension
{
    public static string GetValueStringForUI(this ItemMainValueType type, float value) =>
        type.IsPercentageValue() ? $"{value * 100:#,##0.##}%" : $"{value:#,##0.##}";

    /// <summary>What is no stat, like the stamina of a meal, is counted in points.</summary>
    public static bool IsPercentageValue(this ItemMainValueType type) =>
        type.ToParamType() is not ParamType.Invalid and var stat && !stat.IsInPoints();

    /// <summary>Dodging and blocking have no name as main values.</summary>
    public static string GetValueNameStringForUI(this ItemMainValueType type) => StatProcedure.ConvertParamTypeToUiNameString(
        type is ItemMainValueType.Dodge or ItemMainValueType.Block ? ParamType.Invalid : type.ToParamType());
}
