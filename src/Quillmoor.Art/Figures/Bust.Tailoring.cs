/*
 * Holds a recipe for each garment, looked up by its exact name, that dresses a Bust in layers.
 * Points on the body are a turn in degrees, with 0 in front and the figure's left positive, and a
 * height on the usual body. The lift of each layer decides what lies on top, so a change to one
 * must be checked against its neighbours. Recipes also leave settings such as the shoulder caps,
 * which DrawLimbs reads later, so they must run before the arms are drawn.
 */
namespace Quillmoor.Art.Figures;

/// <summary>The same clothes as in the rooms, cut for a portrait: with lapels, buttons, seams and folds.</summary>
internal sealed partial class Bust
{
    private static readonly Dictionary<string, Action<Bust, Piece>> Tailoring = new(StringComparer.Ordinal)
    {
        ["tunic"] = (me, _) =>
        {
            me.Arms(me.main, .068f);
            me.Shirt(me.main);
            me.Panel(Bone.Torso, .6f, .77f, -9, 9, me.second, .012f);
            // Each step lays two laces that cross: one climbs from -7 to 7 degrees and the other
            // back. At .024 they lie over the insert at .012, and the last ends at .731, still
            // within it.
            for (int i = 0; i < 3; i++)
                foreach (int side in Sides)
                    me.Strip(Bone.Torso, [new(-7 * side, .625f + i * .038f), new(7 * side, .655f + i * .038f)], .009f, me.trim, .024f);
            me.Creases(me.main, [[new(48, .66f), new(34, .63f), new(24, .6f)], [new(30, .49f), new(33, .54f), new(31, .58f)],
                [new(58, .49f), new(54, .53f), new(47, .56f)]]);
            me.TurnedCollar(me.second);
            me.BuckledBelt(Palette.Leather);
            me.Panel(Bone.Torso.Satin, .25f, .29f, -180, 180, me.trim, .016f, columns: 40);
        },
        ["vest"] = (me, _) =>
        {
            me.Arms(Linen, .066f);
            me.Shirt(Linen);
            me.Creases(Linen, [[new(7, .5f), new(9, .56f), new(6, .61f)]]);
            // Each half runs from the opening round to 180 degrees, so the two meet at the back
            // and the shirt shows between them in front.
            foreach (int side in Sides)
            {
                me.Panel(Bone.Torso, .25f, .745f, height => Side(side, Opening(height), 180), Palette.Dark(me.main, .1f), .018f,
                    Palette.Light(me.main, .08f), 30);
                // Follows the opening's edge by sampling the same function at three heights, so
                // that cloth and edging stay together if the opening changes.
                me.Strip(Bone.Torso, [new(side * Opening(.45f), .45f), new(side * Opening(.6f), .6f), new(side * Opening(.74f), .74f)], .018f,
                    Palette.Dark(me.main, .28f), .028f);
                me.Panel(Bone.Torso, .5f, .522f, Side(side, 34, 62).From, Side(side, 34, 62).To, Palette.Dark(me.main, .22f), .028f);
            }

            // buttoned up from the belt down
            me.Panel(Bone.Torso, .25f, .47f, -14, 14, Palette.Dark(me.main, .1f), .019f, Palette.Dark(me.main, .04f));
            // The buttons keep 6 degrees outside the right edge as it slants away: -15 at height
            // .52, -21.6 at .58 and -28.2 at .64.
            for (int i = 0; i < 3; i++) me.Button(-Opening(.52f + i * .06f) - 6, .52f + i * .06f, me.trim, lift: .03f);
            me.Creases(me.main, [[new(52, .655f), new(42, .63f), new(36, .6f)]]);
            me.TurnedCollar(Linen, 6, .035f);
            me.BuckledBelt(Palette.Leather, lift: .032f);
            me.BowTie(me.second);

            // 9 degrees each way up to .52, then widening to about 34 at .745. The closed front
            // below reaches 14, so it covers both edges.
            static float Opening(float height) => 9 + 110 * MathF.Max(0, height - .52f);
        },
        ["coat"] = (me, _) =>
        {
            me.Arms(me.main, .08f);
            me.Shirt(me.second, .5f);
            for (int i = 0; i < 4; i++) me.Button(0, .5f + i * .058f, me.trim, .014f, .012f);
            foreach (int side in Sides)
            {
                // The front's lift of .022 leaves the shirt and its buttons visible only between
                // the openings, 16 degrees each way at the belt.
                me.Panel(Bone.Torso, .12f, .76f, height => Side(side, Opening(height), 180), Palette.Dark(me.main, .12f), .022f,
                    Palette.Light(me.main, .05f), 30);
                // The lapel starts 2 degrees inside the opening to hide the edge. Its width grows
                // from below and shrinks faster towards the top, which makes a point at about .68,
                // where it is some 25 degrees broad.
                me.Panel(Bone.Torso, .53f, .765f,
                    height => Side(side, Opening(height) - 2, Opening(height) + 4 + 120 * MathF.Min(height - .52f, (.77f - height) * 1.7f)),
                    Palette.Light(me.main, .16f), .036f);
                // The edging ends at .52, where the lapel takes over just above.
                me.Strip(Bone.Torso, [new(side * Opening(.2f), .2f), new(side * Opening(.36f), .36f), new(side * Opening(.52f), .52f)], .016f,
                    me.trim, .032f);
                (float from, float to) = Side(side, 40, 72);
                me.Panel(Bone.Torso, .385f, .42f, from, to, Palette.Light(me.main, .12f), .034f);
            }

            me.Creases(me.main, [[new(60, .66f), new(52, .63f), new(47, .59f)], [new(62, .5f), new(56, .53f), new(50, .54f)]]);
            me.BuckledBelt(Palette.Leather, .44f, .022f, .038f);
            me.TurnedCollar(me.trim, 16, .03f);

            // Panels, lapels and edging all take their edge from here: 16 degrees up to .5, then
            // wider, to about 34 at .76.
            static float Opening(float height) => 16 + 70 * MathF.Max(0, height - .5f);
        },
        ["furs"] = (me, _) =>
        {
            me.Arms(me.skin);
            me.Shirt(me.main);
            me.Creases(me.main, [[new(30, .49f), new(33, .54f), new(31, .58f)]]);
            me.BuckledBelt(Palette.Leather, wide: .036f);
            // Three rows of 22 tufts, each row .03 higher. A tuft hangs from .03 above its row to
            // .07 below it, so the rows overlap and the cloth beneath stays hidden.
            for (int row = 0; row < 3; row++)
                for (int i = 0; i < 22; i++)
                {
                    // Odd rows are shifted by half a step, about 8 degrees, so that tufts cover
                    // the gaps of the row below.
                    float turn = (i + row % 2 * .5f) * 360 / 22, height = .69f + row * .03f;
                    // The sine sways the tips by up to 4 degrees. It depends on the index alone,
                    // so the fur comes out the same every time.
                    Vector3 from = OnBody(turn, height + .03f, .02f), to = OnBody(turn + 4 * MathF.Sin(i * 2.4f), height - .07f, .035f);
                    me.Rod(Bone.Torso.Glossy, from, to, .034f, .006f, (i + row) % 3 == 0 ? Palette.Dark(me.second, .14f) : me.second, 8,
                        Palette.Light(me.second, .12f));
                }
        },
        ["plate"] = (me, _) =>
        {
            me.Arms(me.metal, .068f, Glossy, me.metal);
            me.Shirt(me.main, to: .5f);
            me.Panel(Bone.Torso.Glossy, .4f, .765f, -180, 180, Palette.Dark(me.metal, .16f), .026f, Palette.Light(me.metal, .16f), 48);
            me.Strip(Bone.Torso.Glossy, [new(0, .49f), new(0, .53f), new(0, .58f)], .014f, Palette.Light(me.metal, .3f), .034f);
            foreach (int side in Sides)
            {
                // one seam catches the light
                me.Strip(side > 0 ? Bone.Torso.Glossy : Bone.Torso.Satin, [new(8 * side, .53f), new(36 * side, .555f), new(66 * side, .63f)], .012f,
                    Palette.Dark(me.metal, .4f), .03f, isCrease: true);
                // Three studs a side, at 18, 40 and 62 degrees. Their lift of .03 must stay above
                // the breastplate's .026.
                for (int i = 0; i < 3; i++) me.Button(side * (18 + i * 22), .505f, me.trim, .011f, .03f);
                me.Pauldron(side, me.metal, .115f);
            }

            // The collar ring starts below the plate's upper edge and is lifted above it, so it
            // hides where the plate ends.
            me.Panel(Bone.Torso.Glossy, .735f, .81f, -180, 180, Palette.Dark(me.trim, .1f), .036f, me.trim, 40);
            me.Oval(Bone.Torso.Glossy, OnBody(0, .64f, .034f), new(.038f, .044f, .016f), me.trim, 14, 8);
            me.BuckledBelt(Palette.Leather, lift: .038f);
        },
        ["robe"] = (me, _) =>
        {
            me.Robe();
            // The robe's upper edge runs from the left shoulder across to the right side.
            Vector2[] edge = [new(34, .76f), new(12, .66f), new(-12, .56f), new(-26, .46f)];
            me.Strip(Bone.Torso.Satin, edge, .036f, me.trim, .016f);
            // The other edge stops at .62, where it meets the first, and its smaller lift lets it
            // pass beneath, as in wrapped cloth.
            me.Strip(Bone.Torso.Satin, [new(-34, .76f), new(-18, .69f), new(-3, .62f)], .036f, me.trim, .013f);
            me.BuckledBelt(me.trim, wide: .03f);
            me.TurnedCollar(me.second, 14);
        },
        ["habit"] = (me, _) =>
        {
            me.Robe();
            me.Panel(Bone.Torso, .12f, .765f, -27, 27, Palette.Dark(me.second, .1f), .016f, Palette.Light(me.second, .05f));
            // The borders lie 3 degrees inside the panel's edges, at 27, and above its lift of
            // .016.
            foreach (int side in Sides)
                me.Strip(Bone.Torso, [new(24 * side, .14f), new(24 * side, .45f), new(24 * side, .75f)], .012f, me.trim, .026f);
            me.BuckledBelt(me.trim, wide: .018f, lift: .03f);
            me.TurnedCollar(me.second, 4, .075f);
        },
        ["gown"] = (me, _) =>
        {
            me.Arms(me.second, .06f);
            me.Shirt(me.skin, 0);
            // The gown closes all round but ends at .715, so the skin-colored layer below it shows
            // as bare shoulders.
            me.Panel(Bone.Torso, .12f, .715f, height => (-180, 180), Palette.Dark(me.main, .1f), .012f, Palette.Light(me.main, .14f), 48);
            me.Creases(me.main, [[new(26, .49f), new(30, .56f), new(28, .62f)], [new(54, .49f), new(56, .55f), new(50, .6f)]]);
            me.Panel(Bone.Torso.Satin, .69f, .722f, -180, 180, me.trim, .022f, columns: 48);
            me.Panel(Bone.Torso.Satin, Waist - .03f, Waist + .03f, -180, 180, me.trim, .022f, Palette.Light(me.trim, .2f), 48);
            me.Button(0, .7f, me.second, .024f, .034f);
            // Both sides share one puffed cap. DrawCap skips caps of size 0, so the size is what
            // makes them appear.
            me.caps[0] = me.caps[1] = new(me.main, .115f, IsArmour: false);
        },
        ["dress"] = (me, _) =>
        {
            me.Arms(me.main, .064f);
            me.Shirt(me.main);
            me.Creases(me.main, [[new(34, .49f), new(37, .54f), new(34, .59f)], [new(56, .66f), new(44, .63f), new(36, .6f)]]);
            me.Strip(Bone.Torso, [new(0, .48f), new(0, .6f), new(0, .73f)], .01f, Palette.Dark(me.main, .24f), .011f);
            // Buttons at .53, .585 and .64, lifted just above the seam they sit on.
            for (int i = 0; i < 3; i++) me.Button(0, .53f + i * .055f, me.second, .015f, .014f);
            me.Panel(Bone.Torso, Waist - .028f, Waist + .028f, -180, 180, me.second, .02f, Palette.Light(me.second, .14f), 48);
            me.TurnedCollar(0xFFF4E2, 5, .075f);
        },
        ["apron"] = (me, _) =>
        {
            me.Arms(Linen, .068f);
            me.Shirt(Linen);
            me.Creases(Linen, [[new(62, .66f), new(54, .62f), new(50, .58f)]]);
            me.TurnedCollar(me.second, 12, .04f);
            // The straps climb from inside the bib, at 28 degrees, outwards over the shoulders.
            // Their lower ends lie under the bib, whose lift is greater.
            foreach (int side in Sides)
                me.Strip(Bone.Torso, [new(side * 28, .66f), new(side * 44, .72f), new(side * 62, .755f), new(side * 86, .762f)], .034f,
                    Palette.Dark(me.main, .16f), .018f);
            me.Panel(Bone.Torso, .12f, .69f, height => (-Bib(height), Bib(height)), Palette.Dark(me.main, .12f), .02f,
                Palette.Light(me.main, .1f), 30);
            // The apron's band comes in two pieces: here over the apron, which reaches 66 degrees
            // at this height.
            me.Panel(Bone.Torso, Waist - .016f, Waist + .016f, -65, 65, Palette.Dark(me.main, .2f), .028f, columns: 24);
            // The rest, round the back, lies closer, as there is no apron under it. It runs from
            // 62 to 298, overlapping the front piece by 3 degrees on either side so that no gap
            // opens.
            me.Panel(Bone.Torso, Waist - .016f, Waist + .016f, 62, 298, Palette.Dark(me.main, .2f), .011f, columns: 24);
            me.Panel(Bone.Torso, .53f, .63f, -15, 15, Palette.Light(me.main, .2f), .03f);
            me.Strip(Bone.Torso, [new(-13, .612f), new(0, .612f), new(13, .612f)], .007f, Palette.Dark(me.main, .2f), .032f);
            me.Creases(me.main, [[new(28, .49f), new(30, .53f), new(26, .56f)]]);
            // At .665 the bib reaches 33 degrees, so buttons at 27 sit on it where the straps
            // begin.
            foreach (int side in Sides) me.Button(side * 27, .665f, me.trim, lift: .034f);

            // 66 degrees up to .5, then narrowing to 33 at .58, with 49.5 halfway, and straight
            // above that.
            static float Bib(float height) => height < .5f ? 66 : float.Lerp(66, 33, MathF.Min(1, (height - .5f) / .08f));
        },
    };

    /// <summary>
    /// Mirrors a range and swaps its ends, so that it still runs upwards: 34 to 62 becomes -62 to
    /// -34 on the right.
    /// </summary>
    private static (float From, float To) Side(int side, float near, float far) => side > 0 ? (near, far) : (-far, -near);

    /// <summary>
    /// The base that the robe and the habit share; each lays its own edges, belt and collar over
    /// it, so a change here shows in both.
    /// </summary>
    private void Robe()
    {
        Arms(main, .092f);
        Shirt(main, 1.5f);
        Creases(main, [[new(40, .49f), new(44, .55f), new(41, .61f)], [new(60, .66f), new(50, .63f), new(44, .59f)],
            [new(62, .49f), new(60, .54f), new(53, .57f)]]);
    }
}
