namespace Quillmoor.Server.Families;

/// <summary>The exchanges on the notice board. Their limits start anew with each visit.</summary>
internal sealed class CollectEventFamily(Realm realm) : Family(realm)
{
    public override void CatchUp(Player player)
    {
        if (Tables.Calendar.Next(LimitedEventType.ItemCollect, Clock.Now) is { } visit
            && player.Record<EventVisit>("collectevent").Begins(visit, Clock.Now))
            player.Account.CollectEventReceivedRewards.Clear();
    }

    [Operation("/collectevent/getreward")]
    public void GetReward(Player player, int exchangeId)
    {
        CollectEventSpec exchange = Require.Present(Tables.CollectEvents.GetEventSpec(exchangeId), ServerFailureType.NoSpec);
        EventInfo events = Tables.Calendar.EventsAt(Clock.Now);
        Require.That(
            CommonCalculator.IsEventActivated(events, LimitedEventType.ItemCollect, Clock.Now)
                && CommonCalculator.GetCollaborationStatus(events, Clock.Now) == exchange.CollaborationType,
            ServerFailureType.AlreadyTerminatedEvent);

        EventRewardSpec reward = Tables.EventRewards.GetRewardSpec(exchange.RewardID)!;
        List<int> received = player.Account.CollectEventReceivedRewards;
        Require.That(!CollectEventSpecManager.IsUsedUp(reward, received), ServerFailureType.AlreadyReceivedEventReward);
        foreach ((int item, int count) in exchange.CollectItemCounts) Inventory.Take(player, item, count);
        if (reward.MaxRepeatCount > 0) received.Add(reward.UniqueIndex);
        Send(player, reward);
    }

    private static string MailTypeOf(CostType currency) => currency switch
    {
        CostType.Gold => SharedConstants.MailType_CollectEventRewardGold,
        CostType.Gem => SharedConstants.MailType_CollectEventRewardGem,
        CostType.Mileage => SharedConstants.MailType_CollectEventRewardMileage,
        CostType.Stamina => SharedConstants.MailType_CollectEventRewardStamina,
        _ => throw new GameServerException(ServerFailureType.NoSpec),
    };

    private void Send(Player player, EventRewardSpec reward)
    {
        if (reward.RewardType is not (CostType.Hero or CostType.Equipment or CostType.Rune))
        {
            Mail.Send(player, MailTypeOf(reward.RewardType), Goods.Of(reward.RewardType, reward.RewardAmount));
            return;
        }

        for (int i = 0; i < reward.RewardAmount; i++)
        {
            if (reward.RewardType == CostType.Hero)
                Mail.Send(player, SharedConstants.MailType_CollectEventRewardHero, new() { Heroes = [HeroOf(reward)] });
            else
                Mail.Send(player, SharedConstants.MailType_CollectEventRewardEquip, new() { Items = [ItemOf(reward)] });
        }
    }

    private string HeroOf(EventRewardSpec reward)
    {
        if (!string.IsNullOrEmpty(reward.RewardHeroUniqueName)) return reward.RewardHeroUniqueName;
        int group = Tables.EventRewards.SelectRandomEventRewardGachaHeroSpec(reward.RewardHeroGachaTableIndex, Realm.Random).HeroGachaID;
        return Rewards.DrawHero(hero => hero.HeroGachaID == group).UniqueName;
    }

    private ItemInfo ItemOf(EventRewardSpec reward)
    {
        if (reward.RewardEquipUniqueIndex != 0) return Rewards.Make(reward.RewardEquipUniqueIndex, count: 1)[0];
        int group = Tables.EventRewards.SelectRandomEventRewardGachaEquipSpec(reward.RewardEquipGachaTableIndex, Realm.Random).EquipGachaID;
        return Rewards.DrawItem(item => item.EquipGachaID == group);
    }
}
