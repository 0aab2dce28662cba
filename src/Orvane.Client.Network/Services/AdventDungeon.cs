/*
 * Forwards entering, leaving and rebirth in an advent dungeon to the server, each behind the
 * loading indicator. It keeps no record of the run, so calling them in a sensible order is up to
 * the caller.
 */
namespace Orvane.Client.Network.Services;

/// <summary>Runs in the advent dungeons.</summary>
public class AdventDungeon(RawClientRequestHelper client)
{
    public void Enter(AdventDungeonEnterInfo requestInfo, CallbackDelegate<AdventDungeonEnterPermitInfo>? callback,
        FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/adventdungeon/enter", requestInfo, callback, failover);

    /// <summary>
    /// Unlike in Enter, failover has no default here, so a caller without one must pass null
    /// explicitly.
    /// </summary>
    public void Return(
        AdventDungeonReturnInfo requestInfo, CallbackDelegate<AdventDungeonReturnPermitInfo>? callback, FailoverDelegate? failover) =>
        client.RequestWithLoading("/adventdungeon/return", requestInfo, callback, failover);

    public void Rebirth(AdventDungeonRebirthInfo requestInfo, CallbackDelegate? callback) =>
        client.RequestWithLoading("/adventdungeon/rebirth", requestInfo, callback);
}
