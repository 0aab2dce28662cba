using Quillmoor.Server.Players;

namespace Quillmoor.Tests.Mirror;

internal sealed class EventMirror : IMirrorShare
{
    public void Compare(MirrorCheck check, PlayerData client, Player server)
    {
        CollaborationType visitor = CommonCalculator.GetCollaborationStatus(Game.EventInfo, TimeManager.Now);
        HashSet<int> offered = [.. Game.CollectEventSpecManager.GetAllEventList(visitor).Select(exchange => exchange.RewardID)];
        check.Same(
            "collected rewards",
            string.Join(' ', client.AccountData.CollectedRewards.Ids.Where(offered.Contains)),
            string.Join(' ', server.Account.CollectEventReceivedRewards.Where(offered.Contains)));
        if (CommonCalculator.IsEventActivated(Game.EventInfo, LimitedEventType.HeroMaxLevel, TimeManager.Now))
            check.Same("heroes at their highest level", client.AccountData.FinishedHeroes.Ids.Count, server.Account.HeroMaxLevelCount);

        // With each visit the server begins a new chain, the client only when it hears of that.
        if (server.Visits.Last < Game.EventInfo?.CollaborationDungeonEventInfo?.EventBeginTime) return;

        // A client that was started outside the event knows of no chain. Of a timed quest, the server hears only that it is won.
        EventQuestDataManager quests = client.EventQuestDataManager;
        EventQuestInfo state = server.Account.EventQuestInfo;
        if (quests.CurrentQuestSpec is not { } quest) return;
        check.Same("event quest", (quests.CurrQuestIndex, quests.CurrentInstanceID), (state.CurrentQuestIndex, state.CurrentInstanceID));
        if (!RequestRules.IsUnfinishedGame(quest, quests.CurrentProgress))
            check.Same("event quest progress", quests.CurrentProgress, state.CurrentProgress);
    }
}
