namespace Hearth;

/// <summary>A picture that can be drawn. The host brings it to the graphics card when it is first drawn or has changed.</summary>
public class Texture
{
    private int holders;
    private bool isUnwanted;

    public Texture(int width, int height) => (Width, Height) = (width, height);

    public Texture(Picture picture) : this(picture.Width, picture.Height) => Patches.Add(new(picture, 0, 0));

    public string Name { get; set; } = "";

    public int Width { get; }

    public int Height { get; }

    /// <summary>Its pixels, for whoever wants to read a colour; most textures forget them once the host has a copy.</summary>
    public Picture? Picture { get; init; }

    /// <summary>Only sideways, or the foot of the picture would show as a line along its head.</summary>
    public bool Repeats { get; set; }

    /// <summary>Smaller copies for drawing from afar.</summary>
    public bool HasMipmaps { get; set; }

    /// <summary>A released texture draws nothing.</summary>
    public bool IsReleased { get; private set; }

    /// <summary>The frame in which it was last drawn or wanted, for whoever keeps many and lets the one go that nobody misses.</summary>
    public long LastUse { get; private set; } = GameTime.Frame;

    /// <summary>What the host keeps for it.</summary>
    public object? Handle { get; set; }

    /// <summary>What the host hasn't copied yet; it empties the list.</summary>
    public List<Patch> Patches { get; } = [];

    public void Use() => LastUse = GameTime.Frame;

    public void Release()
    {
        if (IsReleased) return;
        isUnwanted = true;
        if (holders > 0) return;
        IsReleased = true;
        Patches.Clear();
        Host.Current.Graphics.Release(this);
    }

    /// <summary>Puts off a release until as many have let go.</summary>
    internal void Hold() => holders++;

    internal void LetGo()
    {
        if (--holders == 0 && isUnwanted) Release();
    }
}

/// <summary>A picture for a place on a texture.</summary>
public readonly record struct Patch(Picture Picture, int X, int Y);

/// <summary>A texture that cameras draw into; it keeps the last picture while they rest.</summary>
public sealed class RenderTexture(int width, int height) : Texture(width, height)
{
    /// <summary>Samples a pixel: 1, 2, 4 or 8.</summary>
    public int Samples { get; init; } = 1;
}
