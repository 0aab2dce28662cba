using Raylib_cs;
using SkiaSharp;

namespace Hearth.Desktop;

/// <summary>Draws with Raylib's OpenGL layer. Everything is premultiplied.</summary>
internal sealed class DesktopGraphics : IGraphics
{
    private readonly ViewPainter views;
    private readonly InterfacePainter quads;
    private Letterbox window;

    /// <summary>A window must be open.</summary>
    public DesktopGraphics()
    {
        Gl.Load();
        (views, quads) = (new(), new());
    }

    /// <summary>Called between pieces of work, so that input is read while a slow picture is drawn.</summary>
    public Action Meanwhile { get; set; } = () => { };

    public void Begin(Letterbox shape)
    {
        window = shape;
        GpuThing.FreeLost();
        Rlgl.DrawRenderBatchActive();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        BeginWindow();
        Rlgl.ClearColor(29, 33, 72, 255);
        Rlgl.ClearScreenBuffers();
    }

    public void DrawView(View view)
    {
        views.Draw(view);
        Meanwhile();
    }

    public void DrawInterface(ReadOnlySpan<QuadCorner> corners, ReadOnlySpan<QuadBatch> batches)
    {
        BeginWindow();
        quads.Draw(corners, batches);
    }

    public void Release(Texture texture)
    {
        (texture.Handle as GpuTexture)?.Dispose();
        texture.Handle = null;
    }

    /// <summary>Waits for the card; then the picture can be shown or read.</summary>
    public void End()
    {
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
        Gl.Finish(Meanwhile);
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

    private void BeginWindow()
    {
        Rlgl.DisableFramebuffer();
        Rlgl.Viewport(window.Left, window.Bottom, window.Width, window.Height);
    }
}
