using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>Draws quads of the interface into a picture of the whole screen, the top row first.</summary>
internal sealed class QuadPainter
{
    /// <summary>Square units from which on quads of one tint are worth a change of shader.</summary>
    private const float Large = 96 * 96;

    /// <summary>Texels a pixel from which on a texture's smaller copies are used.</summary>
    private const float Shrunk = 1.6f;

    public static readonly Vector2 Reference = new(InterfaceRoot.ReferenceWidth, InterfaceRoot.ReferenceHeight);

    private readonly ShaderProgram anyTint = Program(Shaders.QuadFragment), oneTint = Program(Shaders.CopyFragment);
    private readonly ShaderProgram noTint = Program(Shaders.UntintedFragment);
    private readonly QuadStream<QuadCorner> stream = new(new(2, Rlgl.FLOAT, 0), new(2, Rlgl.FLOAT, 8), new(4, Rlgl.UNSIGNED_BYTE, 16));
    private float scale;

    /// <summary>The square units that quads cover, counted once for each of them.</summary>
    public static float RoomOf(ReadOnlySpan<QuadCorner> corners)
    {
        float room = 0;
        for (int i = 0; i < corners.Length; i += 4)
            room += Vector2.Distance(corners[i].At, corners[i + 1].At) * Vector2.Distance(corners[i + 1].At, corners[i + 2].At);
        return room;
    }

    /// <summary>Clears a picture and draws into it from now on.</summary>
    public void Begin(RenderTexture picture, Color background)
    {
        // Depth, or a rectangle that is cut at the edge of the viewport, would rule out the software renderer's fast way.
        GpuTexture.Of(picture)!.TargetOf(picture, hasDepth: false).Begin();
        Rlgl.Viewport(-picture.Width, -picture.Height, picture.Width * 3, picture.Height * 3);
        Gl.Clear(background);
        scale = picture.Height / Reference.Y;
    }

    /// <summary>Draws the quads from <paramref name="first"/> up to <paramref name="end"/>.</summary>
    public void Draw(ReadOnlySpan<QuadCorner> corners, ReadOnlySpan<QuadBatch> batches, int first, int end)
    {
        stream.Fill(corners[..(end * 4)]);
        foreach (QuadBatch batch in batches)
        {
            (int from, int to) = (Math.Max(first, batch.First), Math.Min(end, batch.First + batch.Count));
            if (from < to) Draw(new(batch.Texture, from, to - from), corners);
        }
    }

    private static ShaderProgram Program(string fragment)
    {
        ShaderProgram program = new(Shaders.QuadVertex, fragment);
        program.Use();
        Gl.Set(program["toClip"], Matrix4x4.CreateScale(2 / Reference.X / 3, -2 / Reference.Y / 3, 1));
        return program;
    }

    /// <summary>How many quads from the first on have its tint, at least one, and the room that they take.</summary>
    private static (int Quads, float Room) Alike(ReadOnlySpan<QuadCorner> corners)
    {
        (uint tint, int at) = (corners[0].Color, 0);
        for (; at < corners.Length; at += 4)
        {
            ReadOnlySpan<QuadCorner> quad = corners.Slice(at, 4);
            if (quad[0].Color != tint || quad[1].Color != tint || quad[2].Color != tint || quad[3].Color != tint) break;
        }

        return (Math.Max(1, at / 4), RoomOf(corners[..at]));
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

    /// <summary>On the software renderer a quad of one tint costs half of what any quad costs, and one without a tint a quarter.</summary>
    private void Draw(QuadBatch batch, ReadOnlySpan<QuadCorner> corners)
    {
        if (GpuTexture.Of(batch.Texture) is not { } texture) return;
        int drawn = batch.First, end = batch.First + batch.Count;
        texture.Use(mayShrink: batch.Texture is { HasMipmaps: true } own && IsShrunk(corners[(drawn * 4)..(end * 4)], own, scale));
        for (int at = drawn; Gl.IsSoftware && at < end;)
        {
            (int quads, float room) = Alike(corners[(at * 4)..(end * 4)]);
            if (room >= Large)
            {
                Draw(drawn, at, anyTint);
                drawn = at + quads;
                Draw(at, drawn, ShaderFor(corners[at * 4].Color));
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
