using System.Collections;
using System.Runtime.CompilerServices;

namespace Orvane.Base.Common.Tests.Content;

/// <summary>A table under inspection. Every broken rule becomes one problem that names the file, the line, the row and the rule.</summary>
internal sealed class CheckedTable<T>(string name, List<T> rows, Func<T, object?> key, List<string> problems) : IReadOnlyList<T>
{
    public int Count => rows.Count;

    public T this[int index] => rows[index];

    public IEnumerator<T> GetEnumerator() => rows.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>The rule holds for every row; it is reported as it is written in the code.</summary>
    public CheckedTable<T> Must(Func<T, bool> rule, [CallerArgumentExpression(nameof(rule))] string text = "")
    {
        for (int i = 0; i < rows.Count; i++)
        {
            if (!rule(rows[i])) Report(i, text);
        }
        return this;
    }

    /// <summary>No two rows have the same value.</summary>
    public CheckedTable<T> Unique<TValue>(Func<T, TValue> value, [CallerArgumentExpression(nameof(value))] string text = "")
    {
        HashSet<TValue> seen = [];
        for (int i = 0; i < rows.Count; i++)
        {
            if (!seen.Add(value(rows[i]))) Report(i, $"{text} repeats {value(rows[i])}");
        }
        return this;
    }

    /// <summary>No level does less than the one before it.</summary>
    /// <param name="of">What the rows are levels of, where a table has several.</param>
    public CheckedTable<T> NeverFalls(
        Func<T, double> value, Func<T, object>? of = null, [CallerArgumentExpression(nameof(value))] string text = "")
    {
        for (int i = 1; i < rows.Count; i++)
        {
            bool isNextLevel = of is null || of(rows[i]).Equals(of(rows[i - 1]));
            if (isNextLevel && value(rows[i]) < value(rows[i - 1])) Report(i, $"{text} is worse than a level before");
        }
        return this;
    }

    /// <summary>What a row names exists. Empty cells, "none" and 0 name nothing.</summary>
    public CheckedTable<T> Names<TValue>(
        IReadOnlySet<TValue> known, Func<T, IEnumerable<TValue>> values, [CallerArgumentExpression(nameof(values))] string text = "")
    {
        for (int i = 0; i < rows.Count; i++)
        {
            foreach (TValue value in values(rows[i]))
            {
                if (!IsNothing(value) && !known.Contains(value)) Report(i, $"{text}: {value} does not exist");
            }
        }
        return this;
    }

    public CheckedTable<T> Names<TValue>(IReadOnlySet<TValue> known, Func<T, TValue> value,
        [CallerArgumentExpression(nameof(value))] string text = "") =>
        Names(known, row => [value(row)], text);

    public HashSet<TValue> Set<TValue>(Func<T, TValue> value) => [.. rows.Select(value)];

    private static bool IsNothing<TValue>(TValue value) => value switch
    {
        null or 0 => true,
        string text => CommonCalculator.IsEmptyOrNoneString(text),
        _ => false,
    };

    // The header is line 1, and tables have no blank lines.
    private void Report(int index, string rule) => problems.Add($"{name} line {index + 2} ({key(rows[index])}): {rule}");
}
