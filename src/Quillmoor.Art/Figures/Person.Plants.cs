/*
 * Models headwear out of simple solids: flowers, mushrooms, fruit, cake and other food, each
 * looked up by name in one table. A recipe gets the figure, me, and the worn piece, it. It
 * typically opens a scope, Row or Fan that moves the origin to a place on the head, then adds
 * rods, balls, ovals and turned shapes in that place's own coordinates. IsGrand picks a richer
 * build and IsFar drops small details. The apple, the eggs and the ear of grain are instance
 * methods below the table; Apple and Ear draw in whatever place their caller has set.
 */
using static Quillmoor.Art.Meshes.MeshKit;

namespace Quillmoor.Art.Figures;

/// <summary>Crests that grow, and some that are eaten.</summary>
internal partial class Person
{
    /// <summary>
    /// Keys compare ordinally, so case counts. The recipes reach all figure state through me, which
    /// lets one static table serve different figures. Where a recipe reads it.Color, null means the
    /// fallback written beside it.
    /// </summary>
    private static readonly Dictionary<string, Crest> Plants = new(StringComparer.Ordinal)
    {
        ["poppies"] = new((me, it) => me.Row(3, 46, 34, _ => me.Bloom(.17f, it.Color ?? 0xD8434F, Palette.Plum, 5))),
        ["thistles"] = new((me, it) => me.Row(3, 44, 36, _ =>
        {
            uint tuft = it.Color ?? 0xCF4F9E;
            me.Ball(Bone.Head, new(0, .03f, .03f), .09f, 0x6F9A4A, 9, 6);
            // Five bristles leave the ball close together and spread threefold, from i * .02 to i
            // * .06. The square term lowers the outer tips: .25 for i 0, .236 for 1 and .194 for
            // 2, which rounds the tuft.
            for (int i = -2; i <= 2; i++)
                me.Rod(Bone.Head, new(i * .02f, .07f, .05f), new(i * .06f, .25f - i * i * .014f, .07f), .045f, .014f, tuft, 7,
                    Palette.Light(tuft, .45f));
        })),
        ["toadstools"] = new((me, it) =>
        {
            // A plain figure gets only index 0, the largest at scale 1.25. Each further one is .12
            // smaller, down to .89 for i 3. The scope lives inside the loop body, so one place is
            // closed before the next is opened.
            for (int i = 0; i < (me.IsGrand ? 4 : 1); i++)
            {
                using Scope scope = me.Perch(i is 0 ? -8 : i is 1 ? 42 : i is 2 ? -58 : 14, i is 0 ? 40 : i is 3 ? 74 : 34, 1.25f - i * .12f);
                me.Rod(Bone.Head, new(0, -.04f, 0), new(0, .18f, .02f), .045f, .035f, Palette.Paper, 7);
                me.Ball(Bone.Head, new(0, .1f, .02f), new(.13f, .11f, .13f), it.Color ?? Palette.Coral, 10, 7, .5f);
                if (!me.IsFar) foreach (int side in Sides) me.Ball(Bone.Head, new(side * .06f, .15f + side * .02f, .1f), .026f, Palette.Paper, 6, 4);
            }
        }),
        ["vegetables"] = new((me, _) =>
        {
            using Scope scope = me.Perch(0, 50, 1.05f, 1.15f);
            using Scope inside = me.At(new(0, .02f, -.13f));
            me.Fan(2, 5, me.IsGrand ? 2.3f : .9f, i =>
            {
                // Even indexes give a stubby root with a short leafy top, odd ones a slimmer stalk
                // with a longer, leaning top, so neighbours in the fan differ.
                if (i % 2 == 0)
                {
                    me.Rod(Bone.Head, new(0, -.05f, 0), new(0, .14f, 0), .06f, .075f, 0xF0913A, 8);
                    me.Rod(Bone.Head, new(0, .18f, 0), new(.02f, .33f, 0), .05f, .06f, Palette.Leaf, 7);
                }
                else
                {
                    me.Rod(Bone.Head, new(0, -.05f, 0), new(0, .16f, 0), .045f, .05f, Palette.Paper, 8, 0xA6E3C4);
                    me.Rod(Bone.Head, new(0, .16f, 0), new(-.03f, .42f, 0), .055f, .07f, 0x3E9A5E, 7);
                }
            });
        }),
        ["chilies"] = new((me, it) =>
        {
            using Scope scope = me.Pin(0, 27, 1.3f);
            me.Fan(3, 7, me.IsGrand ? 2.8f : 1.3f, _ =>
            {
                me.Rod(Bone.Head, new(0, .05f, .03f), new(.01f, .17f, .06f), .045f, .042f, it.Color ?? 0xD8434F, 8);
                // Starts where the previous rod ends and with the same radius, .042, so the two
                // read as one bent pod that tapers to .01.
                me.Rod(Bone.Head, new(.01f, .17f, .06f), new(.04f, .28f, .05f), .042f, .01f, it.Color ?? 0xD8434F, 8);
                me.Ball(Bone.Head, new(0, .02f, .03f), .04f, Palette.Leaf, 7, 5);
            });
        }),
        ["barleyears"] = new((me, it) =>
        {
            using Scope scope = me.Perch(0, 52, 1);
            me.Fan(2, 7, me.IsGrand ? 2.6f : .7f, _ => me.Ear(new(0, me.IsGrand ? .4f : .27f, -.03f), it.Color ?? 0xF2C95A));
        }),
        ["oak"] = new((me, it) =>
        {
            uint leaves = it.Color ?? 0x3E9A5E;
            // The block form ends this place before the grand part below opens a perch of its own;
            // a using declaration would keep it open to the end of the recipe.
            using (me.Pin(-3, 34, 1.2f))
            {
                foreach (int side in Sides)
                    me.Rod(Bone.Head, new(side * .03f, .02f, .03f), new(side * .17f, .08f, .02f), .05f, .065f, leaves, 8,
                        Palette.Light(leaves, .25f));
                me.Oval(Bone.Head, new(0, 0, .05f), new(.045f, .06f, .045f), Palette.Maple, 9, 6, top: Palette.Walnut);
            }

            if (!me.IsGrand) return;
            using Scope scope = me.Perch(0, 68, 1);
            me.Rod(Bone.Head, new(0, -.1f, -.05f), new(0, .12f, -.03f), .05f, .035f, Palette.Walnut, 7);
            // Only the last ball, at y .32, passes the .3 test below and gets the lighter leaf
            // colour, so the crown looks lit from above.
            foreach ((float x, float y, float z, float size) in ((float, float, float, float)[])[(-.17f, .16f, 0, .15f), (.17f, .16f, 0, .15f),
                (0, .2f, .07f, .16f), (0, .32f, -.05f, .18f)])
                me.Ball(Bone.Head, new(x, y, z), size, y > .3f ? Palette.Light(leaves, .2f) : leaves, 9, 7);
            if (!me.IsFar) foreach (int side in Sides) me.Ball(Bone.Head, new(side * .12f, .12f, .16f), .036f, Palette.Maple, 7, 5);
        }),
        ["apple"] = new((me, it) =>
        {
            using Scope scope = me.Perch(0, 54, 1.5f);
            me.Apple(it.Color ?? 0xD8434F);
            if (!me.IsGrand) return;
            // An arrow through the apple: at x 0 the shaft is at about y .102, close to the
            // apple's centre at .1. The flights and the head below follow nearly the same slope,
            // .2, so all three must be moved together.
            me.Rod(Bone.Head, new(-.27f, .05f, .02f), new(.25f, .15f, .02f), .018f, .018f, Palette.Oak, 6);
            me.Rod(Bone.Head, new(-.27f, .05f, .02f), new(-.2f, .064f, .02f), .05f, .055f, Palette.White, 5);
            me.Rod(Bone.Head, new(.25f, .15f, .02f), new(.33f, .166f, .02f), .045f, .006f, Palette.Steel, 6);
        }),
        ["laurels"] = new((me, it) =>
        {
            // The plume uses no scope: Seat yields a point on the head, and both rods are laid
            // from it along one vector. They meet at .6 of the way with equal radius .095, then
            // taper to the tip.
            Vector3 root = me.Seat(-24, 58).At, along = new(me.IsGrand ? .5f : .42f, me.IsGrand ? .3f : .2f, -.05f);
            me.Rod(Bone.Head, root, root + along * .6f, .045f, .095f, it.Other ?? Palette.Teal, 7);
            me.Rod(Bone.Head, root + along * .6f, root + along, .095f, .012f, it.Other ?? Palette.Teal, 7, Palette.Paper);
            if (!me.IsGrand) return;
            // Leaves come only with the grand build; a plain figure wears just the plume. Each
            // side has four, at 18, 38, 58 and 78, while the second Pin argument falls from 28 to
            // 13.
            foreach (int side in Sides)
                for (int i = 0; i < 4; i++)
                {
                    using Scope scope = me.Pin(side * (18 + i * 20), 28 - i * 5, 1);
                    using Scope leaning = me.At(new(0, 0, .02f), new(0, 0, side * -.9f));
                    me.Oval(Bone.Head, default, new(.05f, .105f, .03f), it.Color ?? Gilt, 8, 5, top: Palette.Light(it.Color ?? Gilt, .3f));
                }
        }),
        ["cherrycake"] = new((me, it) =>
        {
            using Scope scope = me.Perch(-4, 50, 1.45f);
            me.Turned(Bone.Head, [new(0, -.05f), new(.15f, -.05f), new(.15f, .06f), new(0, .065f)], Palette.Maple, 12);
            // The icing starts at .04, below the cake's rim at .06, and reaches out to .165
            // against .15, so it overlaps the edge and leaves no gap.
            me.Turned(Bone.Head, [new(.1f, .04f), new(.165f, .05f), new(.155f, .09f), new(0, .1f)], it.Color ?? Palette.Paper, 12);
            if (me.IsGrand)
            {
                me.Turned(Bone.Head, [new(0, .08f), new(.1f, .08f), new(.1f, .16f), new(0, .165f)], Palette.Maple, 11);
                me.Turned(Bone.Head, [new(.07f, .15f), new(.112f, .155f), new(.1f, .19f), new(0, .2f)], it.Color ?? Palette.Paper, 11);
            }

            // The cherry follows the top of the cake. With radius .055 its underside is at .085 or
            // .185, which sinks it .015 into the icing at .1 or .2 in either build.
            me.Ball(Bone.Head, new(0, me.IsGrand ? .24f : .14f, 0), .055f, 0xD8434F, 8, 6);
            if (!me.IsGrand) return;
            // The square term pulls the outer cherries back from z .125 to .08, so the three
            // follow the curve of the lower tier.
            for (int i = -1; i <= 1; i++) me.Ball(Bone.Head, new(i * .105f, .12f, .125f - i * i * .045f), .036f, 0xD8434F, 7, 5);
            foreach (int side in Sides)
            {
                me.Rod(Bone.Head, new(side * .25f, -.07f, -.02f), new(side * .25f, .02f, -.02f), .06f, .085f, Palette.Sky, 9, isRound: false);
                me.Ball(Bone.Head, new(side * .25f, .04f, -.02f), .08f, Palette.Lamp, 9, 6);
            }
        }),
        ["icecream"] = new((me, it) =>
        {
            foreach (int i in me.OneOrThree)
            {
                // The piece's colour reaches only the middle scoop; the ones at either side have
                // fixed colours.
                uint scoop = i == 0 ? it.Color ?? Palette.Rose : i < 0 ? 0xA6E3C4 : Palette.Lamp;
                using Scope scope = me.Perch(i * 52, 52 - i * i * 12, 1.15f);
                using Scope leaning = me.At(default, new(0, 0, i * -.5f));
                me.Ball(Bone.Head, new(0, .05f, 0), .1f, scoop, 9, 6);
                // The cone is upside down: its wide end, .088, starts inside the scoop and its
                // point is at the top.
                me.Rod(Bone.Head, new(0, .08f, 0), new(0, .32f, 0), .088f, .012f, Palette.Maple, 9, Palette.Sand, false);
            }
        }),
        ["friedeggs"] = new((me, _) => me.FriedEggs(52, 50), Close: (me, _) => me.FriedEggs(64, 88)),
        ["roast"] = new((me, it) =>
        {
            uint meat = it.Color ?? 0xE8862E;
            using Scope scope = me.Perch(me.IsGrand ? 0 : 26, me.IsGrand ? 52 : 34, 1.05f);
            if (me.IsGrand)
            {
                me.Turned(Bone.Head, [new(0, -.03f), new(.28f, 0), new(.29f, .03f), new(0, .02f)], Palette.Leaf, 12);
                me.Oval(Bone.Head, new(0, .09f, 0), new(.19f, .13f, .16f), meat, 12, 8, top: Palette.Light(meat, .2f));
            }

            // A plain figure gets one leg with side 1, and x is then 0, so the leg stands at the
            // centre of its place. A grand one gets a leg at each side of the roast, mirrored
            // through side.
            foreach (int side in me.IsGrand ? Sides : [1])
            {
                float x = me.IsGrand ? side * .14f : 0;
                me.Rod(Bone.Head, new(x, .05f, .03f), new(x + side * .07f, .2f, .05f), .085f, .045f, Palette.Light(meat, .1f), 9);
                me.Rod(Bone.Head, new(x + side * .07f, .2f, .05f), new(x + side * .1f, .31f, .05f), .024f, .024f, Palette.Bone, 6);
                foreach (int end in Sides) me.Ball(Bone.Head, new(x + side * .1f + end * .025f, .335f, .05f), .036f, Palette.Bone, 7, 5);
            }
        }),
        ["bread"] = new((me, _) =>
        {
            using (me.Pin(-4, 40, 1.2f))
            {
                foreach (int side in Sides) me.Loop(Bone.Head, new(side * .065f, .07f, .06f), .06f, .03f, Palette.Oak);
                me.Loop(Bone.Head, new(0, -.02f, .07f), .065f, .03f, Palette.Oak);
            }

            if (!me.IsGrand) return;
            // These loaves lie outside the pinned place, so their heights of 1.2 to 1.5 are not
            // relative to it. Each starts across the middle, at side * -.1, so the pair crosses
            // behind the head.
            foreach (int side in Sides)
                me.Rod(Bone.Head, new(side * -.1f, 1.2f, -.3f), new(side * .54f, 1.5f, -.14f), .08f, .065f, Palette.Maple, 9, Palette.Sand);
        }),
        ["honey"] = new((me, it) =>
        {
            uint drop = it.Color ?? 0xF0913A;
            for (int i = -3; i <= 3; i++)
            {
                // Without the grand build only the odd indexes stay, which leaves four drips at
                // -78, -26, 26 and 78 instead of seven.
                if (!me.IsGrand && i % 2 == 0) continue;
                // The drip's length comes from i * i % 3, which is 0 for 0 and 3 but 1 for 1 and
                // 2. A grand drip is thus .17 or .2 long, unless the floor of 1.26 stops it
                // sooner.
                Vector3 root = me.Seat(i * 26, 38).At;
                // not over the eyes
                Vector3 end = root with { Y = MathF.Max(1.26f, root.Y - (me.IsGrand ? .17f : .12f) - i * i % 3 * .03f) };
                // The lower end moves outwards by 8% of the root's x and z, away from the middle
                // of the head, and is thicker than the root, so it hangs as a bead.
                me.Rod(Bone.Head.Glossy, root, end + new Vector3(root.X, 0, root.Z) * .08f, .05f, me.IsGrand ? .06f : .075f, drop, 8);
            }

            if (me.IsGrand) foreach (int side in Sides) using (me.Pin(side * 52, 50, 1)) me.Bloom(.13f, Palette.White, Palette.Lamp);
        }),
    };

    /// <summary>
    /// Three overlapping ovals of unequal size make an uneven white, and a thicker glossy yolk
    /// stands out in front. Row repeats it three times, and callers choose only the pitch and
    /// spacing.
    /// </summary>
    private void FriedEggs(float pitch, float apart) => Row(3, apart, pitch, _ =>
    {
        foreach ((float x, float y, float size) in ((float, float, float)[])[(0, 0, .13f), (.08f, .05f, .08f), (-.08f, -.04f, .085f)])
            Oval(Bone.Head, new(x, y, .01f), new(size, size, .03f), Palette.White, 10, 4);
        Oval(Bone.Head.Glossy, new(0, 0, .035f), new(.06f, .06f, .045f), Palette.Honey, 9, 6);
    });

    /// <summary>
    /// Draws around the present place with the fruit's centre at y .1. The stalk starts at .19,
    /// inside the skin whose top is at .215, so no gap shows.
    /// </summary>
    private void Apple(uint skin)
    {
        Oval(Bone.Head, new(0, .1f, 0), new(.125f, .115f, .12f), skin, 11, 8, top: Palette.Light(skin, .2f));
        Rod(Bone.Head, new(0, .19f, 0), new(.02f, .27f, 0), .018f, .014f, Palette.Walnut, 5);
        Rod(Bone.Head, new(.03f, .24f, 0), new(.12f, .27f, .01f), .02f, .04f, Palette.Leaf, 6);
    }

    /// <summary>An ear of grain that leans from the present place to another.</summary>
    private void Ear(Vector3 tip, uint color)
    {
        // The stalk runs to half of tip and the head starts at .45, so they overlap. All is
        // measured as a share of tip, so a longer ear keeps its proportions.
        Rod(Bone.Head, default, tip * .5f, .016f, .016f, color, 5);
        Rod(Bone.Head, tip * .45f, tip, .052f, .014f, color, 7, Palette.Light(color, .35f));
        if (IsFar) return;
        foreach (int side in Sides)
            for (int i = 0; i < 3; i++)
            {
                // Bristle pairs sit at .5, .65 and .8 of the way; for a tip at y .4 that is .2,
                // .26 and .32.
                Vector3 at = tip * (.5f + .15f * i);
                Rod(Bone.Head, at, at + new Vector3(side * .05f, .05f, 0), .024f, .01f, color, 5);
            }
    }
}
