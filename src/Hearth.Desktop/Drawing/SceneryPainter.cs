/*
 * Draws a mesh in up to two calls. Its leading plain triangles, which share one texture
 * coordinate, get that texel's colour through the tint and need no texture lookup; the rest are
 * drawn with the texture.
 */
namespace Hearth.Desktop;

/// <summary>Draws stiff meshes: texture times colour.</summary>
internal sealed class SceneryPainter
{
    private readonly ShaderProgram solid = new(Shaders.SceneryVertex, Shaders.SolidFragment);
    private readonly ShaderProgram untextured = new(Shaders.SceneryVertex, Shaders.UntexturedFragment);
    private readonly ShaderProgram seeThrough = new(Shaders.SceneryVertex, Shaders.SeeThroughFragment);

    public void Draw(GpuMesh mesh, Material material, in Matrix4x4 toClip)
    {
        if (GpuTexture.Of(material.Texture) is not { } texture) return;
        texture.Use(mayShrink: true);
        bool isSeeThrough = BodyPainter.IsSeeThrough(material);
        // See-through materials take the textured way throughout, and so do textures whose Picture
        // is null, as there is no pixel to read. A material without a texture still counts as
        // plain, with white for its texel.
        int plain = isSeeThrough || material.Texture is { Picture: null } ? 0 : mesh.PlainTriangles;
        if (plain > 0)
        {
            Use(untextured, material, material.Tint * ColorAt(material.Texture?.Picture, mesh.PlainCoordinate), toClip);
            mesh.Draw(0, plain);
        }

        Gl.LaterFacesWin(isSeeThrough);
        Use(isSeeThrough ? seeThrough : solid, material, material.Tint, toClip);
        mesh.Draw(plain, mesh.Triangles - plain);
        // Left at true after each mesh, whichever way it was drawn.
        Gl.LaterFacesWin(true);
    }

    private static void Use(ShaderProgram program, Material material, Color tint, in Matrix4x4 toClip)
    {
        program.Use();
        Gl.Set(program["toClip"], toClip);
        Gl.Set(program["tint"], tint.Vector);
        Gl.Set(program["brightness"], material.Shading == Shading.Scenery ? 2 : 1);
    }

    private static Color ColorAt(Picture? picture, Vector2 coordinate)
    {
        if (picture is null) return Color.White;
        // A coordinate of 1 would fall one past the end: in a picture 64 wide it gives 64, which
        // is clamped to 63.
        int x = Math.Clamp((int)(coordinate.X * picture.Width), 0, picture.Width - 1);
        int y = Math.Clamp((int)(coordinate.Y * picture.Height), 0, picture.Height - 1);
        ReadOnlySpan<byte> pixel = picture.Pixels.AsSpan((y * picture.Width + x) * 4);
        return new(pixel[0] / 255f, pixel[1] / 255f, pixel[2] / 255f);
    }
}
