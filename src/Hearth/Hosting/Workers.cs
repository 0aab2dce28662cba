namespace Hearth;

/// <summary>Work beside the frames. It goes through the host, so that a host without a window can finish it between two of them.</summary>
public static class Workers
{
    internal const TaskCreationOptions Options = TaskCreationOptions.DenyChildAttach | TaskCreationOptions.HideScheduler;

    public static TaskScheduler Scheduler => Host.Current.Scheduler;

    public static Task Run(Action work) => Task.Factory.StartNew(work, CancellationToken.None, Options, Scheduler);

    public static Task<T> Run<T>(Func<T> work) => Task.Factory.StartNew(work, CancellationToken.None, Options, Scheduler);
}
