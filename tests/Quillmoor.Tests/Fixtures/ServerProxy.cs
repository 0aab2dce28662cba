using System.Collections.Concurrent;
using System.Net;
using System.Text;
using ChatServer.Definitions;
using Kestrom.Engine.TwoPartToken;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;

namespace Quillmoor.Tests;

/// <summary>Lies between game and server. It notes every path, and answers some in the server's place or not at all.</summary>
public sealed class ServerProxy : IDisposable
{
    private static readonly HttpClient Http = new(new SocketsHttpHandler { UseProxy = false });

    private readonly WebApplication host;
    private readonly ConcurrentDictionary<string, RequestDelegate> rules = new();
    private readonly ConcurrentQueue<string> paths = new();
    private readonly ConcurrentDictionary<HttpContext, bool> held = new();
    private readonly ConcurrentDictionary<string, bool> refused = new();
    private Action? releaseLate;
    private int framesToHold, framesHeld;

    public ServerProxy()
    {
        WebApplicationBuilder builder = WebApplication.CreateEmptyBuilder(new() { ContentRootPath = AppContext.BaseDirectory });
        builder.WebHost.UseKestrelCore().ConfigureKestrel(kestrel => kestrel.Listen(IPAddress.Loopback, 0));
        host = builder.Build();
        host.Run(Handle);
        Task.Run(() => host.StartAsync()).Wait();
    }

    public string Address => host.Urls.Single();

    /// <summary>Where requests are forwarded to.</summary>
    public Uri? Server { get; set; }

    /// <summary>Requests that wait for the test to release them.</summary>
    public int HeldCount => held.Count;

    /// <summary>How many operations <see cref="RefuseOnce"/> has met.</summary>
    public int RefusedCount => refused.Count;

    /// <summary>All that has been asked for.</summary>
    public IEnumerable<string> Paths => paths;

    /// <summary>How many requests have had this in their path.</summary>
    public int Count(string part) => paths.Count(path => path.Contains(part, StringComparison.Ordinal));

    /// <summary>Decides the requests that have this in their path; "/" is in all of them.</summary>
    public void On(string part, RequestDelegate rule) => rules[part] = rule;

    /// <summary>The connection breaks.</summary>
    public void Drop(string part) => On(part, http =>
    {
        http.Abort();
        return Task.CompletedTask;
    });

    public void Refuse(string part, ServerFailureType failure) => Answer(part, "", 400, ("failuretype", failure.ToString()));

    /// <summary>Every operation is refused when it is asked for the first time.</summary>
    public void RefuseOnce(ServerFailureType failure) => On("/", http =>
    {
        string path = http.Request.Path.Value!;
        if (path.StartsWith(ChatPaths.Root, StringComparison.Ordinal) || !refused.TryAdd(path, true)) return Forward(http);
        http.Response.StatusCode = StatusCodes.Status400BadRequest;
        http.Response.Headers["failuretype"] = failure.ToString();
        return Task.CompletedTask;
    });

    /// <summary>The server does what it is asked for, and the connection breaks before its answer.</summary>
    public async Task LoseAnswer(HttpContext http)
    {
        http.Response.Body = Stream.Null;
        await Forward(http);
        http.Abort();
    }

    /// <summary>An accepted reply to a request before the login.</summary>
    public void Reply(string part, string json) => On(part, http =>
    {
        http.Response.Headers["server_time"] = TimeManager.NowString();
        http.Response.Headers["packetindex"] = http.Request.Headers["packetindex"];
        return http.Response.WriteAsync($$"""{"ReturnValue":{{json}}}""");
    });

    public void Answer(string part, string text, int status = 200, params (string Name, string Value)[] headers) => On(part, http =>
    {
        http.Response.StatusCode = status;
        foreach ((string name, string value) in headers) http.Response.Headers[name] = value;
        return http.Response.WriteAsync(text);
    });

    /// <summary>After the login: the server's reply arrives with another text in place of a part of it, and signed like any.</summary>
    public void Rewrite(string part, string text, string other) => On(part, async http =>
    {
        (Stream client, http.Response.Body) = (http.Response.Body, new MemoryStream());
        await Forward(http);
        string key = PlayedGame.Account.APIKey!;
        string reply = JsonWebToken.Decode(Encoding.UTF8.GetString(((MemoryStream)http.Response.Body).ToArray()), key, verify: true);
        await client.WriteAsync(Encoding.UTF8.GetBytes(JsonWebToken.Encode(reply.Replace(text, other, StringComparison.Ordinal), key)));
    });

    /// <summary>The requests wait, and the frames go on, until the test calls what this returns.</summary>
    public Action Hold(string part)
    {
        TaskCompletionSource released = new(TaskCreationOptions.RunContinuationsAsynchronously);
        On(part, async http =>
        {
            if (!released.Task.IsCompleted) held[http] = true;
            try { await released.Task.WaitAsync(http.RequestAborted); }
            finally { held.TryRemove(http, out _); }
            await Forward(http);
        });
        return () =>
        {
            released.SetResult();
            held.Clear();
        };
    }

    /// <summary>Every answer takes this many frames.</summary>
    public void Delay(int frames)
    {
        Action? releaseEarlier = releaseLate;
        framesToHold = frames;
        framesHeld = 0;
        Loop.FrameBegins -= ReleaseLate;
        Loop.FrameBegins += ReleaseLate;
        releaseLate = Hold("/");
        releaseEarlier?.Invoke();
    }

    /// <summary>Everything goes to the server again, and what was held by <see cref="Delay"/>.</summary>
    public void ClearRules()
    {
        rules.Clear();
        if (releaseLate is null) return;
        Loop.FrameBegins -= ReleaseLate;
        releaseLate();
        releaseLate = null;
    }

    public async Task Forward(HttpContext http)
    {
        using HttpRequestMessage request = new(new(http.Request.Method), new Uri(Server!, http.Request.Path.Value));
        if (HttpMethods.IsPost(http.Request.Method)) request.Content = new StreamContent(http.Request.Body);
        foreach (var (name, values) in http.Request.Headers.Where(header => header.Key != "Host"))
            request.Headers.TryAddWithoutValidation(name, values.ToString());
        using HttpResponseMessage reply = await Http.SendAsync(request, IsChatPoll(http) ? http.RequestAborted : default);
        http.Response.StatusCode = (int)reply.StatusCode;
        foreach (var (name, values) in reply.Headers) http.Response.Headers[name] = values.ToArray();
        await reply.Content.CopyToAsync(http.Response.Body);
    }

    public void Dispose() => Task.Run(async () =>
    {
        await host.StopAsync(new CancellationToken(canceled: true));
        await host.DisposeAsync();
    }).Wait();

    private void ReleaseLate()
    {
        framesHeld = HeldCount > 0 ? framesHeld + 1 : 0;
        if (framesHeld >= framesToHold) Delay(framesToHold);
    }

    private static bool IsChatPoll(HttpContext http) => http.Request.Path == ChatPaths.GetMessage;

    private Task Handle(HttpContext http)
    {
        // The chat's poll comes and goes beside the frames, so it is not counted, and only a rule with its whole path decides it.
        if (IsChatPoll(http)) return rules.GetValueOrDefault(ChatPaths.GetMessage, Forward)(http);
        string path = http.Request.Path.Value!;
        paths.Enqueue(path);
        return (rules.FirstOrDefault(rule => path.Contains(rule.Key, StringComparison.Ordinal)).Value ?? Forward)(http);
    }
}
