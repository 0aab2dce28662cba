namespace Orvane.Client.Network.RawClients;

/// <summary>
/// How the services ask: with what they have, and with the loading indicator or without. What a caller leaves out is sent as null,
/// or, with neither content nor a reply to read, as an empty object while the indicator is shown.
/// </summary>
public class RawClientRequestHelper(RawClient rawClient, FailoverDelegate defaultFailover)
{
    private bool isInBackground;

    public event Action? NeedLoadingIndicator;

    public event Action? ReleaseLoadingIndicator;

    /// <summary>For what nobody waits for, with all that its replies ask for: the indicator would only take the player's taps away.</summary>
    public void InBackground(Action deed)
    {
        bool outer = isInBackground;
        isInBackground = true;
        try { deed(); }
        finally { isInBackground = outer; }
    }

    public void Request(string path) => Queue<object?, object?>(path, null, null, null);

    public void Request(string path, FailoverDelegate? failOver) => Queue<object?, object?>(path, null, null, failOver);

    public void Request<inT>(string path, inT content) => Queue<inT, object?>(path, content, null, null);

    public void Request<inT>(string path, inT content, CallbackDelegate? callback) => Queue(path, content, DropValue(callback), null);

    public void Request<inT>(string path, inT content, FailoverDelegate? failOver) => Queue<inT, object?>(path, content, null, failOver);

    public void Request<inT>(string path, inT content, CallbackDelegate? callback, FailoverDelegate? failOver) =>
        Queue(path, content, DropValue(callback), failOver);

    public void Request<outT>(string path, CallbackDelegate<outT>? callback) => Queue<object?, outT>(path, null, callback, null);

    public void Request<outT>(string path, CallbackDelegate<outT>? callback, FailoverDelegate? failOver) =>
        Queue<object?, outT>(path, null, callback, failOver);

    public void Request<inT, outT>(string path, inT content, CallbackDelegate<outT>? callback) => Queue(path, content, callback, null);

    public void Request<inT, outT>(string path, inT content, CallbackDelegate<outT>? callback, FailoverDelegate? failOver) =>
        Queue(path, content, callback, failOver);

    public void RequestWithLoading(string path) => Load(path, new object(), DropValue(null), null);

    public void RequestWithLoading(string path, CallbackDelegate? callback) => Load(path, new object(), DropValue(callback), null);

    public void RequestWithLoading(string path, FailoverDelegate? failOver) => Load(path, new object(), DropValue(null), failOver);

    public void RequestWithLoading<outT>(string path, CallbackDelegate<outT>? callback) => Load<object?, outT>(path, null, callback, null);

    public void RequestWithLoading<outT>(string path, CallbackDelegate<outT>? callback, FailoverDelegate? failOver) =>
        Load<object?, outT>(path, null, callback, failOver);

    public void RequestWithLoading<inT>(string path, inT content, CallbackDelegate? callback) => Load(path, content, DropValue(callback), null);

    public void RequestWithLoading<inT>(string path, inT content, FailoverDelegate? failOver) => Load(path, content, DropValue(null), failOver);

    public void RequestWithLoading<inT>(string path, inT content, CallbackDelegate? callback, FailoverDelegate? failOver) =>
        Load(path, content, DropValue(callback), failOver);

    public void RequestWithLoading<inT, outT>(string path, inT content, CallbackDelegate<outT>? callback) => Load(path, content, callback, null);

    public void RequestWithLoading<inT, outT>(string path, inT content, CallbackDelegate<outT>? callback, FailoverDelegate? failOver) =>
        Load(path, content, callback, failOver);

    private static CallbackDelegate<object?> DropValue(CallbackDelegate? callback) => _ => callback?.Invoke();

    private void Queue<inT, outT>(string path, inT content, CallbackDelegate<outT>? callback, FailoverDelegate? failOver)
    {
        CallbackDelegate<outT>? receive = callback is null || !isInBackground ? callback : value => InBackground(() => callback(value));
        rawClient.Request(path, content, receive, failOver);
    }

    // The indicator also keeps the player from pressing a button twice, so it is shown from the first sending to the last answer.
    private void Load<inT, outT>(string path, inT content, CallbackDelegate<outT>? callback, FailoverDelegate? failOver)
    {
        if (isInBackground)
        {
            Queue(path, content, callback, failOver);
            return;
        }

        ExecuteNeedLoadingIndicatorEvent();
        rawClient.Request<inT, outT>(path, content, value =>
        {
            ExecuteReleaseLoadingIndicatorEvent();
            callback?.Invoke(value);
        }, failureType =>
        {
            ExecuteReleaseLoadingIndicatorEvent();
            return (failOver ?? defaultFailover)(failureType);
        }, onRetry: ExecuteNeedLoadingIndicatorEvent, onDropped: ExecuteReleaseLoadingIndicatorEvent);
    }

    private void ExecuteNeedLoadingIndicatorEvent() => NeedLoadingIndicator?.Invoke();

    private void ExecuteReleaseLoadingIndicatorEvent() => ReleaseLoadingIndicator?.Invoke();
}
