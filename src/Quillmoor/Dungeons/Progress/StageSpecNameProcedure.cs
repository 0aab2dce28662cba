namespace Quillmoor;

public static class StageSpecNameProcedure
{
    private static GameInstance Game => GameInstance.Instance;

    public static string FindUiName(StageSpec stage) => stage.Type switch
    {
        StageType.Scenario => Game.StageNameScenarioLangSpec.FindByName(stage.UiStageNameId),
        StageType.Weekly => Game.StageNameWeeklyLangSpec.FindByName(stage.UiStageNameId),
        StageType.Guerrilla => Game.StageNameGuerrillaLangSpec.FindByName(stage.UiStageNameId),
        StageType.Advent => Game.StageNameAdventLangSpec.FindByName(stage.UiStageNameId),
        StageType.Event => Game.StageNameEventLangSpec.FindByName(stage.UiStageNameId),
        StageType.Pvp => "PvPStage",
        StageType.Infinite => "MIMIC",
        _ => "",
    };
}
