/*
 * Gives tests one shared source over the real tables and texts, and names the tables by their CSV
 * files.
 */
namespace Orvane.Base.Common.Tests;

/// <summary>The game's own tables.</summary>
public static class GameContent
{
    public static ITableSource Tables { get; } = new FolderTableSource(ContentFolder.Tables, ContentFolder.Texts);

    public static IEnumerable<string> TableNames =>
        Directory.GetFiles(ContentFolder.Tables, "*.csv").Select(path => Path.GetFileNameWithoutExtension(path));
}
