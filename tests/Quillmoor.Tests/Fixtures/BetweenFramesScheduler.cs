using System.Collections.Concurrent;

namespace Quillmoor.Tests;

/// <summary>
/// Keeps loads and requests back until the frame has ended, and then finishes them. So each takes exactly one frame on any machine,
/// and frames in which nothing is pending cost no waiting.
/// </summary>
/// <param name="proxy">Knows which exchanges with the server can't end for now.</param>
internal sealed class BetweenFramesScheduler(ServerProxy proxy) : TaskScheduler
{
    private readonly ConcurrentQueue<Task> queued = new();
    private readonly List<Task> exchanges = [];

    public void Finish()
    {
        while (!queued.IsEmpty)
        {
            List<Task> batch = [];
            while (queued.TryDequeue(out Task? task)) batch.Add(task);
            Parallel.ForEach(batch, new() { TaskScheduler = Default }, task => TryExecuteTask(task));
            exchanges.AddRange(batch.OfType<Task<Task>>().Select(started => started.Result));
        }

        for (long end = Environment.TickCount64 + (long)PlayedGame.Patience.TotalMilliseconds; ; Task.WaitAny([.. exchanges], 1))
        {
            exchanges.RemoveAll(exchange => exchange.IsCompleted);
            if (exchanges.Count <= proxy.HeldCount) return;
            if (Environment.TickCount64 > end) throw new TimeoutException("The server does not answer.");
        }
    }

    protected override void QueueTask(Task task) => queued.Enqueue(task);

    // Somebody needs the result now.
    protected override bool TryExecuteTaskInline(Task task, bool taskWasPreviouslyQueued) => TryExecuteTask(task);

    protected override IEnumerable<Task> GetScheduledTasks() => queued;
}
