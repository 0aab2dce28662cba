/*
 * Indexes the quest table once, by id and by type, so that later look-ups need no scan.
 * Achievements for honor world stages are left out of the arrays by type, but GetSpecById and the
 * full list still hold them.
 */
namespace Orvane.Base.Common.Spec;

/// <summary>Achievements, and daily, weekly and chapter missions, each in the order of the table.</summary>
public sealed class QuestSpecManager : SpecTable<QuestSpec>
{
    private readonly Dictionary<int, QuestSpec> byId;
    private readonly Dictionary<QuestSpec.Types, QuestSpec[]> byType;

    public QuestSpecManager(ITableSource tables) : base(tables, SharedConstants.SpecName_QuestSpec)
    {
        byId = SpecList.ToDictionary(row => row.Id);
        // Each type gets an entry, so a type without rows gives an empty array instead of
        // throwing. The same array goes to every caller, so changing one changes it for all.
        byType = Enum.GetValues<QuestSpec.Types>()
            .ToDictionary(type => type, type => SpecList.Where(row => row.Type == type && !IsHonorWorldAchievement(row)).ToArray());
    }

    public QuestSpec GetSpecById(int id) => byId.GetValueOrDefault(id) ?? throw new KeyNotFoundException("No target quest spec. id:" + id);

    public QuestSpec[] GetAllSpecs(QuestSpec.Types type) => byType[type];

    public QuestSpec[] GetAllAchievementSpecs() => byType[QuestSpec.Types.Achievement];

    public QuestSpec[] GetAllDailyMissionSpecs() => byType[QuestSpec.Types.DailyMission];

    public QuestSpec[] GetAllWeeklyMissionSpecs() => byType[QuestSpec.Types.WeeklyMission];

    public QuestSpec[] GetAllChapterClearmissionSpecs() => byType[QuestSpec.Types.ChapterClearMission];

    /// <summary>
    /// All three conditions must hold; a ClearValue equal to FirstHonorWorldIndex already counts.
    /// </summary>
    private static bool IsHonorWorldAchievement(QuestSpec row) => row is
    {
        Type: QuestSpec.Types.Achievement,
        MissionType: QuestSpec.MissionTypes.ClearedScenarioDungeonStageIndex,
        ClearValue: >= ScenarioDungeonStageSpecManager.FirstHonorWorldIndex,
    };
}
