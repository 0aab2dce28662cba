/*
 * Posts the steps of a weekday dungeon run, from entering through rebirth to the return, and a
 * reset that has no request object. They go through RequestWithLoading, and only Enter and Return
 * accept a failover.
 */
namespace Orvane.Client.Network.Services;

/// <summary>Runs in the dungeons of the weekdays.</summary>
public class WeeklyDungeon(RawClientRequestHelper client)
{
    public void Enter(WeeklyDungeonEnterInfo requestInfo, CallbackDelegate<WeeklyDungeonEnterPermitInfo>? callback,
        FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/weeklydungeon/enter", requestInfo, callback, failover);

    /// <summary>
    /// Here failover has no default as it has in Enter, so a caller must pass one or write null.
    /// </summary>
    public void Return(
        WeeklyDungeonReturnInfo requestInfo, CallbackDelegate<WeeklyDungeonReturnPermitInfo>? callback, FailoverDelegate? failover) =>
        client.RequestWithLoading("/weeklydungeon/return", requestInfo, callback, failover);

    public void Rebirth(WeeklyDungeonRebirthInfo requestInfo, CallbackDelegate? callback) =>
        client.RequestWithLoading("/weeklydungeon/rebirth", requestInfo, callback);

    public void Reset(CallbackDelegate? callback) =>
        client.RequestWithLoading("/weeklydungeon/reset", callback);
}
