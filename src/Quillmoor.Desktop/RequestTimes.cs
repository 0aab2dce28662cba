using System.Collections.Concurrent;
using System.Globalization;

namespace Quillmoor.Desktop;

/// <summary>How long the server inside the program has taken for each request.</summary>
internal sealed class RequestTimes
{
    private readonly ConcurrentQueue<double> milliseconds = new();

    public void Add(TimeSpan time) => milliseconds.Enqueue(time.TotalMilliseconds);

    /// <summary>Like the notes of a script.</summary>
    public override string ToString()
    {
        double[] sorted = [.. milliseconds.Order()];
        return string.Create(CultureInfo.InvariantCulture, $"requests={sorted.Length} median-ms={Percentile(50):0.00} p99-ms={Percentile(99):0.00}");
        double Percentile(int percent) => sorted.ElementAtOrDefault(sorted.Length * percent / 100);
    }
}
