namespace Hearth;

/// <summary>The white pictures of the effect texture, four in a row.</summary>
public static class EffectCells
{
    public const int Soft = 0, Spark = 1, Smoke = 2, Ring = 3, Flame = 4, Star = 5, Slash = 6, Circle = 7;
    public const int Heart = 8, Beam = 9, Sleep = 10, Leaf = 11, Plus = 12, Swirl = 13, Burst = 14, Dot = 15;
}
