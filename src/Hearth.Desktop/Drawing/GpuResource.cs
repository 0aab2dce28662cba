using System.Collections.Concurrent;

namespace Hearth.Desktop;

/// <summary>Frees what it has in the graphics card's memory when it is told to, or when nobody holds it any more.</summary>
internal abstract class GpuResource : IDisposable
{
    private static readonly ConcurrentQueue<GpuResource> Lost = new();
    private bool isGone;

    protected GpuResource() => Novelties.Add();

    ~GpuResource()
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
        while (Lost.TryDequeue(out GpuResource? resource)) resource.Dispose();
    }

    protected abstract void Free();
}
