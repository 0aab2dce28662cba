/*
 * Turns memory samples into five lines of text. The starting sample is read on construction, and
 * each call of ResetHeroCount reads a new one and compares it with that and with the one before.
 */
namespace Quillmoor;

/// <summary>The figures of the memory test: now, since the last sample, and since the start.</summary>
public sealed class MemoryTestTextControl
{
    private readonly MemoryCounters init = MemoryCounters.Read();
    /// <summary>
    /// All zero until the first call, so the first "Change" line repeats the full figures.
    /// </summary>
    private MemoryCounters memory;

    public string Text { get; private set; } = "";

    public void ResetHeroCount(int heroCount)
    {
        MemoryCounters last = memory;
        memory = MemoryCounters.Read();
        Text = string.Join('\n',
            string.Create(CultureInfo.InvariantCulture, $"HeroCount : {heroCount}"),
            Line("Mem     ", memory),
            Line("Change  ", memory - last),
            Line("Mem Init", init),
            Line("Mem Inc ", memory - init));
    }

    /// <summary>
    /// The format pads to two whole digits and groups thousands: 5.5 gives 05.50, and 1234.5 gives
    /// 1,234.50.
    /// </summary>
    private static string Line(string name, in MemoryCounters megabytes) => string.Create(CultureInfo.InvariantCulture,
        $"{name}: [A({megabytes.Allocated:0,0.00}) | R({megabytes.Reserved:0,0.00}) | U({megabytes.Unused:0,0.00})]");
}
