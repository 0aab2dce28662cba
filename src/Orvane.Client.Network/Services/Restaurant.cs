/*
 * Starts, completes, cancels and boosts restaurant production, one request per call. Starting
 * yields a RestaurantProductionInfo, while the other three yield a RestaurantProductInfo, so the
 * caller keeps its own link between the two.
 */
namespace Orvane.Client.Network.Services;

/// <summary>Cooking in the restaurant.</summary>
public class Restaurant(RawClientRequestHelper client)
{
    public void StartProduction(StartRestaurantProductionRequestInfo requestInfo, CallbackDelegate<RestaurantProductionInfo>? callback) =>
        client.RequestWithLoading("/restaurant/start", requestInfo, callback);

    public void CompleteProduction(CompleteRestaurantProductionRequestInfo requestInfo, CallbackDelegate<RestaurantProductInfo>? callback) =>
        client.RequestWithLoading("/restaurant/complete", requestInfo, callback);

    /// <summary>
    /// Delivers the same type as completion, so a shared handler can't tell them apart by type.
    /// </summary>
    public void CancelProduction(CancelRestaurantProductionRequestInfo requestInfo, CallbackDelegate<RestaurantProductInfo>? callback) =>
        client.RequestWithLoading("/restaurant/cancel", requestInfo, callback);

    public void BoostProduction(BoostRestaurantProductionRequestInfo requestInfo, CallbackDelegate<RestaurantProductInfo>? callback) =>
        client.RequestWithLoading("/restaurant/boost", requestInfo, callback);
}
