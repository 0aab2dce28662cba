using System.Numerics;

namespace Hearth;

/// <summary>Bones by name: each has a parent before it in the list (-1 for none) and a pivot in the body's space.</summary>
public sealed class Skeleton(string[] names, int[] parents, Vector3[] pivots)
{
    public string[] Names { get; } = names;

    public int[] Parents { get; } = parents;

    public Vector3[] Pivots { get; } = pivots;

    public int Count => Names.Length;

    public int Find(string name) => Array.IndexOf(Names, name);
}

/// <summary>How one bone differs from rest.</summary>
public struct BonePose
{
    /// <summary>Degrees, applied in the order x, y, z.</summary>
    public Vector3 Angles;

    public Vector3 Shift;

    public Vector3 Scale;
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
