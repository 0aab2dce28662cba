using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>A texture's copy in the graphics card. Row 0 is the top one, for pictures and for what cameras draw.</summary>
internal sealed unsafe class GpuTexture : GpuResource
{
    private const PixelFormat Format = PixelFormat.UncompressedR8G8B8A8;

    private static readonly Texture White = new(new Picture(1, 1, [255, 255, 255, 255]));
    private static long lastStamp;

    private readonly int width, height;
    private readonly bool hasMipmaps;
    private DrawTarget? target;
    private int filter;
    private bool areMipmapsMade;

    private GpuTexture(Texture texture)
    {
        (width, height, hasMipmaps) = (texture.Width, texture.Height, texture.HasMipmaps);
        Id = Gl.MakeTexture(width, height);
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_WRAP_S, texture.Repeats ? Rlgl.TEXTURE_WRAP_REPEAT : Rlgl.TEXTURE_WRAP_CLAMP);
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_WRAP_T, Rlgl.TEXTURE_WRAP_CLAMP);
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Copy(texture.Patches);
    }

    public uint Id { get; }

    /// <summary>No other texture has this number, and this one no longer once its pixels have changed.</summary>
    public long Stamp { get; private set; }

    /// <summary>The copy as it should be now; none stands for white. Null for a texture without pixels: nothing is to be drawn.</summary>
    public static GpuTexture? Of(Texture? texture)
    {
        texture ??= White;
        if (texture.IsReleased || texture.Width <= 0 || texture.Height <= 0) return null;
        if (texture.Handle is not GpuTexture known) texture.Handle = known = new(texture);
        else if (texture.Patches.Count > 0) known.Copy(texture.Patches);
        return known;
    }

    /// <summary>What cameras need to draw into this texture.</summary>
    public DrawTarget TargetOf(RenderTexture texture, bool hasDepth = true) => target ??= new(this, width, height, texture.Samples, hasDepth);

    public void MarkChanged() => Stamp = ++lastStamp;

    /// <summary>Draws with it from now on. Smaller copies double the cost on the processor, and blending two of them doubles it again.</summary>
    public void Use(bool mayShrink)
    {
        int wanted = !mayShrink || !hasMipmaps ? Rlgl.TEXTURE_FILTER_LINEAR
            : Gl.IsSoftware ? Rlgl.TEXTURE_FILTER_LINEAR_MIP_NEAREST : Rlgl.TEXTURE_FILTER_MIP_LINEAR;
        Rlgl.ActiveTextureSlot(0);
        if (wanted != filter) Rlgl.TextureParameters(Id, Rlgl.TEXTURE_MIN_FILTER, wanted);
        filter = wanted;
        Rlgl.EnableTexture(Id);
        if (!mayShrink || !hasMipmaps || areMipmapsMade) return;
        int levels;
        Rlgl.GenTextureMipmaps(Id, width, height, Format, &levels);
        areMipmapsMade = true;
        Rlgl.EnableTexture(Id);
    }

    protected override void Free()
    {
        target?.Dispose();
        Rlgl.UnloadTexture(Id);
    }

    private void Copy(List<Patch> patches)
    {
        foreach ((Picture picture, int x, int y) in patches)
            fixed (byte* pixels = picture.Pixels) Rlgl.UpdateTexture(Id, x, y, picture.Width, picture.Height, Format, pixels);
        patches.Clear();
        areMipmapsMade = false;
        MarkChanged();
    }
}
