using System.Runtime.CompilerServices;
using Quillmoor.Art.Figures;

namespace Quillmoor.Art.Portraits;

/// <summary>A posed figure as its portrait sees it: x and y in samples from the upper left, z towards the viewer.</summary>
internal sealed class Sitter
{
    public Sitter(Sculpture who, float scale) : this(who, who.Pose, scale, who.IsMirrored) { }

    private Sitter(Sculpture who, Pose pose, float scale, bool isMirrored)
    {
        Matrix4x4[] bones = new Matrix4x4[Bones.Count];
        who.Physique.Skeleton.Solve(pose, bones);
        Matrix4x4 mirror = Matrix4x4.CreateScale(-1, 1, 1), turn = Matrix4x4.CreateRotationY(Bust.Yaw) * Matrix4x4.CreateScale(1, -1, 1);
        for (int i = 0; i < bones.Length; i++) bones[i] = bones[i] * (isMirrored ? turn : mirror * turn);

        Matrix4x4.Invert(bones[(int)Bone.Head] * Matrix4x4.CreateScale(scale), out Matrix4x4 back);
        ToHead = isMirrored ? back : back * mirror;

        Span<MeshVertex> corners = who.Kit.Vertices;
        (Places, Skins, Indices) = (new Vector3[corners.Length], new Skin[corners.Length], [.. who.Kit.Indices]);
        for (int i = 0; i < Indices.Length; i += 3) (Indices[i + 1], Indices[i + 2]) = (Indices[i + 2], Indices[i + 1]);
        if (isMirrored) Array.Reverse(Indices);
        for (int i = 0; i < corners.Length; i++)
        {
            ref MeshVertex corner = ref corners[i];
            Matrix4x4 bone = bones[(int)corner.Coordinate.X];
            Places[i] = Vector3.Transform(MeshKit.ToGame(corner.Position), bone) * scale;
            Vector3 normal = Vector3.TransformNormal(MeshKit.ToGame(corner.Normal), bone);
            // where a surface ends in a point it has no slope
            if (float.IsNaN(normal.X)) normal = Vector3.UnitZ;
            Skins[i] = new(normal, corner.Color, corner.Coordinate.Y, corner.Shape);
        }
    }

    /// <summary>Calm, whatever his mood is.</summary>
    public static Sitter AtRest(Sculpture who, float scale) => new(who, who.Calm, scale, isMirrored: false);

    /// <summary>The upper left and the lower right end of the figure.</summary>
    public (Vector2 First, Vector2 Last) Bounds
    {
        get
        {
            (Vector3 first, Vector3 last) = (Places[0], Places[0]);
            foreach (Vector3 place in Places) (first, last) = (Vector3.Min(first, place), Vector3.Max(last, place));
            return (first.AsVector2(), last.AsVector2());
        }
    }

    /// <summary>From the picture to the head of the finished body, as the viewer sees it.</summary>
    public Matrix4x4 ToHead { get; private set; }

    public Vector3[] Places { get; }

    public Skin[] Skins { get; }

    /// <summary>Corners of the triangles.</summary>
    public int[] Indices { get; }

    /// <summary>What a corner looks like.</summary>
    public readonly record struct Skin(Vector3 Normal, Vector3 Color, float Finish, int Shape);

    public void Move(Vector2 by)
    {
        foreach (ref Vector3 place in Places.AsSpan()) place += new Vector3(by, 0);
        ToHead = Matrix4x4.CreateTranslation(new(-by, 0)) * ToHead;
    }

    public int ShapeOf(int face) => Skins[Indices[face]].Shape;

    /// <summary>How much each corner of a triangle counts at a place of the picture.</summary>
    public Vector3 Weights(int face, float x, float y)
    {
        (Vector3 a, Vector3 b, Vector3 c) = (Places[Indices[face]], Places[Indices[face + 1]], Places[Indices[face + 2]]);
        float area = (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
        float u = ((b.X - x) * (c.Y - y) - (b.Y - y) * (c.X - x)) / area, v = ((c.X - x) * (a.Y - y) - (c.Y - y) * (a.X - x)) / area;
        return new(u, v, 1 - u - v);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public Skin SkinAt(int face, float x, float y)
    {
        Vector3 part = Weights(face, x, y);
        ref Skin a = ref Skins[Indices[face]], b = ref Skins[Indices[face + 1]], c = ref Skins[Indices[face + 2]];
        return new(
            Vector3.Normalize(a.Normal * part.X + b.Normal * part.Y + c.Normal * part.Z),
            a.Color * part.X + b.Color * part.Y + c.Color * part.Z,
            a.Finish * part.X + b.Finish * part.Y + c.Finish * part.Z,
            a.Shape);
    }
}
