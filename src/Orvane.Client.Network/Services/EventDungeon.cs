/*
 * Forwards entering, leaving and rebirth in an event dungeon to the server, with the loading
 * indicator on. The calls mirror those of AdventDungeon, but have their own routes and types, so
 * the two can't be interchanged.
 */
namespace Orvane.Client.Network.Services;

/// <summary>Runs in the dungeons of limited events.</summary>
public class EventDungeon(RawClientRequestHelper client)
{
    public void Enter(EventDungeonEnterInfo requestInfo, CallbackDelegate<EventDungeonEnterPermitInfo>? callback,
        FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/eventdungeon/enter", requestInfo, callback, failover);

    /// <summary>
    /// A failover must be given here, even if it is null, because the parameter has no default.
    /// </summary>
    public void Return(
        EventDungeonReturnInfo requestInfo, CallbackDelegate<EventDungeonReturnPermitInfo>? callback, FailoverDelegate? failover) =>
        client.RequestWithLoading("/eventdungeon/return", requestInfo, callback, failover);

    public void Rebirth(EventDungeonRebirthInfo requestInfo, CallbackDelegate? callback) =>
        client.RequestWithLoading("/eventdungeon/rebirth", requestInfo, callback);
}
