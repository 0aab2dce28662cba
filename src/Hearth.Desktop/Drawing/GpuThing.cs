using System.Collections.Concurrent;

namespace Hearth.Desktop;

/// <summary>Something in the graphics card's memory. It goes when it is told to, or when nobody holds it any more.</summary>
internal abstract class GpuThing : IDisposable
{
    private static readonly ConcurrentQueue<GpuThing> Lost = new();
    private bool isGone;

    ~GpuThing()
    {
        if (!isGone) Lost.Enqueue(this);
    }

    public void Dispose()
    {
        if (isGone) return;
        isGone = true;
        Free();
        GC.SuppressFinalize(this);
    }

    /// <summary>Frees what the garbage collector has found; on the main thread, where the graphics card listens.</summary>
    public static void FreeLost()
    {
        while (Lost.TryDequeue(out GpuThing? thing)) thing.Dispose();
    }

    protected abstract void Free();
}
