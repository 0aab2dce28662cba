/*
 * Carries an infinite dungeon run from Enter through optional progress saves to Return, each as a
 * separate request with no state held here.
 */
namespace Orvane.Client.Network.Services;

/// <summary>Runs in the infinite dungeon.</summary>
public class InfiniteDungeon(RawClientRequestHelper client)
{
    public void Enter(InfiniteDungeonEnterInfo requestInfo, CallbackDelegate<InfiniteDungeonEnterPermitInfo>? callback,
        FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/infinitedungeon/enter", requestInfo, callback, failover);

    /// <summary>
    /// Takes no success callback, so a caller can't learn here that a save went through. Plain
    /// Request is used, unlike for the other steps.
    /// </summary>
    public void SaveProgress(InfiniteDungeonProgressInfo requestInfo, FailoverDelegate? failover = null) =>
        client.Request("/infinitedungeon/saveprogress", requestInfo, failover);

    public void Return(InfiniteDungeonReturnInfo requestInfo, CallbackDelegate<InfiniteDungeonReturnPermitInfo>? callback,
        FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/infinitedungeon/return", requestInfo, callback, failover);

    public void UseHelpItem(int helpItemUniqueIndex, CallbackDelegate? callback) =>
        client.RequestWithLoading("/infinitedungeon/usehelpitem", helpItemUniqueIndex, callback);
}
