namespace Quillmoor.Tests.Road;

public sealed class DiaryEntry
{
    public required int Quest { get; init; }

    /// <summary>On which it was done; the first is 1.</summary>
    public int Day { get; internal set; }

    /// <summary>All that had been played when it was done.</summary>
    public double Minute { get; internal set; }

    public int Fights { get; internal set; }

    public int Defeats { get; internal set; }

    /// <summary>Fights that were needed to grow stronger or to find something.</summary>
    public int Replays { get; internal set; }

    public TimeSpan LongestWait { get; internal set; }
}
