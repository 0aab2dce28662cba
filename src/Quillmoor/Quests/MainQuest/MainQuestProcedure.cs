/*
 * Carries two kinds of event to the started main quest: a changed item stack and a counted deed.
 * In both cases RequestRules decides what the event means, and the class acts on the answer with a
 * completion message, a new icon or a refresh. Progress is stored here only for deeds.
 */
namespace Quillmoor;

/// <summary>Counts an action for the current main quest.</summary>
public static class MainQuestProcedure
{
    private static MainQuestDataManager Quests => Game.PlayerData.MainQuestDataManager;

    /// <summary>So many of an item have just come or gone.</summary>
    public static void CheckBaseCommission(int baseItemIndex, int stackCount)
    {
        MainQuestSpec? quest = Quests.StartedQuest;
        CollectionChange change = RequestRules.CheckCollection(quest, baseItemIndex, stackCount, PlayerHoldings.Current);
        if (change == CollectionChange.None) return;
        if (change == CollectionChange.JustCompleted) UiSysMsgRequestClear.CreateAndPushMessage(quest!);
        else Game.PlayerData.PubRequestDataManager.SetNewIcon();
        QuestInfo.Refresh();
    }

    /// <summary>For <see cref="DeedProcedure"/>.</summary>
    public static void Count(Deed deed)
    {
        if (Quests.StartedQuest is not { } quest || RequestRules.MissionOf(quest) is not { } mission) return;
        // Kept from before the store, since ReachesGoal and the last line both compare it with the
        // value that the manager holds afterwards.
        int before = Quests.CurrentProgress;
        Quests.SetCurrentProgress(RequestRules.Advance(quest, before, deed, PlayerHoldings.Current));
        if (RequestRules.ReachesGoal(mission, before, Quests.CurrentProgress)) UiSysMsgRequestClear.CreateAndPushMessage(quest);
        if (Quests.CurrentProgress != before) Quests.PointTheWay();
    }
}
