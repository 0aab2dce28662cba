using System.Numerics;
using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>Draws bodies and scenery of one view.</summary>
internal sealed class BodyPainter
{
    private static readonly Vector3 LightInView = Vector3.Normalize(new(-.38f, .66f, -.65f));
    private readonly ShaderProgram body = new(Shaders.BodyVertex, Shaders.BodyFragment);
    private readonly SceneryProgram solid = new(Shaders.SolidFragment), seeThrough = new(Shaders.SeeThroughFragment);
    private readonly int bodyToClip, bones, outline, eye, toLight, light, flash, rim, tint, floorHeight;
    private readonly Vector4[] rows = new Vector4[Shaders.MostBones * 3];
    private Matrix4x4 toClip;

    public BodyPainter()
    {
        (bodyToClip, bones, outline, eye, toLight) = (body["toClip"], body["bones"], body["outline"], body["eye"], body["toLight"]);
        (light, flash, rim, tint, floorHeight) = (body["light"], body["flash"], body["rim"], body["tint"], body["floorHeight"]);
    }

    public static bool IsSeeThrough(Material material) => material.Tint.A < 1 || material.Shading == Shading.Plain;

    public void Begin(Camera camera, in Matrix4x4 toClip)
    {
        this.toClip = toClip;
        body.Use();
        Gl.Set(bodyToClip, toClip);
        Gl.Set(eye, camera.Eye);
        Gl.Set(toLight, Vector3.Transform(LightInView, camera.Owner.Rotation));
    }

    public void Draw(MeshBody one)
    {
        if (one.DrawnMaterial is not { } material || material.Tint.A <= 0) return;
        GpuMesh mesh = GpuMesh.Of(one.Mesh!);
        Matrix4x4 place = one.Owner.Matrix;
        Rlgl.SetCullFace(place.GetDeterminant() < 0 ? Gl.FrontFaces : Gl.BackFaces);
        if (material.Shading == Shading.Body) DrawBody(one, mesh, material, place);
        else (IsSeeThrough(material) ? seeThrough : solid).Draw(mesh, material, place * toClip);
    }

    /// <summary>Depth first, so that a body's own far side doesn't show through.</summary>
    public void DrawSeeThrough(MeshBody one)
    {
        if (one.DrawnMaterial is { Shading: Shading.Body })
        {
            Rlgl.ColorMask(false, false, false, false);
            Draw(one);
            Rlgl.ColorMask(true, true, true, true);
        }

        Draw(one);
    }

    private void DrawBody(MeshBody one, GpuMesh mesh, Material material, in Matrix4x4 place)
    {
        body.Use();
        Gl.Set(bones, Pose(one.Bones, mesh.Bones, place));
        Gl.Set(tint, material.Tint.Vector);
        if (material.OutlineWidth > 0)
        {
            Rlgl.SetCullFace(place.GetDeterminant() < 0 ? Gl.BackFaces : Gl.FrontFaces);
            Gl.Set(outline, material.OutlineWidth);
            Gl.Set(flash, material.Outline.Vector);
            mesh.Draw();
            Rlgl.SetCullFace(place.GetDeterminant() < 0 ? Gl.FrontFaces : Gl.BackFaces);
        }

        Gl.Set(outline, 0);
        Gl.Set(flash, material.Flash.Vector);
        Gl.Set(rim, material.Rim.Vector);
        Gl.Set(light, new Vector3(material.Light.R, material.Light.G, material.Light.B));
        Gl.Set(floorHeight, place.M42);
        mesh.Draw();
    }

    /// <summary>Three rows a bone: from the body's rest into the world.</summary>
    private ReadOnlySpan<Vector4> Pose(Matrix4x4[]? posed, int count, in Matrix4x4 place)
    {
        for (int i = 0; i < count; i++)
        {
            Matrix4x4 m = posed is null || i >= posed.Length ? place : posed[i] * place;
            rows[i * 3] = new(m.M11, m.M21, m.M31, m.M41);
            rows[i * 3 + 1] = new(m.M12, m.M22, m.M32, m.M42);
            rows[i * 3 + 2] = new(m.M13, m.M23, m.M33, m.M43);
        }

        return rows.AsSpan(0, count * 3);
    }
}
