using System.Numerics;

namespace Hearth;

/// <summary>The white pictures of the effect texture, four in a row.</summary>
public static class EffectCells
{
    private const float Side = .25f, Inset = .004f;

    public const int Soft = 0, Spark = 1, Smoke = 2, Ring = 3, Flame = 4, Star = 5, Slash = 6, Circle = 7;
    public const int Heart = 8, Beam = 9, Sleep = 10, Leaf = 11, Plus = 12, Swirl = 13, Burst = 14, Dot = 15;

    /// <summary>The upper left and the lower right corner of a picture in the texture.</summary>
    public static (Vector2 From, Vector2 To) Place(int cell)
    {
        Vector2 from = new(cell % 4 * Side + Inset, cell / 4 * Side + Inset);
        return (from, from + new Vector2(Side - Inset * 2));
    }
}
