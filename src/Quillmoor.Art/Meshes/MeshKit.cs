using System.Buffers;
using System.Runtime.InteropServices;

namespace Quillmoor.Art.Meshes;

/// <summary>
/// Collects rounded parts into one mesh. Parts are placed as the viewer sees them: x to the right, y up, z towards him; <see cref="ToMesh"/>
/// mirrors them once into the game's axes. Angles are radians.
/// </summary>
public partial class MeshKit
{
    private readonly List<MeshVertex> vertices = [];
    private readonly List<int> indices = [];

    /// <summary>Turns, moves and scales all parts that follow.</summary>
    public Matrix4x4 Place { get; set; } = Matrix4x4.Identity;

    /// <summary>Written to all parts that follow: (bone, finish) in a body, a place in the texture in scenery.</summary>
    public Vector2 Coordinate { get; set; }

    /// <summary>Parts of another number than 0 become meshes of their own.</summary>
    public int Piece { get; set; }

    /// <summary>More than 1 for parts that shine by themselves.</summary>
    public float Glow { get; set; } = 1;

    /// <summary>Multiplies the number of segments; less than 1 for what is seen from afar.</summary>
    public float Detail { get; set; } = 1;

    /// <summary>The most segments for a ring of radius 1; smaller rings get by with fewer.</summary>
    public float Roundness { get; set; } = float.PositiveInfinity;

    /// <summary>How many rings a bent body has between two of its places.</summary>
    public int RingsInBend { get; set; } = 5;

    /// <summary>What the thinnest parts get.</summary>
    public int FewestSegments { get; set; } = 4;

    /// <summary>Parts that are smaller are left out.</summary>
    public float Smallest { get; set; }

    /// <summary>Boxes that are smaller have sharp edges.</summary>
    public float SharpBelow { get; set; }

    /// <summary>The light runs smoothly around the edges of boxes, and an ink line goes around them without a gap.</summary>
    public bool HasRoundEdges { get; set; }

    /// <summary>Large faces are cut into cells of this size, so that stored light has corners to live on.</summary>
    public float Cell { get; set; } = float.PositiveInfinity;

    /// <summary>Where the boxes around parts are noted; null for parts that let light through.</summary>
    public List<Solid>? Solids { get; set; }

    public Span<MeshVertex> Vertices => CollectionsMarshal.AsSpan(vertices);

    /// <summary>The corners of the triangles, against the clock.</summary>
    public ReadOnlySpan<int> Indices => CollectionsMarshal.AsSpan(indices);

    public int Triangles => indices.Count / 3;

    /// <summary>The last one is under work.</summary>
    public int ShapeCount { get; set; }

    /// <summary>For shapes that grow out of others, like a nose: no line runs around them.</summary>
    public bool IsSeamless { get; set; }

    /// <summary>A point of the kit's space in the game's axes.</summary>
    public static Vector3 ToGame(Vector3 point) => new(-point.X, point.Y, point.Z);

    /// <summary>Until it is disposed, parts are placed in a space that stands there.</summary>
    public Scope At(Vector3 point, Vector3 turn = default, float scale = 1) =>
        Within(Matrix4x4.CreateScale(scale) * Matrix4x4.CreateFromYawPitchRoll(turn.Y, turn.X, turn.Z) * Matrix4x4.CreateTranslation(point));

    public Scope At(float x, float y, float z, float yaw = 0, float scale = 1) => At(new(x, y, z), new(0, yaw, 0), scale);

    public Scope Within(in Matrix4x4 space)
    {
        Scope scope = new(this, Place);
        Place = space * Place;
        return scope;
    }

    public int Corner(Vector3 position, Vector3 normal, uint color) => Corner(position, normal, color, NormalPlace());

    public void Triangle(int a, int b, int c)
    {
        indices.Add(a);
        indices.Add(b);
        indices.Add(c);
    }

    /// <summary>Corners against the clock, as seen from the front.</summary>
    public void Quad(int a, int b, int c, int d)
    {
        Triangle(a, b, c);
        Triangle(a, c, d);
    }

    /// <summary>
    /// The last place where a ray leaves the first triangles of one bone, and the slope there; null if it meets none.
    /// </summary>
    public (Vector3 At, Vector3 Slope)? Outside(Vector3 from, Vector3 way, int bone, int triangles)
    {
        (Vector3, Vector3)? found = null;
        float farthest = 0;
        for (int i = 0; i < triangles * 3; i += 3)
        {
            (MeshVertex a, MeshVertex b, MeshVertex c) = (vertices[indices[i]], vertices[indices[i + 1]], vertices[indices[i + 2]]);
            if ((int)a.Coordinate.X != bone) continue;
            if (Meet(from, way, a.Position, b.Position, c.Position) is not var (u, v, far) || far <= farthest) continue;
            farthest = far;
            found = (from + way * far, Vector3.Normalize(a.Normal * (1 - u - v) + b.Normal * u + c.Normal * v));
        }

        return found;
    }

    /// <summary>The corners of all triangles that reach above a height, three by three.</summary>
    public Vector3[] CornersAbove(float height)
    {
        List<Vector3> corners = [];
        for (int i = 0; i < indices.Count; i += 3)
        {
            (Vector3 a, Vector3 b, Vector3 c) = (vertices[indices[i]].Position, vertices[indices[i + 1]].Position, vertices[indices[i + 2]].Position);
            if (MathF.Max(a.Y, MathF.Max(b.Y, c.Y)) > height) corners.AddRange([a, b, c]);
        }

        return [.. corners];
    }

    /// <summary>Whether any of the triangles lies between two points.</summary>
    public static bool StandsBetween(ReadOnlySpan<Vector3> corners, Vector3 from, Vector3 to)
    {
        (Vector3 lowest, Vector3 highest) = (Vector3.Min(from, to), Vector3.Max(from, to));
        for (int i = 0; i < corners.Length; i += 3)
        {
            (Vector3 a, Vector3 b, Vector3 c) = (corners[i], corners[i + 1], corners[i + 2]);
            bool isNear = Vector3.LessThanOrEqualAll(Vector3.Min(a, Vector3.Min(b, c)), highest)
                && Vector3.GreaterThanOrEqualAll(Vector3.Max(a, Vector3.Max(b, c)), lowest);
            if (isNear && Meet(from, to - from, a, b, c) is { Far: > 0 and < 1 }) return true;
        }

        return false;
    }

    /// <summary>Takes over all that another kit has made, each corner changed on the way.</summary>
    public void Append(MeshKit other, Func<MeshVertex, MeshVertex> change)
    {
        (int first, int shapes) = (vertices.Count, ShapeCount);
        vertices.AddRange(other.vertices.Select(vertex => change(vertex) with { Shape = vertex.Shape + MathF.Sign(vertex.Shape) * shapes }));
        ShapeCount += other.ShapeCount;
        indices.AddRange(other.indices.Select(index => first + index));
    }

    /// <summary>Keeps only the triangles whose corners' numbers fit, and the corners that they need.</summary>
    public void Keep(Func<int, int, int, bool> fits)
    {
        int[] place = ArrayPool<int>.Shared.Rent(vertices.Count);
        Array.Fill(place, -1, 0, vertices.Count);
        int triangles = 0, corners = 0;
        for (int i = 0; i < indices.Count; i += 3)
        {
            if (!fits(indices[i], indices[i + 1], indices[i + 2])) continue;
            for (int k = 0; k < 3; k++)
            {
                indices[triangles + k] = indices[i + k];
                place[indices[i + k]] = 0;
            }

            triangles += 3;
        }

        indices.RemoveRange(triangles, indices.Count - triangles);
        for (int i = 0; i < vertices.Count; i++)
        {
            if (place[i] < 0) continue;
            vertices[corners] = vertices[i];
            place[i] = corners++;
        }

        vertices.RemoveRange(corners, vertices.Count - corners);
        foreach (ref int index in CollectionsMarshal.AsSpan(indices)) index = place[index];
        ArrayPool<int>.Shared.Return(place);
    }

    /// <summary>Whether anything belongs to a piece.</summary>
    public bool HasCorners(int piece) => vertices.Exists(vertex => vertex.Piece == piece);

    /// <summary>The mesh of one piece, with <paramref name="pivot"/> as its origin.</summary>
    public Mesh ToMesh(int piece = 0, Vector3 pivot = default)
    {
        int[] place = new int[vertices.Count];
        int count = 0;
        for (int i = 0; i < place.Length; i++) place[i] = vertices[i].Piece == piece ? count++ : -1;
        if (count > ushort.MaxValue) throw new InvalidOperationException($"{count} corners are too many for one mesh.");
        (Vector3[] positions, Vector3[] normals) = (new Vector3[count], new Vector3[count]);
        (Vector2[] coordinates, uint[] colors) = (new Vector2[count], new uint[count]);
        for (int i = 0; i < place.Length; i++)
        {
            if (place[i] is not (>= 0 and int to)) continue;
            MeshVertex vertex = vertices[i];
            positions[to] = ToGame(vertex.Position - pivot);
            normals[to] = ToGame(vertex.Normal);
            coordinates[to] = vertex.Coordinate;
            colors[to] = new Color(vertex.Color.X, vertex.Color.Y, vertex.Color.Z).Bytes;
        }

        List<ushort> corners = new(count == place.Length ? indices.Count : 0);
        for (int i = 0; i < indices.Count; i += 3)
        {
            if (place[indices[i]] < 0) continue;
            corners.Add((ushort)place[indices[i]]);
            corners.Add((ushort)place[indices[i + 2]]);   // mirrored triangles run the other way round
            corners.Add((ushort)place[indices[i + 1]]);
        }

        return new(positions, normals, coordinates, colors, [.. corners]);
    }

    /// <summary>Gives the memory of all parts back, once their meshes are made.</summary>
    public void Clear()
    {
        vertices.Clear();
        vertices.TrimExcess();
        indices.Clear();
        indices.TrimExcess();
    }

    public static Vector3 Rgb(uint color) => new((color >> 16 & 255) / 255f, (color >> 8 & 255) / 255f, (color & 255) / 255f);

    /// <summary>Where a line meets a triangle: the shares of its second and third corner, and how many ways along. Null if it misses.</summary>
    private static (float U, float V, float Far)? Meet(Vector3 from, Vector3 way, Vector3 a, Vector3 b, Vector3 c)
    {
        (Vector3 ab, Vector3 ac, Vector3 to) = (b - a, c - a, from - a);
        Vector3 across = Vector3.Cross(way, ac), around = Vector3.Cross(to, ab);
        float area = Vector3.Dot(ab, across);
        if (MathF.Abs(area) < 1e-9f) return null;
        (float u, float v) = (Vector3.Dot(to, across) / area, Vector3.Dot(way, around) / area);
        return u < 0 || v < 0 || u + v > 1 ? null : (u, v, Vector3.Dot(ac, around) / area);
    }

    private int Corner(Vector3 position, Vector3 normal, uint color, in Matrix4x4 normalPlace)
    {
        vertices.Add(new()
        {
            Position = Vector3.Transform(position, Place),
            Normal = Vector3.Normalize(Vector3.TransformNormal(normal, normalPlace)),
            Coordinate = Coordinate,
            Color = Rgb(color),
            Glow = Glow,
            Piece = Piece,
            Shape = IsSeamless ? -ShapeCount : ShapeCount,
        });
        return vertices.Count - 1;
    }

    private Matrix4x4 NormalPlace()
    {
        Matrix4x4.Invert(Place, out Matrix4x4 back);
        return Matrix4x4.Transpose(back);
    }

    /// <summary>What a round part of that radius needs, in its own space.</summary>
    private int Segments(int wanted, float radius, int? least = null)
    {
        float seen = radius * new Vector3(Place.M11, Place.M12, Place.M13).Length();
        return Math.Max(least ?? FewestSegments, (int)MathF.Round(MathF.Min(wanted * Detail, Roundness * MathF.Sqrt(seen))));
    }

    protected void Note(Vector3 middle, Vector3 half)
    {
        if (Solids is null || Glow > 1) return;
        (Vector3 lowest, Vector3 highest) = (new(float.PositiveInfinity), new(float.NegativeInfinity));
        for (int i = 0; i < 8; i++)
        {
            Vector3 corner = Vector3.Transform(middle + half * Signs(i), Place);
            lowest = Vector3.Min(lowest, corner);
            highest = Vector3.Max(highest, corner);
        }

        Solids.Add(new(lowest, highest));
    }

    private static Vector3 Signs(int corner) => new((corner & 1) * 2 - 1, (corner & 2) - 1, (corner >> 2 & 1) * 2 - 1);

    public readonly struct Scope(MeshKit kit, Matrix4x4 before) : IDisposable
    {
        public void Dispose() => kit.Place = before;
    }
}
