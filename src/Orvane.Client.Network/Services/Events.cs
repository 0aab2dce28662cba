namespace Orvane.Client.Network.Services;

public class EventInfoRetrieve(RawClientRequestHelper client)
{
    public void Retrieve(CallbackDelegate<EventInfo>? callback) =>
        client.RequestWithLoading("/eventinforetrieve/retrieve", callback);
}

public class AttendCheck(RawClientRequestHelper client)
{
    public void UpdateAndGet(CallbackDelegate<AttendInfo>? callback) =>
        client.RequestWithLoading("/attendcheck/updateandget", callback);

    public void TrySendRewardMail(CallbackDelegate? callback) =>
        client.RequestWithLoading("/attendcheck/trysendrewardmail", callback);
}

public class D1RetentionReward(RawClientRequestHelper client)
{
    public void GetReward(CallbackDelegate? callback) =>
        client.RequestWithLoading("/d1retentionreward/getreward", callback);
}

public class D5RetentionReward(RawClientRequestHelper client)
{
    public void GetInfo(CallbackDelegate<D5RetentionInfo>? callback) =>
        client.RequestWithLoading("/d5retntionreward/getinfo", callback);

    public void TrySendRewardMail(CallbackDelegate? callback) =>
        client.RequestWithLoading("/d5retntionreward/trysendrewardmail", callback);
}

public class TouchEvent(RawClientRequestHelper client)
{
    public void GetTrash(CallbackDelegate<int>? callback) =>
        client.Request("/touchevent/gettrash", callback);

    public void GetGold(CallbackDelegate<int>? callback) =>
        client.Request("/touchevent/getgold", callback);

    public void GetGem(CallbackDelegate<int>? callback) =>
        client.Request("/touchevent/getgem", callback);
}

public class CollectEvent(RawClientRequestHelper client)
{
    public void GetProduct(int request, CallbackDelegate? callback) =>
        client.RequestWithLoading("/collectevent/getreward", request, callback);

    public void GetPropFromInn(CallbackDelegate<int>? callback) =>
        client.RequestWithLoading("/collectevent/getitem", callback);
}

public class GameRateRecord(RawClientRequestHelper client)
{
    public void Record(CallbackDelegate? callback) =>
        client.RequestWithLoading("/gamerate/record", callback);
}
