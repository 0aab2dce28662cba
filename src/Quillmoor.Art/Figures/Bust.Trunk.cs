/*
 * Describes the trunk as a smooth stack of ellipses and lays clothes on it. OnBody turns degrees
 * and height into a point by running a curve through Measures, and lift moves that point outwards,
 * which decides what covers what. Shirt, Panel and Strip build their cloth from such points; the
 * collar, belt and creases are made of these in turn, while buttons, buckle and bow tie are solid
 * shapes placed at a single point of the surface.
 */
namespace Quillmoor.Art.Figures;

/// <summary>The trunk of a portrait, and how clothes are cut for it: everything lies on its surface, by degrees around it and height.</summary>
internal sealed partial class Bust
{
    /// <summary>
    /// It is also a height in Measures, so it has to stay between its neighbours there, .3 and .56:
    /// OnBody needs them in rising order.
    /// </summary>
    private const float Waist = .455f;

    /// <summary>Along the chest.</summary>
    private const float Degree = .0031f;

    /// <summary>Height, half the width and half the depth in the plan.</summary>
    private static readonly Vector3[] Measures =
    [
        new(.1f, .235f, .235f), new(.3f, .212f, .21f), new(Waist, .186f, .184f), new(.56f, .186f, .178f), new(.65f, .18f, .166f),
        new(.705f, .152f, .14f), new(.745f, .108f, .112f), new(.775f, .082f, .092f), new(.88f, .074f, .084f),
    ];

    /// <summary>A point above the clothes; 0 degrees is in front, and more to the viewer's right.</summary>
    private static Vector3 OnBody(float turn, float height, float lift = 0)
    {
        // Finds the entries below and above the height: .5 stops at i = 2, between .455 and .56,
        // with part = .045 / .105 = .43. The search starts at 1 and ends at the last but one, so
        // that Slope can read the entry before and Curve the entry after; the first entry only
        // helps to set the slope at the second.
        int i = 1;
        while (i < Measures.Length - 2 && Measures[i + 1].X <= height) i++;
        (Vector3 from, Vector3 to) = (Measures[i], Measures[i + 1]);
        float part = (height - from.X) / (to.X - from.X);
        // Slopes are per unit of height, but Curve wants them for the whole stretch, hence the
        // factor. Without it the surface would have a crease at the heights of the table.
        Vector3 round = Curve(from, Slope(i) * (to.X - from.X), to, Slope(i + 1) * (to.X - from.X), part);
        (float sin, float cos) = MathF.SinCos(turn * MathF.PI / 180);
        return new(sin * (round.Y + lift), height, cos * (round.Z + lift));

        static Vector3 Slope(int at)
        {
            // The slope at an entry comes from its two neighbours, so that the stretches on both
            // sides share it. The last entry has none above and uses itself.
            Vector3 rise = Measures[Math.Min(at + 1, Measures.Length - 1)] - Measures[at - 1];
            return rise / rise.X;
        }
    }

    /// <summary>Between two points with a direction at each.</summary>
    private static Vector3 Curve(Vector3 from, Vector3 leaving, Vector3 to, Vector3 arriving, float part)
    {
        (float square, float cube) = (part * part, part * part * part);
        // A cubic Hermite curve: part 0 gives exactly from, and part 1 exactly to.
        return from * (2 * cube - 3 * square + 1) + leaving * (cube - 2 * square + part) + to * (3 * square - 2 * cube) + arriving * (cube - square);
    }

    /// <summary>Cloth all around, with soft folds that hang from the chest and gather at the waist.</summary>
    private void Shirt(uint color, float folds = 1, float from = .12f, float to = .775f)
    {
        const int Rows = 40, Columns = 72;
        Cloth(Bone.Torso, Rows + 1, Columns, null, (row, column) =>
        {
            (float height, float turn) = (float.Lerp(from, to, (float)row / Rows), column * 360f / Columns - 180);
            // Two bells over the height: gathered is 1 at the waist and fades within about .1,
            // pulled is 1 at .64. The pulled folds also need a turn of more than 18 degrees and
            // reach full strength at 78, which leaves the middle of the chest smooth.
            float gathered = MathF.Exp(-MathF.Pow((height - Waist) / .1f, 2)), pulled = MathF.Exp(-MathF.Pow((height - .64f) / .07f, 2));
            float wave = folds * (gathered * MathF.Sin(turn * .21f + 1) * (.6f + .4f * MathF.Sin(turn * .09f))
                + .8f * pulled * MathF.Sin(MathF.Abs(turn) * .14f + height * 40) * Math.Clamp(MathF.Abs(turn) / 60 - .3f, 0, 1));
            return (OnBody(turn, height, .007f * wave), Palette.Dark(color, .1f * MathF.Max(0, -wave)));
        });
    }

    /// <summary>A piece of cloth over the others, with a rounded edge. Degrees can change with the height.</summary>
    private void Panel(Mount on, float low, float high, Func<float, (float From, float To)> edges, uint color, float lift = .014f, uint? top = null,
        int columns = 14, float thick = .013f)
    {
        const int Rows = 16;
        Cloth(on, Rows + 3, columns + 2, null, (row, column) =>
        {
            // The first and last row and column are clamped onto their neighbours, so they share
            // place and height and differ in lift only.
            float up = Math.Clamp((row - 1f) / Rows, 0, 1), across = Math.Clamp((column - 1f) / columns, 0, 1), height = float.Lerp(low, high, up);
            (float from, float to) = edges(height);
            bool isEdge = row == 0 || row == Rows + 2 || column == 0 || column == columns + 2;
            // Rises from 0 at the border to 1 a sixth of the way in. With the usual lift of .014
            // the rim lies at .001, the border at .011 and the middle at .014.
            float round = MathF.Min(1, 6 * MathF.Min(MathF.Min(up, 1 - up), MathF.Min(across, 1 - across)));
            return (OnBody(float.Lerp(from, to, across), height, isEdge ? lift - thick : lift - .003f * (1 - round)),
                Palette.Mix(color, top ?? color, up));
        });
    }

    private void Panel(Mount on, float low, float high, float from, float to, uint color, float lift = .014f, uint? top = null, int columns = 14) =>
        Panel(on, low, high, _ => (from, to), color, lift, top, columns);

    /// <summary>A strip over the clothes through points of (degrees, height): seams, straps, trimmings. Creases thin out at both ends.</summary>
    private void Strip(Mount on, ReadOnlySpan<Vector2> through, float width, uint color, float lift = .01f, bool isCrease = false)
    {
        const int Steps = 7;
        // Seven steps for each stretch and one closing point: three points make 15. At least two
        // points are needed.
        int count = (through.Length - 1) * Steps + 1;
        // degrees and heights, all in units of the plan
        Vector2[] way = new Vector2[count];
        for (int i = 0; i < count; i++)
        {
            // The last step stays in the last stretch, with part = 1: for three points, step 14
            // would give stretch 2 but is held at 1, and (14 - 7) / 7 = 1.
            int from = Math.Min(i / Steps, through.Length - 2);
            Vector2 at = through[from], next = through[from + 1], before = through[Math.Max(0, from - 1)],
                after = through[Math.Min(through.Length - 1, from + 2)];
            Vector3 place = Curve(new(at, 0), new((next - before) / 2, 0), new(next, 0), new((after - at) / 2, 0), (float)(i - from * Steps) / Steps);
            way[i] = new(place.X * Degree, place.Y);
        }

        // Strip leaves this false at its end, whatever it was before the call.
        IsSeamless = isCrease;
        Cloth(on, 5, count - 1, null, (row, column) =>
        {
            // The direction comes from the points on both sides, or from one side at the ends.
            // They must not coincide, as a zero vector has no direction.
            Vector2 along = Vector2.Normalize(way[Math.Min(column + 1, count - 1)] - way[Math.Max(column - 1, 0)]);
            // Rows 0 to 4 run from -1 to 1 across the strip. A crease follows half a sine wave,
            // shifted a little so that its ends keep some width: with 15 points they have 4% of
            // the full one.
            float across = (row - 2) / 2f, half = width / 2 * (isCrease ? MathF.Sin(MathF.PI * (column + .2f) / (count - .6f)) : 1);
            Vector2 at = way[column] + new Vector2(-along.Y, along.X) * half * across;
            // The fourth power keeps the middle flat and bends just the rims: row 1 sinks by
            // .0007, row 0 by .011, which puts it below the body at the usual lift of .01.
            return (OnBody(at.X / Degree, at.Y, lift - (isCrease ? 0 : .011f * MathF.Pow(across, 4))), color);
        });
        IsSeamless = false;
    }

    /// <summary>Painted folds on both sides.</summary>
    private void Creases(uint cloth, Vector2[][] lines)
    {
        // Lines are given for one side only; turning the sign of the degrees mirrors them.
        foreach (Vector2[] line in lines)
            foreach (int side in Sides)
                Strip(Bone.Torso, [.. line.Select(at => at with { X = at.X * side })], .01f, Palette.Dark(cloth, .34f), .006f, isCrease: true);
    }

    private void Button(float turn, float height, uint color, float size = .017f, float lift = .022f)
    {
        // The oval is flat along z and isn't turned with the body, so it suits places near the
        // front.
        Vector3 at = OnBody(turn, height, lift);
        Oval(Bone.Torso.Satin, at, new(size, size, size * .6f), color, 10, 6);
    }

    /// <summary>
    /// It begins at .72, below the .775 where a shirt usually ends, so that the cloth hides its
    /// lower end.
    /// </summary>
    private void Neck() => Turned(Bone.Torso, [new(.088f, .72f), new(.08f, .78f), new(.078f, .9f)], skin, 16);

    /// <summary>Around the neck, turned down.</summary>
    private void TurnedCollar(uint cloth, float open = 10, float wide = .05f)
    {
        foreach (int side in Sides)
        {
            // The gap in front widens downwards: with the usual values it starts 10 degrees from
            // the middle at height .8 and 23.6 degrees at .715. Both sides give the smaller angle
            // first.
            Panel(Bone.Torso, .765f - wide, .8f, height => side > 0 ? (open + (.8f - height) * 160, 180) : (-180, -open - (.8f - height) * 160),
                cloth, .024f, Palette.Light(cloth, .12f), 16);
        }
    }

    private void BuckledBelt(uint leather, float height = Waist, float wide = .026f, float lift = .026f)
    {
        Panel(Bone.Torso.Satin, height - wide, height + wide, -180, 180, leather, lift, Palette.Light(leather, .12f), 40);
        Vector3 at = OnBody(0, height, lift + .006f);
        (float x, float y) = (.042f, wide + .012f);
        // The frame stands .012 above and below the belt, and its corners go round in order, since
        // the loop joins each to the next and the last to the first.
        Vector3[] corners = [at + new Vector3(-x, -y, 0), at + new Vector3(x, -y, 0), at + new Vector3(x, y, 0), at + new Vector3(-x, y, 0)];
        for (int i = 0; i < 4; i++) Rod(Bone.Torso.Glossy, corners[i], corners[(i + 1) % 4], .009f, .009f, trim);
        Rod(Bone.Torso.Glossy, at - new Vector3(.005f, 0, 0), at + new Vector3(x, 0, .004f), .007f, .006f, trim);
    }

    /// <summary>Two loops and a knot under the chin.</summary>
    private void BowTie(uint color)
    {
        Vector3 at = OnBody(0, .742f, .05f);
        foreach (int side in Sides)
        {
            // Loops and ends start at the same point and grow thicker outwards; the knot, set
            // further forward, covers where they meet.
            Rod(Bone.Torso.Satin, at, at + new Vector3(side * .062f, .006f, -.008f), .016f, .036f, color, 12, Palette.Light(color, .12f));
            Rod(Bone.Torso.Satin, at, at + new Vector3(side * .03f, -.075f, -.012f), .014f, .022f, Palette.Dark(color, .12f), 10);
        }

        Ball(Bone.Torso.Satin, at + new Vector3(0, 0, .014f), .024f, Palette.Light(color, .1f), 12, 8);
    }
}
