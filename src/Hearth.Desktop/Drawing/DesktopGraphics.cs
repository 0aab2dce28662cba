using Raylib_cs;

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

    private void BeginWindow()
    {
        Rlgl.DisableFramebuffer();
        Rlgl.Viewport(window.Left, window.Bottom, window.Width, window.Height);
    }
}
