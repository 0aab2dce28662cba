/*
 * Times a stretch of code. The stopwatch starts as the object is constructed, and disposal,
 * usually by a using statement, stops it and adds the elapsed milliseconds to the accumulator
 * under the section's key.
 */
using System.Diagnostics;

namespace Kestrom.Engine.Profiling;

/// <summary>Measures from its creation to its disposal.</summary>
public sealed class ProfileSection(string key, ProfileAccumulator profileAccumulator) : IDisposable
{
    private readonly Stopwatch stopwatch = Stopwatch.StartNew();

    public ProfileSection(string key) : this(key, ProfileAccumulator.Default)
    {
    }

    public string Key { get; } = key;

    public ProfileAccumulator ProfileAccumulator { get; } = profileAccumulator;

    public float TotalMilliseconds => (float)stopwatch.Elapsed.TotalMilliseconds;

    public void Dispose()
    {
        // Stopped first, so that the reading passed on is final.
        stopwatch.Stop();
        ProfileAccumulator.Accumulate(Key, TotalMilliseconds);
    }
}
