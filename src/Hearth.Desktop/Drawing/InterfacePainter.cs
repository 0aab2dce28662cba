using System.Numerics;
using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>Keeps the interface in a picture of its own, and draws again only the part of it that has changed.</summary>
internal sealed class InterfacePainter
{
    /// <summary>Square units from which on quads of one tint are worth a change of shader.</summary>
    private const float Large = 96 * 96;

    /// <summary>Texels a pixel from which on a texture's smaller copies are used.</summary>
    private const float Shrunk = 1.6f;

    public static readonly Color Background = Color.Of(0x1D2148);

    private static readonly Vector2 Reference = new(InterfaceRoot.ReferenceWidth, InterfaceRoot.ReferenceHeight);

    private readonly ShaderProgram anyTint = Program(Shaders.QuadFragment), oneTint = Program(Shaders.CopyFragment);
    private readonly ShaderProgram noTint = Program(Shaders.UntintedFragment);
    private readonly QuadStream<QuadCorner> stream = new(new(2, Rlgl.FLOAT, 0), new(2, Rlgl.FLOAT, 8), new(4, Rlgl.UNSIGNED_BYTE, 16));
    private readonly Changes changes = new();
    private RenderTexture picture = new(0, 0);

    /// <summary>Without depth, which would rule out the software renderer's fast way.</summary>
    private DrawTarget Target => GpuTexture.Of(picture)!.TargetOf(picture, hasDepth: false);

    /// <summary>False if the picture is as it was.</summary>
    public bool Draw(ReadOnlySpan<QuadCorner> corners, ReadOnlySpan<QuadBatch> batches, Letterbox window)
    {
        foreach (QuadBatch batch in batches) changes.Note(Of(batch, corners), GpuTexture.Of(batch.Texture)?.Stamp ?? 0);
        Area? changed = changes.Take();
        if (picture.Width != window.Width || picture.Height != window.Height)
        {
            picture.Release();
            (picture, changed) = (new(window.Width, window.Height), Area.Between(-Reference, Reference));
        }

        if (changed is not { } area || !KeepTo(area)) return false;
        Target.Begin();

        // Three screens wide and high: a rectangle that is cut at the edge would lose the software renderer's fast way.
        Rlgl.Viewport(-picture.Width, -picture.Height, picture.Width * 3, picture.Height * 3);
        Rlgl.EnableScissorTest();
        Gl.Clear(Background);
        stream.Fill(corners);
        foreach (QuadBatch batch in batches) Draw(batch, corners, window.Scale);
        Rlgl.DisableScissorTest();
        return true;
    }

    public void Show(Letterbox window)
    {
        if (picture.Width > 0) Target.CopyToWindow(window);
    }

    private static ShaderProgram Program(string fragment)
    {
        ShaderProgram program = new(Shaders.QuadVertex, fragment);
        program.Use();
        Gl.Set(program["toClip"], Matrix4x4.CreateScale(2 / Reference.X / 3, -2 / Reference.Y / 3, 1));
        return program;
    }

    private static ReadOnlySpan<QuadCorner> Of(QuadBatch batch, ReadOnlySpan<QuadCorner> corners) => corners.Slice(batch.First * 4, batch.Count * 4);

    /// <summary>How many quads from the first on have its tint, at least one, and the room that they take.</summary>
    private static (int Quads, float Room) Alike(ReadOnlySpan<QuadCorner> corners)
    {
        (uint tint, int at, float room) = (corners[0].Color, 0, 0);
        for (; at < corners.Length; at += 4)
        {
            ReadOnlySpan<QuadCorner> quad = corners.Slice(at, 4);
            if (quad[0].Color != tint || quad[1].Color != tint || quad[2].Color != tint || quad[3].Color != tint) break;
            room += Vector2.Distance(quad[0].At, quad[1].At) * Vector2.Distance(quad[1].At, quad[2].At);
        }

        return (Math.Max(1, at / 4), room);
    }

    private static bool IsShrunk(ReadOnlySpan<QuadCorner> corners, Texture texture, float scale)
    {
        for (int i = 0; i < corners.Length; i += 4)
        {
            Vector2 texels = (corners[i + 2].Texture - corners[i].Texture) * new Vector2(texture.Width, texture.Height);
            if (texels.Length() > Vector2.Distance(corners[i].At, corners[i + 2].At) * scale * Shrunk) return true;
        }

        return false;
    }

    /// <summary>False if nothing of the area lies on the screen.</summary>
    private bool KeepTo(Area area)
    {
        Vector2 size = new(picture.Width, picture.Height);
        Vector2 from = Vector2.Clamp(Pixel(area.Left, area.Top) - Vector2.One, default, size);
        Vector2 to = Vector2.Clamp(Pixel(area.Right, area.Bottom) + new Vector2(2), default, size);
        Rlgl.Scissor((int)from.X, (int)from.Y, (int)to.X - (int)from.X, (int)to.Y - (int)from.Y);
        return to.X > from.X && to.Y > from.Y;

        Vector2 Pixel(float x, float y) => (new Vector2(x, -y) / Reference + new Vector2(.5f)) * size;
    }

    /// <summary>On the software renderer a quad of one tint costs half of what any quad costs, and one without a tint a quarter.</summary>
    private void Draw(QuadBatch batch, ReadOnlySpan<QuadCorner> corners, float scale)
    {
        if (GpuTexture.Of(batch.Texture) is not { } texture) return;
        texture.Use(mayShrink: batch.Texture is { HasMipmaps: true } own && IsShrunk(Of(batch, corners), own, scale));
        int drawn = batch.First, end = batch.First + batch.Count;
        for (int at = drawn; Gl.IsSoftware && at < end;)
        {
            (int quads, float room) = Alike(corners[(at * 4)..(end * 4)]);
            if (room >= Large)
            {
                Draw(drawn, at, anyTint);
                Draw(at, drawn = at + quads, ShaderFor(corners[at * 4].Color));
            }

            at += quads;
        }

        Draw(drawn, end, anyTint);
    }

    private void Draw(int first, int end, ShaderProgram program)
    {
        if (first == end) return;
        program.Use();
        stream.Draw(first, end - first);
    }

    private ShaderProgram ShaderFor(uint tint)
    {
        if (tint == uint.MaxValue) return noTint;
        oneTint.Use();
        Gl.Set(oneTint["tint"], new Vector4((byte)tint, (byte)(tint >> 8), (byte)(tint >> 16), tint >> 24) / 255);
        return oneTint;
    }
}
