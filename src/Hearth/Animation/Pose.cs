namespace Hearth;

/// <summary>Bones by name: each has a parent before it in the list (-1 for none) and a pivot in the body's space.</summary>
public sealed class Skeleton(string[] names, int[] parents, Vector3[] pivots)
{
    public string[] Names { get; } = names;

    public int[] Parents { get; } = parents;

    public Vector3[] Pivots { get; } = pivots;

    public int Count => Names.Length;

    public int Find(string name) => Array.IndexOf(Names, name);

    /// <summary>Matrices of the bones in the body's own space.</summary>
    public void Solve(Pose pose, Matrix4x4[] into)
    {
        for (int i = 0; i < Count; i++)
        {
            ref BonePose bone = ref pose[i];
            Vector3 pivot = Pivots[i];
            Matrix4x4 own = Matrix4x4.CreateTranslation(-pivot) * Matrix4x4.CreateScale(bone.Scale) * bone.Turn;
            own.Translation += pivot + bone.Shift;
            into[i] = Parents[i] < 0 ? own : own * into[Parents[i]];
        }
    }
}

/// <summary>How one bone differs from rest.</summary>
public struct BonePose
{
    /// <summary>Degrees, applied in the order x, y, z.</summary>
    public Vector3 Angles;

    public Vector3 Shift;

    public Vector3 Scale;

    /// <summary>The angles as a matrix.</summary>
    public readonly Matrix4x4 Turn => Angles == default ? Matrix4x4.Identity
        : Matrix4x4.CreateRotationX(Angles.X * (MathF.PI / 180)) * Matrix4x4.CreateRotationY(Angles.Y * (MathF.PI / 180))
            * Matrix4x4.CreateRotationZ(Angles.Z * (MathF.PI / 180));
}

/// <summary>What clips write and bodies show.</summary>
public sealed class Pose(int bones)
{
    public BonePose[] Bones { get; } = Rest(bones);

    public ref BonePose this[int bone] => ref Bones[bone];

    public void Clear() => Array.Fill(Bones, new BonePose { Scale = Vector3.One });

    private static BonePose[] Rest(int count)
    {
        BonePose[] bones = new BonePose[count];
        Array.Fill(bones, new BonePose { Scale = Vector3.One });
        return bones;
    }
}
