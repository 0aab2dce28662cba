namespace Hearth;

/// <summary>Left-handed, y up, z into the room; angle 0 looks along +z and grows towards +x.</summary>
public static class Maths
{
    private const float ToDegrees = 180 / MathF.PI, ToRadians = MathF.PI / 180;

    /// <summary>Vectors count as equal below a squared distance of 1e-10.</summary>
    public static bool Same(Vector3 a, Vector3 b) => Vector3.DistanceSquared(a, b) < 1e-10f;

    /// <summary>The unit vector; zero stays zero.</summary>
    public static Vector3 Unit(Vector3 v)
    {
        float length = v.Length();
        return length > 1e-5f ? v / length : default;
    }

    /// <summary>Rotation by degrees: about z first, then x, then y.</summary>
    public static Quaternion Rotation(Vector3 degrees) =>
        Quaternion.CreateFromYawPitchRoll(degrees.Y * ToRadians, degrees.X * ToRadians, degrees.Z * ToRadians);

    /// <summary>The angles of a rotation, each from 0 to 360 degrees.</summary>
    public static Vector3 Angles(Quaternion q)
    {
        float sine = 2 * (q.W * q.X - q.Y * q.Z);
        float x, y, z;
        if (MathF.Abs(sine) > .99999f)
        {
            x = MathF.CopySign(90, sine);
            y = 2 * MathF.Atan2(q.Y, q.W) * ToDegrees;
            z = 0;
        }
        else
        {
            x = MathF.Asin(sine) * ToDegrees;
            y = MathF.Atan2(2 * (q.W * q.Y + q.X * q.Z), 1 - 2 * (q.X * q.X + q.Y * q.Y)) * ToDegrees;
            z = MathF.Atan2(2 * (q.W * q.Z + q.X * q.Y), 1 - 2 * (q.X * q.X + q.Z * q.Z)) * ToDegrees;
        }

        return new(PositiveDegrees(x), PositiveDegrees(y), PositiveDegrees(z));
    }

    /// <summary>The rotation that looks along a direction; none for a zero vector.</summary>
    public static Quaternion Look(Vector3 direction, Vector3 up)
    {
        Vector3 z = Unit(direction);
        if (z == default) return Quaternion.Identity;
        Vector3 x = Unit(Vector3.Cross(up, z));
        if (x == default) x = Unit(Vector3.Cross(MathF.Abs(z.X) < .9f ? Vector3.UnitX : Vector3.UnitZ, z));
        Vector3 y = Vector3.Cross(z, x);
        return Quaternion.CreateFromRotationMatrix(new(x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1));
    }

    /// <summary>Degrees between two directions, 0 to 180; 0 for a zero vector.</summary>
    public static float AngleBetween(Vector3 a, Vector3 b)
    {
        float lengths = MathF.Sqrt(a.LengthSquared() * b.LengthSquared());
        return lengths < 1e-15f ? 0 : MathF.Acos(Math.Clamp(Vector3.Dot(a, b) / lengths, -1, 1)) * ToDegrees;
    }

    internal static Vector3 Divide(Vector3 a, Vector3 b) => new(Divide(a.X, b.X), Divide(a.Y, b.Y), Divide(a.Z, b.Z));

    private static float Divide(float a, float b) => b == 0 ? 0 : a / b;

    private static float PositiveDegrees(float degrees) => degrees < -1e-4f ? degrees + 360 : MathF.Max(0, degrees);
}
