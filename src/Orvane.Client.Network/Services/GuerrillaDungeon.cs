/*
 * Turns each step of a guerrilla dungeon run into one request on the shared client helper, which
 * takes the caller's callback along. No run state is kept here, so callers fill every request
 * object themselves.
 */
namespace Orvane.Client.Network.Services;

/// <summary>Runs in the dungeons that explorers find.</summary>
public class GuerrillaDungeon(RawClientRequestHelper client)
{
    public void Enter(GuerrillaDungeonEnterInfo requestInfo, CallbackDelegate<GuerrillaDungeonEnterPermitInfo>? callback,
        FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/guerrilladungeon/enter", requestInfo, callback, failover);

    /// <summary>
    /// Here failover has no default, unlike in Enter, so a caller without one must pass null
    /// explicitly.
    /// </summary>
    public void Return(
        GuerrillaDungeonReturnInfo requestInfo, CallbackDelegate<GuerrillaDungeonReturnPermitInfo>? callback, FailoverDelegate? failover) =>
        client.RequestWithLoading("/guerrilladungeon/return", requestInfo, callback, failover);

    /// <summary>
    /// Goes through plain Request, while the other steps use RequestWithLoading.
    /// </summary>
    public void Add(GuerrillaDungeonAddInfo requestInfo, CallbackDelegate? callback) =>
        client.Request("/guerrilladungeon/addstage", requestInfo, callback);

    public void Rebirth(GuerrillaDungeonRebirthInfo requestInfo, CallbackDelegate? callback) =>
        client.RequestWithLoading("/guerrilladungeon/rebirth", requestInfo, callback);
}
