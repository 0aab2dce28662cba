/*
 * Checks the queue of RawClient: one request at a time, numbering, signing, failures, retries and
 * the loading indicator. ManualChannel holds what is sent, and the test answers in its own time;
 * callbacks then run within that answer. What the callbacks and the failure event saw is written
 * to happened in order, and indicators rises and falls with the two loading events.
 */
using Kestrom.Engine.TwoPartToken;

namespace Orvane.Client.Network.Tests.Requests;

public class RawClientTests
{
    private readonly ManualChannel channel = new();
    private readonly List<string> happened = [];
    private readonly RawClient client;
    /// <summary>
    /// The client gets a lambda that looks this up at each failure, so a test can replace the
    /// policy after the client is built.
    /// </summary>
    private Func<ServerFailureType, FailoverActions> defaultPolicy = _ => FailoverActions.NONE;
    private int indicators;

    public RawClientTests()
    {
        client = new("http://inn", new VersionInfo { MajorVersion = 1 }, channel, type => defaultPolicy(type));
        client.RawClientProcessFailed += e => happened.Add(e.GetType().Name);
        client.RequestHelper.NeedLoadingIndicator += () => indicators++;
        client.RequestHelper.ReleaseLoadingIndicator += () => indicators--;
    }

    /// <summary>
    /// One entry for each time something was sent, as path and number, so a retry shows as the same
    /// entry again: "/buy 0", "/buy 0".
    /// </summary>
    private IEnumerable<string> Paths => channel.Exchanges.Select(e => $"{e.Path["http://inn".Length..]} {e.Header["packetindex"]}");

    [Fact]
    public void Requests_go_one_at_a_time_and_refused_ones_keep_their_number()
    {
        client.RequestHelper.Request("/a", 1, (int value) => happened.Add($"a {value}"));
        client.RequestHelper.Request("/b", 2, () => happened.Add("b"), _ => FailoverActions.NONE);
        client.RequestHelper.Request("/c", (string text) => happened.Add($"c {text}"));
        Assert.Equal(["/a 0"], Paths);
        Assert.Equal("""{"Version":{"AssetRevision":0,"BinaryRevision":0,"ProtocolCRC":0,"MajorVersion":1,"MinorVersion":0},"Content":1}""",
            channel.Exchanges[0].Content);

        // The success of /a raises the number to 1. The refusal of /b leaves it there, so /c goes
        // out as 1 as well, and its success makes it 2.
        channel.Accept("5");
        channel.Refuse("NoMoney");
        channel.Accept("\"done\"");

        Assert.Equal(["/a 0", "/b 1", "/c 1"], Paths);
        Assert.Equal(["a 5", "c done"], happened);
        Assert.Equal(2, client.PacketIndex);
    }

    [Fact]
    public void What_waits_behind_a_login_goes_out_signed()
    {
        // The callback must set the key and the header before /next is sent, since /next is
        // already in the queue when the login is answered.
        client.RequestHelper.Request("/login", (string key) =>
        {
            client.ApiKey = key;
            client.SetHeader("sessionindex", "7");
        });
        client.RequestHelper.Request("/next", (int value) => happened.Add($"next {value} {channel.Exchanges.Count}"));
        client.RequestHelper.Request("/last");
        channel.Accept("\"key\"");

        Assert.Equal("7", channel.Exchanges[1].Header["sessionindex"]);
        // Decoding with the new key proves that the waiting request was signed as it went out, not
        // when it was asked for.
        Assert.EndsWith("\"Content\":null}", JsonWebToken.Decode(channel.Exchanges[1].Content, "key", verify: true));

        channel.Answer(200, JsonWebToken.Encode("{\"ReturnValue\":3}", "key"));
        // The first 3 is the value, the second the number of requests sent by then. With a key,
        // /last goes out before the callback of /next runs; at the unsigned login the callback
        // came first.
        Assert.Equal(["next 3 3"], happened);
    }

    [Fact]
    public void Changed_reply_stops_the_queue()
    {
        client.ApiKey = "key";
        client.RequestHelper.Request("/gold", (int value) => happened.Add($"gold {value}"));
        client.RequestHelper.Request("/next");
        // Another first character changes the part of the token that the signature covers, so the
        // check fails: no callback runs, the number stays at 0 and /next is not sent.
        channel.Answer(200, "A" + JsonWebToken.Encode("{\"ReturnValue\":3}", "key")[1..]);

        Assert.Equal([nameof(TokenSignatureVerificationException)], happened);
        Assert.Equal(["/gold 0"], Paths);
        Assert.Equal(0, client.PacketIndex);
    }

    /// <summary>
    /// Runs once without a key and once with one, since the two kinds of reply are handled in a
    /// different order. Either way the request counts as done, and /b gets the number 1.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("key")]
    public void Failing_callback_is_reported_and_the_queue_goes_on(string key)
    {
        client.ApiKey = key;
        client.RequestHelper.Request("/a", 1, () => throw new InvalidOperationException("This callback always fails."));
        client.RequestHelper.Request("/b");
        channel.Answer(200, key == "" ? "{}" : JsonWebToken.Encode("{}", key));

        Assert.Equal([nameof(InvalidOperationException)], happened);
        Assert.Equal(["/a 0", "/b 1"], Paths);
    }

    /// <summary>
    /// The name in the failuretype header goes before the status: NoMoney with 408 stays NoMoney. A
    /// number is read as the value of the enum, and an unknown name gives Unknown. Without a name,
    /// 408 means TimeOut and 500 Unknown.
    /// </summary>
    [Theory]
    [InlineData(null, 500, ServerFailureType.Unknown)]
    [InlineData(null, 408, ServerFailureType.TimeOut)]
    [InlineData("NoMoney", 408, ServerFailureType.NoMoney)]
    [InlineData("19", 500, ServerFailureType.NoMoney)]
    [InlineData("NoSuchFailure", 500, ServerFailureType.Unknown)]
    public void Failures_have_a_type(string? name, int status, ServerFailureType expected)
    {
        client.RequestHelper.Request("/a", type =>
        {
            happened.Add(type.ToString());
            return FailoverActions.NONE;
        });
        channel.Refuse(name, status);
        Assert.Equal([expected.ToString()], happened);
    }

    /// <summary>
    /// Retry may be decided by the request itself or by the default policy; both ways must lead to
    /// the same sends.
    /// </summary>
    [Theory]
    [InlineData(FailoverActions.Retry)]
    [InlineData(FailoverActions.RunDefaultFailover)]
    public void Indicator_stays_while_a_request_is_sent_again(FailoverActions answer)
    {
        defaultPolicy = _ => FailoverActions.Retry;
        client.RequestHelper.RequestWithLoading("/buy", 1, () => happened.Add($"bought {indicators}"), _ => answer);
        client.RequestHelper.RequestWithLoading("/next");
        for (int i = 0; i < 3; i++)
        {
            channel.Refuse();
            Assert.Equal(i + 1, channel.Exchanges.Count);
            // Both requests count from the moment they are asked for, so there are two indicators
            // although /next is still waiting.
            Assert.Equal(2, indicators);
            // Set between the refusal and the next send. The fourth send carries the 2 of the last
            // round, so headers are read anew for each try.
            client.SetHeader("try", i.ToString());
            channel.LetTimePass();
        }
        channel.Accept("null");

        Assert.Equal(["/buy 0", "/buy 0", "/buy 0", "/buy 0", "/next 1"], Paths);
        Assert.Equal("2", channel.Exchanges[3].Header["try"]);
        // The indicator of /buy is released before its callback runs; the one left belongs to
        // /next.
        Assert.Equal(["bought 1"], happened);
    }

    [Fact]
    public void Indicator_covers_nothing_that_is_asked_in_the_background()
    {
        RawClientRequestHelper ask = client.RequestHelper;
        // /gift is asked for later, within the callback of /day, and still counts as background.
        // The /buy below is asked for outside and shows the indicator again.
        ask.InBackground(() => ask.RequestWithLoading("/day", () => ask.RequestWithLoading("/gift")));
        for (int i = 0; i < 2; i++)
        {
            Assert.Equal(0, indicators);
            channel.Accept("null");
        }

        ask.RequestWithLoading("/buy");
        Assert.Equal(1, indicators);
        Assert.Equal(["/day 0", "/gift 1", "/buy 2"], Paths);
    }

    [Fact]
    public void Failing_policy_neither_escapes_nor_hides()
    {
        // The exception goes to the failure event and does not come out of Refuse.
        client.RequestHelper.Request("/a", _ => throw new InvalidOperationException("This policy always fails."));
        channel.Refuse();
        Assert.Equal([nameof(InvalidOperationException)], happened);
    }

    [Fact]
    public void Nothing_is_sent_once_the_session_is_over()
    {
        // A null key ends the session, unlike the empty key in the test above: the request is
        // dropped without a callback, and no indicator is left on.
        client.ApiKey = null;
        client.RequestHelper.RequestWithLoading("/a", () => happened.Add("a"));
        Assert.Empty(channel.Exchanges);
        Assert.Empty(happened);
        Assert.Equal(0, indicators);
    }
}
