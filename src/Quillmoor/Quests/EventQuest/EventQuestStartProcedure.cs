namespace Quillmoor;

/// <summary>What follows the start of an event quest: its scene, and for a timed one its game in the inn.</summary>
public static class EventQuestStartProcedure
{
    /// <param name="callback">Waits for the scene only where a game follows it.</param>
    public static void AfterStartQuest(EventQuestSpec spec, Action? callback)
    {
        bool isPlayed = spec.RequestType == PubRequestType.Playing;
        EventQuestDialogProcedure.ShowDialog(spec, MainQuestDescType.QuestStart, needToStop: false, isPlayed ? BeginGame : null);
        if (!isPlayed) callback?.Invoke();

        void BeginGame()
        {
            callback?.Invoke();
            EmergencyRequestProcedure.Begin(spec, EmergencyRequestController.QuestType.Event);
        }
    }
}
