namespace Orvane.Base.Common.Tests;

/// <summary>The game's own tables.</summary>
public static class GameContent
{
    private static readonly string root = FindRoot();

    public static ITableSource Tables { get; } = new FolderTableSource(Path.Combine(root, "tables"), Path.Combine(root, "texts"));

    public static IEnumerable<string> TableNames =>
        Directory.GetFiles(Path.Combine(root, "tables"), "*.csv").Select(path => Path.GetFileNameWithoutExtension(path));

    private static string FindRoot()
    {
        for (DirectoryInfo? place = new(AppContext.BaseDirectory); place != null; place = place.Parent)
        {
            if (Directory.Exists(Path.Combine(place.FullName, "content", "tables"))) return Path.Combine(place.FullName, "content");
        }
        throw new DirectoryNotFoundException("content");
    }
}
