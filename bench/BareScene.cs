/*
 * Records one picture of the engine and replays it in few mesh draws, as a yardstick for the
 * engine's own drawing. The constructor lets the engine draw into a recorder, then sends bodies,
 * effects and interface quads through Add, which gathers triangles in corners and indices, and
 * Merge, which turns these into an uploaded mesh and empties them. Draw can then run repeatedly
 * without posing or merging again. Dispose must follow, since meshes and view live outside the
 * garbage collector.
 */
using Hearth.Desktop;
using Raylib_cs;
using Material = Raylib_cs.Material;
using Mesh = Raylib_cs.Mesh;

namespace Quillmoor.Bench;

/// <summary>
/// The triangles of one picture of the engine, drawn in as few bare Raylib calls as their textures allow: posed and merged beforehand, with the
/// default shader, and without shadows.
/// </summary>
internal sealed unsafe class BareScene : IDisposable
{
    /// <summary>Cameras draw the top row first.</summary>
    private static readonly Matrix4x4 UpsideDown = Matrix4x4.CreateScale(1, -1, 1);
    private static readonly int[] QuadIndices = [0, 1, 2, 0, 2, 3];

    private readonly List<(Mesh Mesh, Texture2D Texture)> bodies = [], effects = [], quads = [];
    private readonly Texture target;
    private readonly List<(Vector3 At, Vector2 Coordinate, uint Color)> corners = [];
    private readonly List<int> indices = [];
    private readonly Material material = Raylib.LoadMaterialDefault();
    private readonly RenderTexture2D view;
    private readonly Matrix4x4 toClip;

    /// <summary>Takes what the scene shows now; it must have one camera.</summary>
    public BareScene()
    {
        Host desktop = Host.Current;
        // The recorder stands in as host for one Loop.Draw and keeps the views, batches and
        // corners. The desktop must be back before the next frame, or that would be recorded too.
        Recorder picture = new(desktop.Text);
        Host.Current = picture;
        Loop.Draw();
        Host.Current = desktop;

        View seen = picture.Views.Single();
        target = seen.Camera.Target!;
        view = Raylib.LoadRenderTexture(target.Width, target.Height);
        Raylib.SetTextureFilter(view.Texture, TextureFilter.Bilinear);
        toClip = seen.Camera.ViewMatrix * seen.Camera.Projection * UpsideDown;
        AddBodies(seen);
        AddEffects(seen);
        foreach (QuadBatch batch in picture.Batches)
        {
            // First and Count are in quads, while the corners lie in one flat list, four to a
            // quad: First 2 and Count 3 take the corners 8 to 19.
            foreach (QuadCorner[] quad in picture.Corners.GetRange(batch.First * 4, batch.Count * 4).Chunk(4))
                Add(quad.Select(corner => (new Vector3(corner.At, 0), corner.Texture, corner.Color)), QuadIndices);
            // Batches aren't joined by texture, since quads may lie over each other and their
            // order decides what shows.
            Merge(quads, batch.Texture);
        }
    }

    public int Triangles => Calls.Sum(call => call.Mesh.TriangleCount);

    public IEnumerable<(Mesh Mesh, Texture2D Texture)> Calls => bodies.Concat(effects).Concat(quads);

    public void Draw()
    {
        Raylib.BeginTextureMode(view);
        Raylib.ClearBackground(Raylib_cs.Color.DarkBlue);
        Rlgl.EnableDepthTest();
        Rlgl.EnableBackfaceCulling();
        Draw(bodies, toClip);
        // Effects come after the bodies, with the depth test on but depth writing off: bodies in
        // front hide them, yet they don't hide one another. Without culling they show from behind
        // as well.
        Rlgl.DisableBackfaceCulling();
        Rlgl.DisableDepthMask();
        Draw(effects, toClip);
        Rlgl.EnableDepthMask();
        Rlgl.DisableDepthTest();
        Raylib.EndTextureMode();
        // This goes into the window. The scale puts a corner that is half the reference width from
        // the middle at 1, the edge of clip space.
        Draw(quads, Matrix4x4.CreateScale(2f / InterfaceRoot.ReferenceWidth, 2f / InterfaceRoot.ReferenceHeight, 1));
        Raylib.SwapScreenBuffer();
    }

    public void Dispose()
    {
        foreach ((Mesh mesh, Texture2D _) in Calls) Raylib.UnloadMesh(mesh);
        Raylib.UnloadRenderTexture(view);
    }

    private void Draw(List<(Mesh Mesh, Texture2D Texture)> calls, Matrix4x4 transform)
    {
        // The transform of a call already leads to clip space, so the projection must add nothing.
        Rlgl.SetMatrixProjection(Matrix4x4.Identity);
        foreach ((Mesh mesh, Texture2D texture) in calls)
        {
            material.Maps[0].Texture = texture;
            Raylib.DrawMesh(mesh, material, Matrix4x4.Transpose(transform));
        }
    }

    private void AddBodies(View seen)
    {
        foreach (IGrouping<Texture?, MeshBody> alike in seen.Bodies.GroupBy(body => body.DrawnMaterial!.Texture))
        {
            foreach (MeshBody body in alike)
            {
                (Hearth.Mesh mesh, Matrix4x4[]? bones) = (body.Mesh!, body.Bones);
                // Indices are 16 bits wide, so a mesh that no longer fits starts a new call:
                // 60,000 corners gathered and 6,000 more would make 66,000, over 65,535.
                if (corners.Count + mesh.Positions.Length > ushort.MaxValue) Merge(bodies, alike.Key);
                // The whole part of a texture coordinate's X picks the bone: 3.25 takes bone 3.
                Vector3 Posed(Vector3 at, int i) => body.Owner.ToWorld(bones is null ? at : Vector3.Transform(at, bones[(int)mesh.Coordinates[i].X]));
                Add(mesh.Positions.Select(Posed).Zip(mesh.Coordinates, mesh.Colors), mesh.Indices.Select(index => (int)index));
            }

            Merge(bodies, alike.Key);
        }
    }

    private void AddEffects(View seen)
    {
        SceneObject eye = seen.Camera.Owner;
        foreach (EffectSprite sprite in seen.Effects.Sprites)
        {
            (Vector3 side, Vector3 top) = sprite.Flat ? sprite.Reach(Vector3.UnitX, Vector3.UnitZ) : sprite.Reach(eye.Right, eye.Up);
            (Vector2 from, Vector2 to) = EffectCells.Place(sprite.Cell);
            Vector3[] places = [sprite.At - side + top, sprite.At + side + top, sprite.At + side - top, sprite.At - side - top];
            Add(places.Zip([from, new(to.X, from.Y), to, new(from.X, to.Y)], Enumerable.Repeat(sprite.Premultiplied, 4)), QuadIndices);
        }

        Merge(effects, EffectCanvas.Sheet);
    }

    private void Add(IEnumerable<(Vector3, Vector2, uint)> more, IEnumerable<int> triangles)
    {
        // Indices go first, because corners.Count must still be the count before the new corners:
        // after one quad, 0 1 2 0 2 3 becomes 4 5 6 4 6 7.
        indices.AddRange(triangles.Select(index => index + corners.Count));
        corners.AddRange(more);
    }

    /// <summary>Makes one call of all that was added since the last.</summary>
    private void Merge(List<(Mesh, Texture2D)> calls, Texture? texture)
    {
        if (indices.Count == 0) return;
        Mesh mesh = new(corners.Count, indices.Count / 3);
        mesh.AllocVertices();
        mesh.AllocTexCoords();
        mesh.AllocColors();
        mesh.AllocIndices();
        for (int i = 0; i < corners.Count; i++)
            (mesh.VerticesAs<Vector3>()[i], mesh.TexCoordsAs<Vector2>()[i], mesh.ColorsAs<uint>()[i]) = corners[i];
        for (int i = 0; i < indices.Count; i++) mesh.Indices[i] = (ushort)indices[i];
        Raylib.UploadMesh(ref mesh, false);
        // Quads that showed the camera's target get the view instead, which is how the bare bodies
        // and effects reach the window.
        calls.Add((mesh, texture == target ? view.Texture : new() { Id = GpuTexture.Of(texture)!.Id }));
        corners.Clear();
        indices.Clear();
    }

    private sealed class Recorder(IText text) : HeadlessHost
    {
        public override IText Text => text;
    }
}
