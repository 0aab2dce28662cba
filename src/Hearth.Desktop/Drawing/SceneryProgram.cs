/*
 * Draws a whole mesh in one call with SceneryVertex and the fragment shader given to the
 * constructor, which looks up the uniform locations once for all draws.
 */
using System.Numerics;

namespace Hearth.Desktop;

/// <summary>Draws stiff meshes: texture times colour.</summary>
internal sealed class SceneryProgram
{
    private readonly ShaderProgram program;
    private readonly int toClip, tint, brightness;

    public SceneryProgram(string fragment)
    {
        program = new(Shaders.SceneryVertex, fragment);
        (toClip, tint, brightness) = (program["toClip"], program["tint"], program["brightness"]);
    }

    public void Draw(GpuMesh mesh, Material material, in Matrix4x4 meshToClip)
    {
        // Without a texture on the card nothing is drawn, and the program in use stays as it was.
        if (GpuTexture.Of(material.Texture) is not { } texture) return;
        texture.Use(mayShrink: true);
        program.Use();
        Gl.Set(toClip, meshToClip);
        Gl.Set(tint, material.Tint.Vector);
        Gl.Set(brightness, material.Shading == Shading.Scenery ? 2 : 1);
        mesh.Draw();
    }
}
