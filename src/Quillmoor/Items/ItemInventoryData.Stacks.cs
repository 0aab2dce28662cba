namespace Quillmoor;

// Consumables and materials. The stacks of one kind lie together, and all but the last are full.
public sealed partial class ItemInventoryData
{
    public List<ItemInstance> MiscItemList { get; } = [];

    public List<ItemInstance> FindMiscItems(int uniqueIndex) => MiscItemList.FindAll(stack => stack.BaseItemIndex == uniqueIndex);

    public int GetMiscItemTotalCount(int itemIndex)
    {
        int total = 0;
        foreach (ItemInstance stack in MiscItemList)
        {
            if (stack.BaseItemIndex == itemIndex) total += stack.StackCount;
            else if (total > 0) break;
        }

        return total;
    }

    /// <summary>Nothing for an index that the tables don't know.</summary>
    public void AddMiscItem(int itemBaseIndex, int count)
    {
        if (Game.ItemGenSpec.CreateVanillaItem(itemBaseIndex, fromGacha: true) is not { } item) return;
        item.SetStackCount(count);
        AddMiscItem(item);
    }

    /// <summary>Tops up the last stack of the kind and begins new ones for the rest. The given record is not kept.</summary>
    public void AddMiscItem(ItemInstance itemToAdd)
    {
        int most = MaxStackOf(itemToAdd.BaseSpec!), remaining = itemToAdd.StackCount;
        int last = MiscItemList.FindLastIndex(stack => stack.BaseItemIndex == itemToAdd.BaseItemIndex);
        if (last >= 0)
        {
            int fitting = Math.Clamp(most - MiscItemList[last].StackCount, 0, remaining);
            MiscItemList[last].IncreaseStackCount(fitting);
            remaining -= fitting;
        }

        for (int position = last >= 0 ? last + 1 : MiscItemList.Count; remaining > 0; position++)
        {
            ItemInstance stack = itemToAdd.Pack().Unpack(Game.ItemGenSpec);
            stack.SetStackCount(Math.Min(remaining, most));
            remaining -= stack.StackCount;
            MiscItemList.Insert(position, stack);
        }

        if (last < 0) SortMiscItemList();
        TellQuests(itemToAdd.BaseItemIndex, itemToAdd.StackCount);
    }

    /// <summary>From the smallest stack on. When there are too few, those are gone all the same.</summary>
    public void RemoveMiscItem(int uniqueIndex, int count)
    {
        if (count == 0 || uniqueIndex == ItemGenBaseSpec.InvalidIndex) return;
        int remaining = count;
        for (int i = MiscItemList.Count - 1; i >= 0 && remaining > 0; i--)
        {
            ItemInstance stack = MiscItemList[i];
            if (stack.BaseItemIndex != uniqueIndex) continue;
            int taken = Math.Min(remaining, stack.StackCount);
            remaining -= taken;
            if (taken == stack.StackCount) MiscItemList.RemoveAt(i);
            else stack.DecreaseStackCount(taken);
        }

        if (remaining > 0) DebugPellix.LogError($"Failed to remove item @{uniqueIndex}");
        TellQuests(uniqueIndex, count);
    }

    /// <summary>Materials last; then the higher index and the larger stack first.</summary>
    public void SortMiscItemList() => MiscItemList.Sort(static (a, b) => SortKey(a).CompareTo(SortKey(b)));

    private static (bool, int, int) SortKey(ItemInstance stack) =>
        (stack.BaseSpec!.ItemCategory == ItemCategory.Material, -stack.BaseItemIndex, -stack.StackCount);

    private static int MaxStackOf(ItemGenBaseSpec spec)
    {
        if (spec.MaxStack > 0) return spec.MaxStack;
        LoggerQM.Error($"[ItemInventoryData] item {spec.UniqueIndex} has no MaxStack");
        return int.MaxValue;
    }
}
