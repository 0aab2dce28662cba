namespace Quillmoor;

public static class QuestStageSpecSearchProcedure
{
    /// <summary>A stage of the campaign, or else of an event.</summary>
    public static StageSpec FindQuestStageSpecByName(string uniqueName) =>
        Game.ScenarioDungeonStageSpec.SpecNameMap.GetValueOrDefault(uniqueName)
        ?? Game.EventDungeonStageSpec.FindByName(uniqueName);
}
