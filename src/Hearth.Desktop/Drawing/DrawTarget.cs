using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>Where a camera draws: colour and depth, with several samples a pixel if the texture asks for them.</summary>
internal sealed class DrawTarget : GpuResource
{
    private readonly uint framebuffer, sampled, color;

    public DrawTarget(GpuTexture texture, int width, int height, int samples, bool hasDepth)
    {
        (Width, Height, Samples) = (width, height, Math.Clamp(samples, 1, 8));
        framebuffer = Rlgl.LoadFramebuffer();
        Rlgl.FramebufferAttach(framebuffer, texture.Id, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        if (Samples > 1) sampled = Rlgl.LoadFramebuffer();
        Rlgl.EnableFramebuffer(Drawn);
        if (Samples > 1) color = Gl.AttachBuffer(Gl.ColorAttachment, Gl.Rgba8, width, height, Samples);
        if (hasDepth) Gl.AttachBuffer(Gl.DepthAttachment, Gl.Depth24, width, height, Samples);
        Rlgl.DisableFramebuffer();
    }

    public int Width { get; }

    public int Height { get; }

    public int Samples { get; }

    private uint Drawn => sampled != 0 ? sampled : framebuffer;

    public void Begin()
    {
        Rlgl.EnableFramebuffer(Drawn);
        Rlgl.Viewport(0, 0, Width, Height);
    }

    /// <summary>Goes on with the finished picture in the texture, without depth.</summary>
    public void BeginResult()
    {
        Rlgl.EnableFramebuffer(framebuffer);
        Rlgl.Viewport(0, 0, Width, Height);
    }

    /// <summary>Copies colour and depth to a target of the same kind, and goes on drawing there.</summary>
    public void CopyTo(DrawTarget other)
    {
        Gl.Copy(Drawn, other.Drawn, Width, Height, Gl.ColorBit | Gl.DepthBit);
        other.Begin();
    }

    /// <param name="from">The first column that is copied.</param>
    public void CopyToWindow(Letterbox place, int from = 0) => Gl.CopyToWindow(framebuffer, from, place);

    /// <summary>Brings the picture into the texture.</summary>
    public void End()
    {
        if (sampled != 0) Gl.Copy(sampled, framebuffer, Width, Height, Gl.ColorBit);
        Rlgl.DisableFramebuffer();
    }

    /// <summary>Raylib frees the depth buffer together with its framebuffer.</summary>
    protected override void Free()
    {
        Rlgl.UnloadFramebuffer(framebuffer);
        if (sampled != 0) Rlgl.UnloadFramebuffer(sampled);
        Gl.DeleteBuffer(color);
    }
}
