/*
 * Times CSVReader on 180 tables held in memory, beside decoding and splitting the same bytes. Like
 * builds each of three kinds once from a real file, and the list repeats them in turn, so disk
 * access stays out of the timings.
 */
using System.Text;

namespace Quillmoor.Bench;

/// <summary>More tables than the game has, made of its widest rows, beside merely cutting their text into cells.</summary>
public static class TablesBench
{
    private const int Tables = 180, RowsEach = 112;

    private sealed record Table(byte[] Text, Func<byte[], int> Read);

    public static void Run()
    {
        Table[] kinds = [Like<HeroSpec>("HeroSpec_Data"), Like<SkillSpec>("SkillSpec_Data"), Like<ItemGenBaseSpec>("ItemGenSpec_BaseItem")];
        Table[] all = [.. Enumerable.Range(0, Tables).Select(i => kinds[i % kinds.Length])];
        int rows = 0;
        void Read() => rows = all.Sum(table => table.Read(table.Text));
        void Cut() => _ = all.Sum(table => Encoding.UTF8.GetString(table.Text).Split('\n').Sum(line => line.Split(',').Length));

        // Has to come first: a first reading can't be timed after a warm one, and it sets the row
        // count that the next label shows.
        Measure.Limit("reading them for the first time, as a start does", Read, atMost: 1000, rounds: 1);
        Measure.Compare($"{Tables} tables with {rows} rows, beside cutting them into cells", Read, Cut, atMost: 5, rounds: 20);
    }

    private static Table Like<T>(string name) where T : new()
    {
        string[] lines = File.ReadAllLines(Path.Combine(AppContext.BaseDirectory, "content", "tables", name + ".csv"));
        IEnumerable<string> rows = Enumerable.Range(0, RowsEach).Select(i => lines[1 + i % (lines.Length - 1)]);
        return new(Encoding.UTF8.GetBytes(string.Join('\n', rows.Prepend(lines[0]))), text => new CSVReader<T>(name, text).ReadCSV().Count);
    }
}
