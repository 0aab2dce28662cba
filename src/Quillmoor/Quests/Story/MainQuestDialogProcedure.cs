namespace Quillmoor;

/// <summary>Plays the scene that the main quest has for a moment, if it has one.</summary>
public static class MainQuestDialogProcedure
{
    private static MainQuestDataManager Quests => GameInstance.Instance.PlayerData.MainQuestDataManager;

    /// <param name="callbackAfterClosed">Called at once when nothing is played.</param>
    public static UiWinStoryPlayer? ShowDialog(MainQuestSpec? spec, MainQuestDescType type, bool needToStop, Action? callbackAfterClosed)
    {
        bool mayPlay = type is MainQuestDescType.QuestOpen or MainQuestDescType.QuestComplete || Quests.CurrentInstanceID != 0;
        return Play(spec is not null && mayPlay ? Quests.FindStoryScriptName(spec, type) : "", type, needToStop, callbackAfterClosed);
    }

    /// <summary>Only in the stage that the started quest asks for.</summary>
    public static UiWinStoryPlayer? ShowDialogInScenarioDungeon(MainQuestDescType type, string dungeonUniqueName, Action? completeCallback)
    {
        MainQuestSpec? quest = Quests.StartedQuest;
        bool isWanted = quest is { RequestType: PubRequestType.Acting, ActingSpec.MissionType: PubRareRequestMissionType.Dungeon }
            && quest.ActingSpec.MissionTarget == dungeonUniqueName;
        return ShowDialog(isWanted ? quest : null, type, needToStop: false, completeCallback);
    }

    /// <summary>Plays a scene of any kind of quest; those in a dungeon always stop the time. An empty name only calls back.</summary>
    /// <param name="recast">Changes who says a line.</param>
    public static UiWinStoryPlayer? Play(
        string storyName, MainQuestDescType moment, bool needToStop, Action? callback, Converter<StoryScriptSpec, StoryScriptSpec>? recast = null)
    {
        if (storyName.Length == 0)
        {
            callback?.Invoke();
            return null;
        }

        bool isInDungeon = moment is MainQuestDescType.QuestStageStart or MainQuestDescType.QuestStageComplete or MainQuestDescType.FindBoss;
        List<StoryScriptSpec> lines = GameInstance.Instance.StoryScriptManager.GetScriptList(storyName, StoryEntryPoint.Beginning);
        if (recast is not null) lines = lines.ConvertAll(recast);
        return UiWinStoryPlayer.Create(lines, callback, needToStop || isInDungeon, needToAlphaTransition: true);
    }
}
