/*
 * Handles world map stage runs from Enter to Return, with Rebirth during a run and UseTicket as a
 * separate request with its own permit type. HonorScenarioDungeon covers only the first entry to
 * the honor world. Neither class stores run data.
 */
namespace Orvane.Client.Network.Services;

/// <summary>Runs in the stages of the world map.</summary>
public class ScenarioDungeon(RawClientRequestHelper client)
{
    public void Enter(ScenarioDungeonEnterInfo requestInfo, CallbackDelegate<ScenarioDungeonEnterPermitInfo>? callback,
        FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/scenariodungeon/enter", requestInfo, callback, failover);

    /// <summary>
    /// Callers must pass failover, even if null, because it has no default as it does in Enter.
    /// </summary>
    public void Return(
        ScenarioDungeonReturnInfo requestInfo, CallbackDelegate<ScenarioDungeonReturnPermitInfo>? callback, FailoverDelegate? failover) =>
        client.RequestWithLoading("/scenariodungeon/return", requestInfo, callback, failover);

    public void Rebirth(ScenarioDungeonRebirthInfo requestInfo, CallbackDelegate? callback) =>
        client.RequestWithLoading("/scenariodungeon/rebirth", requestInfo, callback);

    public void UseTicket(ScenarioDungeonUseTicketInfo requestInfo, CallbackDelegate<ScenarioDungeonUseTicketPermitInfo>? callback) =>
        client.RequestWithLoading("/scenariodungeon/useticket", requestInfo, callback);
}

/// <summary>The first visit to the honor world.</summary>
public class HonorScenarioDungeon(RawClientRequestHelper client)
{
    /// <summary>
    /// Sends no payload and returns no data.
    /// </summary>
    public void EnterWorldFirst(CallbackDelegate? callback) =>
        client.RequestWithLoading("/honorscenario/enterworldfirst", callback);
}
