namespace Quillmoor;

/// <summary>A name with its value in one line, as all windows and languages write it. Texts with values of their own do the same.</summary>
public static class FactText
{
    public static string Of(string name, string value) => $"{name}: {value}";

    public static string Of(string name, int count, int most) => Of(name, $"{count}/{most}");
}
