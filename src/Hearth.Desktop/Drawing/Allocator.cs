using System.Runtime.InteropServices;

namespace Hearth.Desktop;

internal static unsafe class Allocator
{
    private const int TrimThreshold = -1, MapThreshold = -3, Megabyte = 1 << 20;

    /// <summary>
    /// The software renderer takes and frees some megabytes for each picture. The C library of Linux would hand them back to the system every
    /// time, and getting them again costs more than the drawing.
    /// </summary>
    public static void KeepFreedMemory()
    {
        if (!NativeLibrary.TryLoad("libc.so.6", out nint library) || !NativeLibrary.TryGetExport(library, "mallopt", out nint found)) return;
        delegate* unmanaged<int, int, int> set = (delegate* unmanaged<int, int, int>)found;
        set(TrimThreshold, 40 * Megabyte);
        set(MapThreshold, Megabyte);
    }
}
