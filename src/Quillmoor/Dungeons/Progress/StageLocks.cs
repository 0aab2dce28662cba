namespace Quillmoor;

/// <summary>Which main quest a closed stage of the campaign waits for.</summary>
public static class StageLocks
{
    /// <summary>The main quests that move the limit of the campaign.</summary>
    public static IEnumerable<MainQuestSpec> OpeningQuests =>
        Game.MainQuestSpecManager.SpecList.Where(quest => quest.OpenContentType == MainQuestOpenContentType.Scenario);

    private static GameInstance Game => GameInstance.Instance;

    /// <summary>The first quest that moves the limit past a stage; null beyond the last one.</summary>
    public static MainQuestSpec? QuestThatOpensBeyond(StageSpec stage) =>
        OpeningQuests.Where(quest => LimitOf(quest) > stage.StageIndex).MinBy(LimitOf);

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
