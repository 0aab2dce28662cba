namespace Quillmoor;

/// <summary>Plays the scene that the event quest has for a moment, if it has one.</summary>
public static class EventQuestDialogProcedure
{
    private static EventQuestDataManager Quests => Game.PlayerData.EventQuestDataManager;

    /// <param name="callbackAfterClosed">Called at once when nothing is played.</param>
    public static UiWinStoryPlayer? ShowDialog(EventQuestSpec? spec, MainQuestDescType type, bool needToStop, Action? callbackAfterClosed)
    {
        bool mayPlay = type is MainQuestDescType.QuestOpen or MainQuestDescType.QuestComplete || Quests.CurrentInstanceID != 0;
        string story = spec is not null && mayPlay ? Quests.FindStoryScriptName(spec, type) : "";
        return MainQuestDialogProcedure.Play(story, type, needToStop, Quests.ReportDialogs, callbackAfterClosed);
    }

    /// <summary>Only in the stage that the started quest asks for.</summary>
    public static UiWinStoryPlayer? ShowDialogInEventDungeon(MainQuestDescType type, string dungeonUniqueName, Action? completeCallback)
    {
        EventQuestSpec? quest = Quests.StartedQuest;
        bool isWanted = RequestRules.MissionOf(quest) is { MissionType: PubRareRequestMissionType.Dungeon } mission
            && mission.MissionTarget == dungeonUniqueName;
        return ShowDialog(isWanted ? quest : null, type, needToStop: false, completeCallback);
    }
}
