using Kestrom.Engine.Log;

namespace Kestrom.Engine.Gacha;

/// <summary>Draws items by weight. The random source is the caller's, who alone decides about its seed.</summary>
public class GachaTable<T>(Random random) : IGachaTable<T>
{
    private readonly List<T> itemList = [];

    // Each item owns the numbers from the sum before it up to its own, which it leaves out.
    private readonly List<int> probList = [];
    private int sumOfProbs;

    public bool IsEmpty => itemList.Count == 0;

    public void AddItem(T item, int frequency)
    {
        if (frequency < 1)
        {
            LoggerQM.Warning("GachaTable.AddItem() failed. Item frequency is not bigger than zero. T:" + typeof(T).Name);
            return;
        }
        Append(item, frequency);
    }

    public void AddSameFrequencyItemList(IEnumerable<T> items, int frequency)
    {
        if (frequency < 1)
        {
            LoggerQM.Warning("GachaTable.AddSameFrequencyItemList() failed. Item frequency is not bigger than zero.");
            return;
        }
        foreach (T item in items) Append(item, frequency);
    }

    public void Concat(GachaTable<T> otherTable)
    {
        int before = 0;
        for (int i = 0, count = otherTable.itemList.Count; i < count; i++)
        {
            int upTo = otherTable.probList[i];
            Append(otherTable.itemList[i], upTo - before);
            before = upTo;
        }
    }

    public void RemoveItem(T item)
    {
        int index = itemList.IndexOf(item);
        if (index < 0) return;
        int frequency = probList[index] - (index == 0 ? 0 : probList[index - 1]);
        itemList.RemoveAt(index);
        probList.RemoveAt(index);
        for (int i = index; i < probList.Count; i++) probList[i] -= frequency;
        sumOfProbs -= frequency;
    }

    /// <summary>Only for tables that are not empty.</summary>
    public T SelectRandomItem() => itemList[FindIndexOfProb(random.Next() % sumOfProbs, 0, itemList.Count - 1)];

    /// <summary>The first item, from start to last, whose numbers end above the value.</summary>
    public int FindIndexOfProb(int val, int start, int last)
    {
        while (start < last)
        {
            int mid = start + (last - start) / 2;
            if (val < probList[mid]) last = mid;
            else start = mid + 1;
        }
        return start;
    }

    /// <summary>The table's own list, only to be read.</summary>
    public List<T> GetItemList() => itemList;

    private void Append(T item, int frequency)
    {
        sumOfProbs = checked(sumOfProbs + frequency);
        probList.Add(sumOfProbs);
        itemList.Add(item);
    }
}
