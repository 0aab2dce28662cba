/*
 * Formats an option's value for display: points are rounded down, 12.9 to 12, and shares become
 * percentages, 0.125 to 12.5%.
 */
namespace Quillmoor;

public static class ItemGenOptionSpecExtension
{
    public static string GetValueStringForUI(this ItemGenOptionSpec optionSpec, float value) =>
        optionSpec.ParamType.IsInPoints() ? $"{MathF.Floor(value):#,##0}" : $"{value * 100:##0.##}%";
}
