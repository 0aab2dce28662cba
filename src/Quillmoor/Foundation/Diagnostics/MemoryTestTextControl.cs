using System.Globalization;

namespace Quillmoor;

/// <summary>The figures of the memory test: now, since the last sample, and since the start.</summary>
public sealed class MemoryTestTextControl
{
    private readonly MemoryCounters init = MemoryCounters.Read();
    private MemoryCounters memory;

    public string Text { get; private set; } = "";

    public void ResetHeroCount(int heroCount)
    {
        MemoryCounters last = memory;
        memory = MemoryCounters.Read();
        Text = string.Join('\n',
            string.Create(CultureInfo.InvariantCulture, $"HeroCount : {heroCount}"),
            Line("Mem     ", memory, default),
            Line("Change  ", memory, last),
            Line("Mem Init", init, default),
            Line("Mem Inc ", memory, init));
    }

    private static string Line(string name, in MemoryCounters now, in MemoryCounters before) => string.Create(CultureInfo.InvariantCulture,
        $"{name}: [A({now.Allocated - before.Allocated:0,0.00}) | R({now.Reserved - before.Reserved:0,0.00}) | U({now.Unused - before.Unused:0,0.00})]");
}
