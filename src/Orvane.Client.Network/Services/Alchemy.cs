/*
 * Starts a brew on the server and then completes, cancels or boosts it, each step being one
 * request behind the loading indicator. Nothing is remembered between calls, so the caller must
 * supply in the request whatever the step needs.
 */
namespace Orvane.Client.Network.Services;

/// <summary>Brewing in the alchemy room.</summary>
public class Alchemy(RawClientRequestHelper client)
{
    public void StartProduction(StartAlchemyProductionRequestInfo requestInfo, CallbackDelegate<AlchemyProductionInfo>? callback) =>
        client.RequestWithLoading("/alchemy/start", requestInfo, callback);

    public void CompleteProduction(CompleteAlchemyProductionRequestInfo requestInfo, CallbackDelegate<AlchemyProductInfo>? callback) =>
        client.RequestWithLoading("/alchemy/complete", requestInfo, callback);

    public void CancelProduction(CancelAlchemyProductionRequestInfo requestInfo, CallbackDelegate<AlchemyProductInfo>? callback) =>
        client.RequestWithLoading("/alchemy/cancel", requestInfo, callback);

    /// <summary>
    /// Replies with AlchemyProductInfo, as completing and cancelling do, and not with the
    /// AlchemyProductionInfo of StartProduction.
    /// </summary>
    public void BoostProduction(BoostAlchemyProductionRequestInfo requestInfo, CallbackDelegate<AlchemyProductInfo>? callback) =>
        client.RequestWithLoading("/alchemy/boost", requestInfo, callback);
}
