/*
 * Collects a figure's shapes in one private mesh and ties each to a bone. Shapes that take a mount
 * go through MeshOn, which sets the mesh's current coordinate to bone and finish before the shape
 * is added. Finish later reads the bone back from each corner to drop covered triangles and move
 * what is left, so a wrong mount also puts the shape in the wrong place.
 */
using static Quillmoor.Art.Meshes.MeshKit;

namespace Quillmoor.Art.Figures;

/// <summary>The shapes of <see cref="MeshKit"/> for figures, which can't be made without saying where they sit.</summary>
internal abstract partial class FigureKit
{
    private readonly MeshKit mesh = new();

    /// <summary>
    /// Finish moves corners in place through this span, and asks for it anew after Keep.
    /// </summary>
    public Span<MeshVertex> Vertices => mesh.Vertices;

    public ReadOnlySpan<int> Indices => mesh.Indices;

    public int Triangles => mesh.Triangles;

    protected Matrix4x4 Place => mesh.Place;

    /// <summary>
    /// Spot, Grin and Stroke raise it themselves before they add loose corners. BearsFace takes it
    /// as the number of the last shape: at 7, two shapes give (6, 7).
    /// </summary>
    protected int ShapeCount { get => mesh.ShapeCount; set => mesh.ShapeCount = value; }

    protected bool IsSeamless { set => mesh.IsSeamless = value; }

    protected float Roundness { get => mesh.Roundness; set => mesh.Roundness = value; }

    protected int FewestSegments { get => mesh.FewestSegments; set => mesh.FewestSegments = value; }

    protected float SharpBelow { set => mesh.SharpBelow = value; }

    /// <summary>
    /// Takes the mesh as it stands, so Finish has to run before it for build, scale and covers to
    /// count.
    /// </summary>
    public Mesh ToMesh() => mesh.ToMesh();

    /// <summary>
    /// Turns are in radians. Callers hold the scope with using, so that it ends with their method.
    /// </summary>
    protected Scope At(Vector3 point, Vector3 turn = default, float scale = 1) => mesh.At(point, turn, scale);

    protected Scope Within(in Matrix4x4 space) => mesh.Within(space);

    protected void Rod(Mount on, Vector3 start, Vector3 end, float radius, float endRadius, uint color, int segments = 8, uint? top = null,
        bool isRound = true) => MeshOn(on).Rod(start, end, radius, endRadius, color, segments, top, isRound);

    protected void Bent(Mount on, uint color, uint end, params ReadOnlySpan<Vector4> through) => MeshOn(on).Bent(color, end, through);

    protected void Ball(Mount on, Vector3 middle, float radius, uint color, int segments = 12, int rings = 8) =>
        MeshOn(on).Ball(middle, radius, color, segments, rings);

    protected void Ball(Mount on, Vector3 middle, Vector3 radii, uint color, int segments = 12, int rings = 8, float from = 0, float to = 1,
        uint? top = null) => MeshOn(on).Ball(middle, radii, color, segments, rings, from, to, top);

    /// <summary>A whole ball with radii of its own for each direction.</summary>
    protected void Oval(Mount on, Vector3 middle, Vector3 radii, uint color, int segments = 12, int rings = 8, uint? top = null) =>
        MeshOn(on).Ball(middle, radii, color, segments, rings, 0, 1, top);

    protected void Turned(Mount on, ReadOnlySpan<Vector2> profile, uint color, int segments = 12, uint? top = null) =>
        MeshOn(on).Turned(profile, color, segments, top);

    protected void Turned(Mount on, Vector3 at, ReadOnlySpan<Vector2> profile, uint color, int segments = 12, uint? top = null) =>
        MeshOn(on).Turned(at, profile, color, segments, top);

    protected void Box(Mount on, Vector3 middle, Vector3 size, uint color, float bevel = .03f, uint? top = null) =>
        MeshOn(on).Box(middle, size, color, bevel, top);

    protected void Cloth(Mount on, int rows, int columns, uint? lining, Func<int, int, (Vector3 At, uint Color)> corner) =>
        MeshOn(on).Cloth(rows, columns, lining, corner);

    /// <summary>
    /// Returns the index that Triangle takes; Spot relies on corners added in a row having
    /// consecutive ones.
    /// </summary>
    protected int Corner(Mount on, Vector3 position, Vector3 normal, uint color) => MeshOn(on).Corner(position, normal, color);

    protected void Triangle(int a, int b, int c) => mesh.Triangle(a, b, c);

    /// <summary>Takes over all that another figure is made of, on the same bones.</summary>
    protected void Append(FigureKit other, Func<MeshVertex, MeshVertex> change) => mesh.Append(other.mesh, change);

    /// <summary>As <see cref="MeshKit.Outside"/>.</summary>
    protected (Vector3 At, Vector3 Slope)? Outside(Vector3 from, Vector3 way, Bone bone, int triangles) =>
        mesh.Outside(from, way, (int)bone, triangles);

    private MeshKit MeshOn(Mount on)
    {
        // CoversOver and Finish cast X back to the bone.
        mesh.Coordinate = new((int)on.Bone, on.Finish);
        return mesh;
    }
}
