/*
 * Sweeps a ring of corners along a curve through the given places and joins each ring to the next
 * with quads. Extra rings before the start and after the end shrink to a point and close the body.
 * It needs at least two places, and neighbours must differ, since the direction is divided by its
 * length.
 */
namespace Quillmoor.Art.Meshes;

public partial class MeshKit
{
    /// <summary>A round body along a smooth curve, with round ends: horns, tails, tentacles.</summary>
    /// <param name="through">Places on its axis; W is how thick it is there.</param>
    public void Bent(uint color, uint end, params ReadOnlySpan<Vector4> through)
    {
        int caps = RingsInBend - 1;
        ShapeCount++;
        float widest = 0;
        foreach (Vector4 place in through) widest = MathF.Max(widest, place.W);
        int around = Segments(10, widest), rows = RingsInBend * (through.Length - 1), first = vertices.Count;
        Matrix4x4 normalPlace = NormalPlace();
        Vector3 front = default;
        for (int i = -caps; i <= rows + caps; i++)
        {
            float part = Math.Clamp((float)i / rows, 0, 1);
            Vector4 here = Curves.Through(through, part), slope = Curves.Through(through, part + .01f) - Curves.Through(through, part - .01f);
            Vector3 along = slope.AsVector3(), middle = here.AsVector3();
            float length = along.Length(), lean = -slope.W / length, size = here.W;
            along /= length;
            // Chosen once, away from the axis, and from then on only made square to it again.
            // Choosing anew at each ring could twist the body.
            if (i == -caps) front = MathF.Abs(along.Z) > .8f ? Vector3.UnitY : Vector3.UnitZ;
            front = Vector3.Normalize(front - along * Vector3.Dot(front, along));
            Vector3 side = Vector3.Cross(along, front);
            int beyond = i < 0 ? i : Math.Max(0, i - rows);
            // Cap rings follow a quarter circle: with 4 of them, the second lies at 45 degrees,
            // moved out by .71 of the radius and shrunk to .71 of it. The floor of .01 keeps the
            // lean finite at the tip.
            if (beyond != 0)
            {
                (float sin, float cos) = MathF.SinCos(beyond * MathF.PI / 2 / caps);
                (middle, size, lean) = (middle + along * (sin * size), size * cos, sin / MathF.Max(.01f, cos));
            }

            for (int k = 0; k < around; k++)
            {
                (float sin, float cos) = MathF.SinCos(k * MathF.Tau / around);
                Vector3 way = side * cos - front * sin;
                Corner(middle + way * size, way + along * lean, Palette.Mix(color, end, part), normalPlace);
            }
        }

        for (int i = first; i < vertices.Count - around; i += around)
            for (int k = 0; k < around; k++)
            {
                int next = (k + 1) % around;
                Quad(i + k, i + next, i + around + next, i + around + k);
            }
    }
}
