/*
 * Reduces the call shapes of the services to two paths: Queue, which only enqueues on the
 * RawClient, and Load, which also raises the indicator events around each sending. Both note
 * Origin when they are called and wrap the callback and the failure policy, so that these run
 * under that origin when the reply comes and the requests they make inherit it. Origin is plain
 * shared state that Ask sets and puts back, so calls and replies have to run on one thread.
 */
namespace Orvane.Client.Network.RawClients;

/// <summary>
/// How the services ask: with what they have, and with the loading indicator or without. What a caller leaves out is sent as null,
/// or, with neither content nor a reply to read, as an empty object while the indicator is shown.
/// </summary>
public class RawClientRequestHelper(RawClient rawClient, FailoverDelegate defaultFailover)
{
    /// <summary>
    /// Raised for each sending, also again before a retry. Two queued loads raise it twice before
    /// the first release, so a handler has to count rather than switch.
    /// </summary>
    public event Action? NeedLoadingIndicator;

    /// <summary>
    /// Raised before the callback or the failure policy runs, and when a request is dropped because
    /// the session is over.
    /// </summary>
    public event Action? ReleaseLoadingIndicator;

    /// <summary>Of what is being asked now, or of the answer that is being taken in.</summary>
    public RequestOrigin Origin { get; private set; }

    public void InBackground(Action deed) => Ask(RequestOrigin.Background, deed);

    /// <summary>For requests of this origin, with all that their answers ask for.</summary>
    public void Ask(RequestOrigin origin, Action deed)
    {
        // Calls nest: Ask(Window) inside InBackground gives Window for the inner deed and
        // Background again after it, also when the deed throws. The deed must be synchronous,
        // since Origin is put back as soon as it returns.
        RequestOrigin outer = Origin;
        Origin = origin;
        try { deed(); }
        finally { Origin = outer; }
    }

    public void Request(string path) => Queue<object?, object?>(path, null, null, null);

    public void Request(string path, FailoverDelegate? failOver) => Queue<object?, object?>(path, null, null, failOver);

    public void Request<inT>(string path, inT content) => Queue<inT, object?>(path, content, null, null);

    public void Request<inT>(string path, inT content, CallbackDelegate? callback) => Queue(path, content, DropValue(callback), null);

    public void Request<inT>(string path, inT content, FailoverDelegate? failOver) => Queue<inT, object?>(path, content, null, failOver);

    public void Request<inT>(string path, inT content, CallbackDelegate? callback, FailoverDelegate? failOver) =>
        Queue(path, content, DropValue(callback), failOver);

    /// <summary>
    /// A CallbackDelegate with a value lands here and not in the overload that takes content,
    /// because this parameter type is the more specific one.
    /// </summary>
    public void Request<outT>(string path, CallbackDelegate<outT>? callback) => Queue<object?, outT>(path, null, callback, null);

    public void Request<outT>(string path, CallbackDelegate<outT>? callback, FailoverDelegate? failOver) =>
        Queue<object?, outT>(path, null, callback, failOver);

    public void Request<inT, outT>(string path, inT content, CallbackDelegate<outT>? callback) => Queue(path, content, callback, null);

    public void Request<inT, outT>(string path, inT content, CallbackDelegate<outT>? callback, FailoverDelegate? failOver) =>
        Queue(path, content, callback, failOver);

    /// <summary>
    /// The empty object is sent under a Background origin too, since Load passes the content on
    /// unchanged.
    /// </summary>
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

    /// <summary>
    /// Gives a delegate even for a null callback, and fixes the reply type to object, so the type
    /// arguments can be inferred.
    /// </summary>
    private static CallbackDelegate<object?> DropValue(CallbackDelegate? callback) => _ => callback?.Invoke();

    /// <summary>
    /// The origin is taken here and not at the sending, because the request may wait in the queue
    /// while Origin changes.
    /// </summary>
    private void Queue<inT, outT>(string path, inT content, CallbackDelegate<outT>? callback, FailoverDelegate? failOver) =>
        rawClient.Request(path, content, KeepOrigin(callback), KeepOrigin(failOver));

    private CallbackDelegate<outT>? KeepOrigin<outT>(CallbackDelegate<outT>? callback)
    {
        RequestOrigin origin = Origin;
        // Player is the default value of Origin, so its callbacks need no wrapping.
        return callback is null || origin == RequestOrigin.Player ? callback : value => Ask(origin, () => callback(value));
    }

    private FailoverDelegate? KeepOrigin(FailoverDelegate? failOver)
    {
        RequestOrigin origin = Origin;
        // For other origins the result is not null even without a policy, so that the default
        // policy also runs under the origin and can read it.
        return origin == RequestOrigin.Player ? failOver : failureType =>
        {
            FailoverActions action = FailoverActions.RunDefaultFailover;
            Ask(origin, () =>
            {
                if (failOver is not null) action = failOver(failureType);
                // The default policy is asked here, inside Ask. If it answers NONE or Retry,
                // RawClient acts on that directly and does not ask it again outside the origin.
                if (action == FailoverActions.RunDefaultFailover) action = defaultFailover(failureType);
            });
            return action;
        };
    }

    // The indicator also keeps the player from pressing a button twice, so it is shown from the first sending to the last answer.
    private void Load<inT, outT>(string path, inT content, CallbackDelegate<outT>? callback, FailoverDelegate? failOver)
    {
        if (Origin == RequestOrigin.Background)
        {
            Queue(path, content, callback, failOver);
            return;
        }

        // Wrapped before the lambdas below capture them, so the release itself runs outside the
        // noted origin.
        callback = KeepOrigin(callback);
        failOver = KeepOrigin(failOver);
        // Has to come before the request: with the session over, Request runs onDropped at once,
        // and the release would otherwise precede the need.
        ExecuteNeedLoadingIndicatorEvent();
        rawClient.Request<inT, outT>(path, content, value =>
        {
            // Released first, so a callback that starts another load raises its need after this
            // release, and one that throws leaves no indicator behind.
            ExecuteReleaseLoadingIndicatorEvent();
            callback?.Invoke(value);
        }, failureType =>
        {
            // A failure releases as well, and onRetry shows the indicator again. One failure
            // followed by a success thus gives need, release, need, release.
            ExecuteReleaseLoadingIndicatorEvent();
            return (failOver ?? defaultFailover)(failureType);
        }, onRetry: ExecuteNeedLoadingIndicatorEvent, onDropped: ExecuteReleaseLoadingIndicatorEvent);
    }

    private void ExecuteNeedLoadingIndicatorEvent() => NeedLoadingIndicator?.Invoke();

    private void ExecuteReleaseLoadingIndicatorEvent() => ReleaseLoadingIndicator?.Invoke();
}
