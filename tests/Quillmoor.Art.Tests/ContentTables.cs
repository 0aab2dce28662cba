using System.Reflection;

namespace Quillmoor.Art.Tests;

internal static class ContentTables
{
    public static string Root =>
        typeof(ContentTables).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().Single(entry => entry.Key == "ContentRoot").Value!;

    public static IEnumerable<Dictionary<string, string>> Rows(string table)
    {
        string[][] rows = [.. File.ReadLines(Path.Combine(Root, "tables", table + ".csv")).Select(line => line.Split(','))];
        return rows.Skip(1).Select(row => rows[0].Zip(row).ToDictionary(cell => cell.First.Trim('\uFEFF', ' '), cell => cell.Second.Trim()));
    }
}
