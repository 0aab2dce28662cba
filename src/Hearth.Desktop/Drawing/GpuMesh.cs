/*
 * Copies a mesh into one interleaved vertex buffer and an index buffer, and draws from them. Of is
 * the way in: it makes the copy on first use, keeps it in the mesh's Handle, and sends the
 * vertices again once the mesh's Version differs. For scenery with coordinates the constructor
 * sorts the triangles, so that the plain ones form one run from triangle 0 that Draw can take by
 * itself.
 */
using System.Buffers;
using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>A mesh's copy in the graphics card.</summary>
internal sealed unsafe class GpuMesh : GpuResource
{
    private const int Short = 0x1402;
    private readonly uint array, vertices, indices;
    private int version;

    /// <summary>
    /// Takes 32 bytes, with parts at 0, 12, 20 and 28; the constructor's Add calls repeat these
    /// offsets, so both must change together. Unused pads the normal to 8 bytes.
    /// </summary>
    [StructLayout(LayoutKind.Sequential)]
    private struct Vertex
    {
        public Vector3 Position;
        public Vector2 Coordinate;
        public short X, Y, Z, Unused;
        public uint Color;
    }

    private GpuMesh(Mesh mesh, bool isScenery)
    {
        version = mesh.Version;
        Triangles = mesh.Triangles;
        ushort[] order = mesh.Indices;
        if (isScenery && mesh.Coordinates.Length > 0) (order, PlainTriangles, PlainCoordinate) = PlainFirst(mesh);
        // For a body, X is a bone's number, so the highest plus 1 is the count: 4 gives 5, capped
        // at MostBones.
        foreach (Vector2 coordinate in mesh.Coordinates) Bones = Math.Max(Bones, (int)MathF.Min(coordinate.X + 1, Shaders.MostBones));
        array = Rlgl.LoadVertexArray();
        // Must be bound before the buffers load: it records the index buffer, and each Add ties
        // its attribute to the vertex buffer bound at that moment.
        Rlgl.EnableVertexArray(array);
        Vertex[] all = RentVertices(mesh);
        fixed (Vertex* first = all) vertices = Rlgl.LoadVertexBuffer(first, mesh.Positions.Length * sizeof(Vertex), false);
        ArrayPool<Vertex>.Shared.Return(all);
        fixed (ushort* first = order) indices = Rlgl.LoadVertexBufferElement(first, order.Length * 2, false);
        Add(0, 3, Rlgl.FLOAT, false, 0);
        Add(1, 2, Rlgl.FLOAT, false, 12);
        Add(2, 3, Short, true, 20);
        Add(3, 4, Rlgl.UNSIGNED_BYTE, true, 28);
        Rlgl.DisableVertexArray();
    }

    /// <summary>How many bones a body's mesh hangs on.</summary>
    public int Bones { get; } = 1;

    public int Triangles { get; }

    /// <summary>So many triangles of scenery, from the first on, show only one point of the texture, and can be drawn without it.</summary>
    public int PlainTriangles { get; }

    public Vector2 PlainCoordinate { get; }

    public static GpuMesh Of(Mesh mesh, bool isScenery)
    {
        if (mesh.Handle is not GpuMesh copy) return (GpuMesh)(mesh.Handle = new GpuMesh(mesh, isScenery));
        if (copy.version != mesh.Version) copy.Update(mesh);
        return copy;
    }

    public void Draw() => Draw(0, Triangles);

    /// <summary>
    /// Both numbers count triangles: first = 2 starts at index 6.
    /// </summary>
    public void Draw(int first, int triangles)
    {
        Rlgl.EnableVertexArray(array);
        Rlgl.DrawVertexArrayElements(first * 3, triangles * 3, null);
    }

    protected override void Free()
    {
        Rlgl.UnloadVertexArray(array);
        Rlgl.UnloadVertexBuffer(vertices);
        Rlgl.UnloadVertexBuffer(indices);
    }

    /// <summary>
    /// Only vertices are sent again, into a buffer whose size is already fixed. Index order, Bones
    /// and the triangle counts stay as the constructor found them.
    /// </summary>
    private void Update(Mesh mesh)
    {
        version = mesh.Version;
        Vertex[] all = RentVertices(mesh);
        fixed (Vertex* first = all) Rlgl.UpdateVertexBuffer(vertices, first, mesh.Positions.Length * sizeof(Vertex), 0);
        ArrayPool<Vertex>.Shared.Return(all);
    }

    /// <summary>They are needed only on their way to the card, and a glide through the inn brings dozens of new bodies into view.</summary>
    private static Vertex[] RentVertices(Mesh mesh)
    {
        // The pool may give a longer array with old contents, so callers must go by
        // Positions.Length.
        Vertex[] all = ArrayPool<Vertex>.Shared.Rent(mesh.Positions.Length);
        for (int i = 0; i < mesh.Positions.Length; i++)
        {
            // Parts from -1 to 1 are spread over a short, .5 becoming 16383, and the normalized
            // attribute turns them back.
            Vector3 normal = (i < mesh.Normals.Length ? mesh.Normals[i] : default) * short.MaxValue;
            all[i] = new()
            {
                Position = mesh.Positions[i],
                Coordinate = i < mesh.Coordinates.Length ? mesh.Coordinates[i] : default,
                X = (short)normal.X,
                Y = (short)normal.Y,
                Z = (short)normal.Z,
                Color = i < mesh.Colors.Length ? mesh.Colors[i] : uint.MaxValue,
            };
        }

        return all;
    }

    /// <summary>What hides walls goes before them: the plain parts, mostly furniture, then the others from the last one back.</summary>
    private static (ushort[] Order, int Plain, Vector2 Coordinate) PlainFirst(Mesh mesh)
    {
        Vector2[] at = mesh.Coordinates;
        // A sample of every sixteenth vertex finds the commonest coordinate. Vertex 0 is always in
        // it, so MaxBy has something to choose from.
        Vector2 common = at.Where((_, i) => i % 16 == 0).CountBy(one => one).MaxBy(one => one.Value).Key;
        List<ushort> plain = new(mesh.Indices.Length), others = [];
        for (int i = 0; i < mesh.Triangles; i++)
        {
            ReadOnlySpan<ushort> corners = mesh.Indices.AsSpan(i * 3, 3);
            // Corners go in backwards because the whole list is reversed below: abc, def is stored
            // as cbafed and comes out as defabc, with each triangle's winding kept.
            if (at[corners[0]] == common && at[corners[1]] == common && at[corners[2]] == common) plain.AddRange(corners);
            else others.AddRange(corners[2], corners[1], corners[0]);
        }

        others.Reverse();
        return ([.. plain, .. others], plain.Count / 3, common);
    }

    private static void Add(uint place, int size, int type, bool normalized, int offset)
    {
        Rlgl.SetVertexAttribute(place, size, type, normalized, sizeof(Vertex), offset);
        Rlgl.EnableVertexAttribute(place);
    }
}
