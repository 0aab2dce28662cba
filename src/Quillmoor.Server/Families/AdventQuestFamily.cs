/*
 * Leads a player through the preparation quests one at a time. Start makes the next quest in order
 * the current one, Count moves its progress with each deed, and Complete checks it, hands it in
 * through Realm.AdventPreparation and grants the rewards. The state lies in the account's
 * AdventQuestInfo, where a current index of 0 means that no quest runs.
 */
namespace Quillmoor.Server.Families;

/// <summary>The chain of quests with which a player prepares for an advent.</summary>
internal sealed class AdventQuestFamily(Realm realm) : Family(realm)
{
    /// <summary>
    /// Asked of the clock at each use, so it changes with the advent.
    /// </summary>
    private int Group => Tables.Advent.GroupAt(Clock.Now);

    /// <summary>
    /// Count, Start and Complete rely on both objects being there.
    /// </summary>
    public override void Prepare(Player player) => player.Account.AdventQuestInfo ??= new() { ClearedQuests = [], CurrentQuest = new() };

    public override void Count(Player player, Deed deed)
    {
        CurrentAdventQuestInfo current = player.Account.AdventQuestInfo.CurrentQuest;
        // Without a current quest the deed counts for nothing.
        if (current.CurrentQuestIndex == 0) return;
        AdventQuestSpec? quest = Tables.AdventQuests.FindQuestByIndex(Group, current.CurrentQuestIndex);
        current.CurrentProgress = AdventQuestRules.Advance(quest, current.CurrentProgress, deed);
    }

    [Operation("/adventquest/start")]
    public void Start(Player player, StartAdventQuestInfo request)
    {
        AdventQuestInfo state = player.Account.AdventQuestInfo;
        AdventQuestSpec quest = Find(request.QuestID);
        // Just the next quest after the cleared ones may start; skipping ahead or repeating one is
        // refused.
        Require.That(quest.QuestID == Tables.AdventQuests.NextQuestID(Group, state.ClearedQuests), ServerFailureType.PriorQuestNotCleared);
        state.GroupID = Group;
        state.CurrentQuest.QuestType = quest.RequestType;
        state.CurrentQuest.CurrentQuestIndex = quest.QuestID;
    }

    [Operation("/adventquest/complete")]
    public CompleteAdventQuestResultInfo Complete(Player player, CompleteAdventQuestInfo request)
    {
        AdventQuestInfo state = player.Account.AdventQuestInfo;
        AdventQuestSpec quest = Find(request.QuestID);
        Require.That(quest.QuestID == state.CurrentQuest.CurrentQuestIndex, ServerFailureType.EventQuestNotStarted);
        // Weighs what the player holds now as well as the counted progress.
        Require.That(
            AdventQuestRules.IsCompleted(quest, state.CurrentQuest.CurrentProgress, HoldingsOf(player)), ServerFailureType.EventQuestNotCleared);

        return new() { Rewards = Rewards.Grant(player, Realm.AdventPreparation.HandIn(player, quest)).Items };
    }

    /// <summary>The window may have been open when the invasion began.</summary>
    private AdventQuestSpec Find(int questId)
    {
        Require.That(Tables.Advent.StatusAt(Clock.Now) == AdventStatus.Prepare, ServerFailureType.AlreadyTerminatedEvent);
        // Searched in the present group alone, so a quest of another advent is not found.
        return Require.Present(Tables.AdventQuests.FindQuestByIndex(Group, questId), ServerFailureType.NoSpec);
    }
}
