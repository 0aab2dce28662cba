/*
 * Loads the honor shop's products and, from a second table, builds one weighted draw table for
 * each HonorGachaType. The constructor does the loading, and later lookups and draws use what it
 * built. WeightOf picks the column that holds a row's weight for a type, and ToGachaTable drops
 * rows whose weight there is not positive.
 */
using Kestrom.Engine.Gacha;

namespace Orvane.Base.Common.Spec;

public sealed class HonorShopSpecManager : SpecTable<HonorShopSpec>
{
    private readonly Dictionary<HonorGachaType, GachaTable<HonorGachaSpec>> gachaTables;

    public HonorShopSpecManager(ITableSource tables, Random random) : base(tables, SharedConstants.SpecName_HonorShopSpec)
    {
        List<HonorGachaSpec> rows = new SpecLoader<HonorGachaSpec>(tables, SharedConstants.SpecName_HonorShopHonorGachaSpec).GetAllSpecList();
        // One row can enter several tables: with weight 0 for Grade1 and 30 for Grade2, it is
        // absent from the first and present in the second.
        gachaTables = Enum.GetValues<HonorGachaType>().ToDictionary(type => type, type => rows.ToGachaTable(row => WeightOf(row, type), random));
    }

    public static int WeightOf(HonorGachaSpec row, HonorGachaType type) => type switch
    {
        HonorGachaType.HonorGacha_Grade1 => row.HonorGachaFrequency_Grade1,
        HonorGachaType.HonorGacha_Grade2 => row.HonorGachaFrequency_Grade2,
        HonorGachaType.HonorGacha_Grade3 => row.HonorGachaFrequency_Grade3,
        HonorGachaType.HonorGacha_Grade4 => row.HonorGachaFrequency_Grade4,
        HonorGachaType.HonorGacha_Grade5 => row.HonorGachaFrequency_Grade5,
        _ => row.HonorGachaFrequency_All,
    };

    public List<HonorShopSpec> GetSpecList() => SpecList;

    public HonorShopSpec? FindShopSpec(int index) => SpecList.Find(product => product.UniqueIndex == index);

    /// <summary>
    /// The fallback argument is evaluated on every call, so the HonorGacha_All table must exist
    /// even when the type has its own.
    /// </summary>
    public HonorGachaSpec SelectRandomGachaHeroSpec(HonorGachaType type) =>
        gachaTables.GetValueOrDefault(type, gachaTables[HonorGachaType.HonorGacha_All]).SelectRandomItem();
}
