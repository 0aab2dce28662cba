namespace Hearth;

/// <summary>A shape that rays can hit. With a bone it follows the body of its object.</summary>
public abstract class Collider : SceneComponent
{
    internal static readonly List<Collider> All = [];

    public Vector3 Center { get; set; }

    /// <summary>Bone of the clip player on this object that carries the shape; -1 for the object itself.</summary>
    public int Bone { get; set; } = -1;

    /// <summary>Of a box around the shape, in its own space.</summary>
    protected abstract Vector3 Extent { get; }

    /// <summary>Distance along a ray in the shape's own space; false if it passes by.</summary>
    protected abstract bool Hits(Vector3 from, Vector3 direction, out float distance);

    internal bool Hits(in Ray ray, out float distance, out Vector3 point)
    {
        distance = 0;
        point = default;
        if (!Matrix4x4.Invert(Place(), out Matrix4x4 back)) return false;
        Vector3 from = Vector3.Transform(ray.Origin, back) - Center, along = Vector3.TransformNormal(ray.Direction, back);
        float stretch = along.Length();
        if (stretch < 1e-12f || !Hits(from, along / stretch, out float inside)) return false;
        distance = inside / stretch;
        point = ray.Origin + ray.Direction * distance;
        return true;
    }

    /// <summary>A point of the world where the shape is met by rays, given in parts of its size from its middle.</summary>
    internal Vector3 PointAt(Vector3 parts)
    {
        SceneObject.StepAside();
        Vector3 point = Vector3.Transform(Center + parts * Extent, Place());
        SceneObject.StepHome();
        return point;
    }

    protected internal override void Created() => All.Add(this);

    protected internal override void Destroyed() => All.Remove(this);

    private Matrix4x4 Place() =>
        Bone >= 0 && Owner.Get<ClipPlayer>()?.BoneMatrices() is { } bones && Bone < bones.Length ? bones[Bone] * Owner.Matrix : Owner.Matrix;
}

public sealed class BoxCollider : Collider
{
    public Vector3 Size { get; set; } = Vector3.One;

    protected override Vector3 Extent => Size;

    protected override bool Hits(Vector3 from, Vector3 direction, out float distance)
    {
        (float near, float far) = (float.NegativeInfinity, float.PositiveInfinity);
        distance = 0;
        for (int axis = 0; axis < 3; axis++)
        {
            float half = MathF.Abs(Size[axis]) / 2, start = from[axis], step = direction[axis];
            if (MathF.Abs(step) < 1e-9f)
            {
                if (MathF.Abs(start) > half) return false;
                continue;
            }

            float one = (-half - start) / step, other = (half - start) / step;
            near = MathF.Max(near, MathF.Min(one, other));
            far = MathF.Min(far, MathF.Max(one, other));
        }

        distance = MathF.Max(near, 0);
        return far >= distance;
    }
}

/// <summary>An upright rod with round ends; the height includes them.</summary>
public sealed class CapsuleCollider : Collider
{
    public float Radius { get; set; } = .5f;

    public float Height { get; set; } = 2;

    protected override Vector3 Extent => new(Radius * 2, Height, Radius * 2);

    protected override bool Hits(Vector3 from, Vector3 direction, out float distance)
    {
        float straight = MathF.Max(0, Height / 2 - Radius), best = float.PositiveInfinity;
        float a = direction.X * direction.X + direction.Z * direction.Z, b = from.X * direction.X + from.Z * direction.Z;
        float c = from.X * from.X + from.Z * from.Z - Radius * Radius;
        if (a > 1e-12f && b * b - a * c is >= 0 and var inner)
        {
            float t = MathF.Max(0, (-b - MathF.Sqrt(inner)) / a);
            bool reaches = c <= 0 || -b + MathF.Sqrt(inner) >= 0;
            if (reaches && MathF.Abs(from.Y + direction.Y * t) <= straight) best = t;
        }

        for (int end = -1; end <= 1; end += 2)
        {
            Vector3 to = from - new Vector3(0, straight * end, 0);
            float along = Vector3.Dot(to, direction), left = along * along - to.LengthSquared() + Radius * Radius;
            if (left < 0 || -along + MathF.Sqrt(left) < 0) continue;
            best = MathF.Min(best, MathF.Max(0, -along - MathF.Sqrt(left)));
        }

        distance = best;
        return best < float.PositiveInfinity;
    }
}
