namespace Hearth;

/// <summary>Layers by name, at most 32. Cameras choose by them what they draw.</summary>
public static class Layers
{
    public const uint All = uint.MaxValue;

    private static readonly List<string> Names = ["Default", "UI"];

    public const int Interface = 1;

    /// <summary>The number of a named layer; a new name takes the next free one.</summary>
    public static int Number(string name)
    {
        int at = Names.IndexOf(name);
        if (at >= 0) return at;
        if (Names.Count == 32) throw new InvalidOperationException($"No layer is left for '{name}'.");
        Names.Add(name);
        return Names.Count - 1;
    }

    public static uint Mask(params ReadOnlySpan<string> names)
    {
        uint mask = 0;
        foreach (string name in names) mask |= 1u << Number(name);
        return mask;
    }
}
