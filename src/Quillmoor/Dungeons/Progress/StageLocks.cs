namespace Quillmoor;

/// <summary>What a closed stage of the campaign waits for, and how a player is told.</summary>
public static class StageLocks
{
    public const int NoQuest = -1;

    /// <summary>The main quests that move the limit of the campaign.</summary>
    public static IEnumerable<MainQuestSpec> OpeningQuests =>
        Game.MainQuestSpecManager.SpecList.Where(quest => quest.OpenContentType == MainQuestOpenContentType.Scenario);

    /// <summary>The first quest that moves the limit past a stage; null beyond the last one.</summary>
    public static MainQuestSpec? QuestThatOpensBeyond(StageSpec stage) =>
        OpeningQuests.Where(quest => LimitOf(quest) > stage.StageIndex).MinBy(LimitOf);

    /// <summary>The quest for which a closed stage waits; null if it waits for the stage before it, as all within the limit do.</summary>
    public static MainQuestSpec? QuestThatOpens(ScenarioDungeonStageSpec stage)
    {
        int place = Game.ScenarioDungeonStageSpec.EasyRoad.IndexOf(stage);
        string limit = Game.PlayerData.ScenarioDungeonStageDataManager.UnlockedMaxStageName;
        if (place < 1 || stage.StageIndex <= Game.ScenarioDungeonStageSpec[limit].StageIndex) return null;
        ScenarioDungeonStageSpec previous = Game.ScenarioDungeonStageSpec.EasyRoad[place - 1];
        bool isLimit = Game.StageClearInfoManager.IsCleared(previous)
            || OpeningQuests.Any(quest => quest.OpenContentValue == previous.UniqueName);
        return isLimit ? QuestThatOpensBeyond(previous) : null;
    }

    public static string ReasonFor(ScenarioDungeonStageSpec closedStage)
    {
        if (QuestThatOpens(closedStage) is { } quest) return Explain(quest);
        return FindBefore(closedStage) is { } previous && previous.Difficulty != closedStage.Difficulty
            ? WaitFor(previous)
            : ConstString.UI_StageUnlockRequirePreviousStage;
    }

    /// <summary>Beyond all quests, a dungeon waits for the hard end of the one before it, which nobody would guess.</summary>
    public static string ReasonForDungeon(ScenarioDungeonStageSpec firstStage)
    {
        if (QuestThatOpensBeyond(firstStage) is { } quest) return Explain(quest);
        return FindBefore(firstStage) is { } previous ? WaitFor(previous) : ConstString.UI_NotOpenedAreaMsg;
    }

    public static string Explain(MainQuestSpec quest)
    {
        string format = quest.TypeOpenCondition switch
        {
            MainQuestOpenCondition.QuestStart => ConstString.UI_StageUnlockRequireStartQuestMsg,
            MainQuestOpenCondition.QuestComplete => ConstString.UI_StageUnlockRequireCompleteQuestMsg,
            _ => "",
        };
        return string.Format(format, quest.Id, Game.PubRequestTitleLang.FindByName(quest.UiNameID));
    }

    private static string WaitFor(ScenarioDungeonStageSpec previous) => string.Format(
        ConstString.UI_ContentUnlockRequire_ClearStage,
        ScenarioDungeonStageSpecManager.IsOfHonorWorld(previous)
            ? StageSpecNameProcedure.FindUiNameWithWorld(previous)
            : StageSpecNameProcedure.FindUiNameWithDifficulty(previous));

    private static ScenarioDungeonStageSpec? FindBefore(ScenarioDungeonStageSpec stage) =>
        Game.ScenarioDungeonStageSpec.IndexMap.GetValueOrDefault(stage.StageIndex - 1) as ScenarioDungeonStageSpec;

    private static int LimitOf(MainQuestSpec quest) => Game.ScenarioDungeonStageSpec[quest.OpenContentValue].StageIndex;
}
