namespace Quillmoor;

public static class ItemGenOptionSpecExtension
{
    /// <summary>Health, attack and defence in whole points, every other stat in percent.</summary>
    public static string GetValueStringForUI(this ItemGenOptionSpec optionSpec, float value) =>
        optionSpec.ParamType is ParamType.PhysicalAtk or ParamType.MagicalAtk or ParamType.HP or ParamType.PhysicalAC or ParamType.MagicalAC
            ? string.Create(CultureInfo.InvariantCulture, $"{MathF.Floor(value):##0.##}")
            : string.Create(CultureInfo.InvariantCulture, $"{value * 100:##0.##}%");
}
