namespace Orvane.Base.Common.Spec;

/// <summary>The levels of a guild's floors, and the prices of speeding up the work on them.</summary>
public sealed class GuildReinforceSpecManager(ITableSource tables)
    : SpecTable<GuildReinforceSpec>(tables, SharedConstants.SpecName_GuildReinforceSpec)
{
    private readonly List<GuildReinforceAccelerateSpec> accelSpecList =
        new SpecLoader<GuildReinforceAccelerateSpec>(tables, SharedConstants.SpecName_GuildReinforceAccelerateSpec).GetAllSpecList();

    /// <summary>In the order in which they are shown.</summary>
    public List<GuildFloorType> AllFloorTypes => [.. SpecList.Where(row => row.Class == 1).Select(row => row.GuildFloorType)];

    public GuildReinforceSpec? FindByUniqueIndex(int index) => SpecList.Find(row => row.UniqueID == index);

    public GuildReinforceSpec? FindByFloorTypeAndLevel(GuildFloorType type, int level) =>
        SpecList.Find(row => row.GuildFloorType == type && row.Class == level);

    public List<GuildReinforceSpec> FindByFloorType(GuildFloorType type) =>
        [.. SpecList.Where(row => row.GuildFloorType == type).OrderBy(row => row.Class)];

    /// <summary>What the next level costs; 0 at the highest.</summary>
    public int GetReinforceCost(GuildReinforceSpec spec) =>
        FindByFloorTypeAndLevel(spec.GuildFloorType, spec.Class + 1)?.ReinforceGuildPointCost ?? 0;

    /// <summary>The next acceleration of a member who has bought so many. The last row repeats.</summary>
    public GuildReinforceAccelerateSpec? GetAccelSpec(int currentCount)
    {
        int count = Math.Min(currentCount + 1, accelSpecList.Max(row => row.Count));
        return accelSpecList.Find(row => row.Count == count);
    }
}
