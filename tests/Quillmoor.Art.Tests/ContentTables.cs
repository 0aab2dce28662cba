/*
 * Reads a table of the content folder into a dictionary for each row, with the names of the first
 * line as keys.
 */
namespace Quillmoor.Art.Tests;

internal static class ContentTables
{
    public static IEnumerable<Dictionary<string, string>> Rows(string table)
    {
        string[][] rows = [.. File.ReadLines(Path.Combine(ContentFolder.Tables, table + ".csv")).Select(line => line.Split(','))];
        return rows.Skip(1).Select(row => rows[0].Zip(row).ToDictionary(cell => cell.First.Trim('\uFEFF', ' '), cell => cell.Second.Trim()));
    }
}
