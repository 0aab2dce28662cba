using Kestrom.Engine.Gacha;
using Kestrom.Engine.Log;
using Orvane.Base.Common.Content;
using Orvane.Base.Common.Spec;

namespace Orvane.Base.Common.Items;

/// <summary>What stages, explorations and recipes can yield, with weights.</summary>
public sealed class ItemDropSetSpecManager
{
    private readonly Dictionary<int, ItemDropSetSpec> itemDropSet;
    private readonly ItemGenSpecManager items;

    public ItemDropSetSpecManager(ISpecLoader<ItemDropSetSpec> loader, ItemGenSpecManager items, Random random)
    {
        this.items = items;
        itemDropSet = loader.GetAllSpecList().ToDictionary(row => row.id);
        foreach (ItemDropSetSpec row in itemDropSet.Values)
        {
            GachaTable<ItemDropSetSpec.DropInfo> draw = row.dropSet = new GachaTable<ItemDropSetSpec.DropInfo>(random);
            row.baseItemIdList = [];
            Add(row.Item1, row.Item1Count, row.Frequency1);
            Add(row.Item2, row.Item2Count, row.Frequency2);
            Add(row.Item3, row.Item3Count, row.Frequency3);
            Add(row.Item4, row.Item4Count, row.Frequency4);
            Add(row.Item5, row.Item5Count, row.Frequency5);
            if (row.NoDropFrequency > 0) draw.AddItem(default, row.NoDropFrequency);
            if (draw.IsEmpty) LoggerQM.Warning($"[ItemDropSetSpec] : drop set(id:{row.id}) is empty.");

            void Add(int itemId, int count, int frequency)
            {
                if (itemId == 0) return;
                if (items.FindBaseSpec(itemId) == null)
                {
                    LoggerQM.Warning($"[ItemDropSetSpec] : Cannot find base item spec about item id({itemId})");
                    return;
                }
                row.baseItemIdList.Add(itemId);
                draw.AddItem(new ItemDropSetSpec.DropInfo(itemId, count), frequency);
            }
        }
    }

    public ItemDropSetSpec? FindById(int id) => itemDropSet.GetValueOrDefault(id);

    /// <summary>Each item that can drop once, in the order of the set.</summary>
    public List<ItemGenBaseSpec> ItemsOf(int dropSetId) =>
        [.. (FindById(dropSetId)?.baseItemIdList ?? []).Distinct().Select(items.FindBaseSpec).OfType<ItemGenBaseSpec>()];

    /// <summary>How many of an item one draw brings on average.</summary>
    public double ExpectedCount(int dropSetId, int itemIndex) =>
        FindById(dropSetId) is { } row ? Amounts.Yield(row).Where(drop => drop.Item == itemIndex).Sum(drop => drop.Count) : 0;

    /// <summary>One draw; item 0 when nothing drops.</summary>
    public ItemDropSetSpec.DropInfo SelectRandomDropInfo(int dropSetId) =>
        FindById(dropSetId)?.dropSet is { IsEmpty: false } dropSet ? dropSet.SelectRandomItem() : default;
}
