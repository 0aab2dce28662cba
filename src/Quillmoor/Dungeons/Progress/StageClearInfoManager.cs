namespace Quillmoor;

/// <summary>Which stages are cleared and which are open, in the modes whose stages open one after the other.</summary>
public sealed class StageClearInfoManager
{
    public Dictionary<StageType, List<StageSpec>> OpenedStageListMap { get; } = EmptyLists();

    /// <summary>In the order of the clears.</summary>
    public Dictionary<StageType, List<StageSpec>> ClearedStageListMap { get; } = EmptyLists();

    private static ScenarioDungeonStageSpecManager Campaign => Game.ScenarioDungeonStageSpec;

    private static ScenarioDungeonStageDataManager Unlocked => Game.PlayerData.ScenarioDungeonStageDataManager;

    public bool IsCleared(StageSpec spec) => ClearedStageListMap[spec.Type].Contains(spec);

    public bool IsOpened(StageSpec spec) => spec switch
    {
        { Type: StageType.Scenario } => Unlocked.IsUnlocked(spec.UniqueName),
        AdventDungeonStageSpec stage when Game.AdventDungeonStageSpec.IsFirst(stage) => true,
        _ => OpenedStageListMap[spec.Type].Contains(spec),
    };

    /// <summary>For a mode that begins anew.</summary>
    public void Forget(StageType stageType)
    {
        OpenedStageListMap[stageType].Clear();
        ClearedStageListMap[stageType].Clear();
    }

    /// <summary>Also opens what follows.</summary>
    public void SetAsCleared(StageType stageType, string name)
    {
        StageSpec stage = Game.GetStageSpecManager(stageType)!.FindByName(name);
        if (IsCleared(stage)) return;
        ClearedStageListMap[stageType].Add(stage);
        if (stageType == StageType.Scenario) OpenNewScenarioStage(stage, isMainQuest: false);
        else OpenNewStage(stage);
    }

    public void OpenNewStage(StageSpec spec)
    {
        if (Game.GetStageSpecManager(spec.Type)!.IndexMap.TryGetValue(spec.StageIndex + 1, out StageSpec? next)) Open(next);
    }

    /// <param name="isMainQuest">A quest is about to move the limit: if the player has cleared up to it, the stage beyond it opens.</param>
    public void OpenNewScenarioStage(StageSpec spec, bool isMainQuest)
    {
        string limit = Unlocked.UnlockedMaxStageName;
        if (!isMainQuest)
        {
            foreach (ScenarioDungeonStageSpec next in Campaign.OpenedByClear(spec.UniqueName, limit)) Open(next);
        }
        else if (IsCleared(Campaign[limit]) && Campaign.OpenedBeyond(limit) is { } next)
        {
            Open(next);
        }
    }

    public void OpenNewRegion(ExplorationSpec spec)
    {
        for (int region = 1; region <= spec.UniqueIndex; region++) Game.PlayerData.ExplorationRegionDataManager.UnlockRegion(region);
    }

    /// <summary>The index after the stage that was cleared last.</summary>
    public int GetCurrentStageIndex(StageType stageType) => ClearedStageListMap[stageType] switch
    {
        [] => 1,
        [.., { StageIndex: ScenarioDungeonStageSpecManager.LastNormalWorldIndex }] => ScenarioDungeonStageSpecManager.FirstHonorWorldIndex,
        [.., var last] => last.StageIndex + 1,
    };

    /// <summary>The campaign's stage whose replay brings most of an item; null while nothing that drops it has been won.</summary>
    public ScenarioDungeonStageSpec? SourceOf(int itemIndex)
    {
        return Campaign.GetAllSpecs.Where(stage => IsCleared(stage) && CountIn(stage) > 0).MaxBy(CountIn);

        double CountIn(ScenarioDungeonStageSpec stage) =>
            Game.ItemDropSetManager.ExpectedCount(stage.DropSetId, itemIndex) * ScenarioDungeonStageSpecManager.ExpectedDraws(stage);
    }

    private static Dictionary<StageType, List<StageSpec>> EmptyLists() =>
        Enum.GetValues<StageType>().ToDictionary(type => type, _ => new List<StageSpec>());

    private void Open(StageSpec stage)
    {
        List<StageSpec> opened = OpenedStageListMap[stage.Type];
        if (!opened.Contains(stage)) opened.Add(stage);
        if (stage.Type == StageType.Scenario) Unlocked.UnlockStage(stage.UniqueName);
    }
}
