namespace Quillmoor;

public static class QuestStageSpecSearchProcedure
{
    /// <summary>A stage of the campaign, or else of an event.</summary>
    public static StageSpec FindQuestStageSpecByName(string uniqueName) =>
        GameInstance.Instance.ScenarioDungeonStageSpec.SpecNameMap.GetValueOrDefault(uniqueName)
        ?? GameInstance.Instance.EventDungeonStageSpec.FindByName(uniqueName);
}
