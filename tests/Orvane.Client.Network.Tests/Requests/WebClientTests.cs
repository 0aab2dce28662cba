/*
 * Tries WebClient over real connections to a TinyServer, once beneath a RawClient and otherwise by
 * itself. Each test sends its requests and then calls TurnUntil, which keeps calling Update until
 * the callbacks have left what the test waits for.
 */
using System.Diagnostics;

namespace Orvane.Client.Network.Tests.Requests;

public class WebClientTests
{
    /// <summary>
    /// Bounds how long a test may wait, and serves as a time-out too long to be the cause of a
    /// failure.
    /// </summary>
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(2);

    [Fact]
    public void Lost_answer_is_asked_for_again_and_changes_nothing_twice()
    {
        int gold = 0;
        Dictionary<string, string> stored = [];
        using TinyServer server = new(heard =>
        {
            // A number seen before gets its stored answer and earns nothing. The first request
            // stores 100 and is answered with 502, the retry under the same number gets the 100,
            // and the next number goes the same way to 200.
            if (stored.TryGetValue(heard.Header["packetindex"], out string? answer)) return TinyServer.Reply(200, answer);
            stored[heard.Header["packetindex"]] = $"{{\"ReturnValue\":{gold += 100}}}";
            return TinyServer.Reply(502, "Bad gateway");
        });
        using WebClient channel = new();
        RawClient client = new(server.Address, new VersionInfo(), channel, _ => FailoverActions.Retry);
        List<int> seen = [];
        client.RequestHelper.Request("/earn", (int value) => seen.Add(value));
        client.RequestHelper.Request("/earn", (int value) => seen.Add(value));

        TurnUntil(channel, () => seen.Count == 2);
        Assert.Equal([100, 200], seen);
    }

    [Fact]
    public void Text_and_headers_travel_both_ways()
    {
        using TinyServer server = new(heard =>
            TinyServer.Reply(403, $"{heard.Line} {heard.Header["Content-Type"]} {heard.Body}", "Server_Time: now\r\n"));
        using WebClient channel = new() { ServerUrl = server.Address };
        (int Status, string Text, Dictionary<string, string>? Header) answer = default;
        // The Korean letter takes several bytes in UTF-8 and shows whether the text survives both
        // ways. The path is joined to ServerUrl, and the reply's header is found in small letters.
        channel.Request("/a", "김", new() { ["Content-Type"] = "text/plain" }, (status, text, header) => answer = (status, text, header));

        TurnUntil(channel, () => answer.Status != 0);
        Assert.Equal((403, "POST /a HTTP/1.1 text/plain 김", "now"), (answer.Status, answer.Text, answer.Header!["server_time"]));
    }

    /// <summary>
    /// The first reply promises 100 bytes, sends four and hangs up. The second case gets no reply
    /// at all, so its short time-out ends it.
    /// </summary>
    [Theory]
    [InlineData("HTTP/1.1 200 OK\r\nContent-Length: 100\r\n\r\nhalf", "unknown error")]
    [InlineData(null, "timeout")]
    public void Broken_exchanges_end_as_408(string? reply, string expected)
    {
        using TinyServer server = new(_ => reply);
        using WebClient channel = new() { TimeOut = reply is null ? TimeSpan.FromSeconds(0.2) : Patience };
        string? answer = null;
        channel.Request(server.Address + "/a", "?", [], (status, text, header) => answer = $"{status} {text}");

        TurnUntil(channel, () => answer is not null);
        Assert.Equal($"408 {expected}", answer);
    }

    /// <summary>
    /// The condition is tested before each turn, so one that already holds returns without an
    /// Update.
    /// </summary>
    private static void TurnUntil(WebClient channel, Func<bool> done)
    {
        for (Stopwatch time = Stopwatch.StartNew(); !done(); Thread.Sleep(1))
        {
            Assert.True(time.Elapsed < Patience, "No answer came.");
            channel.Update();
        }
    }
}
