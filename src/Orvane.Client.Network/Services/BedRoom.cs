/*
 * Puts beds to use and ends that use by cancelling or completing it, with one request per step
 * behind the loading indicator.
 */
namespace Orvane.Client.Network.Services;

/// <summary>The beds of the bedroom.</summary>
public class BedRoom(RawClientRequestHelper client)
{
    public void UseBed(UseBedRequestInfo request, CallbackDelegate<UsingBedInfo>? callback) =>
        client.RequestWithLoading("/bedroom/use", request, callback);

    public void CancelUsingBed(CancelUsingBedRequestInfo request, CallbackDelegate? callback) =>
        client.RequestWithLoading("/bedroom/cancelusing", request, callback);

    /// <summary>
    /// The buff arrives only in this reply; CancelUsingBed brings no data.
    /// </summary>
    public void CompleteUsingBed(CompleteUsingBedRequestInfo request, CallbackDelegate<BedroomBuffInfo>? callback) =>
        client.RequestWithLoading("/bedroom/completeusing", request, callback);
}
