namespace Quillmoor;

/// <summary>What a closed stage of the campaign waits for, and how a player is told.</summary>
public static class StageLocks
{
    public const int NoQuest = -1;

    /// <summary>The main quests that move the limit of the campaign.</summary>
    public static IEnumerable<MainQuestSpec> OpeningQuests =>
        Game.MainQuestSpecManager.SpecList.Where(quest => quest.OpenContentType == MainQuestOpenContentType.Scenario);

    private static GameInstance Game => GameInstance.Instance;

    /// <summary>The first quest that moves the limit past a stage; null beyond the last one.</summary>
    public static MainQuestSpec? QuestThatOpensBeyond(StageSpec stage) =>
        OpeningQuests.Where(quest => LimitOf(quest) > stage.StageIndex).MinBy(LimitOf);

    /// <summary>The quest for which a closed stage waits; null if it waits for the stage before it.</summary>
    public static MainQuestSpec? QuestThatOpens(ScenarioDungeonStageSpec stage)
    {
        if (Game.ScenarioDungeonStageSpec.IndexMap.GetValueOrDefault(stage.StageIndex - 1) is not { } previous) return null;
        bool isLimit = Game.StageClearInfoManager.IsCleared(previous)
            || OpeningQuests.Any(quest => quest.OpenContentValue == previous.UniqueName);
        return isLimit ? QuestThatOpensBeyond(previous) : null;
    }

    public static string ReasonFor(ScenarioDungeonStageSpec closedStage) =>
        QuestThatOpens(closedStage) is { } quest ? Explain(quest) : ConstString.UI_StageUnlockRequirePreviousStage;

    /// <summary>Beyond all quests, a dungeon waits for the hard end of the one before it, which nobody would guess.</summary>
    public static string ReasonForDungeon(ScenarioDungeonStageSpec firstStage)
    {
        if (QuestThatOpensBeyond(firstStage) is { } quest) return Explain(quest);
        return Game.ScenarioDungeonStageSpec.IndexMap.GetValueOrDefault(firstStage.StageIndex - 1) is { } previous
            ? string.Format(ConstString.UI_ContentUnlockRequire_ClearStage, StageSpecNameProcedure.FindUiNameWithDifficulty(previous))
            : ConstString.UI_NotOpenedAreaMsg;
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

    private static int LimitOf(MainQuestSpec quest) => Game.ScenarioDungeonStageSpec[quest.OpenContentValue].StageIndex;
}
