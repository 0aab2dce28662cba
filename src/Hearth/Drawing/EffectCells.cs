namespace Hearth;

/// <summary>The white pictures of the effect texture. Those from <see cref="Note"/> to <see cref="Letter"/> have an ink line.</summary>
public static class EffectCells
{
    public const int Columns = 8, Rows = 5;

    public const int Soft = 0, Spark = 1, Smoke = 2, Ring = 3, Flame = 4, Star = 5, Slash = 6, Circle = 7;
    public const int Heart = 8, Beam = 9, Sleep = 10, Leaf = 11, Plus = 12, Swirl = 13, Burst = 14, Dot = 15;
    public const int Note = 16, Drop = 17, Coin = 18, Shard = 19, Up = 20, Rock = 21, Shield = 22, Medal = 23;
    public const int Hammer = 24, Flask = 25, Pot = 26, Skull = 27, Question = 28, Anger = 29, Arrow = 30, Lock = 31;
    public const int Letter = 32, Rays = 33;

    private const float Inset = .016f;

    /// <summary>The upper left and the lower right corner of a picture in the texture.</summary>
    public static (Vector2 From, Vector2 To) Place(int cell)
    {
        Vector2 corner = new(cell % Columns, cell / Columns), grid = new(Columns, Rows);
        return ((corner + new Vector2(Inset)) / grid, (corner + new Vector2(1 - Inset)) / grid);
    }
}
