/*
 * Turns numbered column pairs of a table row into a list of items and counts, finding the columns
 * by name through reflection.
 */
using System.Globalization;

namespace Orvane.Base.Common.Tests.Content;

/// <summary>Reads the numbered columns in which a row lists items, like Material1 with Quantity1.</summary>
internal static class Amounts
{
    private const int MostColumns = 5;

    public static List<(int Item, int Count)> Materials(object row) => Read(row, "Material{0}", "Quantity{0}");

    public static List<(int Item, int Count)> Collected(object row) => Read(row, "ItemID_0{0}", "Num_0{0}");

    public static List<(int Item, int Count)> Rewards(PubRequestSpec row) => Read(row, "DropItemID{0}", "DropItemCount{0}");

    /// <summary>
    /// Columns 1 to 5 are tried in order. A pair is left out if its item is 0 or its count is not
    /// above 0, so gaps between filled pairs do no harm.
    /// </summary>
    private static List<(int Item, int Count)> Read(object row, string itemColumn, string countColumn) =>
    [
        .. Enumerable.Range(1, MostColumns)
            .Select(number => (Item: Cell(row, itemColumn, number), Count: Cell(row, countColumn, number)))
            .Where(amount => amount.Item != 0 && amount.Count > 0),
    ];

    private static int Cell(object row, string column, int number)
    {
        string name = string.Format(CultureInfo.InvariantCulture, column, number);
        // Fields are looked up before properties. A column that the row type lacks counts as 0, so
        // tables with fewer pairs work too, but a value of another type, such as a long, throws in
        // the cast.
        return (int?)(row.GetType().GetField(name)?.GetValue(row) ?? row.GetType().GetProperty(name)?.GetValue(row)) ?? 0;
    }
}
