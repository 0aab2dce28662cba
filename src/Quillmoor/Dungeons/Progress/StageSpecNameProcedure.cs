/*
 * Turns a stage into the name that the player reads, from the bare name to one that also tells
 * difficulty and world. FindUiName picks the language table by the stage's type, and the longer
 * forms wrap its result in format strings. FindUiNameOfGoal chooses among the three forms by
 * looking at which campaign stages of the same name are open to the player.
 */
namespace Quillmoor;

public static class StageSpecNameProcedure
{
    /// <summary>
    /// Two types have fixed text instead of a table, and a type that is not listed gets an empty
    /// name rather than an exception.
    /// </summary>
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
    public static string FindUiNameWithDifficulty(StageSpec stage) => FindUiNameWithDifficulty(stage, "{0}");

    /// <summary>Both worlds have stages of the same name and difficulty.</summary>
    public static string FindUiNameWithWorld(StageSpec stage) =>
        FindUiNameWithDifficulty(stage, IsOfHonorWorld(stage) ? ConstString.UI_StageOfSecondWorld : ConstString.UI_StageOfFirstWorld);

    /// <summary>For a goal that no other difficulty and world reaches: names both as soon as the player could take another stage for it.</summary>
    public static string FindUiNameOfGoal(StageSpec stage)
    {
        // Closed namesakes do not count, so the same goal can get a longer name once the player
        // has opened more of the campaign.
        List<ScenarioDungeonStageSpec> namesakes = [.. Game.ScenarioDungeonStageSpec.GetAllSpecs
            .Where(other => other != stage && other.UiStageNameId == stage.UiStageNameId && Game.StageClearInfoManager.IsOpened(other))];
        if (namesakes.Count == 0) return FindUiName(stage);
        // One open namesake in the other world is enough to name the world, even if the rest are
        // in the goal's own.
        bool isInBothWorlds = namesakes.Exists(other => IsOfHonorWorld(other) != IsOfHonorWorld(stage));
        return isInBothWorlds ? FindUiNameWithWorld(stage) : FindUiNameWithDifficulty(stage);
    }

    /// <summary>Null in a mode without difficulties.</summary>
    public static DifficultyType? DifficultyOf(StageSpec stage) => stage switch
    {
        ScenarioDungeonStageSpec campaign => campaign.Difficulty,
        WeeklyDungeonStageSpec daily => daily.Difficulty,
        EventDungeonStageSpec visit => visit.Difficulty,
        GuerrillaDungeonStageSpec secret => secret.Difficulty,
        _ => null,
    };

    private static bool IsOfHonorWorld(StageSpec stage) =>
        stage is ScenarioDungeonStageSpec campaign && ScenarioDungeonStageSpecManager.IsOfHonorWorld(campaign);

    /// <summary>
    /// The difficulty's name goes through difficultyFormat first, where "{0}" leaves it as it is,
    /// and the result then stands beside the stage's name. Without a difficulty the format is
    /// ignored, and the world with it.
    /// </summary>
    private static string FindUiNameWithDifficulty(StageSpec stage, string difficultyFormat) => DifficultyOf(stage) is { } difficulty
        ? string.Format(ConstString.UI_StageWithDifficulty, FindUiName(stage),
            string.Format(difficultyFormat, Game.DifficultyLang.FindByName(difficulty.ToString())))
        : FindUiName(stage);
}
