/*
 * Sends a party out and later finishes or cancels its exploration, each through one request behind
 * the loading indicator. No timer runs here, so the caller decides when to finish.
 */
namespace Orvane.Client.Network.Services;

/// <summary>Sends parties away to explore.</summary>
public class Exploration(RawClientRequestHelper client)
{
    public void Start(StartExplorationRequestInfo requestInfo, CallbackDelegate<ExplorationInfo>? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/exploration/start", requestInfo, callback, failover);

    /// <summary>
    /// Only finishing brings an ExplorationResultInfo; the callback of Cancel carries no data.
    /// </summary>
    public void Finish(FinishExplorationRequestInfo requestInfo, CallbackDelegate<ExplorationResultInfo>? callback) =>
        client.RequestWithLoading("/exploration/finish", requestInfo, callback);

    public void Cancel(CancelExplorationRequestInfo requestInfo, CallbackDelegate? callback) =>
        client.RequestWithLoading("/exploration/cancel", requestInfo, callback);
}
