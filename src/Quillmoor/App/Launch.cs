namespace Quillmoor;

/// <summary>What the program was started with.</summary>
public static class Launch
{
    public static string ServerUrl { get; set; } = "";

    public static string PatchUrl { get; set; } = "";

    /// <summary>Makes every chance of a session repeatable.</summary>
    public static int? Seed { get; set; }

    /// <summary>Overrides the language of the settings.</summary>
    public static LanguageType? Language { get; set; }
}
