namespace Quillmoor.Server.Families;

/// <summary>
/// Pays for what the player picks up in the inn. Only the client knows what has fallen, so each kind has its limit for a day. Beyond that the
/// answer is no item and no failure: the client has already played the pick-up.
/// </summary>
internal sealed class TouchEventFamily(Realm realm) : Family(realm)
{
    private const int TrashDropSet = 9001;

    private static readonly DailyLimit Trash = new(Most: 200), EventItems = new(Most: 30);

    /// <summary>The client takes its own counts from the account.</summary>
    public override void CatchUp(Player player)
    {
        AccountInfo account = player.Account;
        if (IsBeforeRestart(DailyLimit.Gold, account.LastTouchEventGoldTime)) account.TouchEventGoldAcquiredCount = 0;
        if (IsBeforeRestart(DailyLimit.Gems, account.LastTouchEventGemTime)) account.TouchEventGemAcquiredCount = 0;
    }

    /// <returns>The index of an item, 0, or <see cref="SharedConstants.NoTrashItemsToday"/>.</returns>
    [Operation("/touchevent/gettrash")]
    public int GetTrash(Player player)
    {
        Finds finds = player.Record<Finds>("trash");
        if (!TryCount(Trash, ref finds.Count, ref finds.LastTime)) return SharedConstants.NoTrashItemsToday;
        return Rewards.Drop(TrashDropSet) is [{ } item] ? GrantOne(player, item.BaseItemIndex) : 0;
    }

    [Operation("/touchevent/getgold")]
    public int GetGold(Player player) =>
        TryCount(DailyLimit.Gold, ref player.Account.TouchEventGoldAcquiredCount, ref player.Account.LastTouchEventGoldTime)
            ? Earn(player, CostType.Gold, SharedConstants.MinGoldGainByTouchHero, SharedConstants.MaxGoldGainByTouchHero)
            : 0;

    [Operation("/touchevent/getgem")]
    public int GetGem(Player player) =>
        TryCount(DailyLimit.Gems, ref player.Account.TouchEventGemAcquiredCount, ref player.Account.LastTouchEventGemTime)
            ? Earn(player, CostType.Gem, SharedConstants.MinGemGainByTouchHero, SharedConstants.MaxGemGainByTouchHero)
            : 0;

    /// <returns>The index of what the running event collects; 0 when none lets anything fall.</returns>
    [Operation("/collectevent/getitem")]
    public int GetEventItem(Player player)
    {
        EventInfo events = Tables.Calendar.EventsAt(Clock.Now);
        if (!CommonCalculator.IsEventActivated(events, LimitedEventType.ItemCollect, Clock.Now)) return 0;
        if (InnFindRules.EventPropName(events, Clock.Now) is null) return 0;
        int item = Tables.CollectEvents.ItemOf(CommonCalculator.GetCollaborationStatus(events, Clock.Now));
        if (item == ItemGenBaseSpec.InvalidIndex) return 0;
        Finds finds = player.Record<Finds>("eventfinds");
        return TryCount(EventItems, ref finds.Count, ref finds.LastTime) ? GrantOne(player, item) : 0;
    }

    private bool IsBeforeRestart(DailyLimit limit, UTCDateTime time)
    {
        UTCDateTime today = limit.RestartAfter(Clock.LastMidnight);
        return time < (today <= Clock.Now ? today : today - TimeSpan.FromDays(1));
    }

    private bool TryCount(DailyLimit limit, ref int count, ref UTCDateTime lastTime)
    {
        if (IsBeforeRestart(limit, lastTime)) count = 0;
        if (count >= limit.Most) return false;
        count++;
        lastTime = Clock.Now;
        return true;
    }

    private int Earn(Player player, CostType currency, int least, int most)
    {
        int amount = Realm.Random.Next(least, most + 1);
        Wallet.Earn(player, currency, amount);
        return amount;
    }

    private int GrantOne(Player player, int itemIndex)
    {
        Rewards.Grant(player, new() { Items = Rewards.Make(itemIndex, 1) });
        return itemIndex;
    }

    private sealed class Finds
    {
        public int Count;
        public UTCDateTime LastTime;
    }
}
