using Kestrom.Engine.Gacha;

namespace Orvane.Network.API.Definitions.Spec;

/// <summary>A row of DropSetSpec_Data.</summary>
public class ItemDropSetSpec
{
    public const int InvalidDropSetId = 0;

    public int id;
    public int Item1, Item1Count, Frequency1, Item2, Item2Count, Frequency2, Item3, Item3Count, Frequency3, Item4, Item4Count, Frequency4, Item5,
        Item5Count, Frequency5;
    public int NoDropFrequency;

    // Not columns: filled once the table has been read.
    public GachaTable<DropInfo> dropSet;
    public List<int> baseItemIdList = [];

    public readonly record struct DropInfo(int itemId, int count);
}
