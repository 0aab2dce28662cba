namespace Quillmoor;

/// <summary>Turns the row of a stage into a built stage.</summary>
public sealed class StageDataManager
{
    public static StageDataManager Create() => new();

    /// <summary>The arenas have no table of stages.</summary>
    public StageSpec GetPvPStageSpec(string levelActorName) => new()
    {
        Type = StageType.Pvp,
        StageIndex = 1,
        UniqueName = "PVPDUNGEON",
        UiStageNameId = "",
        LevelActorName = levelActorName,
        StageLevel = 1,
        AggroPoint = 100,
    };

    public IEnumerator<Wait> CreateStage(StageSpec stageSpec, StageData stageData)
    {
        stageData.InstanceID = ClientConstants.GenerateTempID();
        stageData.StageSpec = stageSpec;
        yield return Wait.For(stageData.Initialize());
    }
}
