using System.Reflection;
using Kestrom.Engine.Log;

namespace Orvane.Base.Common.Tests.Content;

/// <summary>Reads all tables against their row types and each other.</summary>
public sealed partial class ContentCheck(ITableSource tables, Predicate<FieldInfo>? isRead)
{
    private readonly List<string> problems = [];
    private readonly Dictionary<string, object> read = [];

    /// <summary>All broken rules, each with its file, line and row.</summary>
    /// <param name="isRead">Whether the game reads a column. One that it doesn't read misleads whoever tunes the game.</param>
    public static List<string> Run(ITableSource tables, Predicate<FieldInfo>? isRead = null)
    {
        ContentCheck check = new(tables, isRead);
        check.CheckHeroes();
        check.CheckSkills();
        check.CheckItems();
        check.CheckInn();
        check.CheckWorld();
        check.CheckPlayers();
        check.CheckDungeons();
        check.CheckQuests();
        check.CheckShops();
        check.CheckMedia();
        check.CheckStats();
        check.CheckEvents();

        // These follow references from table to table, and would only stumble over what is already reported.
        if (check.problems.Count == 0)
        {
            check.CheckSources();
            check.CheckRoad();
        }
        check.problems.AddRange(GameContent.TableNames.Except(check.read.Keys).Select(name => name + " is checked by nobody"));
        return check.problems;
    }

    private CheckedTable<T> Read<T>(string name, Func<T, object?> key) where T : class, new()
    {
        List<T> rows = [];
        if (tables.Find(name) is not { } text)
        {
            problems.Add(name + " is missing");
        }
        else
        {
            try
            {
                CSVReader<T> reader = new(name, text, Report);
                rows = reader.ReadCSV();
                IEnumerable<string> unread =
                    reader.Columns.Where(column => typeof(T).GetField(column) is { } field && isRead?.Invoke(field) == false);
                problems.AddRange(unread.Select(column => $"{name}: nothing reads {column}"));
            }
            catch (InvalidDataException)
            {
                // The reader has reported it.
            }
        }
        CheckedTable<T> table = new(name, rows, key, problems);
        read[name] = table;
        return table;
    }

    /// <summary>A table that an earlier check has read.</summary>
    private CheckedTable<T> Again<T>(string name) => (CheckedTable<T>)read[name];

    private void Report(LogTypes type, string message)
    {
        if (!problems.Contains(message)) problems.Add(message);
    }
}
