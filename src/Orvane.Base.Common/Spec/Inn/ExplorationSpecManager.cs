using Kestrom.Engine.Gacha;

namespace Orvane.Base.Common.Spec;

/// <summary>The spots of the exploration map. A spot has three rows: its easy one, and the normal and the hard one 100 and 200 further on.</summary>
public sealed class ExplorationSpecManager : SpecTable<ExplorationSpec>
{
    public const int SpotsInRegion = 3, DifficultyStep = 100;

    /// <summary>What the first exploration, that of the tutorial, asks for and takes.</summary>
    public const int MinPowerValueForTutorial = 9, SecondsInTutorial = 359_999;

    private readonly Dictionary<int, ExplorationSpec> explorationSpecMap;
    private readonly Dictionary<int, GachaTable<ExplorationEventFindGuerrillaSpec>> guerrillaEventMap;

    public ExplorationSpecManager(ITableSource tables, Random random) : base(tables, SharedConstants.SpecName_ExplorationSpec)
    {
        explorationSpecMap = SpecList.ToDictionary(row => row.UniqueIndex);
        foreach (ExplorationSpec row in SpecList)
        {
            row.EventDropSetID = new()
            {
                [CollaborationType.None] = row.NormalEventDropSetID,
                [CollaborationType.Gorvath] = row.CollaborationGorvathDropSetID,
                [CollaborationType.Lindelle] = row.CollaborationLindelleDropSetID,
                [CollaborationType.Summer] = row.CollaborationSummerDropSetID,
                [CollaborationType.Halloween] = row.CollaborationHalloweenDropSetID,
            };
        }

        guerrillaEventMap = new SpecLoader<ExplorationEventFindGuerrillaSpec>(tables, SharedConstants.SpecName_ExplorationFindDungeonEventSpec)
            .GetAllSpecList()
            .GroupBy(row => row.DungeonEventId)
            .ToDictionary(rows => rows.Key, rows => rows.ToGachaTable(row => row.Frequency, random));
    }

    /// <summary>The index of the spot's easy row.</summary>
    public static int SpotOf(int index) => index % DifficultyStep;

    /// <param name="guildPercent">What the guild's map room takes off.</param>
    public static int RequiredPoints(int points, int guildPercent) => (100 - guildPercent) * points / 100;

    /// <summary>What a party that sets off at that time may find there.</summary>
    public static int DropSetAt(ExplorationSpec row, EventInfo? events, UTCDateTime time)
    {
        CollaborationType visitor = CommonCalculator.GetCollaborationStatus(events, time);
        return visitor == CollaborationType.None ? row.DropSetID : row.EventDropSetID[visitor];
    }

    public ExplorationSpec GetSpec(int index) => explorationSpecMap[index];

    public ExplorationSpec? FindSpec(int index) => explorationSpecMap.GetValueOrDefault(index);

    public List<ExplorationSpec> GetAllSpecs() => SpecList;

    public List<ExplorationSpec> GetSpecsInSameRegion(int regionIndex) =>
        SpecList.FindAll(row => row.UniqueIndex > regionIndex * SpotsInRegion && row.UniqueIndex <= (regionIndex + 1) * SpotsInRegion);

    public string SelectFindGuerrillaEventGuerrillaStageUniqueName(int dungeonEventId) =>
        guerrillaEventMap[dungeonEventId].SelectRandomItem().GuerrillaStageUniqueName;

    public List<string> FindGuerrillaEventGuerrillaStageUniqueNameList(int dungeonEventId) =>
        guerrillaEventMap.GetValueOrDefault(dungeonEventId)?.GetItemList().ConvertAll(row => row.GuerrillaStageUniqueName) ?? [];
}
