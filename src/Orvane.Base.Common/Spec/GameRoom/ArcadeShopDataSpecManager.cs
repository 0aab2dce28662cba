namespace Orvane.Base.Common.Spec;

public sealed class ArcadeShopDataSpecManager(ITableSource tables)
    : SpecTable<ArcadeShopDataSpec>(tables, SharedConstants.SpecName_GameRoomClearingHouseDataSpec)
{
    private const int DailySlot = SharedConstants.GameRoomClearingHouseItemMaxCnt - 1;

    /// <summary>Where the purchases of a product are counted. All daily products share the last place.</summary>
    public static int CounterOf(ArcadeShopDataSpec product) => Math.Min(product.UniqueIndex - 1, DailySlot);

    public ArcadeShopDataSpec? GetTargetArcadeShopDataSpec(int index) => SpecList.ElementAtOrDefault(index - 1);

    /// <summary>The products that stay, and the one of the day if there is such a row.</summary>
    public List<ArcadeShopDataSpec> OnOffer(int dailyIndex) =>
        GetTargetArcadeShopDataSpec(dailyIndex) is { } daily ? [.. SpecList.Take(DailySlot), daily] : [.. SpecList.Take(DailySlot)];

    public int DailyShopDataSpecGacha(Random random) =>
        SpecList.Where(row => row.IsDailyItem).ToGachaTable(row => row.DailyItemFrequency, random).SelectRandomItem().UniqueIndex;
}
