namespace Hearth;

/// <summary>A picture that can be drawn. The host brings it to the graphics card when it is first drawn or has changed.</summary>
public class Texture
{
    public Texture(int width, int height) => (Width, Height) = (width, height);

    public Texture(Picture picture) : this(picture.Width, picture.Height) => Picture = picture;

    public string Name { get; set; } = "";

    public int Width { get; protected set; }

    public int Height { get; protected set; }

    public Picture? Picture { get; private set; }

    public bool Repeats { get; set; }

    /// <summary>Smaller copies for drawing from afar.</summary>
    public bool HasMipmaps { get; set; }

    /// <summary>For a texture that fills up from the top: the rows below are never drawn, so a new page need not be copied whole.</summary>
    public int UsedRows { get; set; } = int.MaxValue;

    /// <summary>Counts up when pixels have changed.</summary>
    public int Version { get; private set; }

    /// <summary>A released texture draws nothing.</summary>
    public bool IsReleased { get; private set; }

    /// <summary>What the host keeps for it.</summary>
    public object? Handle { get; set; }

    /// <summary>Rows changed since the host last looked; it sets this back.</summary>
    public (int First, int End) ChangedRows { get; set; }

    public void Changed(int firstRow, int rows)
    {
        ChangedRows = ChangedRows.End == 0 ? (firstRow, firstRow + rows)
            : (Math.Min(ChangedRows.First, firstRow), Math.Max(ChangedRows.End, firstRow + rows));
        Version++;
    }

    public void Change(Picture picture)
    {
        (Picture, Width, Height) = (picture, picture.Width, picture.Height);
        Changed(0, Height);
    }

    public void Release()
    {
        if (IsReleased) return;
        IsReleased = true;
        Picture = null;
        Host.Current.Graphics.Release(this);
    }
}

/// <summary>A texture that cameras draw into; it keeps the last picture while they rest.</summary>
public sealed class RenderTexture(int width, int height) : Texture(width, height)
{
    /// <summary>Samples a pixel: 1, 2, 4 or 8.</summary>
    public int Samples { get; init; } = 1;
}
