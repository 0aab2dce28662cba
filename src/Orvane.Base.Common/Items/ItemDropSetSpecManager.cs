/*
 * Indexes the drop set rows by id and builds a weighted gacha table for each one in the
 * constructor, so later calls only look up and draw. DropsOf reads the item cells of a row and
 * feeds both those tables and the chances that ChancesOf and ExpectedCount calculate. For an
 * unknown id the lookups answer null, an empty list, zero or the default drop instead of throwing.
 */
using Kestrom.Engine.Gacha;
using Kestrom.Engine.Log;

namespace Orvane.Base.Common.Items;

/// <summary>What stages, explorations and recipes can yield, with weights.</summary>
public sealed class ItemDropSetSpecManager
{
    private readonly Dictionary<int, ItemDropSetSpec> itemDropSet;
    private readonly ItemGenSpecManager items;

    public ItemDropSetSpecManager(ISpecLoader<ItemDropSetSpec> loader, ItemGenSpecManager items, Random random)
    {
        this.items = items;
        // A repeated id throws here, so loading stops rather than letting one row hide another.
        itemDropSet = loader.GetAllSpecList().ToDictionary(row => row.id);
        foreach (ItemDropSetSpec row in itemDropSet.Values)
        {
            // The table is stored on the row itself, and the tables of all rows share one random
            // source.
            GachaTable<ItemDropSetSpec.DropInfo> draw = row.dropSet = new GachaTable<ItemDropSetSpec.DropInfo>(random);
            row.baseItemIdList = [];
            foreach ((int itemId, int count, int frequency) in DropsOf(row))
            {
                if (items.FindBaseSpec(itemId) == null)
                {
                    LoggerQM.Warning($"[ItemDropSetSpec] : Cannot find base item spec about item id({itemId})");
                    continue;
                }
                // An item that fills two cells is listed twice here; ItemsOf removes the repeats.
                row.baseItemIdList.Add(itemId);
                draw.AddItem(new ItemDropSetSpec.DropInfo(itemId, count), frequency);
            }
            // The default drop, item 0 with count 0, takes its own share of the weight, so a draw
            // can bring nothing.
            if (row.NoDropFrequency > 0) draw.AddItem(default, row.NoDropFrequency);
            if (draw.IsEmpty) LoggerQM.Warning($"[ItemDropSetSpec] : drop set(id:{row.id}) is empty.");
        }
    }

    public ItemDropSetSpec? FindById(int id) => itemDropSet.GetValueOrDefault(id);

    /// <summary>Each item that can drop once, in the order of the set.</summary>
    public List<ItemGenBaseSpec> ItemsOf(int dropSetId) =>
        [.. (FindById(dropSetId)?.baseItemIdList ?? []).Distinct().Select(items.FindBaseSpec).OfType<ItemGenBaseSpec>()];

    /// <summary>How many of an item one draw brings on average.</summary>
    public double ExpectedCount(int dropSetId, int itemIndex) =>
        FindById(dropSetId) is { } row ? ChancesOf(row).Where(drop => drop.Item == itemIndex).Sum(drop => drop.Count * drop.Chance) : 0;

    /// <summary>What one draw can bring.</summary>
    public static IEnumerable<(int Item, int Count, double Chance)> ChancesOf(ItemDropSetSpec row)
    {
        IEnumerable<(int Item, int Count, int Frequency)> drops = DropsOf(row).Where(drop => drop.Frequency > 0);
        // A double keeps the division below from truncating. Frequencies 30 and 50 with
        // NoDropFrequency 20 give chances 0.3 and 0.5; the missing 0.2 is the chance of nothing.
        double total = drops.Sum(drop => drop.Frequency) + row.NoDropFrequency;
        return drops.Select(drop => (drop.Item, drop.Count, drop.Frequency / total));
    }

    /// <summary>One draw; item 0 when nothing drops.</summary>
    public ItemDropSetSpec.DropInfo SelectRandomDropInfo(int dropSetId) =>
        FindById(dropSetId)?.dropSet is { IsEmpty: false } dropSet ? dropSet.SelectRandomItem() : default;

    private static IEnumerable<(int Item, int Count, int Frequency)> DropsOf(ItemDropSetSpec row)
    {
        (int Item, int Count, int Frequency)[] cells =
        [
            (row.Item1, row.Item1Count, row.Frequency1), (row.Item2, row.Item2Count, row.Frequency2), (row.Item3, row.Item3Count, row.Frequency3),
            (row.Item4, row.Item4Count, row.Frequency4), (row.Item5, row.Item5Count, row.Frequency5),
        ];
        // Item id 0 marks an unused cell, which may also lie between used ones.
        return cells.Where(cell => cell.Item != 0);
    }
}
