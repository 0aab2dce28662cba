namespace Quillmoor;

/// <summary>Plays the scene that the main quest has for a moment, if it has one.</summary>
public static class MainQuestDialogProcedure
{
    private static MainQuestDataManager Quests => Game.PlayerData.MainQuestDataManager;

    /// <param name="callbackAfterClosed">Called at once when nothing is played.</param>
    /// <param name="isAllTold">False when more follows the scene, and the callback sees to the report.</param>
    public static UiWinStoryPlayer? ShowDialog(
        MainQuestSpec? spec, MainQuestDescType type, bool needToStop, Action? callbackAfterClosed, bool isAllTold = true)
    {
        bool mayPlay = type is MainQuestDescType.QuestOpen or MainQuestDescType.QuestComplete || Quests.CurrentInstanceID != 0;
        string story = spec is not null && mayPlay ? Quests.FindStoryScriptName(spec, type) : "";
        return Play(story, type, needToStop, isAllTold ? Quests.ReportDialogs : null, callbackAfterClosed);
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
    /// <param name="report">Called before the callback when a scene is over, and at a quest's beginning and end also without one.</param>
    public static UiWinStoryPlayer? Play(string storyName, MainQuestDescType moment, bool needToStop, Action? report, Action? callback)
    {
        if (storyName.Length == 0)
        {
            if (moment is MainQuestDescType.QuestStart or MainQuestDescType.QuestComplete) report?.Invoke();
            callback?.Invoke();
            return null;
        }

        bool isInDungeon = moment is MainQuestDescType.QuestStageStart or MainQuestDescType.QuestStageComplete or MainQuestDescType.FindBoss;
        List<StoryScriptSpec> lines = Game.StoryScriptManager.GetScriptList(storyName, StoryEntryPoint.Beginning);
        return UiWinStoryPlayer.Create(lines, report + callback, needToStop || isInDungeon, needToAlphaTransition: true);
    }
}
