namespace Hearth;

/// <summary>A rectangle of a texture, in pixels from the upper left corner.</summary>
public sealed record Region(Texture Page, int X, int Y, int Width, int Height)
{
    /// <summary>Among letters: not white, but with colours of its own that the text's colour must not change.</summary>
    public bool IsColored { get; init; }

    public float Left => (float)X / Page.Width;

    public float Top => (float)Y / Page.Height;

    public float Right => (float)(X + Width) / Page.Width;

    public float Bottom => (float)(Y + Height) / Page.Height;

    /// <summary>Its own pixels, for as long as no host has copied them.</summary>
    public Picture Cut()
    {
        (Picture from, int left, int top) = Page.Patches.Single(patch =>
            patch.X <= X && patch.Y <= Y && patch.X + patch.Picture.Width >= X + Width && patch.Y + patch.Picture.Height >= Y + Height);
        Picture cut = new(Width, Height);
        for (int row = 0; row < Height; row++)
            from.Pixels.AsSpan(((Y - top + row) * from.Width + X - left) * 4, Width * 4).CopyTo(cut.Pixels.AsSpan(row * Width * 4));
        return cut;
    }
}

/// <summary>How much of a sprite's edges keeps its size when it is stretched, in pixels.</summary>
public readonly record struct Cuts(int Left, int Top, int Right, int Bottom)
{
    public static implicit operator Cuts(int all) => new(all, all, all, all);
}

/// <summary>A named picture of an atlas. <paramref name="Scale"/> is pixels a unit of the interface.</summary>
public sealed record SpritePicture(Region Region, Cuts Cuts, float Scale = 1)
{
    /// <summary>Nobody sees that a picture is shown a tenth larger.</summary>
    private const float Blurred = 1.1f;

    public float Width => Region.Width / Scale;

    public float Height => Region.Height / Scale;

    /// <summary>The same in twice the pixels, painted when somebody first shows it that much larger than it was made.</summary>
    public Lazy<SpritePicture>? Finer { get; init; }

    /// <summary>How far down from its upper edge the first thing can be seen, where somebody needs to know.</summary>
    public float Headroom { get; init; }

    /// <summary>What stays sharp when it is shown so many times as large.</summary>
    public SpritePicture Enlarged(float times) => times > Blurred && Finer is { } finer ? finer.Value.Enlarged(times / 2) : this;
}
