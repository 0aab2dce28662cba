/*
 * Takes pub commissions from refresh and start through progress to completion, cancellation or
 * failure, one request per step. No commission is remembered here, so the caller supplies its data
 * each time.
 */
namespace Orvane.Client.Network.Services;

/// <summary>The commissions of the pub.</summary>
public class PubRequest(RawClientRequestHelper client)
{
    public void RefreshPubRequest(
        RefreshPubRequestInfo requestInfo, CallbackDelegate<RefreshPubRequestResultInfo>? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/pubrequest/refresh", requestInfo, callback, failover);

    public void StartPubRequest(StartPubRequestInfo requestInfo, CallbackDelegate<StartPubRequestResultInfo>? callback) =>
        client.RequestWithLoading("/pubrequest/start", requestInfo, callback);

    /// <summary>
    /// Uses plain Request, unlike the other steps, and sends a bare long.
    /// </summary>
    public void UpdatePubRequestProgress(long requestInfo, CallbackDelegate? callback, FailoverDelegate? failover = null) =>
        client.Request("/pubrequest/updatecount", requestInfo, callback, failover);

    public void CompletePubRequest(CompletePubRequestInfo requestInfo, CallbackDelegate<CompletePubRequestResultInfo>? callback) =>
        client.RequestWithLoading("/pubrequest/complete", requestInfo, callback);

    /// <summary>
    /// Has the same request and result types as CompletePubRequest, so the path alone decides the
    /// outcome.
    /// </summary>
    public void CancelPubRequest(CompletePubRequestInfo requestInfo, CallbackDelegate<CompletePubRequestResultInfo>? callback) =>
        client.RequestWithLoading("/pubrequest/cancel", requestInfo, callback);

    /// <summary>
    /// Takes a bare long, not the CompletePubRequestInfo that completing and cancelling need.
    /// </summary>
    public void FailPubRequest(long request, CallbackDelegate? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/pubrequest/fail", request, callback, failover);
}
