/*
 * Plays a web server on the local machine for the tests of WebClient. Serve takes one connection
 * at a time, Hear reads the request, and the function from the test decides on the raw reply,
 * which Reply can build. A null answer holds the connection open, and with it the whole server,
 * until Dispose.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Orvane.Client.Network.Tests.Requests;

/// <summary>Answers each request with the very text that the test gives and hangs up, or keeps silent when given none.</summary>
internal sealed class TinyServer : IDisposable
{
    public record Heard(string Line, Dictionary<string, string> Header, string Body);

    /// <summary>
    /// Port 0 lets the system choose a free one.
    /// </summary>
    private readonly TcpListener listener = new(IPAddress.Loopback, 0);
    private readonly CancellationTokenSource ended = new();

    public TinyServer(Func<Heard, string?> answer)
    {
        // Must come before Address is set, since the chosen port is known once the listener has
        // started.
        listener.Start();
        Address = $"http://{listener.LocalEndpoint}";
        Task.Run(() => Serve(answer));
    }

    public string Address { get; }

    /// <summary>
    /// The length counts bytes, not characters, as the body may hold letters of more than one byte.
    /// An extra header must bring its own line break.
    /// </summary>
    public static string Reply(int status, string body, string header = "") =>
        $"HTTP/1.1 {status} Said\r\nConnection: close\r\n{header}Content-Length: {Encoding.UTF8.GetByteCount(body)}\r\n\r\n{body}";

    public void Dispose()
    {
        // Ends both the wait for a connection and the silence after a null answer.
        ended.Cancel();
        listener.Dispose();
    }

    private async Task Serve(Func<Heard, string?> answer)
    {
        while (true)
        {
            using TcpClient peer = await listener.AcceptTcpClientAsync(ended.Token);
            if (answer(await Hear(peer.GetStream())) is { } text) await peer.GetStream().WriteAsync(Encoding.UTF8.GetBytes(text));
            else await Task.Delay(Timeout.Infinite, ended.Token);
        }
    }

    // Latin-1 keeps one character to a byte, which is what the length of the content counts.
    private static async Task<Heard> Hear(Stream stream)
    {
        StreamReader reader = new(stream, Encoding.Latin1);
        string first = await reader.ReadLineAsync() ?? "";
        Dictionary<string, string> header = new(StringComparer.OrdinalIgnoreCase);
        while ((await reader.ReadLineAsync())?.Split(": ", 2) is [string name, string value]) header[name] = value;
        // The length header is required; without it the lookup throws and serving ends.
        char[] body = new char[int.Parse(header["Content-Length"])];
        await reader.ReadBlockAsync(body);
        // Turns the characters back into the bytes that came, then reads those as UTF-8.
        return new(first, header, Encoding.UTF8.GetString(Encoding.Latin1.GetBytes(body)));
    }
}
