using System.Runtime.InteropServices;

namespace Quillmoor.Art.Meshes;

/// <summary>
/// Millions of values, all 0 at first, for as long as a shape or a portrait takes. They are none of the collector's: it would leave them lying until
/// the old heap has grown.
/// </summary>
internal sealed unsafe class Scratch<T>(int length) : IDisposable where T : unmanaged
{
    private T* first = (T*)NativeMemory.AllocZeroed((nuint)length, (nuint)sizeof(T));

    /// <summary>For those whose owner has failed before it was made.</summary>
    ~Scratch() => Free();

    public Span<T> All => new(first, first == null ? 0 : length);

    public int Length => length;

    public nint Address => (nint)first;

    public ref T this[int at] => ref All[at];

    public void Dispose()
    {
        Free();
        GC.SuppressFinalize(this);
    }

    private void Free()
    {
        NativeMemory.Free(first);
        first = null;
    }
}
