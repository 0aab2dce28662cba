namespace Quillmoor;

/// <summary>The stages of the campaign that the player may enter.</summary>
public sealed class ScenarioDungeonStageDataManager
{
    private HashSet<string> unlockedStageNames = [];

    /// <summary>The furthest easy stage that clears may open; main quests move it.</summary>
    public string UnlockedMaxStageName { get; private set; } = "";

    private static ScenarioDungeonStageSpecManager Stages => GameInstance.Instance.ScenarioDungeonStageSpec;

    public void LoadFromServer(AccountInfo info)
    {
        unlockedStageNames = [.. info.UnlockedScenarioDungeonStageNames];
        UnlockedMaxStageName = info.UnlockedMaxScenarioDungeonStageName;
    }

    public void UpdateMaxStage(string stageName) => UnlockedMaxStageName = stageName;

    public void UnlockStage(string stageName) => unlockedStageNames.Add(stageName);

    public bool IsUnlocked(string stageName) => !Stages[stageName].LockedContents && unlockedStageNames.Contains(stageName);

    public bool NextStageCanBeUnlocked(string stageName) => Stages.NextStageCanBeUnlocked(stageName, UnlockedMaxStageName);
}
