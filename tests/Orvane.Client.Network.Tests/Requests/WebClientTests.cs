using System.Diagnostics;
using System.Net;
using System.Text;
using Orvane.Client.Network.RawClients;
using Orvane.Network.API.Definitions;
using WebClient = Orvane.Client.Network.RawClients.WebClient;

namespace Orvane.Client.Network.Tests.Requests;

public sealed class WebClientTests : IDisposable
{
    private readonly HttpListener server = new();
    private readonly WebClient channel = new() { TimeOut = TimeSpan.FromSeconds(30) };
    private readonly string address;

    public WebClientTests()
    {
        for (int port = 20000 + Environment.ProcessId % 20000; ; port++)
        {
            address = $"http://127.0.0.1:{port}";
            server.Prefixes.Clear();
            server.Prefixes.Add(address + "/");
            try
            {
                server.Start();
                return;
            }
            catch (HttpListenerException) when (port < 60000)
            {
            }
        }
    }

    public void Dispose()
    {
        channel.Dispose();
        server.Close();
    }

    [Fact]
    public void Lost_answer_is_asked_for_again_and_changes_nothing_twice()
    {
        int gold = 0;
        Dictionary<string, string> stored = [];
        Serve(context =>
        {
            string index = context.Request.Headers["packetindex"]!;
            bool known = stored.TryGetValue(index, out string? answer);
            if (!known) stored[index] = answer = $"{{\"ReturnValue\":{gold += 100}}}";
            Reply(context, known ? 200 : 502, known ? answer! : "Bad gateway");
        });
        RawClient client = new(address, new VersionInfo(), channel, _ => FailoverActions.Retry);
        client.SetHeader("Content-Type", "application/json; charset=UTF-8");
        List<int> seen = [];
        client.RequestHelper.Request("/earn", (int value) => seen.Add(value));
        client.RequestHelper.Request("/earn", (int value) => seen.Add(value));

        TurnUntil(() => seen.Count == 2);
        Assert.Equal([100, 200], seen);
    }

    [Fact]
    public void Text_and_headers_travel_both_ways()
    {
        Serve(context =>
        {
            string body = new StreamReader(context.Request.InputStream, Encoding.UTF8).ReadToEnd();
            context.Response.AddHeader("Server_Time", "now");
            Reply(context, 403, $"{context.Request.HttpMethod} {context.Request.ContentType} {body}");
        });
        (int Status, string Text, Dictionary<string, string>? Header) answer = default;
        channel.ServerUrl = address;
        channel.Request("/a", "김", new() { ["Content-Type"] = "text/plain" }, (status, text, header) => answer = (status, text, header));

        TurnUntil(() => answer.Status != 0);
        Assert.Equal((403, "POST text/plain 김", "now"), (answer.Status, answer.Text, answer.Header!["server_time"]));
    }

    [Theory]
    [InlineData(true, "unknown error")]
    [InlineData(false, "timeout")]
    public void Broken_exchanges_end_as_408(bool hangUp, string expected)
    {
        Serve(context =>
        {
            if (!hangUp) return;
            context.Response.ContentLength64 = 100;
            context.Response.OutputStream.Write("half"u8);
            context.Response.Abort();
        });
        using WebClient hasty = new() { TimeOut = TimeSpan.FromSeconds(hangUp ? 30 : 0.2) };
        string? answer = null;
        hasty.Request(address + "/a", "", [], (status, text, header) => answer = $"{status} {text}");

        TurnUntil(() => answer is not null, hasty);
        Assert.Equal($"408 {expected}", answer);
    }

    private void Serve(Action<HttpListenerContext> answer) => new Thread(() =>
    {
        try
        {
            while (true) answer(server.GetContext());
        }
        catch (Exception) when (!server.IsListening)
        {
        }
    })
    { IsBackground = true }.Start();

    private static void Reply(HttpListenerContext context, int status, string text)
    {
        context.Response.StatusCode = status;
        context.Response.Close(Encoding.UTF8.GetBytes(text), willBlock: true);
    }

    private void TurnUntil(Func<bool> done, WebClient? turned = null)
    {
        for (Stopwatch time = Stopwatch.StartNew(); !done(); Thread.Sleep(1))
        {
            Assert.True(time.Elapsed < TimeSpan.FromSeconds(20), "No answer came.");
            (turned ?? channel).Update();
        }
    }
}
