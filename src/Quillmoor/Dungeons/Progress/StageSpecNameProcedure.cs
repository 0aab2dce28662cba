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

    /// <summary>For where the choice of a difficulty is out of sight.</summary>
    public static string FindUiNameWithDifficulty(StageSpec stage) => DifficultyOf(stage) is { } difficulty
        ? string.Format(ConstString.UI_StageWithDifficulty, FindUiName(stage), Game.DifficultyLang.FindByName(difficulty.ToString()))
        : FindUiName(stage);

    /// <summary>For a goal that only this difficulty reaches: names it as soon as the player could take another for it.</summary>
    public static string FindUiNameOfGoal(StageSpec stage) =>
        Game.ScenarioDungeonStageSpec.GetAllSpecs.Any(other => other != stage && other.UiStageNameId == stage.UiStageNameId
            && Game.StageClearInfoManager.IsOpened(other)) ? FindUiNameWithDifficulty(stage) : FindUiName(stage);

    /// <summary>Null in a mode without difficulties.</summary>
    public static DifficultyType? DifficultyOf(StageSpec stage) => stage switch
    {
        ScenarioDungeonStageSpec campaign => campaign.Difficulty,
        WeeklyDungeonStageSpec daily => daily.Difficulty,
        EventDungeonStageSpec visit => visit.Difficulty,
        GuerrillaDungeonStageSpec secret => secret.Difficulty,
        _ => null,
    };
}
