namespace Playthrough;

/// <summary>Left out where Wine is not installed: it is large, and nobody gets it unasked.</summary>
internal sealed class WineFactAttribute : FactAttribute
{
    public WineFactAttribute()
    {
        string[] folders = (Environment.GetEnvironmentVariable("PATH") ?? "").Split(Path.PathSeparator);
        if (!folders.Any(folder => File.Exists(Path.Combine(folder, "wine")))) Skip = "Wine is not installed.";
    }
}
