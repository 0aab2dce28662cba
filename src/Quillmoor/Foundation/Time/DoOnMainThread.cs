using System.Collections.Concurrent;

namespace Quillmoor;

/// <summary>What other threads leave for the main thread, one action a frame.</summary>
public static class DoOnMainThread
{
    private static readonly ConcurrentQueue<Action> Waiting = new();

    public static void Add(Action action) => Waiting.Enqueue(action);

    public static void UpdateMainThread()
    {
        if (Waiting.TryDequeue(out Action? action)) action();
    }
}
