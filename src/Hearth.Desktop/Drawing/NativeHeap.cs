namespace Hearth.Desktop;

/// <summary>The memory of the C library, from which the software renderer takes its own. Steered on Linux only.</summary>
internal static unsafe class NativeHeap
{
    private const int TrimThreshold = -1, MapThreshold = -3, Megabyte = 1 << 20;

    /// <summary>
    /// The renderer takes and frees some megabytes for each picture. The library would hand them back to the system every time, and getting
    /// them again costs more than the drawing.
    /// </summary>
    public static void KeepFreedMemory()
    {
        delegate* unmanaged<int, int, int> set = (delegate* unmanaged<int, int, int>)Find("mallopt");
        if (set == null) return;
        set(TrimThreshold, 40 * Megabyte);
        set(MapThreshold, Megabyte);
    }

    public static void HandBackFreedMemory()
    {
        delegate* unmanaged<nint, int> trim = (delegate* unmanaged<nint, int>)Find("malloc_trim");
        if (trim != null) trim(0);
    }

    private static nint Find(string name) =>
        NativeLibrary.TryLoad("libc.so.6", out nint library) && NativeLibrary.TryGetExport(library, name, out nint found) ? found : 0;
}
