using Raylib_cs;
using SkiaSharp;

namespace Hearth.Desktop;

/// <summary>Draws with Raylib's OpenGL layer. Everything is premultiplied.</summary>
internal sealed class DesktopGraphics : IGraphics
{
    private readonly ViewPainter views;
    private readonly InterfacePainter quads;
    private readonly SidePainter sides;
    private readonly Action meanwhile;
    private Letterbox window;
    private Color plain;

    /// <summary>A window must be open.</summary>
    /// <param name="meanwhile">Called between pieces of work, so that input is read while a slow picture is drawn.</param>
    public DesktopGraphics(Action meanwhile)
    {
        Gl.Load();
        if (Gl.IsSoftware) NativeHeap.KeepFreedMemory();
        (views, quads, sides, this.meanwhile) = (new(meanwhile), new(), new(), meanwhile);
    }

    /// <summary>This picture differs from the last one.</summary>
    public bool HasChanged { get; private set; }

    /// <param name="beside">For where the window is wider than the screen.</param>
    /// <param name="veil">Lies over that.</param>
    public void Begin(Letterbox shape, Texture? beside, Color veil)
    {
        HasChanged = shape != window;
        window = shape;
        plain = Color.Mix(InterfacePainter.Background, veil.WithAlpha(1), veil.A);
        GpuResource.FreeLost();
        views.BeginPicture();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        HasChanged |= sides.Prepare(beside, veil, window, Raylib.GetRenderWidth());
    }

    public void DrawView(View view)
    {
        views.Draw(view);

        // The software renderer would wait for the view by itself, and be deaf meanwhile.
        if (Gl.IsSoftware) Gl.Finish(meanwhile);
    }

    public void DrawInterface(ReadOnlySpan<QuadCorner> corners, ReadOnlySpan<QuadBatch> batches) =>
        HasChanged |= quads.Draw(corners, batches, window);

    public void Release(Texture texture)
    {
        (texture.Handle as GpuTexture)?.Dispose();
        texture.Handle = null;
    }

    /// <summary>Waits for the card and puts the picture into the window; then it can be shown or read.</summary>
    public void End()
    {
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
        Rlgl.DisableFramebuffer();
        Gl.Finish(meanwhile);
        bool isFilled = window.Width >= Raylib.GetRenderWidth() && window.Height >= Raylib.GetRenderHeight();
        if (!isFilled && !sides.Show(window)) Gl.Clear(plain);
        quads.Show(window);
        Rlgl.DisableFramebuffer();
    }

    /// <summary>The picture that was drawn last, as a PNG file.</summary>
    public unsafe byte[] ReadWindow()
    {
        byte[] pixels = Gl.Read(window);
        int row = window.Width * 4;
        for (int top = 0, low = window.Height - 1; top < low; top++, low--)
            for (int i = 0; i < row; i++) (pixels[top * row + i], pixels[low * row + i]) = (pixels[low * row + i], pixels[top * row + i]);
        fixed (byte* first = pixels)
        {
            using SKPixmap map = new(new SKImageInfo(window.Width, window.Height, SKColorType.Rgba8888, SKAlphaType.Opaque), (nint)first);
            using SKData? file = map.Encode(SKEncodedImageFormat.Png, 100);
            return file?.ToArray() ?? [];
        }
    }
}
