using System.Collections.Concurrent;

namespace Quillmoor;

/// <summary>What other threads leave for the main thread, one action a frame.</summary>
public static class DoOnMainThread
{
    private static readonly ConcurrentQueue<Action> Waiting = new();

    public static void Add(Action action) => Waiting.Enqueue(action);

    /// <summary>What was left for one game must not run in the next.</summary>
    public static void Clear() => Waiting.Clear();

    public static void UpdateMainThread()
    {
        if (Waiting.TryDequeue(out Action? action)) action();
    }
}
