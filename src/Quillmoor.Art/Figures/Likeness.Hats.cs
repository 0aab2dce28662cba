/*
 * Builds the hats of portraits and what sits on them as meshes, partly by replacing steps the base
 * class calls for any figure and partly through public pieces such as brims, crowns and lamps.
 * Round shapes pass a function of turn and part through Around to Cloth, while the stars set their
 * corners and triangles by hand. Most pieces open a scope first, and what is drawn until it is
 * disposed is placed by it. OverAll reads the vertices drawn so far, so it belongs after the hat.
 */
using static Quillmoor.Art.Meshes.MeshKit;

namespace Quillmoor.Art.Figures;

/// <summary>What the hats of portraits are put together from.</summary>
internal partial class Likeness
{
    /// <summary>
    /// Hood and Slouched come through here too, so the corners they pass only guide the outline,
    /// and just the two end points are met exactly.
    /// </summary>
    protected override void Ribbon(Mount on, ReadOnlySpan<Vector2> profile, float lean, uint color, uint? top = null) =>
        base.Ribbon(on, Rounded(profile), lean, color, top);

    /// <summary>A profile without corners; twice each is cut.</summary>
    public static Vector2[] Rounded(ReadOnlySpan<Vector2> profile)
    {
        Vector2[] line = [.. profile];
        // The first and last points stay, and each stretch between neighbours gives two new ones,
        // so every pass doubles the count: 4 points become 8, then 16. An empty profile has no
        // first point and throws.
        for (int time = 0; time < 2; time++)
            line = [line[0], .. line.Skip(1).SelectMany((to, i) => Inner(line[i], to)), line[^1]];
        return line;

        static Vector2[] Inner(Vector2 from, Vector2 to) => [Vector2.Lerp(from, to, .2f), Vector2.Lerp(from, to, .8f)];
    }

    protected override void Hood(uint color, uint edge)
    {
        // Shell and ribbon share the lean, so that the plush keeps to the edge of the opening.
        const float lean = 64, low = .7f;
        Shell(Bone.Head, 1.17f, lean, .35f, Palette.Dark(color, .12f), color);
        // plush that leaves no gap beside the face, and ends under the collar
        Ribbon(Bone.Head.Satin, [new(.29f, -.13f), new(.318f, -.18f), new(.36f, -.21f), new(.405f, -.18f), new(.41f, -.115f), new(.38f, -.1f)],
            lean, edge);
        // The collar hangs on the torso while the rest hangs on the head, so the two must overlap
        // for the neck to stay covered when the head moves.
        Turned(Bone.Torso, [new(.16f, low), new(.25f, low + .02f), new(.225f, .84f), new(.15f, .87f)], color, 14);
    }

    protected override void Feather(Mount on, Vector3 from, Vector3 to, uint color)
    {
        // The curl goes to the side the feather leans to, and there is none if it rises straight
        // up. From (0, 1, 0) to (.2, 1.4, .1) the rise is (.2, .5, .03), and the tip ends at x .34
        // and y 1.6, well past the place that was asked for.
        Vector3 rise = (to - from) * new Vector3(1, 1.25f, .3f), curl = new(.1f * MathF.Sign(rise.X), 0, 0);
        Vector3 middle = from + rise * .55f - curl * .4f, tip = from + rise * 1.2f + curl;
        Vector4[] quill = [new(from - rise * .05f, .012f), new(middle, .01f), new(from + rise, .006f), new(tip, .003f)];
        // At right angles to the rise and flat to the viewer. The two ends must differ in x or y,
        // or there is no such direction and the result is not a number.
        Vector3 aside = Vector3.Normalize(Vector3.Cross(rise, Vector3.UnitZ));
        // barbs that part here and there
        IsSeamless = true;
        for (int i = 8; i >= 0; i--)
            foreach (int side in Sides)
            {
                // The outline of the feather: barbs reach .061 aside at the lowest, nearly .085 a
                // little below the middle and .035 at the top.
                float part = .12f + i * .095f, wide = .085f * MathF.Sin(MathF.PI * MathF.Min(.92f, part * .8f + .16f));
                // A barb leaves the shaft .08 before its place and ends beside a point .12 after
                // it, so that all slant towards the tip.
                Vector3 root = Curves.Through(quill, part - .08f).AsVector3(), end = Curves.Through(quill, MathF.Min(1, part + .12f)).AsVector3();
                Strand(on, .034f, .014f, i % 4 == 1 ? Palette.Dark(color, .08f) : color, 2.4f,
                    [root, Vector3.Lerp(root, end, .5f) + aside * (side * wide * .6f), end + aside * (side * wide)]);
            }

        // The flag outlasts this method, so it has to be cleared before the shaft and anything
        // later is drawn.
        IsSeamless = false;
        uint line = Palette.Light(color, .5f);
        // The shaft is moved .022 to the front, or the barbs would cover it.
        Bent(on, line, line, [.. quill.Select(at => at + new Vector4(0, 0, .022f, 0))]);
    }

    protected override void Blossom(Vector3 at, float turn, Vector3 size, uint color)
    {
        (float sin, float cos) = MathF.SinCos(turn);
        using Scope scope = At(at + new Vector3(sin, 0, cos) * .03f, new(-.2f, turn, 0));
        Bloom(.105f, color, Palette.Lamp, 5);
    }

    /// <summary>Over a tip that leans back, not around it, and never seen from its edge.</summary>
    protected override (Vector3 At, float Tilt) OverAll(float size)
    {
        Vector3 at = base.OverAll(size).At;
        // Any vertex of the head bone that comes closer than the gap lifts the place, so it ends
        // above the highest one and takes over how far back that lies. If none does, the place
        // from the base class stands.
        foreach (MeshVertex vertex in Vertices)
            if (vertex.Coordinate.X == (int)Bone.Head && vertex.Position.Y + HaloGap > at.Y)
                at = new(0, vertex.Position.Y + HaloGap, vertex.Position.Z);
        return (at, -.35f);
    }

    /// <summary>
    /// Mirroring reverses the winding of the triangles, which turns the shell inside out.
    /// </summary>
    protected override void DrawLining()
    {
        using Scope inwards = Within(Matrix4x4.CreateScale(-1, 1, 1));
        Shell(Bone.Head.Glossy, 1.12f, 28, .41f, Palette.Ink, Palette.Ink, 18, 8);
    }

    protected override void Plume(uint color)
    {
        // The locks fan out from left to right, each starting further back and ending lower: the
        // first tip is at (-.1, 1.6, -.4), the last at (.1, 1.32, -.48).
        for (int i = 0; i < 5; i++)
            Tress(Bone.Tip, .1f, .09f, i % 2 == 0 ? color : Palette.Light(color, .15f), new(0, 1.55f, .06f - i * .04f),
                new(0, 1.7f - i * .035f, .1f - i * .07f), new(.03f * (i - 2), 1.78f - i * .05f, -.14f - i * .05f),
                new(.05f * (i - 2), 1.6f - i * .07f, -.4f - i * .02f));
    }

    /// <summary>
    /// The profile is an open line. The second ring runs from its last point back to its first,
    /// which closes it on the inner side.
    /// </summary>
    protected override void Circlet(Mount on, ReadOnlySpan<Vector2> profile, float lean, uint color, bool isWide = false)
    {
        Ring(on, profile, lean, color);
        // bowed heads show it from within
        if (isWide) Ring(on, [profile[^1], profile[0]], lean, Palette.Dark(color, .25f));
    }

    /// <summary>With facets, like a jewel.</summary>
    protected override void FlatStar(Mount on, float reach, uint color)
    {
        ShapeCount++;
        // Each facet has three corners of its own, since shared ones would share a normal and the
        // edges would look smooth.
        for (int i = 0; i < 10; i++)
        {
            (Vector3 middle, Vector3 from, Vector3 to) = (new(0, 0, reach * .3f), Ray(i), Ray(i + 1));
            // The order of the factors makes the normal point to the viewer, and the triangle
            // below winds the same way; change both or neither.
            Vector3 normal = Vector3.Normalize(Vector3.Cross(to - middle, from - middle));
            int first = Corner(on, middle, normal, color);
            Corner(on, from, normal, color);
            Corner(on, to, normal, color);
            Triangle(first, first + 2, first + 1);
        }

        Vector3 Ray(int i)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 10);
            return new Vector3(sin, cos, 0) * (i % 2 == 0 ? reach : reach * .48f);
        }
    }

    /// <summary>A hat that is turned around the head, with dents. The profile is (distance, height) from the head's middle.</summary>
    /// <param name="fullness">For a turn and a part of the way up: 1 where the cloth is full, 0 in the folds, which are so deep.</param>
    public void Felted(Mount on, int rows, Vector2[] profile, uint color, Func<float, float, float>? fullness = null, float lean = 10,
        float depth = 0)
    {
        using Scope scope = At(HeadMiddle, new(-lean * MathF.PI / 180, 0, 0));
        Vector4[] through = [.. profile.Select(point => new Vector4(point, 0, 0))];
        Around(on, rows, (turn, part) =>
        {
            // Without a fullness the dent is 0, and the hat is smooth.
            float dent = 1 - (fullness?.Invoke(turn, part) ?? 1);
            Vector4 at = Curves.Through(through, part);
            // Depth is a share of the distance: at .4 from the axis, a depth of .1 and a fullness
            // of .5 leave .38 and darken by .125. A negative depth makes folds bulge without
            // darkening them. The minimum keeps the surface from shrinking to nothing or crossing
            // the axis.
            return (new Vector2(MathF.Max(.001f, at.X * (1 - depth * dent)), at.Y),
                Palette.Dark(Palette.Light(color, .08f * part), MathF.Max(0, depth) * 2.5f * dent));
        });
    }

    /// <summary>A brim with a round edge and an underside.</summary>
    public void Brim(Mount on, float from, float to, float height, uint color, Func<float, float, float> rise, float lean)
    {
        const float Thick = .019f;
        using Scope scope = At(HeadMiddle, new(-lean * MathF.PI / 180, 0, 0));
        Around(on, 18, (turn, part) =>
        {
            // One strip makes both sides: way runs from 0 to 1 along the underside and back to 0
            // along the top. The thickness shrinks to 0 at the outer edge, where they meet. Note
            // that rise is given this way, not the part.
            float way = 1 - MathF.Abs(1 - 2 * part), edge = MathF.Sqrt(MathF.Max(0, 1 - way * way * way * way)), side = part < .5f ? -1 : 1;
            return (new(float.Lerp(from, to, way), height + rise(turn, way) + side * Thick * edge), part < .45f ? Palette.Dark(color, .3f) : color);
        });
    }

    /// <summary>A surface around the axis, closed behind; the shape says (distance, height).</summary>
    public void Around(Mount on, int rows, Func<float, float, (Vector2 At, uint Color)> shape, int columns = 48)
    {
        Cloth(on, rows + 1, columns, null, (row, column) =>
        {
            // A turn of 0 faces the viewer and a quarter turn is at the viewer's right; counting
            // starts at the back, so the seam lies there.
            float turn = column * MathF.Tau / columns - MathF.PI;
            (Vector2 at, uint color) = shape(turn, (float)row / rows);
            return (new(MathF.Sin(turn) * at.X, at.Y, MathF.Cos(turn) * at.X), color);
        });
    }

    /// <summary>The stiff shade of a cap over the brow.</summary>
    public void Peak(uint color)
    {
        using Scope scope = At(HeadMiddle, new(-.1f, 0, 0));
        Cloth(Bone.Head, 13, 24, null, (row, column) =>
        {
            // Goes out below and back above, as in Brim, over 1.15 radians to either side.
            float turn = (column / 24f - .5f) * 2.3f, part = row / 12f, way = 1 - MathF.Abs(1 - 2 * part), side = part < .5f ? -1 : 1;
            // its ends stay under the ribbon
            float wide = MathF.Sqrt(MathF.Max(0, MathF.Cos(turn * 1.36f))), reach = .33f + way * .17f * wide;
            // The shade drops .06 at the front edge but about .071 at a turn of .8, which arches
            // it over the brow.
            float height = .11f - (.06f + .07f * turn * turn) * way * wide + side * .013f * MathF.Sqrt(1 - way * way * way);
            return (new(MathF.Sin(turn) * reach, height, MathF.Cos(turn) * reach), part < .45f ? Palette.Dark(color, .3f) : color);
        });
    }

    /// <summary>A pointed hat whose tip has given in.</summary>
    public void Slouched(float brim, float bend)
    {
        const int Rows = 24, Columns = 32;
        // The edge waves twice around and hangs between 0 and .06 lower than at the crown.
        Brim(Bone.Head, .32f, brim, .14f, hatColor, (turn, part) => part * (.03f * MathF.Sin(turn * 2 + .6f) - .03f), lean: 10);
        // Each point is a place on the axis and, last, the radius there. The height falls again
        // after .82, which makes the tip hang over to the side of the bend.
        Vector4[] axis =
        [
            new(0, .12f, 0, .335f), new(0, .34f, -.04f, .27f), new(.02f, .56f, -.08f, .19f), new(bend * .3f, .74f, -.12f, .12f),
            new(bend, .82f, -.14f, .065f), new(bend * 1.5f, .74f, -.14f, .01f),
        ];
        // About 10 degrees in radians, to match the lean of the brim and the ribbon.
        using (At(HeadMiddle, new(-.17f, 0, 0)))
            Cloth(Bone.Head, Rows + 1, Columns, null, (row, column) =>
            {
                float part = (float)row / Rows, turn = column * MathF.Tau / Columns - MathF.PI;
                Vector4 at = Curves.Through(axis, part);
                Vector3 along = Vector3.Normalize((Curves.Through(axis, part + .01f) - Curves.Through(axis, part - .01f)).AsVector3());
                // With the axis upright these are the viewer's right and the front, so turns mean
                // the same as in Around.
                Vector3 side = Vector3.Normalize(Vector3.Cross(along, Vector3.UnitZ)), front = Vector3.Cross(side, along);
                // About four creases, shifted by the turn so that they run aslant, and fading out
                // over the first and last fifth.
                float crease = MathF.Max(0, MathF.Cos(part * 26 + MathF.Sin(turn) * .8f)) * MathF.Min(1, 5 * MathF.Min(part, 1 - part));
                return (at.AsVector3() + (side * MathF.Sin(turn) + front * MathF.Cos(turn)) * (at.W * (1 - .09f * crease)),
                    Palette.Dark(Palette.Light(hatColor, .15f * part), .2f * crease));
            });
        Ribbon(Bone.Head.Satin, [new(.31f, .14f), new(.345f, .145f), new(.325f, .235f), new(.29f, .24f)], 10, hatOther);
        Patches();
    }

    /// <summary>Stars sewn on a pointed hat.</summary>
    private void Patches()
    {
        foreach ((float x, float y, float size) in ((float, float, float)[])[(.12f, .4f, .05f), (-.11f, .5f, .042f), (.05f, .64f, .034f)])
        {
            // The radius follows the cone in Slouched, about .27 at height .34 and .19 at .56, so
            // the two must change together. For the first star it is .249, which at x .12 leaves a
            // depth of .218. The next line takes off more with height, as the hat leans back.
            float deep = MathF.Sqrt(MathF.Max(.001f, MathF.Pow(.31f - (y - .24f) * .38f, 2) - x * x));
            using Scope scope = At(HeadMiddle + new Vector3(x, y, deep - y * .17f - .03f), new(-.5f, x * 3, x));
            Star(size, Starlight);
        }
    }

    private void Star(float size, uint color)
    {
        int middle = Corner(Bone.Head.Satin, new(0, 0, .012f), Vector3.UnitZ, color);
        for (int i = 0; i < 10; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 10);
            float reach = i % 2 == 0 ? size : size * .5f;
            Corner(Bone.Head.Satin, new(sin * reach, cos * reach, 0), Vector3.UnitZ, color);
        }

        // Corners must be numbered in the order they were made; the remainder joins the tenth to
        // the first.
        for (int i = 0; i < 10; i++) Triangle(middle, middle + 1 + (i + 1) % 10, middle + 1 + i);
    }

    /// <summary>A moon that lies on its back and faces the viewer.</summary>
    public void Crescent(Mount on, float size, float thick, uint color)
    {
        const int Steps = 10;
        Vector4[] arc = new Vector4[Steps + 1];
        for (int i = 0; i <= Steps; i++)
        {
            (float sin, float cos) = MathF.SinCos((i - Steps / 2f) * .4f);
            // The arc spans 2 radians to either side of its lowest point, so its horns rise to .42
            // of the size above the middle, thinned to .12 of the thickness.
            arc[i] = new(sin * size, -cos * size, 0, thick * (.12f + .88f * MathF.Sin(i * MathF.PI / Steps)));
        }

        Bent(on, color, color, arc);
    }

    public void Rivets(float wide, float height, int count)
    {
        using Scope scope = At(HeadMiddle, new(-.24f, 0, 0));
        for (int i = 0; i < count; i++)
        {
            (float sin, float cos) = MathF.SinCos((i + .5f) * MathF.Tau / count);
            // The half step leaves a gap right at the front, with a rivet on either side.
            Ball(Bone.Head.Satin, new(sin * wide, height, cos * wide), .017f, Palette.Light(hatColor, .35f), 9, 6);
        }
    }

    /// <summary>A miner's light in its brass ring.</summary>
    public void Lamp(Vector3 at)
    {
        using Scope scope = At(at, new(MathF.PI / 2 - .5f, 0, 0));
        // The scope tips the axis forwards, leaving it .5 radians above level, so heights in these
        // profiles point out of the lamp.
        Turned(Bone.Head.Glossy, [new(.05f, -.05f), new(.085f, -.03f), new(.1f, .02f), new(.1f, .045f), new(.085f, .055f), new(.075f, .04f)],
            Palette.Brass, 16);
        // The glass starts at .082, under the ring's lip at .075, so no gap shows, and bulges out
        // beyond the ring.
        Turned(Bone.Head.Glowing, [new(.082f, .035f), new(.06f, .06f), new(0, .07f)], Palette.Lamp, 16, Palette.Butter);
    }
}
