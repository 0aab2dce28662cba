namespace Quillmoor;

/// <summary>The stages of the campaign that the player may enter.</summary>
public sealed class ScenarioDungeonStageDataManager
{
    private HashSet<string> unlockedStageNames = [];

    /// <summary>The furthest easy stage that clears may open; main quests move it.</summary>
    public string UnlockedMaxStageName { get; private set; } = "";

    private static ScenarioDungeonStageSpecManager Stages => Game.ScenarioDungeonStageSpec;

    /// <summary>Stages that the table does not know are left out.</summary>
    public void LoadFromServer(AccountInfo info)
    {
        if (Stages.DropLost(info.ClearedScenarioDungeonStageNames)) LoggerQM.Error("A cleared stage of the campaign is not in the table.");
        unlockedStageNames = [.. info.UnlockedScenarioDungeonStageNames];
        string limit = info.UnlockedMaxScenarioDungeonStageName;
        UnlockedMaxStageName = Stages.Contains(limit) ? limit : SharedConstants.FirstStageLimit;
    }

    public void UpdateMaxStage(string stageName) => UnlockedMaxStageName = stageName;

    public void UnlockStage(string stageName) => unlockedStageNames.Add(stageName);

    public bool IsUnlocked(string stageName) => !Stages[stageName].LockedContents && unlockedStageNames.Contains(stageName);

    public bool NextStageCanBeUnlocked(string stageName) => Stages.NextStageCanBeUnlocked(stageName, UnlockedMaxStageName);
}
