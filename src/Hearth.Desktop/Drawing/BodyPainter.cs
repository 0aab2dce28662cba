/*
 * Draws mesh bodies with uniforms that are set at two levels: Begin sets what a whole view shares
 * and has to run before any Draw, and DrawBody sets what differs by body. Draw sends Shading.Body
 * to DrawBody, which draws an optional outline and then the body itself, and leaves other shadings
 * to the scenery painter. DrawSeeThrough runs Draw twice for such bodies. The array of bone rows
 * is reused, so it holds one body at a time.
 */
using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>Draws bodies and scenery of one view.</summary>
internal sealed class BodyPainter
{
    /// <summary>A power for every pixel costs too much without a graphics card, so the rim is a ramp from where that power begins to show.</summary>
    private const float FaintestRim = .09f, NarrowestRim = .85f;

    /// <summary>For bodies that stand on no floor.</summary>
    private const float FarBelow = -1000;

    private static readonly Color Ink = Color.Of(0x3B2140);
    /// <summary>
    /// In the camera's space: Begin turns it into the world, so the light follows the camera's
    /// rotation.
    /// </summary>
    private static readonly Vector3 LightInView = Vector3.Normalize(new(-.38f, .66f, -.65f));
    private readonly ShaderProgram body = new(Shaders.BodyVertex, Shaders.BodyFragment);
    private readonly ShaderProgram outline = new(Shaders.OutlineVertex, Shaders.OutlineFragment);
    private readonly SceneryPainter scenery = new();
    private readonly Vector4[] rows = new Vector4[Shaders.MostBones * 3];
    private Matrix4x4 toClip;
    private Vector3 toLight;
    private Camera camera = null!;

    public static bool IsSeeThrough(Material material) => material.Tint.A < 1 || material.Shading == Shading.Plain;

    public void Begin(Camera camera, in Matrix4x4 toClip)
    {
        this.camera = camera;
        this.toClip = toClip;
        toLight = Vector3.Transform(LightInView, camera.Owner.Rotation);
        // Uniforms go to the program in use, so each Use has to stand before its own Set calls.
        outline.Use();
        Gl.Set(outline["toClip"], toClip);
        body.Use();
        Gl.Set(body["toClip"], toClip);
        Gl.Set(body["toLight"], toLight);
    }

    public void Draw(MeshBody one)
    {
        if (one.DrawnMaterial is not { } material || material.Tint.A <= 0) return;
        GpuMesh mesh = GpuMesh.Of(one.Mesh!, material.Shading == Shading.Scenery);
        Matrix4x4 place = one.Owner.Matrix;
        // A mirrored body, such as one scaled by -1 along one axis, has a negative determinant and
        // its triangles wind the other way, so the culled side is swapped.
        Rlgl.SetCullFace(place.GetDeterminant() < 0 ? Gl.FrontFaces : Gl.BackFaces);
        if (material.Shading == Shading.Body) DrawBody(one, mesh, material, place);
        else scenery.Draw(mesh, material, place * toClip);
    }

    /// <summary>Depth first, so that a body's own far side doesn't show through.</summary>
    public void DrawSeeThrough(MeshBody one)
    {
        if (one.DrawnMaterial is { Shading: Shading.Body })
        {
            // The mask is global state and has to be restored before the second Draw, which would
            // otherwise leave no colour.
            Rlgl.ColorMask(false, false, false, false);
            Draw(one);
            Rlgl.ColorMask(true, true, true, true);
        }

        Draw(one);
    }

    private void DrawBody(MeshBody one, GpuMesh mesh, Material material, in Matrix4x4 place)
    {
        ReadOnlySpan<Vector4> bones = Pose(one.Bones, mesh.Bones, place);
        float alpha = MathF.Min(1, material.Tint.A);
        if (material.OutlineWidth > 0)
        {
            outline.Use();
            Gl.Set(outline["bones"], bones);
            Gl.Set(outline["width"], material.OutlineWidth);
            Gl.Set(outline["floorHeight"], one.ShadowWidth > 0 ? place.M42 : FarBelow);
            Gl.Set(outline["ink"], OnInk(material.Outline) * alpha);
            // The outline keeps only the faces turned away, so it shows around the body and not
            // over it. The body's own culling is set again right after.
            Rlgl.SetCullFace(place.GetDeterminant() < 0 ? Gl.BackFaces : Gl.FrontFaces);
            mesh.Draw();
            Rlgl.SetCullFace(place.GetDeterminant() < 0 ? Gl.FrontFaces : Gl.BackFaces);
        }

        Vector3 middle = Vector3.Transform((one.Mesh!.Lowest + one.Mesh.Highest) / 2, place);
        // One direction serves the whole body. Under an orthographic camera all sight lines are
        // parallel, so the place of the body doesn't matter.
        Vector3 toEye = camera.OrthographicSize > 0 ? -camera.Owner.Forward : Maths.Unit(camera.Eye - middle);
        body.Use();
        Gl.Set(body["bones"], bones);
        Gl.Set(body["floorHeight"], place.M42);
        Gl.Set(body["toEye"], toEye);
        Gl.Set(body["between"], Maths.Unit(toEye + toLight));
        Gl.Set(body["light"], material.Light.Vector.AsVector3());
        Gl.Set(body["rim"], material.Rim.Vector.AsVector3() * material.Rim.A);
        // Solves x to the RimPower = FaintestRim: a power of 2 gives .3. A power of 20 would give
        // about .89 and is held at .85, which leaves the ramp some width.
        Gl.Set(body["rimFrom"], MathF.Min(MathF.Pow(FaintestRim, 1 / material.RimPower), NarrowestRim));
        Color flash = material.Flash;
        Gl.Set(body["glaze"], Enamel(material.Glaze) * new Vector4(1, 1, 1, 2 - PurityOf(material.Glaze)));   // a grey coat shows least
        // Tint and flash share the colour: a flash alpha of .25 leaves three quarters of the tint.
        // Both are multiplied by the body's alpha, as premultiplied blending needs.
        Gl.Set(body["tint"], material.Tint.Vector.AsVector3() * (1 - flash.A) * alpha);
        Gl.Set(body["flash"], new Vector4(flash.Vector.AsVector3() * flash.A, 1) * alpha);
        mesh.Draw();
    }

    /// <summary>
    /// Ink fills what the strongest channel lacks: black gets all of it, a colour with a channel at
    /// 1 none. W is 1 because the caller multiplies by alpha.
    /// </summary>
    private static Vector4 OnInk(Color light) =>
        (Enamel(light) + Ink.Vector * (1 - MathF.Max(light.R, MathF.Max(light.G, light.B)))) with { W = 1 };

    /// <summary>Pure colours would glare among painted ones, green most of all. Lime turns to leaf.</summary>
    private static Vector4 Enamel(Color color)
    {
        // Above zero only where green exceeds a red that isn't zero: (.5, 1, 0) gives .5, which
        // cuts red by .35, while pure green and pure yellow give 0.
        float lime = MathF.Max(0, MathF.Min(color.R, color.G - color.R));
        Vector4 paler = Vector4.Lerp(color.Vector, Vector4.One, PurityOf(color) * (.3f + color.G * .2f));
        return (paler * new Vector4(1 - lime * .7f, 1 - PurityOf(color) * color.G * .16f, 1, 1)) with { W = color.A };
    }

    private static float PurityOf(Color color) =>
        MathF.Max(color.R, MathF.Max(color.G, color.B)) - MathF.Min(color.R, MathF.Min(color.G, color.B));

    /// <summary>Three rows a bone: from the body's rest into the world.</summary>
    private ReadOnlySpan<Vector4> Pose(Matrix4x4[]? posed, int count, in Matrix4x4 place)
    {
        for (int i = 0; i < count; i++)
        {
            // A bone without a pose takes the body's own place, so an unposed mesh is drawn rigid.
            // Each row below is a column of the matrix, and its dot product with (x, y, z, 1) is
            // one world coordinate.
            Matrix4x4 m = posed is null || i >= posed.Length ? place : posed[i] * place;
            rows[i * 3] = new(m.M11, m.M21, m.M31, m.M41);
            rows[i * 3 + 1] = new(m.M12, m.M22, m.M32, m.M42);
            rows[i * 3 + 2] = new(m.M13, m.M23, m.M33, m.M43);
        }

        return rows.AsSpan(0, count * 3);
    }
}
