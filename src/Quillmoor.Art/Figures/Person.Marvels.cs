/*
 * Draws crests, most of their shapes on the head bone. The table gives a name one delegate or two,
 * each called with the bearer and the piece. Pin, Perch and At open frames, and shapes drawn
 * before such a scope ends are measured from it; large heights such as 1.36 belong to shapes
 * placed in the figure's own frame. IsGrand chooses between the full crest and a reduced one, and
 * IsFar leaves out small parts. Shards, Arch, Flame and FlatStar below the table build the shapes
 * that need more steps or serve several crests.
 */
using static Quillmoor.Art.Meshes.MeshKit;

namespace Quillmoor.Art.Figures;

/// <summary>Crests of light, weather and precious things.</summary>
internal partial class Person
{
    /// <summary>
    /// One table serves grand and plain, near and far figures alike, so a delegate has to ask me
    /// for IsGrand and IsFar each time it runs. An early return still closes the scopes opened with
    /// using.
    /// </summary>
    private static readonly Dictionary<string, Crest> Marvels = new(StringComparer.Ordinal)
    {
        ["lyre"] = new((me, it) =>
        {
            uint gold = it.Color ?? Gilt;
            using Scope scope = me.Pin(me.IsGrand ? 0 : -16, 40, 1.6f);
            if (!me.IsGrand)
            {
                me.Note(Bone.Head.Satin, gold);
                return;
            }

            me.Oval(Bone.Head.Satin, new(0, .02f, 0), new(.1f, .05f, .045f), gold, 9, 6);
            foreach (int side in Sides)
            {
                me.Rod(Bone.Head.Satin, new(side * .07f, .02f, 0), new(side * .14f, .14f, 0), .03f, .026f, gold, 7);
                me.Rod(Bone.Head.Satin, new(side * .14f, .14f, 0), new(side * .1f, .27f, 0), .026f, .032f, gold, 7);
            }

            me.Rod(Bone.Head.Satin, new(-.12f, .22f, 0), new(.12f, .22f, 0), .018f, .018f, gold, 6);
            if (!me.IsFar)
                for (int i = -1; i <= 1; i++)
                    me.Rod(Bone.Head.Satin, new(i * .045f, .03f, 0), new(i * .045f, .22f, 0), .008f, .008f, Palette.White, 4);
        }),
        ["burningkeep"] = new((me, it) =>
        {
            int count = me.IsGrand ? 7 : 3;
            float size = me.IsGrand ? 1.5f : 1;
            // Taking half of count - 1 from i centres the row: seven flames stand at -96 to 96 in
            // steps of 32, three at -34, 0 and 34. Those with an odd i are taller, .375 against .3
            // in the grand crest.
            for (int i = 0; i < count; i++)
            {
                using Scope scope = me.Perch((i - (count - 1) / 2f) * (me.IsGrand ? 32 : 34), 44, 1, 1);
                if (me.IsGrand) me.Box(Bone.Head, new(0, .02f, 0), new(.16f, .13f, .1f), 0x5A4A6C, .02f, 0x7D6A94);
                me.Flame((.2f + i % 2 * .05f) * size, .062f * size, it.Color ?? 0xE8402C);
            }
        }),
        ["tuningfork"] = new((me, it) =>
        {
            // A crest that is not grand starts at 1 and so gets a single fork, the one at 50,
            // leaning by -.45. The i * i terms treat both sides alike: 52 and 1.35 in the middle,
            // 40 and 1.15 beside it.
            for (int i = me.IsGrand ? -1 : 1; i <= 1; i++)
            {
                using Scope scope = me.Perch(i * 50, 52 - i * i * 12, 1.35f - i * i * .2f);
                using Scope leaning = me.At(default, new(0, 0, i * -.45f));
                me.Rod(Bone.Head.Glossy, default, new(0, .1f, 0), .028f, .028f, it.Color ?? Gilt, 7);
                me.Rod(Bone.Head.Glossy, new(-.07f, .1f, 0), new(.07f, .1f, 0), .03f, .03f, it.Color ?? Gilt, 7);
                foreach (int side in Sides)
                    me.Rod(Bone.Head.Glossy, new(side * .07f, .1f, 0), new(side * .075f, .27f, 0), .03f, .03f, it.Color ?? Gilt, 7);
            }
        }),
        ["rainbow"] = new((me, _) =>
        {
            using Scope scope = me.IsGrand ? me.At(new(0, 1.22f, .08f)) : me.Perch(-6, 44, 1);
            (float reach, float thick) = me.IsGrand ? (.5f, .032f) : (.18f, .022f);
            foreach (uint color in (uint[])[Palette.Coral, Palette.Lamp, Palette.Leaf, Palette.Sky])
            {
                me.Arch(reach, thick, color);
                // Arch makes a band 2 * thick wide, but the step is 1.7 * thick, so neighbours
                // overlap and no gap shows. In the grand crest reach goes .5, .446, .391, .337.
                reach -= thick * 1.7f;
            }
        }),
        ["dawn"] = new((me, it) =>
        {
            uint color = it.Color ?? Palette.Coral;
            using (me.At(new(0, 1.26f, -.32f), new(MathF.PI / 2, 0, 0)))
                for (int i = 0; i < 10; i++)
                {
                    // This keeps rays 0, 3, 6 and 9, which are still symmetrical about the middle,
                    // as i - 4.5 gives -4.5, -1.5, 1.5 and 4.5.
                    if (!me.IsGrand && i % 3 != 0) continue;
                    (float sin, float cos) = MathF.SinCos((i - 4.5f) * .44f);
                    float reach = me.IsGrand ? .86f : .68f;
                    // The frame is turned by 90 degrees about x, so -z here points up and the rays
                    // spread as an upright fan, to about 113 degrees on each side.
                    me.Rod(Bone.Head.Glowing, new(sin * .46f, 0, -cos * .46f), new(sin * reach, .02f, -cos * reach), .075f, .02f, color, 7,
                        Palette.Rose);
                }

            using Scope scope = me.Pin(0, 38, 1.4f);
            me.Oval(Bone.Head.Glossy, new(0, 0, .02f), new(.055f, .07f, .035f), color, 9, 6);
        }),
        ["sun"] = new((me, it) =>
        {
            using Scope scope = me.Perch(me.IsGrand ? 0 : 10, 40, 1.5f);
            me.Disc(Bone.Head.Glowing, new(0, .13f, 0), .1f, it.Color ?? Palette.Honey, .03f);
            for (int i = 0; i < 9; i++)
            {
                (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 9);
                me.Rod(Bone.Head.Glowing, new(sin * .12f, .13f + cos * .12f, 0), new(sin * .2f, .13f + cos * .2f, 0), .03f, .01f, Palette.Coral, 5);
            }

            if (!me.IsGrand) return;
            me.Peepers(new(0, .15f, .035f), .04f, .014f);
            foreach (int side in Sides) me.Ball(Bone.Head, new(side * .17f, .02f, .04f), .085f, Palette.White, 9, 6);
        }),
        // in front of all locks
        ["shards"] = new((me, it) => me.Shards(it, lift: 0), Close: (me, it) => me.Shards(it, lift: .04f)),
        ["comet"] = new((me, it) =>
        {
            uint color = it.Color ?? Starlight;
            // Both frames close at the end of this statement, so the two balls below are pinned
            // from the figure's own frame and not from the star's.
            using (me.Pin(-4, 46, 1)) using (me.At(new(0, 0, .07f))) me.FlatStar(Bone.Head.Glowing, .24f, color);
            if (!me.IsGrand) return;
            foreach (int side in Sides)
            {
                using Scope scope = me.Pin(side * 54, 26, 1);
                me.Ball(Bone.Head.Glossy, new(0, .03f, .06f), .1f, side > 0 ? Palette.Coral : Palette.Sky, 10, 7);
                using Scope tilted = me.At(new(0, .03f, .06f), new(.5f, 0, side * .4f));
                me.Turned(Bone.Head.Glossy, [new(.12f, 0), new(.18f, -.014f), new(.18f, .014f), new(.12f, 0)], Palette.Butter, 14);
            }
        }),
        ["crescent"] = new((me, it) =>
        {
            using Scope scope = me.Pin(-2, 32, 1.9f);
            for (int i = 0; i < 6; i++)
            {
                (float sin, float cos) = MathF.SinCos((i - 3) * .52f);
                (float nextSin, float nextCos) = MathF.SinCos((i - 2) * .52f);
                // next is the formula for wide taken one step on, so each rod ends as thick as the
                // following one begins. The moon is .048 thick at its lowest point and about .0145
                // at its tips, which lie at -1.56 and 1.56 radians.
                float wide = .012f + .036f * MathF.Cos((i - 3) * .5f), next = .012f + .036f * MathF.Cos((i - 2) * .5f);
                me.Rod(Bone.Head.Glowing, new(sin * .14f, .15f - cos * .14f, .03f), new(nextSin * .14f, .15f - nextCos * .14f, .03f), wide, next,
                    it.Color ?? Starlight, 7);
            }

            if (me.IsGrand) using (me.At(new(0, .16f, .04f))) me.FlatStar(Bone.Head.Glowing, .085f, Palette.White);
        }, Close: (me, it) =>
        {
            // a brooch, as here the hat itself is to be seen
            using Scope scope = me.Pin(-2, 36, 1.2f);
            using (me.At(new(0, .15f, .03f))) me.Crescent(Bone.Head.Glossy, .14f, .04f, it.Color ?? Starlight);
            if (me.IsGrand) using (me.At(new(0, .16f, .04f))) me.FlatStar(Bone.Head.Glossy, .085f, Palette.White);
        }),
        ["sunjar"] = new((me, it) =>
        {
            using Scope scope = me.Perch(0, 44, 1.45f);
            me.Turned(Bone.Head.Satin, [new(0, -.02f), new(.13f, -.02f), new(.14f, .03f), new(.11f, .04f)], Palette.Oak, 10);
            me.Oval(Bone.Head.Glowing, new(0, .13f, 0), new(.115f, .11f, .115f), it.Color ?? 0xFFD25A, 11, 8, top: Palette.Butter);
            me.Rod(Bone.Head.Satin, new(0, .22f, 0), new(0, .27f, 0), .075f, .075f, Palette.Teal, 9, isRound: false);
            if (!me.IsGrand) return;
            for (int i = -2; i <= 2; i++)
            {
                (float sin, float cos) = MathF.SinCos(i * .72f);
                me.Rod(Bone.Head.Glowing, new(sin * .12f, .13f + cos * .12f, -.02f), new(sin * .24f, .13f + cos * .24f, -.02f), .035f, .01f,
                    0xF0913A, 6);
            }
        }),
        ["coins"] = new((me, it) => me.Row(3, 42, 36, _ =>
        {
            me.Disc(Bone.Head.Glossy, new(0, .03f, .02f), .125f, it.Color ?? Gilt);
            if (!me.IsFar) me.Disc(Bone.Head.Glossy, new(0, .03f, .036f), .07f, Palette.BrassDark, .008f);
        })),
        ["lanterns"] = new((me, it) =>
        {
            foreach (int i in me.OneOrThree)
            {
                using Scope scope = me.Perch(i * 62 - 3, 33, i == 0 ? 1.35f : 1.1f);
                me.Cone(Bone.Head.Satin, new(0, .1f, .05f), .115f, .09f, Palette.BrassDark, Palette.Brass);
                if (!me.IsFar) me.Rod(Bone.Head.Satin, new(0, -.11f, .05f), new(0, -.08f, .05f), .08f, .1f, Palette.BrassDark, 9, isRound: false);
                me.Oval(Bone.Head.Glowing, new(0, .01f, .05f), new(.1f, .115f, .1f), it.Color ?? Palette.Coral, 10, 7, top: Palette.Lamp);
            }
        }),
        ["trophy"] = new((me, it) =>
        {
            uint cup = it.Color ?? Palette.Coral;
            using Scope scope = me.Perch(-4, 40, 1.55f);
            me.Turned(Bone.Head.Glossy, [new(0, -.04f), new(.08f, -.04f), new(.03f, .04f), new(.03f, .07f), new(.1f, .11f), new(.12f, .24f),
                new(.1f, .24f), new(0, .18f)], cup, 12, Palette.Light(cup, .3f));
            foreach (int side in Sides) me.Loop(Bone.Head.Glossy, new(side * .125f, .17f, 0), .045f, .022f, Gilt);
            if (!me.IsGrand) return;
            using Scope star = me.At(new(0, .16f, .115f));
            me.FlatStar(Bone.Head.Glowing, .07f, Palette.White);
        }),
        ["candelabra"] = new((me, it) =>
        {
            uint silk = it.Color ?? 0xD8434F;
            int columns = me.IsFar ? 6 : 14;
            // high beside the face, and low behind, where it would look like a bowl
            me.Cloth(Bone.Torso, 3, columns, silk, (row, column) =>
            {
                (float sin, float cos) = MathF.SinCos((62 + 236f * column / columns) * MathF.PI / 180);
                // The cloth runs from 62 to 298 degrees, which leaves the front open. cos is -1
                // straight behind, at column 7 of 14, so there the outer row drops to .92 and
                // draws in to .47, while its two ends keep 1.18 and .57.
                float behind = MathF.Max(0, -cos);
                (float wide, float high) = row switch { 0 => (.16f, .74f), 1 => (.36f, .83f), _ => (.57f - .1f * behind, 1.18f - .26f * behind) };
                return (new(sin * wide, high, cos * wide), me.main);
            });
            if (!me.IsGrand) return;
            foreach (int side in Sides)
            {
                Vector3 arm = new(side * .5f, 1.25f, .1f);
                me.Rod(Bone.Head.Glossy, new(side * .38f, 1.34f, .04f), arm, .026f, .03f, Palette.Brass, 6);
                me.Rod(Bone.Head.Glossy, arm, arm + new Vector3(0, .03f, 0), .08f, .085f, Palette.Brass, 8, isRound: false);
                me.Rod(Bone.Head, arm, arm + new Vector3(0, .25f, 0), .052f, .048f, silk, 7, isRound: false);
                me.Rod(Bone.Head.Glowing, arm + new Vector3(0, .25f, 0), arm + new Vector3(0, .39f, 0), .046f, .006f, 0xFFD25A, 6);
            }
        }),
        ["peacock"] = new((me, it) =>
        {
            using Scope scope = me.Perch(0, 40, 1);
            me.Fan(1, 7, 3f, _ =>
            {
                (float high, float size) = me.IsGrand ? (.36f, 1) : (.16f, 1.4f);
                me.Rod(Bone.Head, new(0, -.06f, -.06f), new(0, high, -.06f), .022f, .03f, Palette.Leaf, 6);
                // Each oval of the eye lies further forward than the last and also bulges further:
                // in the grand crest their fronts are at z -.025, -.013 and -.002. Without these
                // steps the big one would hide the smaller ones.
                me.Oval(Bone.Head, new(0, high, -.05f), new Vector3(.085f, .115f, .025f) * size, it.Color ?? Palette.Teal, 10, 5);
                me.Oval(Bone.Head, new(0, high + .015f, -.035f), new Vector3(.05f, .065f, .022f) * size, Palette.Lamp, 8, 5);
                if (!me.IsFar) me.Oval(Bone.Head, new(0, high + .02f, -.02f), new Vector3(.028f, .036f, .018f) * size, 0x3F4E9E, 7, 5);
            });
        }),
        ["steam"] = new((me, it) =>
        {
            int flames = me.IsGrand ? 7 : 3;
            for (int i = 0; i < flames; i++)
            {
                using Scope scope = me.Pin((i - (flames - 1) / 2f) * (me.IsGrand ? 26 : 24), 24, 1, 1);
                me.Flame((me.IsGrand ? .24f : .17f) + i % 2 * .05f, .07f, 0xE8402C);
            }

            if (!me.IsGrand) return;
            // The flames' frames are closed here, so the puffs are placed in the figure's own.
            // Each is higher, further out and larger than the one before: height 1.36 to 1.66,
            // radius .08 to .134. it.Color tints the puffs and not the flames.
            foreach (int side in Sides)
                for (int i = 0; i < 4; i++)
                    me.Ball(Bone.Head, new(side * (.44f + i * .05f), 1.36f + i * .1f, .02f - i % 2 * .04f), .08f + i * .018f,
                        it.Color ?? Palette.White, 9, 6);
        }),
    };

    private void Shards(Piece it, float lift)
    {
        int count = IsGrand ? 7 : 3;
        for (int i = 0; i < count; i++)
        {
            float place = i - (count - 1) / 2f, high = IsGrand ? .44f - MathF.Abs(place) * .03f : .24f;
            (Vector3 root, Vector3 slope) = Seat(place * 30, 42);
            // With lift 0 the root stays where Seat put it; the close view passes .04, which moves
            // it along the slope and clear of the locks.
            root += slope * lift;
            Vector3 way = Vector3.Normalize(new(MathF.Sin(place * .5f) * 1.1f, 1, -.1f));
            // Near by, a shard is two rods that meet at the waist with the same width of .07: for
            // the middle one of a grand crest, .44 high, at .176. From afar the waist moves to
            // -.06, where the lower rod would start, and one rod covers the whole length.
            float waist = IsFar ? -.06f : high * .4f;
            if (!IsFar) Rod(Bone.Head.Glossy, root - way * .06f, root + way * waist, .03f, .07f, it.Color ?? Palette.Sky, 5, isRound: false);
            Rod(Bone.Head.Glossy, root + way * waist, root + way * high, .07f, .006f, it.Color ?? Palette.Sky, 5, it.Other ?? 0x4A78D6, false);
        }
    }

    /// <summary>A half circle that faces the viewer.</summary>
    private void Arch(float reach, float thick, uint color)
    {
        int parts = IsFar ? 5 : 10;
        Cloth(Bone.Head, 2, parts, color, (row, column) =>
        {
            (float sin, float cos) = MathF.SinCos((column * 2f / parts - 1) * MathF.PI / 2);
            // Row 0 is the inner edge and row 1 the outer. The columns run from -90 to 90 degrees,
            // so with ten parts column 5 is the top.
            float at = reach + (row == 0 ? -thick : thick);
            return (new(sin * at, cos * at, 0), color);
        });
    }

    /// <summary>
    /// Burns upwards from the origin of the current frame, so a caller opens a frame first. Near
    /// figures get a second, smaller flame, .55 as high; it stands half a width further forward, or
    /// the outer one would hide it.
    /// </summary>
    private void Flame(float high, float wide, uint color)
    {
        Rod(Bone.Head.Glowing, default, new(.01f, high, 0), wide, .01f, color, 8);
        if (!IsFar) Rod(Bone.Head.Glowing, new(0, 0, wide * .5f), new(0, high * .55f, wide * .5f), wide * .62f, .01f, 0xFFE45A, 7);
    }

    protected virtual void FlatStar(Mount on, float reach, uint color)
    {
        // Two plates, turned 90 degrees either way about y, stand back to back, so the star has a
        // face in front and one behind. For a reach of .24 the inner points lie at .108 from the
        // centre.
        foreach (int side in Sides)
            using (At(default, new(0, side * MathF.PI / 2, 0))) Plate(on, Rays(5, reach, reach * .45f), color, reach * .4f);
    }
}
