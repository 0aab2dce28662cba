/*
 * Changes a camera's finished picture by drawing full-screen triangles from one texture into
 * another. Apply mixes in the last picture before it blurs, so what is kept for the next picture
 * is still unblurred. A pass first puts its shader and target in place, then calls DrawFullScreen.
 * The passes that switch blending off switch it on again and unbind the framebuffer, and the
 * mixing relies on that.
 */
using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>Blur and motion blur of a camera's finished picture.</summary>
internal sealed class PostProcessor
{
    private const int Reduction = 4;
    private static readonly Vector4 Veil = new(.16f, .10f, .24f, .38f);
    private readonly ShaderProgram blur = new(Shaders.FullScreenVertex, Shaders.BlurFragment);
    private readonly ShaderProgram copy = new(Shaders.FullScreenVertex, Shaders.CopyFragment);
    private readonly ShaderProgram smooth = new(Shaders.FullScreenVertex, Shaders.SmoothFragment);
    private readonly uint emptyVertexArray = Rlgl.LoadVertexArray();
    /// <summary>
    /// The two always change size together, so Blur tests only one of them.
    /// </summary>
    private RenderTexture across = new(1, 1), down = new(1, 1);

    public void Apply(Camera camera, GpuTexture picture, DrawTarget target, ViewState state)
    {
        // Without motion blur the kept picture is dropped, or switching it on later would mix in a
        // stale one.
        if (camera.MotionBlur > 0) MixWithLastPicture(camera, picture, target, state);
        else state.ForgetLastPicture();
        if (camera.Blur) Blur(picture, target);
    }

    /// <summary>Brings a picture that has one sample a pixel into its texture.</summary>
    public void Smooth(GpuTexture rough, DrawTarget target)
    {
        Rlgl.DisableColorBlend();
        smooth.Use();
        target.BeginResult();
        DrawFullScreen(rough);
        Rlgl.EnableColorBlend();
        Rlgl.DisableFramebuffer();
    }

    /// <summary>Two passes at a quarter of the size, under a plum veil.</summary>
    public void Blur(GpuTexture picture, DrawTarget target)
    {
        int width = Math.Max(1, target.Width / Reduction), height = Math.Max(1, target.Height / Reduction);
        if (across.Width != width || across.Height != height)
        {
            across.Release();
            down.Release();
            across = new(width, height);
            down = new(width, height);
        }

        GpuTexture first = GpuTexture.Of(across)!, second = GpuTexture.Of(down)!;
        Rlgl.DisableColorBlend();
        blur.Use();
        // One texel of the small picture: at a target width of 1280 the step is 1/320. The zero
        // veil leaves this pass uncoloured, or the veil would be laid on twice.
        Gl.Set(blur["direction"], new Vector4(1f / width, 0, 0, 0));
        Gl.Set(blur["veil"], default(Vector4));
        first.TargetOf(across, hasDepth: false).BeginResult();
        DrawFullScreen(picture);
        Gl.Set(blur["direction"], new Vector4(0, 1f / height, 0, 0));
        Gl.Set(blur["veil"], Veil);
        second.TargetOf(down, hasDepth: false).BeginResult();
        DrawFullScreen(first);
        copy.Use();
        Gl.Set(copy["tint"], Vector4.One);
        target.BeginResult();
        DrawFullScreen(second);
        Rlgl.EnableColorBlend();
        Rlgl.DisableFramebuffer();
    }

    private void MixWithLastPicture(Camera camera, GpuTexture picture, DrawTarget target, ViewState state)
    {
        copy.Use();
        if (state.LastPicture is { } last && last.Width == target.Width && last.Height == target.Height)
        {
            // At .6 colour and alpha are both scaled by .6, and blending, still on here, lays the
            // old picture over the new one.
            Gl.Set(copy["tint"], new Vector4(Math.Clamp(camera.MotionBlur, 0, 1)));
            target.BeginResult();
            DrawFullScreen(GpuTexture.Of(last)!);
        }
        else
        {
            // On the first picture or after a change of size there is nothing to mix, only a
            // texture to fill below.
            state.ForgetLastPicture();
            state.LastPicture = last = new(target.Width, target.Height);
        }

        Gl.Set(copy["tint"], Vector4.One);
        GpuTexture.Of(last)!.TargetOf(last, hasDepth: false).BeginResult();
        // The copy has to replace the older content, not blend with it.
        Rlgl.DisableColorBlend();
        DrawFullScreen(picture);
        Rlgl.EnableColorBlend();
        Rlgl.DisableFramebuffer();
    }

    private void DrawFullScreen(GpuTexture texture)
    {
        texture.Use(mayShrink: false);
        // No buffer is read: FullScreenVertex turns the vertex numbers 0, 1 and 2 into clip
        // corners (-1,-1), (3,-1) and (-1,3), which cover the screen.
        Rlgl.EnableVertexArray(emptyVertexArray);
        Rlgl.DrawVertexArray(0, 3);
    }
}
