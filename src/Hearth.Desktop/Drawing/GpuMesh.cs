using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>A mesh's copy in the graphics card.</summary>
internal sealed unsafe class GpuMesh : GpuThing
{
    private const int Short = 0x1402;
    private readonly uint array, vertices, indices;
    private readonly int count;

    [StructLayout(LayoutKind.Sequential)]
    private struct Vertex
    {
        public Vector3 Position;
        public Vector2 Coordinate;
        public short X, Y, Z, Unused;
        public uint Color;
    }

    private GpuMesh(Mesh mesh)
    {
        Vertex[] all = new Vertex[mesh.Positions.Length];
        for (int i = 0; i < all.Length; i++)
        {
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

        count = mesh.Indices.Length;
        foreach (Vector2 coordinate in mesh.Coordinates) Bones = Math.Max(Bones, (int)MathF.Min(coordinate.X + 1, Shaders.MostBones));
        array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        fixed (Vertex* first = all) vertices = Rlgl.LoadVertexBuffer(first, all.Length * sizeof(Vertex), false);
        fixed (ushort* first = mesh.Indices) indices = Rlgl.LoadVertexBufferElement(first, count * 2, false);
        Add(0, 3, Rlgl.FLOAT, false, 0);
        Add(1, 2, Rlgl.FLOAT, false, 12);
        Add(2, 3, Short, true, 20);
        Add(3, 4, Rlgl.UNSIGNED_BYTE, true, 28);
        Rlgl.DisableVertexArray();
    }

    /// <summary>How many bones a body's mesh hangs on.</summary>
    public int Bones { get; } = 1;

    public static GpuMesh Of(Mesh mesh) => mesh.Handle as GpuMesh ?? (GpuMesh)(mesh.Handle = new GpuMesh(mesh));

    public void Draw()
    {
        Rlgl.EnableVertexArray(array);
        Rlgl.DrawVertexArrayElements(0, count, null);
    }

    protected override void Free()
    {
        Rlgl.UnloadVertexArray(array);
        Rlgl.UnloadVertexBuffer(vertices);
        Rlgl.UnloadVertexBuffer(indices);
    }

    private static void Add(uint place, int size, int type, bool normalized, int offset)
    {
        Rlgl.SetVertexAttribute(place, size, type, normalized, sizeof(Vertex), offset);
        Rlgl.EnableVertexAttribute(place);
    }
}
