/*
 * Stands in for the network: requests pile up in Exchanges, and the test answers the newest with
 * Accept, Refuse or Answer. A retry is held back until LetTimePass.
 */
using Orvane.Network.API.Definitions.Network;

namespace Orvane.Client.Network.Tests.Requests;

/// <summary>Keeps what was sent until the test answers it.</summary>
internal sealed class ManualChannel : IWebClient
{
    public record Sent(string Path, string Content, Dictionary<string, string> Header, WebCallback Callback);

    private Action? waiting;

    public List<Sent> Exchanges { get; } = [];

    public void Request(string path, string content, Dictionary<string, string> header, WebCallback callback) =>
        Exchanges.Add(new(path, content, header, callback));

    /// <summary>
    /// Also checks that the client waits for exactly one second. There is room for one action, and
    /// a later one replaces it.
    /// </summary>
    public void Wait(TimeSpan time, Action action)
    {
        Assert.Equal(TimeSpan.FromSeconds(1), time);
        waiting = action;
    }

    public void LetTimePass()
    {
        Action? action = waiting;
        // Cleared before the action runs, so that a new wait begun by the action is kept.
        waiting = null;
        action?.Invoke();
    }

    /// <summary>
    /// The value must be JSON already, so a string needs its own quotes.
    /// </summary>
    public void Accept(string returnValue) => Answer(200, $"{{\"ReturnValue\":{returnValue}}}");

    public void Refuse(string? failureType = null, int status = 500) => Answer(status, "", failureType);

    public void Answer(int status, string content, string? failureType = null) =>
        Exchanges[^1].Callback(status, content, failureType is null ? [] : new() { ["failuretype"] = failureType });
}
