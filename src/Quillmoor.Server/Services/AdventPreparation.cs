namespace Quillmoor.Server.Services;

/// <summary>How a quest of an advent's preparation ends: in the player's hands, or with the invasion.</summary>
internal sealed class AdventPreparation(Realm realm) : RealmPart(realm)
{
    /// <summary>Takes what the quest asks for and closes it. The gems for the whole chain come by mail.</summary>
    /// <returns>What it pays.</returns>
    public Goods HandIn(Player player, AdventQuestSpec quest)
    {
        AdventQuestInfo state = player.Account.AdventQuestInfo;
        foreach ((int item, int count) in AdventQuestRules.ItemsWanted(quest)) Inventory.Take(player, item, count);
        if (quest.QuestID == Tables.AdventQuests.LastQuestID(quest.QuestGroupID) && !state.ClearedQuests.Contains(quest.QuestID))
            Mail.Send(player, SharedConstants.MailType_AdventQuestReward_Gem, Goods.Of(CostType.Gem, quest.FirstFinishRewardGem));
        state.ClearedQuests.Add(quest.QuestID);
        state.CurrentQuest = new();
        IEnumerable<(int Item, int Count)> paid = AdventQuestRules.ItemsPaid(Tables.DropSets.FindById(quest.DropSetId));
        return new() { Items = [.. paid.SelectMany(slot => Rewards.Make(slot.Item, slot.Count))] };
    }

    /// <summary>Nothing counts any more. A quest whose deeds were done in time is paid all the same.</summary>
    public void End(Player player)
    {
        AdventQuestInfo state = player.Account.AdventQuestInfo;
        if (state.CurrentQuest.CurrentQuestIndex == 0) return;
        if (Tables.AdventQuests.FindQuestByIndex(state.GroupID, state.CurrentQuest.CurrentQuestIndex) is { } quest
            && AdventQuestRules.IsPaidAtTheEnd(quest, state.CurrentQuest.CurrentProgress, HoldingsOf(player)))
            Rewards.MailFinishedQuest(player, HandIn(player, quest));
        else
            state.CurrentQuest = new();
    }
}
