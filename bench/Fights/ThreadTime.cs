using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Quillmoor.Bench;

/// <summary>The processor time of the calling thread, which other programs on the machine don't add to. Off Linux it is the wall clock.</summary>
internal static partial class ThreadTime
{
    private const int ThreadClock = 3;

    public static double Seconds => OperatingSystem.IsLinux() && ReadClock(ThreadClock, out Time time) == 0
        ? time.Seconds + time.Nanoseconds * 1e-9
        : (double)Stopwatch.GetTimestamp() / Stopwatch.Frequency;

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static partial int ReadClock(int clock, out Time time);

    private readonly record struct Time(long Seconds, long Nanoseconds);
}
