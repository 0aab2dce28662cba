namespace Quillmoor.Art.Portraits;

/// <summary>
/// Buffers of millions of samples. Each portrait of a scene takes over those of the last one; once nobody speaks any more, they are the collector's.
/// </summary>
internal static class Buffers<T> where T : unmanaged
{
    private static readonly List<WeakReference<T[]>> Free = [];

    /// <summary>Of at least this length, and full of old values.</summary>
    public static T[] Rent(int length)
    {
        lock (Free)
        {
            Free.RemoveAll(kept => !kept.TryGetTarget(out _));
            WeakReference<T[]>? nearest = Free.Where(kept => LengthOf(kept) >= length).MinBy(LengthOf);
            // the largest one makes way for a larger one
            WeakReference<T[]>? leaving = nearest ?? Free.MaxBy(LengthOf);
            if (leaving is not null) Free.Remove(leaving);
            return nearest is not null && nearest.TryGetTarget(out T[]? buffer) ? buffer : GC.AllocateUninitializedArray<T>(length);
        }

        static int LengthOf(WeakReference<T[]> kept) => kept.TryGetTarget(out T[]? buffer) ? buffer.Length : 0;
    }

    public static void Return(T[] buffer)
    {
        lock (Free) Free.Add(new(buffer));
    }
}
