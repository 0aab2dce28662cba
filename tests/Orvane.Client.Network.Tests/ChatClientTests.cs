/*
 * Drives ChatAPI through two hand-operated channels, one for calls and one for polls, and looks at
 * the packets it sends. The constructor logs in and answers with the token T, so each test begins
 * with one packet already in calls.Sent. A test then asks for something, answers the oldest open
 * request and runs paused actions itself; nothing happens by the clock.
 */
using ChatServer.Client;
using ChatServer.Definitions;
using Kestrom.Engine.Serialize;
using Orvane.Network.API.Definitions.Network;
using Actions = Orvane.Client.Network.RawClients.FailoverActions;

namespace Orvane.Client.Network.Tests;

public sealed class ChatClientTests
{
    private const string Done = """{"UserData":{"ChannelIndex":7}}""";

    private readonly Channel calls = new(), polls = new();
    private readonly List<int> failures = [];
    private readonly ChatAPI api;
    /// <summary>
    /// The handler reads this when a failure comes, so a test can change the decision halfway.
    /// </summary>
    private Actions answer = Actions.Retry;

    public ChatClientTests()
    {
        api = new(calls, polls, new JsonTextSerializerWrapper(), (status, _) =>
        {
            failures.Add(status);
            return answer;
        });
        api.Auth.Login(PlatformTypes.GOOGLE, "key", "1", "Anna", LanguageType.Spanish, "-1");
        calls.Answer(200, """{"UserData":{"Token":"T"}}""");
    }

    [Fact]
    public void RequestsGoOneByOneAndOnlySuccessesWithATokenAreCounted()
    {
        api.LongPollingChannel.GetMessage();
        for (int i = 0; i < 3; i++) api.GeneralChannel.ChangeChannel(i);
        Assert.Equal(2, calls.Sent.Count);
        // The first change is refused and, once the pause is run, goes out again as 0. Its success
        // raises the number to 1 for the second change. The reply {} has no user data and counts
        // as a failure despite its 200, so the third change goes out as 1 too.
        calls.Answer(409, "");
        calls.Paused.Dequeue()();
        calls.Answer(200, Done);
        answer = Actions.NONE;
        calls.Answer(200, "{}");

        Assert.Equal([(0, null), (0, "T"), (0, "T"), (1, "T"), (1, "T")], calls.Sent.Select(packet => ((int)packet.PacketIndex, packet.Token)));
        Assert.Equal([409, 200], failures);
        Assert.Equal((0, 1), (polls.Sent[0].PacketIndex, polls.Sent[0].IdempotentChannel));
        Assert.Equal(("T", 7), (api.UserData!.Token, api.UserData.ChannelIndex));
    }

    [Theory]
    [InlineData(Actions.Retry)]
    [InlineData(Actions.NONE)]
    public void AHandlerThatThrowsLeavesTheNextRequestAlone(Actions decided)
    {
        answer = decided;
        // The server's answer is a success and the callback is what throws. The failure is passed
        // on to the default handler, yet even Retry starts no pause: the next request goes out
        // instead.
        api.GeneralChannel.ChangeChannel(1, _ => throw new InvalidOperationException(), (_, _) => Actions.RunDefaultFailover);
        api.GeneralChannel.ChangeChannel(2);
        api.GeneralChannel.ChangeChannel(3);
        calls.Answer(200, Done);

        Assert.Equal([200], failures);
        Assert.Equal(3, calls.Sent.Count);
        Assert.Empty(calls.Paused);
    }

    [Fact]
    public void AClosedClientSendsNothingUnderTheNumberOfARequestThatHasFailed()
    {
        api.GeneralChannel.ChangeChannel(1);
        api.GeneralChannel.ChangeChannel(2);
        calls.Answer(500, "");
        api.Close();
        // Runs the retry that was already waiting when the client was closed. The two packets are
        // the login and the first try.
        calls.Paused.Dequeue()();
        Assert.Equal(2, calls.Sent.Count);
    }

    private sealed class Channel : IWebClient
    {
        private readonly Queue<WebCallback> open = new();

        public List<RequestPacket> Sent { get; } = [];

        public Queue<Action> Paused { get; } = new();

        public void Request(string path, string content, Dictionary<string, string> header, WebCallback callback)
        {
            Sent.Add(JsonSerializer.Deserialize<RequestPacket>(content)!);
            open.Enqueue(callback);
        }

        public void Wait(TimeSpan time, Action action) => Paused.Enqueue(action);

        /// <summary>
        /// The callback leaves the queue before it runs, so it can send the next request at once.
        /// With nothing open this throws.
        /// </summary>
        public void Answer(int status, string text) => open.Dequeue()(status, text, []);
    }
}
