/*
 * Remembers the unique names of stages and turns them into specs only when asked. LoadFromServer
 * replaces remembered values with those of the account, and the setters overwrite them on entering
 * a stage. The getters return null when there is no usable name, so callers need a fallback, as
 * CampaignGuide has in the first stage of the dungeon.
 */
namespace Quillmoor;

/// <summary>The stage last entered in each mode, at which its list opens. A stage that is no longer on offer is not named.</summary>
public sealed class RecentlyEnteredDungeonDataManager
{
    private bool playedHonorWorld;
    private Dictionary<int, string> scenarioDungeon = [];
    private string? dailyDungeon, guerrillaDungeon, infiniteDungeon, eventDungeon;

    public void LoadFromServer(AccountInfo info)
    {
        playedHonorWorld = info.PlayedHonorWorld;
        // A missing dictionary becomes an empty one, so that the getter and the setter can use it
        // without a test.
        scenarioDungeon = info.RecentlyEnteredScenarioDungeon ?? [];
        dailyDungeon = info.RecentlyEnteredWeeklyDungeon;
        guerrillaDungeon = info.RecentlyEnteredGuerrillaDungeon;
        eventDungeon = info.RecentlyEnteredEventDungeon;
    }

    /// <summary>The last stage of the campaign that was entered lies in the honor world.</summary>
    public bool HasPlayedHonorWorld() => playedHonorWorld;

    /// <summary>
    /// One stage is kept for each dungeon index. A missing entry and an empty name both give null
    /// and never reach the lookup by name.
    /// </summary>
    public ScenarioDungeonStageSpec? GetRecentlyEnteredScenarioDungeon(int dungeonIndex) =>
        scenarioDungeon.GetValueOrDefault(dungeonIndex) is { Length: > 0 } name ? Game.ScenarioDungeonStageSpec[name] : null;

    /// <summary>
    /// Searches only the stages of the day, so a name remembered from another day's offer gives
    /// null.
    /// </summary>
    public WeeklyDungeonStageSpec? GetRecentlyEnteredDailyDungeon() =>
        Game.WeeklyDungeonDataManager.GetStageSpecsOfTheDay().Find(stage => stage.UniqueName == dailyDungeon);

    /// <summary>
    /// HasDungeon is asked first, so that a stage is looked up only while its dungeon is there.
    /// </summary>
    public GuerrillaDungeonStageSpec? GetRecentlyEnteredGuerrillaDungeon() =>
        guerrillaDungeon is { } name && Game.GuerrillaDungeonDataManager.HasDungeon(name)
            ? (GuerrillaDungeonStageSpec)Game.GuerrillaDungeonStageSpec.FindByName(name)
            : null;

    public InfiniteDungeonStageSpec? GetRecentlyEnteredInfiniteDungeon() =>
        infiniteDungeon is { } name ? (InfiniteDungeonStageSpec)Game.InfiniteDungeonStageSpec.FindByName(name) : null;

    public EventDungeonStageSpec? GetRecentlyEnteredEventDungeon() =>
        Game.EventDungeonDataManager.GetStageSpecs().Find(stage => stage.UniqueName == eventDungeon);

    public void SetRecentlyEnteredScenarioDungeon(ScenarioDungeonStageSpec spec)
    {
        // Replaces the earlier stage of this dungeon only; those of other dungeons stay.
        scenarioDungeon[spec.DungeonIndex] = spec.UniqueName;
        RecordHonorOrNormalDungeonEnterLog(spec);
    }

    /// <summary>
    /// Can also be called alone, and then changes the honor world flag without touching the
    /// remembered stage.
    /// </summary>
    public void RecordHonorOrNormalDungeonEnterLog(ScenarioDungeonStageSpec spec) =>
        playedHonorWorld = ScenarioDungeonStageSpecManager.IsOfHonorWorld(spec);

    public void SetRecentlyEnteredDailyDungeon(StageSpec spec) => dailyDungeon = spec.UniqueName;

    public void SetRecentlyEnteredGuerrillaDungeon(StageSpec spec) => guerrillaDungeon = spec.UniqueName;

    public void SetRecentlyEnteredInfiniteDungeon(StageSpec spec) => infiniteDungeon = spec.UniqueName;

    public void SetRecentlyEnteredEventDungeon(StageSpec spec) => eventDungeon = spec.UniqueName;
}
