namespace Quillmoor.Server.Families;

/// <summary>The chain of quests with which a player prepares for an advent.</summary>
internal sealed class AdventQuestFamily(Realm realm) : Family(realm)
{
    private int Group => Tables.Advent.GroupAt(Clock.Now);

    public override void Prepare(Player player) => player.Account.AdventQuestInfo ??= new() { ClearedQuests = [], CurrentQuest = new() };

    public override void Count(Player player, Deed deed)
    {
        CurrentAdventQuestInfo current = player.Account.AdventQuestInfo.CurrentQuest;
        if (current.CurrentQuestIndex == 0) return;
        AdventQuestSpec? quest = Tables.AdventQuests.FindQuestByIndex(Group, current.CurrentQuestIndex);
        current.CurrentProgress = AdventQuestRules.Advance(quest, current.CurrentProgress, deed);
    }

    [Operation("/adventquest/start")]
    public void Start(Player player, StartAdventQuestInfo request)
    {
        AdventQuestInfo state = player.Account.AdventQuestInfo;
        AdventQuestSpec quest = Find(request.QuestID);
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
        Require.That(
            AdventQuestRules.IsCompleted(quest, state.CurrentQuest.CurrentProgress, HoldingsOf(player)), ServerFailureType.EventQuestNotCleared);

        foreach ((int item, int count) in AdventQuestRules.ItemsWanted(quest)) Inventory.Take(player, item, count);
        if (quest.QuestID == Tables.AdventQuests.LastQuestID(Group) && !state.ClearedQuests.Contains(quest.QuestID))
            Mail.Send(player, SharedConstants.MailType_AdventQuestReward_Gem, Goods.Of(CostType.Gem, quest.FirstFinishRewardGem));
        state.ClearedQuests.Add(quest.QuestID);
        state.CurrentQuest = new();
        IEnumerable<(int Item, int Count)> paid = AdventQuestRules.ItemsPaid(Tables.DropSets.FindById(quest.DropSetId));
        Goods goods = new() { Items = [.. paid.SelectMany(slot => Rewards.Make(slot.Item, slot.Count))] };
        return new() { Rewards = Rewards.Grant(player, goods).Items };
    }

    /// <summary>A window that was open when the invasion began is still served.</summary>
    private AdventQuestSpec Find(int questId) =>
        Require.Present(Tables.AdventQuests.FindQuestByIndex(Group, questId), ServerFailureType.AdventDungeon_NotOpenedDungeon);
}
