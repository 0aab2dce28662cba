/*
 * Finds mercenary trades by ID, throwing when there is none, or draws one by Frequency.
 */
namespace Orvane.Base.Common.Spec;

public sealed class MercenaryBrokerSpecManager(ITableSource tables)
    : SpecTable<MercenaryBrokerSpec>(tables, SharedConstants.SpecName_MercenaryBrokerSpec)
{
    public const int AlwaysOnId = 1, HonorHeroId = 1000;

    public MercenaryBrokerSpec GetSpec(int id) =>
        SpecList.Find(spec => spec.UniqueID == id) ?? throw new KeyNotFoundException($"No target spec. id:{id}");

    /// <summary>The trade that is always on offer.</summary>
    public MercenaryBrokerSpec GetAlwaysOnListSpec() => GetSpec(AlwaysOnId);

    /// <summary>
    /// Builds the gacha table anew on each call, from all rows, the one that is always on offer
    /// included.
    /// </summary>
    public MercenaryBrokerSpec GetRandomSpec(Random random) => SpecList.ToGachaTable(row => row.Frequency, random).SelectRandomItem();
}
