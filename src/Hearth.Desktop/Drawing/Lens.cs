/*
 * Works on a finished camera picture by drawing screen-filling triangles with two small shaders.
 * Apply mixes in the picture kept in ViewMemory first and blurs afterwards, so blur and veil do
 * not get into the kept one. Both steps end with blending on and no framebuffer bound, so whoever
 * draws next must begin a target again.
 */
using System.Numerics;
using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>What happens to a camera's picture after it has been drawn: blur and motion blur.</summary>
internal sealed class Lens
{
    private const int Reduction = 4;
    private static readonly Vector4 Veil = new(.16f, .10f, .24f, .38f);
    private readonly ShaderProgram blur = new(Shaders.WholeVertex, Shaders.BlurFragment), copy = new(Shaders.WholeVertex, Shaders.CopyFragment);
    /// <summary>
    /// A vertex array without attributes: Cover's three corners carry no data, so the vertex shader
    /// has to place them itself.
    /// </summary>
    private readonly uint nothing = Rlgl.LoadVertexArray();
    private RenderTexture across = new(1, 1), down = new(1, 1);

    public void Apply(Camera camera, GpuTexture picture, DrawTarget target, ViewMemory memory)
    {
        if (camera.MotionBlur > 0) MixWithLast(camera, picture, target, memory);
        else memory.ForgetLast();
        if (camera.Blur) Blur(picture, target);
    }

    /// <summary>Two passes at a quarter of the size, under a plum veil.</summary>
    public void Blur(GpuTexture picture, DrawTarget target)
    {
        // A target of 1920 by 1080 gives 480 by 270; Max keeps very small targets from coming to
        // 0.
        int width = Math.Max(1, target.Width / Reduction), height = Math.Max(1, target.Height / Reduction);
        if (across.Width != width || across.Height != height)
        {
            across.Release();
            down.Release();
            (across, down) = (new(width, height), new(width, height));
        }

        GpuTexture first = GpuTexture.Of(across)!, second = GpuTexture.Of(down)!;
        Rlgl.DisableColorBlend();
        blur.Use();
        // One step is one pixel of the small picture, sideways here and downwards in the second
        // pass. The veil stays zero until then, so that it is laid on only once.
        Gl.Set(blur["way"], new Vector4(1f / width, 0, 0, 0));
        Gl.Set(blur["veil"], default(Vector4));
        first.TargetOf(across, hasDepth: false).BeginResult();
        Cover(picture);
        Gl.Set(blur["way"], new Vector4(0, 1f / height, 0, 0));
        Gl.Set(blur["veil"], Veil);
        second.TargetOf(down, hasDepth: false).BeginResult();
        Cover(first);
        copy.Use();
        Gl.Set(copy["tint"], Vector4.One);
        target.BeginResult();
        Cover(second);
        Rlgl.EnableColorBlend();
        Rlgl.DisableFramebuffer();
    }

    private void MixWithLast(Camera camera, GpuTexture picture, DrawTarget target, ViewMemory memory)
    {
        copy.Use();
        if (memory.Last is { } last && last.Width == target.Width && last.Height == target.Height)
        {
            Gl.Set(copy["tint"], new Vector4(Math.Clamp(camera.MotionBlur, 0, 1)));
            // Needs blending to be on already, or the last picture would replace the new one
            // instead of mixing with it.
            target.BeginResult();
            Cover(GpuTexture.Of(last)!);
        }
        else
        {
            // With no last picture of this size there is nothing to mix, so this one is only
            // stored for the next time.
            memory.ForgetLast();
            memory.Last = last = new(target.Width, target.Height);
        }

        Gl.Set(copy["tint"], Vector4.One);
        GpuTexture.Of(last)!.TargetOf(last, hasDepth: false).BeginResult();
        Rlgl.DisableColorBlend();
        Cover(picture);
        Rlgl.EnableColorBlend();
        Rlgl.DisableFramebuffer();
    }

    private void Cover(GpuTexture with)
    {
        with.Use(mayShrink: false);
        Rlgl.EnableVertexArray(nothing);
        Rlgl.DrawVertexArray(0, 3);
    }
}
