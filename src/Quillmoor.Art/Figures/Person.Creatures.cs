/*
 * Builds crests in the form of animals or parts of them, such as horns, ears and feathers. Each
 * entry of Creatures pairs a name with a Crest, whose action gets the person and the crest being
 * worn; the crest's Color and Other replace the defaults when set. Some actions open a Perch on
 * the head and draw in its small local frame until that scope ends, while others take a point from
 * Seat and draw from there in the figure's coordinates. IsGrand chooses a richer version, and
 * IsFar leaves out details. Fowl, Squirrel and Butterfly draw at the current frame, so a perch
 * must be open first.
 */
using static Quillmoor.Art.Meshes.MeshKit;

namespace Quillmoor.Art.Figures;

/// <summary>Crests that live, or once did.</summary>
internal partial class Person
{
    private static readonly Dictionary<string, Crest> Creatures = new(StringComparer.Ordinal)
    {
        ["spider"] = new((me, it) =>
        {
            uint color = it.Color ?? Palette.Plum;
            using Scope scope = me.Perch(0, 60, 1.8f, 1);
            me.Ball(Bone.Head, new(0, .1f, -.08f), .115f, color, 10, 7);
            me.Ball(Bone.Head, new(0, .09f, .07f), .085f, Palette.Light(color, .16f), 9, 6);
            foreach (int side in Sides)
            {
                if (!me.IsFar) me.Ball(Bone.Head, new(side * .035f, .11f, .14f), .028f, Palette.White, 7, 5);
                // From afar two legs per side stand in for four, with a wider step (.16 instead of
                // .065), so they still spread from front to back.
                for (int i = 0; i < (me.IsFar ? 2 : 4); i++)
                {
                    float z = .1f - i * (me.IsFar ? .16f : .065f);
                    // The factors .6, 1.3 and 1.6 on z splay each leg from hip to knee to foot,
                    // and the knee is the highest point.
                    Vector3 knee = new(side * .2f, .15f, z * 1.3f);
                    me.Rod(Bone.Head, new(side * .04f, .08f, z * .6f), knee, .02f, .022f, color, 6);
                    me.Rod(Bone.Head, knee, new(side * .27f, -.07f, z * 1.6f), .022f, .014f, color, 6);
                }
            }

            // The pupils' spread of .035 equals the offset of the white eyeballs above. Change
            // both together, or the pupils slide off.
            me.Peepers(new(0, .11f, .165f), .035f, .014f);
        }),
        ["hen"] = new((me, it) =>
        {
            // The perch closes with this statement, so the chicks below get perches of their own
            // on the head and do not inherit the hen's place and size.
            using (me.Perch(0, 34, 1.3f)) me.Fowl(it.Color ?? Palette.Paper, it.Other ?? Palette.Coral);
            if (!me.IsGrand) return;
            foreach (int side in Sides)
                using (me.Perch(side * 46, 30, 1.1f)) me.Bird(Bone.Head, new(0, .05f, 0), Palette.Lamp, Palette.Coral, Pupil);
        }),
        ["rooster"] = new((me, it) =>
        {
            using Scope scope = me.Perch(-4, 36, 1.35f);
            if (me.IsGrand)
            {
                me.Disc(Bone.Head.Glowing, new(0, .1f, -.05f), .27f, Palette.Lamp, .03f);
            }

            me.Fowl(it.Color ?? Palette.Coral, it.Other ?? Palette.Honey);
            // The middle tail feather is the longest and rises to .3; i * i lowers the outer two
            // to .26.
            for (int i = -1; i <= 1; i++)
                me.Rod(Bone.Head, new(i * .02f, .08f, -.06f), new(i * .17f, .3f - i * i * .04f, -.12f), .04f, .05f,
                    i == 0 ? Palette.Teal : Palette.Leaf, 7);
        }),
        ["robins"] = new((me, it) =>
        {
            foreach (int i in me.OneOrThree)
            {
                using Scope scope = me.Perch(i * 44, 62 - i * i * 14, 1.25f);
                me.Bird(Bone.Head, new(0, .07f, 0), it.Color ?? Palette.Leather, Palette.Honey);
                me.Oval(Bone.Head, new(0, .07f, .05f), new(.075f, .085f, .09f), it.Other ?? Palette.Coral, 8, 6);
            }
        }),
        ["nest"] = new((me, it) =>
        {
            using Scope scope = me.Perch(-4, 42, 1.35f);
            me.Turned(Bone.Head, [new(0, -.05f), new(.16f, -.04f), new(.22f, .07f), new(.17f, .1f), new(.1f, .05f), new(0, .04f)], Palette.Oak, 12,
                Palette.Sand);
            for (int i = -1; i <= 1; i++)
            {
                // The outer two eggs lie .01 lower and .03 further back than the middle one, so
                // the three follow the hollow of the nest.
                Vector3 at = new(i * .1f, .11f - i * i * .01f, .03f - i * i * .03f);
                if (!me.IsGrand) me.Oval(Bone.Head, at, new(.055f, .07f, .055f), it.Color ?? Palette.Sky, 8, 6);
                else
                {
                    // The raise comes first because head, beak and eyes are all measured from at.
                    // It is a local copy, so the next chick starts afresh.
                    at.Y += .06f;
                    me.Ball(Bone.Head, at, .075f, 0x4A4570, 8, 6);
                    me.Rod(Bone.Head, at + new Vector3(0, .02f, .05f), at + new Vector3(0, .07f, .14f), .045f, .012f, Palette.Coral, 6);
                    me.Peepers(at + new Vector3(0, .045f, .055f), .035f, .016f);
                }
            }
        }),
        ["squirrel"] = new((me, it) =>
        {
            // A single squirrel sits in the middle with side 1, which puts its tail towards +X. A
            // grand pair sits at yaw -34 and 34 with the tails outwards.
            foreach (int side in me.IsGrand ? Sides : [1])
                using (me.Perch(me.IsGrand ? side * 34 : 0, 44, 1.25f))
                    me.Squirrel(it.Color ?? 0xC8552F, side);
        }),
        ["sheep"] = new((me, it) =>
        {
            uint wool = it.Color ?? Palette.Paper;
            foreach (int i in me.OneOrThree)
            {
                using Scope scope = me.Perch(i * 56, 50 - i * i * 16, 1.1f);
                // Three overlapping balls make the fleece, the middle one higher and larger. They
                // sit at z = -.02, so the face at .1 stands clear in front.
                foreach ((float x, float y, float size) in ((float, float, float)[])[(-.11f, .07f, .09f), (.11f, .07f, .09f), (0, .15f, .11f)])
                    me.Ball(Bone.Head, new(x, y, -.02f), size, wool, 8, 6);
                me.Oval(Bone.Head, new(0, .08f, .1f), new(.06f, .075f, .06f), Palette.Plum, 9, 6);
                foreach (int side in Sides)
                    me.Rod(Bone.Head, new(side * .05f, .12f, .09f), new(side * .13f, .09f, .1f), .03f, .022f, Palette.Plum, 6);
                if (!me.IsFar)
                    foreach (int side in Sides) me.Oval(Bone.Head, new(side * .025f, .09f, .155f), new(.018f, .006f, .01f), Palette.White, 6, 4);
            }
        }),
        ["rabbit"] = new((me, it) =>
        {
            uint fur = it.Color ?? Palette.Paper;
            using Scope scope = me.Perch(-6, 28, 1.7f, 1.1f);
            if (me.IsGrand)
            {
                me.Oval(Bone.Head, new(0, .07f, 0), new(.12f, .1f, .09f), fur, 10, 7);
                me.Ball(Bone.Head, new(0, .07f, .09f), .02f, Palette.Rose, 6, 4);
                me.Peepers(new(0, .1f, .075f), .05f, .022f);
            }

            foreach (int side in Sides)
            {
                // Without a head the ears start at .05, close to the hat. With one they start at
                // .14, inside the head, whose top is at .17, so no gap shows.
                me.Rod(Bone.Head, new(side * .05f, me.IsGrand ? .14f : .05f, 0), new(side * .085f, .34f, -.01f), .042f, .045f, fur, 8);
                if (!me.IsFar) me.Rod(Bone.Head, new(side * .053f, .17f, .03f), new(side * .083f, .32f, .025f), .02f, .022f, Palette.Rose, 6);
                if (me.IsGrand) me.Ball(Bone.Head, new(side * .13f, -.01f, .05f), .042f, fur, 8, 5);
            }
        }),
        ["mouse"] = new((me, it) =>
        {
            uint fur = it.Color ?? 0xB9C0DA;
            using (me.Perch(0, 64, 1.5f))
            {
                me.Oval(Bone.Head, new(0, .07f, -.02f), new(.12f, .1f, .14f), fur, 10, 7);
                me.Rod(Bone.Head, new(0, .06f, .08f), new(0, .045f, .17f), .07f, .022f, fur, 8);
                me.Ball(Bone.Head, new(0, .05f, .19f), .022f, Palette.Rose, 6, 4);
                foreach (int side in Sides) me.Oval(Bone.Head, new(side * .085f, .16f, .03f), new(.06f, .065f, .022f), Palette.Rose, 8, 5);
                me.Peepers(new(0, .09f, .125f), .045f, .014f);
            }

            // The mouse's scope has ended here, so the large ears are placed from the head and not
            // from the mouse.
            if (!me.IsGrand) return;
            foreach (int side in Sides)
                using (me.Perch(side * 62, 34, 1)) me.Ear(new(side * .2f, .34f, 0), it.Other ?? 0xF2C95A);
        }),
        ["frog"] = new((me, it) =>
        {
            uint skin = it.Color ?? Palette.Leaf;
            using Scope scope = me.Perch(0, 58, 1.5f);
            if (me.IsGrand) me.Turned(Bone.Head, [new(0, -.02f), new(.25f, 0), new(.24f, .02f), new(0, .03f)], 0x3E9A5E, 14);
            me.Oval(Bone.Head, new(0, .08f, 0), new(.14f, .09f, .12f), skin, 11, 7, top: Palette.Light(skin, .15f));
            foreach (int side in Sides)
            {
                me.Ball(Bone.Head, new(side * .07f, .16f, .04f), .05f, skin, 8, 6);
                if (!me.IsFar) me.Ball(Bone.Head, new(side * .07f, .17f, .07f), .032f, Palette.White, 7, 5);
                me.Oval(Bone.Head, new(side * .13f, .03f, .05f), new(.055f, .035f, .07f), Palette.Dark(skin, .12f), 8, 5);
            }

            // The spread of .07 matches the eyeballs' offset, which lies further out than on the
            // other animals here.
            me.Peepers(new(0, .172f, .095f), .07f, .016f);
            if (!me.IsGrand) return;
            using Scope lily = me.At(new(.2f, .06f, .05f), new(-.5f, .3f, 0));
            me.Bloom(.085f, Palette.Rose, Palette.Lamp);
        }),
        ["teddy"] = new((me, it) =>
        {
            uint fur = it.Color ?? 0xA9643C, pale = Palette.Light(fur, .5f);
            using Scope scope = me.Perch(0, 34, 1.4f, 1);
            me.Oval(Bone.Head, new(0, .07f, 0), new(.1f, .09f, .08f), fur, 9, 6);
            me.Ball(Bone.Head, new(0, .2f, .02f), .1f, fur, 10, 7);
            me.Oval(Bone.Head, new(0, .18f, .1f), new(.045f, .035f, .035f), pale, 8, 5);
            me.Peepers(new(0, .22f, .105f), .04f, .016f);
            foreach (int side in Sides)
            {
                me.Ball(Bone.Head, new(side * .08f, .29f, .01f), .042f, fur, 8, 5);
                // The grand bear lifts its paws from .04 to .17, towards the hearts drawn beside
                // it.
                me.Rod(Bone.Head, new(side * .08f, .1f, .03f), new(side * .17f, me.IsGrand ? .17f : .04f, .06f), .035f, .035f, fur, 7);
                me.Ball(Bone.Head, new(side * .07f, .02f, .1f), .045f, pale, 8, 5);
                if (!me.IsGrand) continue;
                // Two rods that start at one point and widen upwards, one to each side, form a
                // heart.
                foreach (int half in Sides)
                    me.Rod(Bone.Head, new(side * .26f, .07f, .05f), new(side * .26f + half * .035f, .14f, .05f), .02f, .046f, 0xD8434F, 7);
            }
        }),
        ["butterfly"] = new((me, it) =>
        {
            foreach (int i in me.OneOrThree)
                using (me.Perch(i * 58 - 4, 48 - i * i * 14, i == 0 ? 1.45f : .95f))
                    me.Butterfly(i == 0 ? it.Color ?? Palette.Rose : Palette.Lamp, it.Other ?? Palette.Violet);
        }),
        ["turtle"] = new((me, it) =>
        {
            uint shell = it.Color ?? Palette.Teal, skin = it.Other ?? 0xA6E3C4;
            using Scope scope = me.Perch(0, 60, 1.85f, 1.05f);
            me.Ball(Bone.Head, new(0, .02f, 0), new(.17f, .15f, .18f), shell, 12, 8, .5f, 1, Palette.Light(shell, .25f));
            me.Oval(Bone.Head, new(0, .03f, 0), new(.19f, .035f, .2f), Palette.Sand, 12, 5);
            me.Ball(Bone.Head, new(0, .08f, .22f), .068f, skin, 9, 6);
            me.Peepers(new(0, .1f, .28f), .035f, .015f);
            // The two loops over Sides give the four corners, one leg for each pair of side and
            // end.
            foreach (int side in Sides)
                foreach (int end in Sides) me.Oval(Bone.Head, new(side * .16f, -.01f, end * .11f), new(.055f, .035f, .05f), skin, 7, 5);
            if (me.IsFar) return;
            for (int i = 0; i < 5; i++)
            {
                (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 5);
                me.Oval(Bone.Head, new(sin * .11f, .12f, cos * .115f), new(.042f, .025f, .042f), Palette.Dark(shell, .25f), 7, 4);
            }
        }),
        ["hare"] = new((me, it) =>
        {
            uint fur = it.Color ?? me.hatColor, inner = it.Other ?? Palette.Rose;
            foreach (int side in Sides)
            {
                Vector3 root = me.Seat(side * 48, 52).At - new Vector3(0, .02f, 0);
                // The grand ears go up and out by .2 and then fall by .42, so their tips hang .22
                // below the root. The plain ones keep rising and end .18 above it.
                Vector3 bend = root + new Vector3(side * (me.IsGrand ? .2f : .08f), me.IsGrand ? .2f : .13f, .02f);
                Vector3 tip = bend + (me.IsGrand ? new(side * .06f, -.42f, .06f) : new(side * .05f, .05f, 0));
                me.Rod(Bone.Head, root, bend, .055f, me.IsGrand ? .085f : .06f, fur, 9);
                // The second rod starts with the radius at which the first ended, .085 or .06, so
                // no step shows at the bend.
                me.Rod(Bone.Head, bend, tip, me.IsGrand ? .085f : .06f, .05f, Palette.Light(fur, .12f), 9);
                if (me.IsGrand) me.Rod(Bone.Head, bend + new Vector3(0, -.06f, .065f), tip + new Vector3(0, .06f, .045f), .045f, .026f, inner, 7);
            }
        }),
        ["dragonhorns"] = new((me, it) =>
        {
            uint horn = it.Color ?? Palette.Coral, tip = it.Other ?? Gilt;
            for (int i = 0; i < (me.IsGrand ? 2 : 1); i++)
                foreach (int side in Sides)
                {
                    // The second pair of the grand version sits further round and lower: yaw 68
                    // and pitch 26 against 34 and 46. The small offset sinks the root into the
                    // hat.
                    Vector3 root = me.Seat(side * (34 + i * 34), 46 - i * 20).At - new Vector3(side * .02f, .02f, 0);
                    // Grand horns have sizes 1.5 and 1, the plain pair .85. Lengths and the radii
                    // at root and bend scale with it, while the point stays at .01.
                    float size = me.IsGrand ? 1.5f - i * .5f : .85f;
                    Vector3 bend = root + new Vector3(side * .13f, .1f, .02f) * size, end = bend + new Vector3(side * .02f, .17f, -.03f) * size;
                    me.Rod(Bone.Head.Glossy, root, bend, .062f * size, .05f * size, horn, 8);
                    me.Rod(Bone.Head.Glossy, bend, end, .05f * size, .01f, tip, 8);
                }
        }),
        ["spines"] = new((me, it) =>
        {
            for (int row = 0; row < (me.IsGrand ? 2 : 1); row++)
                for (int i = -3; i <= 3; i++)
                {
                    // The second row is shifted by 16 degrees, half of the 32 between spines, so
                    // it fills the gaps. Pitch falls by 13 for each step from the middle, which
                    // follows the round of the head.
                    float yaw = i * (me.IsGrand ? 32 : 24) + row * 16, pitch = (me.IsGrand ? 62 : 70) - MathF.Abs(i) * 13 - row * 8;
                    // Every other spine is skipped, and adding row keeps the two rows staggered.
                    // The test is against 0 because the remainder of a negative odd number is -1.
                    if (me.IsFar && (i + row) % 2 != 0) continue;
                    // Spines point away from the head's middle, and the -.18 on z sweeps them back
                    // before the length is set to 1.
                    Vector3 root = me.Seat(yaw, pitch).At, way = Vector3.Normalize(root - me.HeadMiddle + new Vector3(0, 0, -.18f));
                    me.Rod(Bone.Head, root - way * .03f, root + way * (me.IsGrand ? .3f : .17f), .038f, .008f, it.Color ?? Palette.Ink, 6,
                        it.Other ?? Palette.White);
                }
        }),
        ["eaglewings"] = new((me, it) =>
        {
            uint feathers = it.Color ?? Palette.Paper;
            float size = me.IsGrand ? 1.7f : 1;
            foreach (int side in Sides)
                for (int i = 0; i < 3; i++)
                {
                    Vector3 root = me.Seat(side * 34, 18).At + new Vector3(0, i * .03f, 0);
                    // The three feathers fan from sideways to upright: before scaling, i = 0 goes
                    // .2 out and .07 up, and i = 2 goes .08 out and .22 up.
                    Vector3 along = new Vector3(side * (.2f - i * .06f), .07f + i * .075f, -.04f) * size;
                    me.Rod(Bone.Head, root, root + along, .055f * size, .02f * size, i == 1 ? Palette.Light(feathers, .3f) : feathers, 8, Gilt);
                }
        }),
        ["whiskerfur"] = new((me, it) =>
        {
            uint fur = it.Color ?? Palette.Paper;
            float size = me.IsGrand ? 1.4f : 1.05f;
            foreach (int side in Sides)
                for (int i = 0; i < 4; i++)
                {
                    // These roots are fixed points along the cheeks, not taken from Seat. From
                    // 1.12 down to .895 they move inwards, and each tuft droops more than the one
                    // above.
                    Vector3 root = new(side * (.31f - i * .035f), 1.12f - i * .075f, .11f + i * .012f);
                    Vector3 along = new Vector3(side * (.25f - i * .02f), -.03f - i * .045f, .02f) * size;
                    me.Rod(Bone.Head, root, root + along, .085f, .008f, fur, 8, it.Other ?? Palette.Sand);
                }

            if (!me.IsGrand) return;
            for (int i = -2; i <= 2; i++)
            {
                using Scope scope = me.Pin(i * 18, 30, 1);
                // The five spikes form a crown that is highest in the middle: their tips are at
                // .17, then .15, then .09 at the ends.
                me.Rod(Bone.Head.Glossy, new(0, -.02f, .01f), new(0, .17f - i * i * .02f, .03f), .055f, .016f, Gilt, 7);
                me.Ball(Bone.Head.Glossy, new(0, 0, .05f), .036f, i % 2 == 0 ? Palette.Coral : Palette.Teal, 7, 5);
            }
        }),
    };

    private void Fowl(uint feathers, uint comb)
    {
        Bird(Bone.Head, new(0, .08f, 0), feathers, Palette.Honey, Pupil);
        // The comb's three balls run from back to front along z, with the middle one slightly
        // higher.
        for (int i = -1; i <= 1; i++) Ball(Bone.Head, new(0, .285f - i * i * .014f, .07f + i * .042f), .034f, comb, 7, 5);
        Rod(Bone.Head, new(0, .12f, -.08f), new(0, .26f, -.19f), .06f, .07f, feathers, 7);
    }

    /// <param name="side">Where its tail is.</param>
    private void Squirrel(uint color, int side)
    {
        Oval(Bone.Head, new(0, .09f, 0), new(.085f, .11f, .085f), color, 9, 7);
        Oval(Bone.Head, new(0, .08f, .04f), new(.055f, .08f, .06f), Palette.Light(color, .6f), 8, 6);
        Ball(Bone.Head, new(0, .235f, .03f), .08f, color, 9, 7);
        Peepers(new(0, .25f, .1f), .035f);
        foreach (int ear in Sides) Cone(Bone.Head, new(ear * .05f, .29f, .02f), .03f, .08f, color);
        Rod(Bone.Head, new(side * .03f, .04f, -.07f), new(side * .2f, .2f, -.09f), .05f, .1f, color, 8);
        // The tail's upper half starts where the lower one ends, with the same radius of .1, so
        // the two read as one curve.
        Rod(Bone.Head, new(side * .2f, .2f, -.09f), new(side * .17f, .38f, -.09f), .1f, .06f, Palette.Light(color, .25f), 8);
        if (IsGrand) Oval(Bone.Head, new(0, .12f, .12f), new(.045f, .055f, .045f), Palette.Honey, 8, 6, top: Palette.Walnut);
    }

    private void Butterfly(uint wing, uint lower)
    {
        foreach (int side in Sides)
        {
            using Scope spread = At(new(side * .02f, .1f, 0), new(-.25f, side * -.35f, 0));
            Oval(Bone.Head, new(side * .12f, .08f, 0), new(.12f, .1f, .02f), wing, 10, 6, top: Palette.Light(wing, .3f));
            Oval(Bone.Head, new(side * .09f, -.05f, 0), new(.08f, .07f, .02f), lower, 9, 5);
            if (!IsFar) Oval(Bone.Head, new(side * .14f, .09f, .012f), new(.045f, .04f, .018f), Palette.Butter, 8, 5);
        }

        Rod(Bone.Head, new(0, .02f, .02f), new(0, .19f, .02f), .026f, .02f, Palette.Plum, 7);
    }
}
