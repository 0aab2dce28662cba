namespace Hearth.Desktop;

/// <summary>The usual scheduler, which also knows whether it has work left.</summary>
internal sealed class CountingScheduler : TaskScheduler
{
    private int underWay;

    public bool IsIdle => Volatile.Read(ref underWay) == 0;

    protected override void QueueTask(Task task)
    {
        Interlocked.Increment(ref underWay);
        ThreadPool.UnsafeQueueUserWorkItem(Execute, task, preferLocal: false);
    }

    // Somebody needs the result now. Its place in the queue stays, and is counted until it comes up.
    protected override bool TryExecuteTaskInline(Task task, bool taskWasPreviouslyQueued) => TryExecuteTask(task);

    protected override IEnumerable<Task> GetScheduledTasks() => [];

    private void Execute(Task task)
    {
        TryExecuteTask(task);

        // An exchange with a server has only begun when its task returns.
        if (task is Task<Task> { IsCompletedSuccessfully: true, Result: var exchange })
            exchange.ContinueWith(_ => Interlocked.Decrement(ref underWay), default, TaskContinuationOptions.ExecuteSynchronously, Default);
        else
            Interlocked.Decrement(ref underWay);
    }
}
