/*
 * Describes what one drop can give: up to five items with count and frequency, and a frequency for
 * no drop at all. The columns are read first, then dropSet and baseItemIdList are filled from a
 * second step.
 */
using Kestrom.Engine.Gacha;

namespace Orvane.Network.API.Definitions.Spec;

/// <summary>A row of DropSetSpec_Data.</summary>
public class ItemDropSetSpec
{
    /// <summary>
    /// Equals the default of an int, so an id that was left unset reads as invalid.
    /// </summary>
    public const int InvalidDropSetId = 0;

    public int id;
    public int Item1;
    public int Item1Count;
    public int Frequency1;
    public int Item2;
    public int Item2Count;
    public int Frequency2;
    public int Item3;
    public int Item3Count;
    public int Frequency3;
    public int Item4;
    public int Item4Count;
    public int Frequency4;
    public int Item5;
    public int Item5Count;
    public int Frequency5;
    public int NoDropFrequency;

    // Not columns: filled once the table has been read.
    public GachaTable<DropInfo> dropSet;
    public List<int> baseItemIdList = [];

    public readonly record struct DropInfo(int itemId, int count);
}
