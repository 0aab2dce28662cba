using System.Net;
using System.Net.Http.Headers;

namespace Orvane.Client.Network.RawClients;

/// <summary>How a download ended.</summary>
public enum DownloadState
{
    Running,
    Finished,
    Error,
    TimedOut,
}

/// <summary>A file on its way from a server. Its owner looks now and then how far it is.</summary>
public sealed class FileDownload : IDisposable
{
    private readonly CancellationTokenSource stop;
    private long downloaded;
    private volatile DownloadState state;

    /// <param name="lastByte">Only the bytes up to this one are wanted.</param>
    public FileDownload(string address, TimeSpan timeOut, TaskScheduler scheduler, int? lastByte = null)
    {
        stop = new(timeOut);
        HttpRequestMessage request = new(HttpMethod.Get, address);
        request.Headers.CacheControl = new() { NoCache = true };
        request.Headers.TryAddWithoutValidation("Accept-Encoding", "identity");
        if (lastByte is not null) request.Headers.Range = new RangeHeaderValue(0, lastByte);
        WebClient.Start(() => Load(request), scheduler);
    }

    public DownloadState State => state;

    public long Downloaded => Interlocked.Read(ref downloaded);

    /// <summary>The file; empty until the download has finished.</summary>
    public byte[] Data { get; private set; } = [];

    /// <summary>What the server answered, if it did.</summary>
    public HttpStatusCode? Status { get; private set; }

    public Exception? Problem { get; private set; }

    /// <summary>What a player is told about the end: the server's answer, or how the connection ended.</summary>
    public string Outcome => State != DownloadState.TimedOut && Status is { } answer
        ? ((int)answer).ToString(System.Globalization.CultureInfo.InvariantCulture)
        : State.ToString();

    /// <summary>It ends at once as one whose time is over, also while the connection still lets go.</summary>
    public void Stop()
    {
        stop.Cancel();
        if (state == DownloadState.Running) state = DownloadState.TimedOut;
    }

    public void Dispose() => stop.Cancel();

    private async Task Load(HttpRequestMessage request)
    {
        DownloadState end = DownloadState.Error;
        try
        {
            using HttpResponseMessage reply = await WebClient.Http.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, stop.Token);
            Status = reply.StatusCode;
            if (reply.StatusCode is not (HttpStatusCode.OK or HttpStatusCode.PartialContent)) return;
            using Stream from = await reply.Content.ReadAsStreamAsync(stop.Token);
            using MemoryStream all = new();
            byte[] part = new byte[1 << 16];
            for (int count; (count = await from.ReadAsync(part, stop.Token)) > 0;)
            {
                all.Write(part, 0, count);
                Interlocked.Add(ref downloaded, count);
            }

            Data = all.ToArray();
            end = DownloadState.Finished;
        }
        catch (OperationCanceledException problem)
        {
            Problem = problem;
            end = DownloadState.TimedOut;
        }
        catch (Exception problem) when (problem is HttpRequestException or IOException)
        {
            Problem = problem;
        }
        finally
        {
            request.Dispose();
            state = end;
        }
    }
}
