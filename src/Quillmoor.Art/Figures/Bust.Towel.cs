/*
 * Drapes the towel as a grid of distances. Each grid point has a ray that starts in the plane
 * through the middle of the body, and Reach walks it from outside inwards until it nears trunk or
 * upper arm. The results go into far, from which At makes the points for the cloth and then for
 * its two stripes. The colours in towel must be set beforehand, since reading an empty one throws.
 */
namespace Quillmoor.Art.Figures;

/// <summary>A towel over the right shoulder, for portraits: it lies on trunk and sleeve, whatever the arm does.</summary>
internal sealed partial class Bust
{
    private void DrapeTowel(Vector3 shoulder, Vector3 elbow, float size)
    {
        // hanging from the shoulder to the chest, and over it to the back
        const int Hanging = 22, Over = 16, Columns = 20, Rows = Hanging + Over;
        const float Length = .27f, Air = .05f, Thick = .02f, Slack = .25f;
        float top = shoulder.Y - .02f * size, low = top - Length * size;
        float[,] far = new float[Rows + 1, Columns + 1];
        // Row 0 is the low edge in front and the last row lies on the back. The loop runs
        // backwards because a hanging row needs the one above it, row + 1, to be finished.
        for (int row = Rows; row >= 0; row--)
            for (int column = 0; column <= Columns; column++)
            {
                (Vector3 from, Vector3 way) = Ray(row, column);
                far[row, column] = Reach(from, way);
                // cloth that hangs from a bulge keeps away from what recedes under it
                if (row < Hanging) far[row, column] = MathF.Max(far[row, column], far[row + 1, column] - Slack * Length * size / Hanging);
            }

        (uint color, uint stripes) = towel!.Value;
        Cloth(Bone.Torso, Rows + 3, Columns + 2, null, (row, column) =>
        {
            (int inRow, int inColumn) = (Math.Clamp(row - 1, 0, Rows), Math.Clamp(column - 1, 0, Columns));
            // The outermost ring repeats its neighbour but lies Thick deeper, which gives the
            // cloth a rim. Column 0 clamps to 0, and 0 is not 0 + 1, so it is an edge.
            bool isEdge = row != inRow + 1 || column != inColumn + 1;
            float groove = Groove(inRow, inColumn);
            return (At(inRow, inColumn, isEdge ? -Thick : 0), Palette.Dark(color, .2f * groove));
        });
        IsSeamless = true;
        foreach (int from in (int[])[3, 6])
            Cloth(Bone.Torso, 2, Columns, null, (row, column) => (At(from + row, column, .003f), Palette.Dark(stripes, .2f * Groove(from, column))));
        IsSeamless = false;

        (Vector3 From, Vector3 Way) Ray(int row, int column)
        {
            // Row 0 gives down = 1, row 22 gives 0; from there the ray swings from front through
            // straight up (row 30) to back (row 38).
            float down = MathF.Max(0, 1 - (float)row / Hanging), across = column * 2f / Columns - 1;
            (float sin, float cos) = MathF.SinCos(MathF.Max(0, row - Hanging) * MathF.PI / Over);
            float x = shoulder.X * .92f + across * (.062f + .014f * down) * size;
            return (new(x, float.Lerp(top, low, down), 0), new(0, sin, cos));
        }

        Vector3 At(int row, int column, float lift)
        {
            (Vector3 from, Vector3 way) = Ray(row, column);
            return from + way * (far[row, column] + (lift - .012f * Groove(row, column)) * size);
        }

        // 1 in the depth of a fold
        float Groove(int row, int column) => MathF.Pow(.5f + .5f * MathF.Cos(column * 15f / Columns + .6f + .03f * row), 2);

        // from outside inwards to the first thing it lies on
        float Reach(Vector3 from, Vector3 way)
        {
            float along = .5f * size;
            for (int i = 0; i < 24; i++)
            {
                float gap = Gap(from + way * along) - Air * size;
                if (gap < .001f) break;
                along -= gap * .8f;
            }

            return MathF.Max(0, along);
        }

        float Gap(Vector3 at)
        {
            Vector2 half = TrunkAt(at.Y);
            // The smaller half keeps this from exceeding the distance to the ellipse, so that
            // steps don't leap through it: with halves .2 and .16, a point at x = .3 gives .08
            // where .1 is true.
            float body = (new Vector2(at.X, at.Z) / half).Length() - 1;
            return Melt(body * MathF.Min(half.X, half.Y), Capsule(at, shoulder, elbow, .09f * size, .08f * size), .06f * size);
        }
    }
}
