using System.Runtime.CompilerServices;

namespace Quillmoor.Art.Rooms;

/// <summary>
/// Writes the light of a room into the colours of its corners: a violet shade that reaches into the open, and warm lamps that other things
/// stand in the way of. Colours are stored by half, so that light can be brighter than white.
/// </summary>
internal sealed class LightBake
{
    private const float ShadeReach = 1.7f;
    private const float LampReach = 8;
    private const float Exposure = 1.22f;
    private const float GoldenAngle = 2.39996f;

    /// <summary>Corners lie too far apart for sharp shadows, and deep blurred ones look like dirt.</summary>
    private const float InShadow = .4f;

    /// <summary>The glow of what stands outside: cool light from above, and a little of the lamps from the front.</summary>
    public const float Moonlit = 0;

    private static readonly int Lanes = Vector<float>.Count;
    private static readonly Vector3[] Sky = Directions(14);
    private static readonly Vector3[] Flicker = [new(-.25f, -.15f, -.25f), new(.25f, -.15f, .25f), new(-.25f, .15f, .25f), new(.25f, .15f, -.25f)];
    private readonly Lamp[] lamps;
    private readonly Vector3 shade;

    /// <summary>Corners of the solids' boxes by axis and box, so that one vector holds several boxes.</summary>
    private readonly float[][] lowest, highest, nearLowest, nearHighest;
    private readonly int count;
    private int nearCount;

    public LightBake(IReadOnlyList<Solid> solids, IReadOnlyList<Lamp> lamps, Vector3 shade)
    {
        (this.lamps, this.shade, count) = ([.. lamps], shade, solids.Count);
        int room = (count + Lanes - 1) / Lanes * Lanes;
        (lowest, highest, nearLowest, nearHighest) = (Boxes(room), Boxes(room), Boxes(room), Boxes(room));
        for (int i = 0; i < count; i++)
            for (int axis = 0; axis < 3; axis++) (lowest[axis][i], highest[axis][i]) = (solids[i].Lowest[axis], solids[i].Highest[axis]);
    }

    public void Light(Span<MeshVertex> vertices)
    {
        foreach (ref MeshVertex vertex in vertices)
            vertex.Color *= vertex.Glow switch
            {
                1 => LightAt(vertex.Position + vertex.Normal * .04f, vertex.Normal) / 2,
                Moonlit => MoonAt(vertex.Normal) / 2,
                < 1 => Dimmed(vertex.Glow) / 2,
                _ => new Vector3(MathF.Min(vertex.Glow, .8f + vertex.Glow * .25f) / 2),
            };
    }

    /// <summary>Less light leans to plum, never to grey.</summary>
    private static Vector3 Dimmed(float glow) => new Vector3(glow) + new Vector3(.62f, .12f, .3f) * (1 - glow) + new Vector3(.06f, .02f, -.03f);

    private static Vector3 MoonAt(Vector3 normal) =>
        Vector3.Lerp(new(.46f, .42f, .68f), new(.92f, .86f, 1.04f), normal.Y * .5f + .5f) + new Vector3(.3f, .19f, .08f) * MathF.Max(0, normal.Z);

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private Vector3 LightAt(Vector3 at, Vector3 normal)
    {
        Vector3 side = Vector3.Normalize(Vector3.Cross(MathF.Abs(normal.Y) > .9f ? Vector3.UnitX : Vector3.UnitY, normal));
        Vector3 up = Vector3.Cross(normal, side);
        FindNear(at);
        float open = 0, all = 0;
        foreach (Vector3 way in Sky)
        {
            all += way.Z;
            open += way.Z * Distance(nearLowest, nearHighest, nearCount, at, side * way.X + up * way.Y + normal * way.Z, ShadeReach) / ShadeReach;
        }

        Vector3 light = shade * (.45f + .55f * open / all) * (1 + .25f * normal.Z + .12f * normal.Y);
        foreach (ref readonly Lamp lamp in lamps.AsSpan())
        {
            Vector3 way = lamp.At - at;
            float distance = way.Length() / lamp.Spread, facing = .2f + .8f * Vector3.Dot(normal, Vector3.Normalize(way));
            if (distance > LampReach || facing <= 0) continue;
            float seen = lamp.IsSoft ? 1 : Seen(at, way);
            light += lamp.Color * (lamp.Power * 1.25f * facing * (InShadow + (1 - InShadow) * seen) / (1 + .32f * distance * distance));
        }

        light *= Exposure;
        return new(Soften(light.X), Soften(light.Y), Soften(light.Z));
    }

    /// <summary>The share of a lamp that nothing hides.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private float Seen(Vector3 at, Vector3 way)
    {
        float seen = 0;
        foreach (Vector3 flicker in Flicker)
        {
            Vector3 to = way + flicker;
            float length = to.Length();
            if (Distance(lowest, highest, count, at, to / length, length - .35f) >= length - .35f) seen += .25f;
        }

        return seen;
    }

    /// <summary>Highlights roll off instead of burning out.</summary>
    private static float Soften(float light) => light < .8f ? light : .8f + (light - .8f) / (1 + .75f * (light - .8f));

    /// <summary>How far a ray gets; several boxes are met at once.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static float Distance(float[][] low, float[][] high, int count, Vector3 from, Vector3 way, float most)
    {
        Vector3 steps = Vector3.One / (way + new Vector3(1e-7f));
        Vector<float> fromX = new(from.X), fromY = new(from.Y), fromZ = new(from.Z), x = new(steps.X), y = new(steps.Y), z = new(steps.Z);
        Vector<float> best = new(most);
        for (int i = 0; i < count; i += Lanes)
        {
            Vector<float> x1 = (new Vector<float>(low[0], i) - fromX) * x, x2 = (new Vector<float>(high[0], i) - fromX) * x;
            Vector<float> y1 = (new Vector<float>(low[1], i) - fromY) * y, y2 = (new Vector<float>(high[1], i) - fromY) * y;
            Vector<float> z1 = (new Vector<float>(low[2], i) - fromZ) * z, z2 = (new Vector<float>(high[2], i) - fromZ) * z;
            Vector<float> enters = Vector.Max(Vector.Min(x1, x2), Vector.Max(Vector.Min(y1, y2), Vector.Min(z1, z2)));
            Vector<float> leaves = Vector.Min(Vector.Max(x1, x2), Vector.Min(Vector.Max(y1, y2), Vector.Max(z1, z2)));
            Vector<int> isHit = Vector.GreaterThan(enters, Vector<float>.Zero) & Vector.LessThan(enters, leaves);
            best = Vector.ConditionalSelect(isHit, Vector.Min(best, enters), best);
        }

        float nearest = most;
        for (int lane = 0; lane < Lanes; lane++) nearest = MathF.Min(nearest, best[lane]);
        return nearest;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void FindNear(Vector3 at)
    {
        nearCount = 0;
        for (int i = 0; i < count; i++)
        {
            Vector3 low = new(lowest[0][i], lowest[1][i], lowest[2][i]), high = new(highest[0][i], highest[1][i], highest[2][i]);
            if (Vector3.DistanceSquared(Vector3.Clamp(at, low, high), at) > ShadeReach * ShadeReach) continue;
            for (int axis = 0; axis < 3; axis++)
            {
                nearLowest[axis][nearCount] = low[axis];
                nearHighest[axis][nearCount] = high[axis];
            }

            nearCount++;
        }

        for (int i = nearCount; i % Lanes != 0; i++)
            for (int axis = 0; axis < 3; axis++) nearLowest[axis][i] = nearHighest[axis][i] = float.MaxValue;
    }

    private static float[][] Boxes(int room)
    {
        float[][] boxes = [new float[room], new float[room], new float[room]];
        foreach (float[] axis in boxes) Array.Fill(axis, float.MaxValue);
        return boxes;
    }

    /// <summary>Ways spread evenly over the half of a ball that looks along z.</summary>
    private static Vector3[] Directions(int count)
    {
        Vector3[] all = new Vector3[count];
        for (int i = 0; i < count; i++)
        {
            float z = (i + .5f) / count, radius = MathF.Sqrt(1 - z * z);
            (float sin, float cos) = MathF.SinCos(i * GoldenAngle);
            all[i] = new(radius * cos, radius * sin, z);
        }

        return all;
    }
}
