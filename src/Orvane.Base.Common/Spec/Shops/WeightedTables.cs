/*
 * Turns rows into a draw table; weightOf runs twice for each row that is kept, so it must give the
 * same answer both times.
 */
using Kestrom.Engine.Gacha;

namespace Orvane.Base.Common.Spec;

public static class WeightedTables
{
    /// <summary>Rows without a weight are left out.</summary>
    public static GachaTable<T> ToGachaTable<T>(this IEnumerable<T> rows, Func<T, int> weightOf, Random random)
    {
        GachaTable<T> table = new(random);
        foreach (T row in rows.Where(row => weightOf(row) > 0)) table.AddItem(row, weightOf(row));
        return table;
    }
}
