namespace Hearth;

/// <summary>A rectangle by its middle, y up.</summary>
public readonly record struct Area(float X, float Y, float Width, float Height)
{
    public float Left => X - Width / 2;

    public float Right => X + Width / 2;

    public float Top => Y + Height / 2;

    public float Bottom => Y - Height / 2;

    public Vector2 Middle => new(X, Y);

    public Vector2 Size => new(Width, Height);

    public static Area Between(Vector2 low, Vector2 high) => new((low.X + high.X) / 2, (low.Y + high.Y) / 2, high.X - low.X, high.Y - low.Y);

    public bool Contains(Vector2 point) => point.X >= Left && point.X <= Right && point.Y >= Bottom && point.Y <= Top;

    public bool Contains(Area other) => other.Left >= Left && other.Right <= Right && other.Bottom >= Bottom && other.Top <= Top;

    /// <summary>How much of another rectangle lies in this one.</summary>
    public float Shared(Area other)
    {
        Area common = SharedWith(other);
        return MathF.Max(0, common.Width) * MathF.Max(0, common.Height);
    }

    /// <summary>What lies in both; its size is negative where they are apart.</summary>
    public Area SharedWith(Area other) =>
        Between(new(MathF.Max(Left, other.Left), MathF.Max(Bottom, other.Bottom)), new(MathF.Min(Right, other.Right), MathF.Min(Top, other.Top)));

    /// <summary>The smallest that holds both.</summary>
    public Area Around(Area other) =>
        Between(new(MathF.Min(Left, other.Left), MathF.Min(Bottom, other.Bottom)), new(MathF.Max(Right, other.Right), MathF.Max(Top, other.Top)));

    public Area Moved(Vector2 by) => this with { X = X + by.X, Y = Y + by.Y };
}
