namespace Quillmoor.Art;

/// <summary>Repeatable chance: the same seed rolls the same picture. Add new rolls at the end, or everything changes its look.</summary>
public struct Dice(uint seed)
{
    private uint state = Palette.Scramble(seed + 0x9E3779B9);

    public Dice(ReadOnlySpan<char> name) : this(Palette.Hash(name)) { }

    public uint Next() => state = Palette.Scramble(state + 0x6D2B79F5);

    /// <summary>From 0 up to, but not including, 1.</summary>
    public float Roll() => (Next() & 0xFFFFFF) / (float)0x1000000;

    public float Roll(float low, float high) => low + (high - low) * Roll();

    public int Below(int end) => (int)(Next() % (uint)end);

    public bool OneIn(int times) => Below(times) == 0;

    public T Pick<T>(ReadOnlySpan<T> from) => from[Below(from.Length)];

    public T Pick<T>(T[] from) => from[Below(from.Length)];
}
