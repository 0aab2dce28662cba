namespace Quillmoor;

public static class ItemGenOptionSpecExtension
{
    /// <summary>Health, attack and defence in whole points, every other stat in percent.</summary>
    public static string GetValueStringForUI(this ItemGenOptionSpec optionSpec, float value) =>
        optionSpec.ParamType is ParamType.PhysicalAtk or ParamType.MagicalAtk or ParamType.HP or ParamType.PhysicalAC or ParamType.MagicalAC
            ? $"{MathF.Floor(value):##0.##}"
            : $"{value * 100:##0.##}%";
}
