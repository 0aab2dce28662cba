using System.Collections.Concurrent;
using System.Net;
using System.Text;
using Kestrom.Engine.Log;
using Orvane.Network.API.Definitions.Network;

namespace Orvane.Client.Network.RawClients;

/// <summary>An HTTP channel of the game, turned by its owner once a frame.</summary>
public sealed class WebClient : IWebClient, IDisposable
{
    internal static readonly HttpClient Http = new(new SocketsHttpHandler
    {
        AllowAutoRedirect = false,
        UseCookies = false,
        Proxy = new RemoteOnlyProxy(),
    })
    { Timeout = Timeout.InfiniteTimeSpan };

    private readonly ConcurrentQueue<Action> finished = new();
    private readonly List<(long Due, Action Action)> waiting = [];
    private readonly CancellationTokenSource ended = new();

    /// <summary>Put in front of every path.</summary>
    public string? ServerUrl { get; set; }

    /// <summary>For a whole exchange, from connecting to the last byte of the reply.</summary>
    public TimeSpan TimeOut { get; init; } = TimeSpan.FromSeconds(60);

    /// <summary>Starts the exchanges.</summary>
    public TaskScheduler Scheduler { get; init; } = TaskScheduler.Default;

    /// <summary>Measures the waits between attempts.</summary>
    public TimeProvider Clock { get; init; } = TimeProvider.System;

    /// <summary>Connects ahead of the first request, which would have to wait for that and for the compiler.</summary>
    public static async Task Connect(Uri server)
    {
        try
        {
            using HttpResponseMessage reply = await Http.GetAsync(server).ConfigureAwait(false);
        }
        catch (HttpRequestException)
        {
            // The first request will tell.
        }
    }

    public void Request(string path, string content, Dictionary<string, string> header, WebCallback callback)
    {
        HttpRequestMessage request = new(HttpMethod.Post, ServerUrl + path) { Content = new ByteArrayContent(Encoding.UTF8.GetBytes(content)) };
        foreach ((string name, string value) in header)
        {
            if (!request.Headers.TryAddWithoutValidation(name, value)) request.Content.Headers.TryAddWithoutValidation(name, value);
        }
        Start(() => Exchange(path, request, callback), Scheduler);
    }

    public void Wait(TimeSpan time, Action action) =>
        waiting.Add((Clock.GetTimestamp() + (long)(time.TotalSeconds * Clock.TimestampFrequency), action));

    /// <summary>Delivers the replies that have come and runs the actions whose time is over.</summary>
    public void Update()
    {
        for (int i = finished.Count; i > 0 && !ended.IsCancellationRequested && finished.TryDequeue(out Action? reply); i--) reply();
        for (int i = 0; i < waiting.Count && !ended.IsCancellationRequested;)
        {
            (long due, Action action) = waiting[i];
            if (Clock.GetTimestamp() < due)
            {
                i++;
                continue;
            }
            waiting.RemoveAt(i);
            action();
        }
    }

    /// <summary>Ends the channel: whatever is still under way calls nobody back.</summary>
    public void Dispose() => ended.Cancel();

    internal static void Start(Func<Task> exchange, TaskScheduler scheduler) =>
        Task.Factory.StartNew(exchange, CancellationToken.None, TaskCreationOptions.HideScheduler, scheduler);

    private async Task Exchange(string path, HttpRequestMessage request, WebCallback callback)
    {
        using HttpRequestMessage sent = request;
        using CancellationTokenSource time = CancellationTokenSource.CreateLinkedTokenSource(ended.Token);
        time.CancelAfter(TimeOut);
        Dictionary<string, string> header = new(StringComparer.OrdinalIgnoreCase);
        try
        {
            using HttpResponseMessage response =
                await Http.SendAsync(sent, HttpCompletionOption.ResponseHeadersRead, time.Token).ConfigureAwait(false);
            foreach ((string name, IEnumerable<string> values) in response.Headers.Concat(response.Content.Headers))
            {
                header.TryAdd(name.ToLowerInvariant(), values.First());
            }
            string text = Encoding.UTF8.GetString(await response.Content.ReadAsByteArrayAsync(time.Token).ConfigureAwait(false));
            int status = (int)response.StatusCode;
            if (response.StatusCode != HttpStatusCode.OK) LoggerQM.Warning($"[{path} Error] {status} {text}");
            finished.Enqueue(() => callback(status, text, header));
        }
        catch (OperationCanceledException)
        {
            finished.Enqueue(() => callback(408, "timeout", []));
        }
        catch (Exception e)
        {
            LoggerQM.Warning($"[{path} Error] Connection Error: {e.Message}");
            finished.Enqueue(() => callback(408, "unknown error", header));
        }
    }

    // The player's own machine is never behind a proxy, but a proxy setting may say so.
    private sealed class RemoteOnlyProxy : IWebProxy
    {
        public ICredentials? Credentials { get; set; }

        public Uri? GetProxy(Uri destination) => HttpClient.DefaultProxy.GetProxy(destination);

        public bool IsBypassed(Uri host) => host.IsLoopback || HttpClient.DefaultProxy.IsBypassed(host);
    }
}
