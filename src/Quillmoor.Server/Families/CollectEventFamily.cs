/*
 * Trades collected items for prizes while a collaboration's event runs. GetReward checks the event
 * and the limit, takes the items and mails the prize; CatchUp clears the list of received rewards
 * when the calendar's visit turns.
 */
using static Orvane.Base.Common.Constant.SharedConstants;

namespace Quillmoor.Server.Families;

/// <summary>The exchanges on the notice board. Their limits start anew with each visit.</summary>
internal sealed class CollectEventFamily(Realm realm) : Family(realm)
{
    /// <summary>
    /// The order counts: gold, gem, mileage, stamina, hero, equipment, as in the coupons' mail
    /// types.
    /// </summary>
    private static readonly MailTypes Prizes = new(
        MailType_CollectEventRewardGold, MailType_CollectEventRewardGem, MailType_CollectEventRewardMileage,
        MailType_CollectEventRewardStamina, MailType_CollectEventRewardHero, MailType_CollectEventRewardEquip);

    public override void CatchUp(Player player)
    {
        if (Tables.Calendar.Next(LimitedEventType.ItemCollect, Clock.Now) is { } visit
            && player.Record<EventVisit>("collectevent").Turns(visit))
            player.Account.CollectEventReceivedRewards.Clear();
    }

    [Operation("/collectevent/getreward")]
    public void GetReward(Player player, int exchangeId)
    {
        CollectEventSpec exchange = Require.Present(Tables.CollectEvents.GetEventSpec(exchangeId), ServerFailureType.NoSpec);
        EventInfo events = Tables.Calendar.EventsAt(Clock.Now);
        // The event must be running and the exchange must belong to the present collaboration, so
        // another visitor's exchange is refused.
        Require.That(
            CommonCalculator.IsEventActivated(events, LimitedEventType.ItemCollect, Clock.Now)
                && CommonCalculator.GetCollaborationStatus(events, Clock.Now) == exchange.CollaborationType,
            ServerFailureType.AlreadyTerminatedEvent);

        EventRewardSpec reward = Tables.EventRewards.GetRewardSpec(exchange.RewardID)!;
        List<int> received = player.Account.CollectEventReceivedRewards;
        Require.That(!CollectEventSpecManager.IsUsedUp(reward, received), ServerFailureType.AlreadyReceivedEventReward);
        // Taken before the prize is mailed, so a failure here sends nothing.
        foreach ((int item, int count) in exchange.CollectItemCounts) Inventory.Take(player, item, count);
        // One entry for each claim, so a reward taken twice is listed twice. Rewards without a
        // limit are not recorded.
        if (reward.MaxRepeatCount > 0) received.Add(reward.UniqueIndex);
        Rewards.MailPrize(player, reward, Prizes);
    }
}
