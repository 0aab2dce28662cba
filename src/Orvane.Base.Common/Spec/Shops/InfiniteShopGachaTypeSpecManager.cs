/*
 * Builds one weighted draw table per InfiniteGachaType from a single list of rows, each type
 * reading its own frequency column. Listing, drawing and StarRange all go through these tables, so
 * a row without a positive weight for a box is invisible to them. SpecList still holds it.
 */
using Kestrom.Engine.Gacha;

namespace Orvane.Base.Common.Spec;

/// <summary>The groups of items in the mimic boxes.</summary>
public sealed class InfiniteShopGachaTypeSpecManager : SpecTable<InfiniteShopGachaTypeSpec>
{
    private const int MostStars = 5;

    private readonly Dictionary<InfiniteGachaType, GachaTable<InfiniteShopGachaTypeSpec>> boxes;

    public InfiniteShopGachaTypeSpecManager(ITableSource tables, Random random) : base(tables, SharedConstants.SpecName_InfiniteShopGachaTypeSpec) =>
        boxes = Enum.GetValues<InfiniteGachaType>().ToDictionary(type => type, type => SpecList.ToGachaTable(row => WeightOf(row, type), random));

    /// <summary>
    /// Wood is the default arm, so a type added to the enum without an arm here would draw with the
    /// wood weights.
    /// </summary>
    public static int WeightOf(InfiniteShopGachaTypeSpec row, InfiniteGachaType type) => type switch
    {
        InfiniteGachaType.GoldMimicBox => row.GoldMimicBoxFrequency,
        InfiniteGachaType.SilverMimicBox => row.SilverMimicBoxFrequency,
        _ => row.WoodMimicBoxFrequency,
    };

    public List<InfiniteShopGachaTypeSpec> GetTableList(InfiniteGachaType type) => boxes[type].GetItemList();

    public InfiniteShopGachaTypeSpec SelectRandomGachaItem(InfiniteGachaType type) => boxes[type].SelectRandomItem();

    /// <summary>The hundreds of a group's id are its stars. Both are -1 for a box without any.</summary>
    public (int Least, int Most) StarRange(InfiniteGachaType type)
    {
        // Id 12345 leaves 345 after the remainder and 3 after the division; 12045 gives 0 and is
        // dropped, as are digits above MostStars.
        int[] stars = [.. GetTableList(type).Select(row => row.ItemGachaID % 1000 / 100).Where(star => star is >= 1 and <= MostStars)];
        return stars.Length == 0 ? (-1, -1) : (stars.Min(), stars.Max());
    }
}
