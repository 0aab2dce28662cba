using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>A texture's copy in the graphics card. Row 0 is the top one, for pictures and for what cameras draw.</summary>
internal sealed unsafe class GpuTexture : GpuThing
{
    private const PixelFormat Format = PixelFormat.UncompressedR8G8B8A8;
    private readonly int width, height;
    private readonly bool hasMipmaps;
    private DrawTarget? target;

    private GpuTexture(Texture texture)
    {
        (width, height, hasMipmaps) = (texture.Width, texture.Height, texture.HasMipmaps);
        fixed (byte* pixels = texture.Picture?.Pixels) Id = Rlgl.LoadTexture(pixels, width, height, Format, 1);
        int wrap = texture.Repeats ? Rlgl.TEXTURE_WRAP_REPEAT : Rlgl.TEXTURE_WRAP_CLAMP;
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_WRAP_S, wrap);
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_WRAP_T, wrap);
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_MIN_FILTER, hasMipmaps ? Rlgl.TEXTURE_FILTER_MIP_LINEAR : Rlgl.TEXTURE_FILTER_LINEAR);
        MakeMipmaps();
    }

    public uint Id { get; }

    /// <summary>The copy as it should be now; null for a texture without pixels.</summary>
    public static GpuTexture? Of(Texture texture)
    {
        if (texture.IsReleased || texture.Width <= 0 || texture.Height <= 0) return null;
        GpuTexture? known = texture.Handle as GpuTexture;
        if (known is not null && (known.width != texture.Width || known.height != texture.Height))
        {
            known.Dispose();
            known = null;
        }

        if (known is null) texture.Handle = known = new(texture);
        else if (texture.ChangedRows.End > 0) known.Update(texture);
        else return known;
        texture.ChangedRows = default;
        return known;
    }

    /// <summary>What cameras need to draw into this texture.</summary>
    public DrawTarget TargetOf(RenderTexture texture) => target ??= new(this, width, height, texture.Samples);

    protected override void Free()
    {
        target?.Dispose();
        Rlgl.UnloadTexture(Id);
    }

    private void Update(Texture texture)
    {
        if (texture.Picture is not { } picture) return;
        (int first, int end) = (Math.Max(0, texture.ChangedRows.First), Math.Min(height, texture.ChangedRows.End));
        if (first >= end) return;
        fixed (byte* pixels = &picture.Pixels[first * width * 4]) Rlgl.UpdateTexture(Id, 0, first, width, end - first, Format, pixels);
        MakeMipmaps();
    }

    private void MakeMipmaps()
    {
        int levels;
        if (hasMipmaps) Rlgl.GenTextureMipmaps(Id, width, height, Format, &levels);
    }
}
