namespace Orvane.Client.Network.Services;

/// <summary>Which limited events run, and until when.</summary>
public class EventInfoRetrieve(RawClientRequestHelper client)
{
    public void Retrieve(CallbackDelegate<EventInfo>? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/eventinforetrieve/retrieve", callback, failover);
}

/// <summary>The calendars of daily visits.</summary>
public class AttendCheck(RawClientRequestHelper client)
{
    public void UpdateAndGet(CallbackDelegate<AttendInfo>? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/attendcheck/updateandget", callback, failover);

    public void TrySendRewardMail(CallbackDelegate? callback) =>
        client.RequestWithLoading("/attendcheck/trysendrewardmail", callback);
}

/// <summary>The reward for coming back on the next day.</summary>
public class D1RetentionReward(RawClientRequestHelper client)
{
    public void GetReward(CallbackDelegate? callback) =>
        client.RequestWithLoading("/d1retentionreward/getreward", callback);
}

/// <summary>Rewards for coming back on five days.</summary>
public class D5RetentionReward(RawClientRequestHelper client)
{
    public void GetInfo(CallbackDelegate<D5RetentionInfo>? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/d5retntionreward/getinfo", callback, failover);

    public void TrySendRewardMail(CallbackDelegate? callback) =>
        client.RequestWithLoading("/d5retntionreward/trysendrewardmail", callback);
}

/// <summary>What a player picks up by touching it.</summary>
public class TouchEvent(RawClientRequestHelper client)
{
    public void GetTrash(CallbackDelegate<int>? callback) =>
        client.Request("/touchevent/gettrash", callback);

    public void GetGold(CallbackDelegate<int>? callback) =>
        client.Request("/touchevent/getgold", callback);

    public void GetGem(CallbackDelegate<int>? callback) =>
        client.Request("/touchevent/getgem", callback);
}

/// <summary>Collecting an event's items and trading them for rewards.</summary>
public class CollectEvent(RawClientRequestHelper client)
{
    public void GetProduct(int request, CallbackDelegate? callback) =>
        client.RequestWithLoading("/collectevent/getreward", request, callback);

    public void GetPropFromInn(CallbackDelegate<int>? callback) =>
        client.RequestWithLoading("/collectevent/getitem", callback);
}

/// <summary>Notes that the player has rated the game.</summary>
public class GameRateRecord(RawClientRequestHelper client)
{
    public void Record(CallbackDelegate? callback) =>
        client.RequestWithLoading("/gamerate/record", callback);
}
