/*
 * Passes requests on to a real WebClient and can hide the answers from the caller. Receive drives
 * that client by calling Update until the awaited callback has run.
 */
using Orvane.Client.Network.RawClients;
using Orvane.Network.API.Definitions.Network;

namespace Quillmoor.Server.Tests;

/// <summary>A proxy between client and server that can swallow an answer and say 502 in its place.</summary>
internal sealed class LossyChannel : IWebClient, IDisposable
{
    private readonly WebClient channel = new();

    public int AnswersToSwallow { get; set; }

    public void Request(string path, string content, Dictionary<string, string> header, WebCallback callback) =>
        channel.Request(path, content, header, (status, reply, replyHeader) =>
        {
            if (AnswersToSwallow == 0) callback(status, reply, replyHeader);
            else
            {
                // The server has already done the work by now and only its answer is lost. With a
                // count of 1 the first request gets 502 and a repeated one gets through.
                AnswersToSwallow--;
                callback(502, "", []);
            }
        });

    /// <summary>
    /// Runs the action at once, so pauses cost a test no time.
    /// </summary>
    public void Wait(TimeSpan time, Action action) => action();

    /// <summary>Turns the channel until the awaited reply has come.</summary>
    public async Task<T> Receive<T>(Action<CallbackDelegate<T>> ask)
    {
        TaskCompletionSource<T> reply = new();
        ask(reply.SetResult);
        // At least a millisecond a turn, so it gives up after two minutes at the earliest.
        for (int i = 0; i < 120_000 && !reply.Task.IsCompleted; i++)
        {
            channel.Update();
            await Task.Delay(1);
        }
        return reply.Task.IsCompleted ? await reply.Task : throw new TimeoutException();
    }

    public void Dispose() => channel.Dispose();
}
