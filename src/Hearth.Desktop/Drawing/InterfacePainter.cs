using System.Numerics;
using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>Draws the ordered quads of the interface onto the window.</summary>
internal sealed class InterfacePainter
{
    private readonly ShaderProgram program = new(Shaders.QuadVertex, Shaders.QuadFragment);
    private readonly QuadStream<QuadCorner> stream = new(new(2, Rlgl.FLOAT, 0), new(2, Rlgl.FLOAT, 8), new(4, Rlgl.UNSIGNED_BYTE, 16));
    private readonly int toClip;

    public InterfacePainter() => toClip = program["toClip"];

    public void Draw(ReadOnlySpan<QuadCorner> corners, ReadOnlySpan<QuadBatch> batches)
    {
        if (corners.Length == 0) return;
        stream.Fill(corners);
        program.Use();
        Gl.Set(toClip, Matrix4x4.CreateScale(2f / InterfaceRoot.ReferenceWidth, 2f / InterfaceRoot.ReferenceHeight, 1));
        foreach (ref readonly QuadBatch batch in batches)
            if (Textures.Use(batch.Texture)) stream.Draw(batch.First, batch.Count);
    }
}
