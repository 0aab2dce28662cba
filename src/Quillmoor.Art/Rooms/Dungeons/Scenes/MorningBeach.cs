/*
 * Builds a beach with bathing huts as gates, a lighthouse as landmark and groynes, palms, boats
 * and dunes along the sides, and paints footprints and a reflection on the sand. Several pieces
 * only fit together through shared numbers: the hut's roof follows the slope of its wall, and the
 * lighthouse is stacked upwards from one gallery height. Wing hands each place to one builder;
 * those in this class work around the current origin and close their own scopes. Colours come from
 * the constructor's palette and the overridden properties.
 */
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Scenes;

/// <summary>Bathing huts and a lighthouse, in the morning.</summary>
internal sealed class MorningBeach() : Coast(new(0xF0CC90, 0xC09078, 0x8C88B4, 0xFFE8C0, Palette.Coral, (0xFFE8C0, 0x58A8E8)))
{
    public override uint Water => 0x3FC0D0;

    protected override (float X, float Up) Sun => (2, .8f);

    protected override uint WetSand => 0xF8D0B0;

    /// <summary>A bathing hut; the lodgers are no bathers.</summary>
    public override void Gate(RoomKit room, int number)
    {
        const float Half = 1.28f, Eaves = 2.35f, Front = .55f;
        uint paint = number == 0 ? Palette.Coral : Palette.Teal;
        // The wall's upper edge: 2.35 at the corners and 2.35 + 1.28 * .72 = 3.27 in the middle.
        float High(float x) => Eaves + (Half - MathF.Abs(x)) * .72f;
        for (int i = 0; i < 8; i++)
        {
            // Eight planks of .32 cover the front from -1.28 to 1.28. Their number must stay even,
            // so that two of them meet at x = 0; each has a straight upper edge, and one lying
            // across the middle would cut off the gable's tip.
            float left = -Half + i * Half / 4, right = left + Half / 4;
            room.Patch(V(0, 0, Front), [new(left, 0), new(right, 0), new(right, High(right)), new(left, High(left))],
                i % 2 == 0 ? paint : Palette.Paper);
        }

        foreach (int side in Sides)
        {
            // A slope of .72 is an angle of about .62 radians, so the roof lies parallel to the
            // wall's edge. Change one and the other has to follow.
            using (room.Tilted(V(side * .74f, 2.85f, .2f), -side * .62f))
                room.Box(default, V(1.95f, .17f, 1.3f), Palette.Dark(paint, .3f), .05f, Palette.Light(paint, .15f));
            room.Box(V(side * .86f, 1.08f, Front + .08f), V(.17f, 2.16f, .16f), Palette.Sand, .04f, Palette.Paper);
            // The outer scope sets the hinge and turns there, the inner one moves out by .38, half
            // the leaf's width. The other way round, the leaf would turn about its own middle.
            using (room.At(V(side * .95f, 1.02f, Front + .12f), V(0, side * 1.05f, 0)))
            using (room.At(side * .38f, 0, 0))
                room.Box(default, V(.76f, 1.95f, .09f), paint, .03f, Palette.Light(paint));
        }

        room.Box(V(0, 2.2f, Front + .08f), V(1.95f, .18f, .18f), Palette.Sand, .04f, Palette.Paper);
        room.Box(V(0, .07f, Front + .5f), V(2, .14f, .9f), Timber, .03f, Palette.Light(Timber));
        using (room.Shining())
        {
            room.Plate(V(0, 1.06f, Front + .03f), 1.6f, 2.12f, 0x4A2E5A, 0x241636);
            // Eight arcs of an eighth of a turn make a striped lifebelt. The f matters: whole
            // numbers would divide to 0 for all but the last end.
            for (int i = 0; i < 8; i++)
                room.Hoop(V(0, 2.66f, Front + .1f), .25f, .17f, i % 2 == 0 ? Palette.Paper : 0xD84A4A, 2, i / 8f, (i + 1) / 8f);
        }

        Eyes(room, 1.25f, Front + .06f);
    }

    /// <summary>A lighthouse on its rock.</summary>
    public override void Landmark(RoomKit room)
    {
        // Deck, lamp and roof are all measured from Gallery: the deck is .25 thick, the lamp .75
        // high, and the roof starts 1 above it. The tower below does not use it but ends at 2.3,
        // just inside the deck, so a new height means new rings as well.
        const float Gallery = 2.25f;
        for (int i = -1; i <= 1; i++) room.Boulder(V(i * 1.05f, 0, .3f - i * i * .2f), V(1.6f, .9f, 1.4f), Colors.Wall);
        // Each ring narrows by .09, and its upper radius is the lower radius of the next: .95 to
        // .86, then .86 to .77. The stripes therefore join without a step.
        for (int i = 0; i < 4; i++)
            room.Turned(V(0, .3f + i * .5f, 0), [new(.95f - i * .09f, 0), new(.86f - i * .09f, .5f)], i % 2 == 0 ? Palette.Paper : Palette.Coral, 12);
        room.Turned(V(0, Gallery, 0), [new(.6f, 0), new(.95f, .12f), new(.95f, .25f), new(0, .25f)], Palette.Dusk, 12, Palette.Sky);
        room.Turned(V(0, Gallery + 1, 0), [new(.78f, 0), new(.25f, .4f), new(0, .6f)], 0xC94B63, 10, Palette.Coral);
        using (room.Shining(1.6f))
        {
            room.Turned(V(0, Gallery + .25f, 0), [new(.5f, 0), new(.5f, .75f)], Palette.Lamp, 8, Palette.Butter);
            room.Doorway(V(0, 1.2f, .86f), .34f, .55f, Palette.Lamp);
        }

        // Foot of the buoy and pivot of its sway; every part is placed from it, so the whole buoy
        // can be moved here.
        Vector3 buoy = V(1.75f, -.1f, .75f);
        using (room.Alive(buoy, Movement.Sway(9, 4)))
        {
            room.Ball(buoy + V(0, .2f, 0), V(.3f, .26f, .3f), Palette.Coral, 9, 6, top: Palette.Paper);
            room.Rod(buoy, buoy + V(0, .95f, 0), .05f, .05f, Palette.Sand, 5);
            using (room.Shining()) room.Peak(buoy + V(.2f, .68f, .02f), .4f, .26f, Palette.Lamp, lean: -.2f);
        }

        room.Effect("Glow", 0, Gallery + .65f, .9f, 2.4f);
        room.Fill(-.8f, 3.4f, 2.4f, Palette.Butter, .9f, 1.5f);
    }

    public override void Wing(RoomKit room, int side, int place)
    {
        // The order decides: the place numbers count only where IsEven has not already asked for a
        // groyne, and a dune fills whatever is left.
        if (IsEven(side, place)) Groyne(room, side);
        else if (place is 2 or 3 or 6) Palm(room, side);
        else if (place is 4 or 5) Boat(room, side, side < 0 ? Palette.Coral : Palette.Teal);
        else Dune(room, side);
    }

    /// <summary>Somebody has gone for a bath, barefoot, and has not come back yet.</summary>
    protected override void PaintMiddle(Brush brush, ref Dice dice)
    {
        uint print = Palette.Mix(Colors.Floor, Colors.Wall, .75f);
        for (int i = 0; i < 26; i++)
        {
            // The walk goes from y = 5.5 up to -12.5, with the feet .2 to either side of a sine
            // curve. The turn is in degrees and uses the cosine with the same factor, so it
            // follows the curve's slope of at most 1.1 * .33 = .36, about 20 degrees, and the feet
            // point where the walk leads.
            float y = 5.5f - i * .72f, x = 1.1f * MathF.Sin(y * .33f) + (i % 2 * 2 - 1) * .2f;
            using Brush.Scope scope = brush.At(x, y, 1, 18 * MathF.Cos(y * .33f));
            // The pale copy goes first and slightly aside; the print covers the rest of it, and
            // what remains looks like a lit rim.
            using (brush.At(.02f, .05f)) Sole(Palette.Light(Colors.Floor, .6f));
            Sole(print);
        }

        void Sole(uint color)
        {
            using SKPath sole = Soft(true, [new(-.1f, -.16f), new(.1f, -.18f), new(.1f, -.02f), new(.05f, .2f), new(-.06f, .2f), new(-.07f, 0)]);
            brush.Outline(sole, color, .03f);
            brush.Shape(sole, color);
            for (int toe = 0; toe < 4; toe++) brush.Disc(-.1f + toe * .065f, -.25f + toe * .012f, .04f - toe * .004f, color);
        }
    }

    /// <summary>The lighthouse stands upside down in the wet sand.</summary>
    protected override void PaintMirrored(Brush brush)
    {
        // Each band starts .05 further in and is .1 narrower, so all stay centred on x = 0. They
        // narrow and fade towards the viewer, from 1.5 to 1.1 and from .4 to .2, since the top of
        // the tower is nearest here.
        for (int i = 0; i < 5; i++)
            brush.Block(-.75f + i * .05f, -14 + i * .5f, 1.5f - i * .1f, .5f, .1f, i % 2 == 0 ? Palette.Coral : Palette.Paper,
                .4f - i * .05f);
    }

    private static void Palm(RoomKit room, int side)
    {
        // The trunk's last point and the leaves' scope both use crown, so the leaves stay attached
        // when it is moved.
        Vector3 crown = V(side * .5f, 2.5f, 0);
        room.Bent(Timber, Palette.Light(Timber, .25f), new(-side * .25f, -.1f, 0, .3f), new(-side * .1f, .8f, 0, .2f), new(side * .2f, 1.7f, 0, .17f),
            new(crown.X, crown.Y, 0, .15f));
        using LightScope light = room.Airy();
        using Scope scope = room.At(crown + V(0, .05f, .1f), V(-.6f, 0, 0));
        // Seven steps of .9 radians make about one full turn. The small rise in depth keeps
        // crossing leaves from lying in the same plane.
        for (int i = 0; i < 7; i++) room.Leaf(V(0, 0, i * .012f), i * .9f + side, 1.3f, i % 2 == 0 ? Palette.Leaf : 0x3E9E6A, .2f);
        foreach (int nut in Sides) room.Ball(V(nut * .14f, -.12f, .12f), new Vector3(.17f), Palette.Leather, 7, 5, top: Palette.Oak);
    }

    private void Dune(RoomKit room, int side)
    {
        room.Ball(V(side * .5f, -.1f, 0), V(1.3f, .75f, 1.2f), Colors.Floor, 12, 6, top: Palette.Light(Colors.Floor));
        using LightScope light = room.Airy();
        // The tufts step down with the mound, at heights .6, .54, .36 and .06, while they move
        // from its outer side over to the inner one.
        for (int i = 0; i < 4; i++)
            room.Tuft(V(side * (.9f - i * .38f), .6f - i * i * .06f, .35f + i % 2 * .3f), .95f - i * .08f, i % 2 == 0 ? 0x8CB870u : 0x6FA070u);
    }

    private static void Boat(RoomKit room, int side, uint paint)
    {
        using Scope scope = room.At(V(side * .22f, .55f, 0), V(.12f, side * .3f, -side * .16f), .95f);
        room.Ball(default, V(.82f, .68f, 1.6f), paint, 12, 6, 0, .5f, Palette.Light(paint, .25f));
        room.Ball(default, V(.88f, .09f, 1.66f), Palette.Paper, 14, 4, top: Palette.White);
        // Smaller than the pale disc before it and .08 higher, so it covers the middle and leaves
        // a rim of .18 at the sides.
        room.Ball(V(0, .08f, 0), V(.7f, .06f, 1.45f), Palette.Walnut, 14, 4, top: Palette.Oak);
        for (int i = 0; i < 2; i++) room.Box(V(0, .14f, .55f - i * 1.05f), V(1.35f, .09f, .32f), Palette.Maple, .03f, Palette.Sand);
        using (room.At(V(-side * .1f, .22f, .1f), V(0, side * .3f, 0))) room.Rod(V(0, 0, 1.5f), V(0, .06f, -1.1f), .06f, .06f, Palette.Sand, 5);
    }
}
