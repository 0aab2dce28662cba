using System.Runtime;

namespace Hearth;

/// <summary>
/// Tells the frames in which the main thread makes, draws or compiles something new. Only these can be long by the game's doing: on a shared
/// machine, any other may be one in which the processor was taken away.
/// </summary>
public static class Novelties
{
    private static long made;

    /// <summary>Only ever grows. To be asked on the main thread.</summary>
    public static long Count => made + JitInfo.GetCompiledMethodCount(currentThread: true);

    public static void Add() => made++;
}
