/*
 * Builds the large props in a kit whose finish and bone hold until they are set again. What is
 * added before Hinged stays with the whole; what comes after it follows the moving part, which
 * PropClips turns about the hinge: the chest's lid, the gate's studs, the entire hammer and the
 * ring of shields. The carpet has no hinge. Whirl is built apart, in a kit of its own, when
 * PropArt fits out a gate.
 */
using static Quillmoor.Art.Figures.FigureKit;
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Props;

/// <summary>The large props. They stand on the origin and face +z.</summary>
internal static class Fixtures
{
    public static void Chest(PropKit prop)
    {
        const float Rim = .72f, Half = .48f;
        prop.HasRoundEdges = true;
        prop.Box(V(0, Rim / 2, 0), V(1.5f, Rim, Half * 2), 0xB8485A, .06f, Palette.Coral);
        prop.Finish(Glossy);
        foreach (int side in Sides) prop.Box(V(side * .52f, Rim / 2, 0), V(.18f, Rim + .02f, Half * 2 + .06f), Palette.Brass, .03f, Palette.Lamp);
        prop.Ball(V(0, Rim, 0), V(.66f, .24f, .4f), Palette.BrassDark, 10, 5, top: Palette.Lamp);
        for (int i = 0; i < 9; i++)
        {
            // Nine coins spread from x = -.52 to .52 and sink by .45 times x squared, about .12 at
            // the ends, to follow the heap beneath them.
            float x = (i - 4) * .13f;
            using Scope lying = prop.At(V(x, Rim + .23f - x * x * .45f, .06f + i % 3 * .1f), V(.5f + i % 2 * .5f, i * 1.3f, 0));
            prop.Disc(default, .1f, .035f, i % 2 == 0 ? Palette.Lamp : Palette.Honey, 7);
        }

        for (int i = -1; i <= 1; i++) prop.Ball(V(i * .34f, Rim + .22f - i * i * .05f, .2f), .1f, Palette.Cloth[i + 3], 6, 4);
        // From here on all shapes open with the lid, so body and treasure must come first. The
        // hinge runs along the back edge of the rim.
        prop.Hinged(V(0, Rim, -Half));
        prop.Finish(Dull);
        Lid(0, 1.48f, Half, Palette.Coral, bevel: .02f);
        prop.Finish(Glossy);
        foreach (int side in Sides) Lid(side * .52f, .18f, Half + .035f, Palette.Lamp, bevel: 0);
        prop.Disc(V(0, Rim, Half + .02f), .17f, .1f, Palette.Lamp, 8);
        prop.Ball(V(0, Rim, Half + .07f), V(.04f, .07f, .02f), Palette.Ink, 6, 4);

        // Six staves make the half round, 30 degrees apart from -75 to 75. Each spans .31 to .93
        // of the radius and is .52 of it broad, a little more than the .5 needed at the outside,
        // so neighbours overlap.
        void Lid(float x, float width, float radius, uint color, float bevel)
        {
            const int Staves = 6;
            for (int i = 0; i < Staves; i++)
                using (prop.At(V(x, Rim, 0), V(((i + .5f) / Staves - .5f) * MathF.PI, 0, 0)))
                    prop.Box(V(0, radius * .62f, 0), V(width, radius * .62f, radius * .52f), i % 2 == 0 ? color : Palette.Light(color, .12f), bevel);
        }
    }

    /// <summary>The game puts a whirl into the ring, 1.2 above the floor.</summary>
    public static void Gate(PropKit prop)
    {
        const float Middle = 1.2f, Radius = 1.12f;
        prop.Box(V(0, .08f, 0), V(1.7f, .16f, .7f), 0x8A86B4, .05f, 0xB6B2DC);
        prop.Finish(Glossy);
        prop.Hoop(V(0, Middle, 0), Radius, .13f, Palette.Violet, 22);
        // The ring above stays still; the studs below turn about its middle. PropArt also reads
        // this hinge to place the whirls.
        prop.Hinged(V(0, Middle, 0));
        // Eight studs stand 45 degrees apart, which is how far the resting clip turns them, so its
        // loop closes unseen.
        for (int i = 0; i < 8; i++)
        {
            using Scope turned = prop.At(V(0, Middle, 0), V(0, 0, i * MathF.Tau / 8));
            prop.Finish(Glossy);
            prop.Box(V(0, Radius, 0), V(.26f, .34f, .3f), Palette.Brass, .05f, Palette.Lamp);
            prop.Finish(Glowing);
            prop.Ball(V(0, Radius, .15f), .08f, 0x7FE0FF, 6, 4);
        }
    }

    /// <summary>A whirl of beads that fills a gate. It turns about the origin.</summary>
    public static void Whirl(PropKit prop, float radius, uint ground, uint beads)
    {
        const int Arms = 4, BeadsInArm = 6;
        prop.Finish(Glowing);
        prop.Disc(default, radius, .02f, ground, 22);
        for (int i = 0; i < Arms * BeadsInArm; i++)
        {
            // Bead 5 is the second on arm 1, counted from 0: a third of the way out, at a quarter
            // turn plus .67 radians. The outermost centres lie at .88 of the radius and the beads
            // there measure .1 of it, so they stay on the disc.
            float along = (i / Arms + 1f) / BeadsInArm, angle = i % Arms * MathF.Tau / Arms + along * 2;
            prop.Ball(V(MathF.Cos(angle), MathF.Sin(angle), .03f) * radius * .88f * along, radius * (.04f + .06f * along), beads, 6, 4);
        }
    }

    public static void Carpet(PropKit prop)
    {
        // It is laid at the origin of its room, and lies on the way between the doors.
        using var middle = prop.At(V(0, 0, -3.9f), scale: 1.25f);
        prop.Box(V(0, .05f, 0), V(3, .04f, 1.7f), Palette.Lamp, .015f);
        prop.Box(V(0, .06f, 0), V(2.76f, .04f, 1.46f), 0xC94B63, .015f);
        using (prop.At(V(0, .08f, 0), V(MathF.PI / 2, 0, 0)))
        {
            prop.Hoop(default, .58f, .03f, Palette.Lamp, 16);
            prop.Star(default, .46f, .03f, Palette.Butter);
        }

        for (int i = 0; i < 10; i++)
            prop.Ball(V((i % 2 * 2 - 1) * 1.58f, .06f, (i / 2 - 2) * .36f), V(.13f, .04f, .07f), Palette.Butter, 5, 4);
    }

    /// <summary>A squeaky hammer, as it lands on the origin. It swings about the end of its handle.</summary>
    public static void Hammer(PropKit prop)
    {
        // Called before any shape, so the entire hammer belongs to the part and swings from the
        // handle's far end.
        prop.Hinged(V(1.3f, .85f, 0));
        prop.Finish(Glossy);
        prop.Rod(V(0, .85f, 0), V(1.3f, .85f, 0), .06f, .085f, Palette.Honey, 7);
        for (int i = -2; i <= 2; i++)
            prop.Ball(V(0, .85f + i * .17f, 0), V(.33f, .13f, .33f), i == 0 ? Palette.Honey : Math.Abs(i) == 1 ? 0xE8504Au : Palette.Coral, 10, 4);
    }

    /// <summary>Three shields that circle whoever stands at the origin.</summary>
    public static void Ward(PropKit prop)
    {
        prop.Hinged(default);
        for (int i = 0; i < 3; i++)
        {
            using Scope turned = prop.At(0, .85f, 0, i * MathF.Tau / 3);
            prop.Finish(Glowing);
            prop.Disc(V(0, 0, .75f), .24f, .05f, Palette.Sky, 10);
            prop.Finish(Glossy);
            prop.Hoop(V(0, 0, .75f), .24f, .04f, Palette.Lamp, 10);
            prop.Ball(V(0, 0, .75f), .08f, Palette.White, 6, 4);
        }
    }
}
