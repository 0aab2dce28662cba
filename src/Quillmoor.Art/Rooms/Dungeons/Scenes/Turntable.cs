/*
 * Equips a mine with two levels of rails by overriding hooks of Mine. Landmark builds a trestle
 * with a cart pacing along it above a pile of gold, Works a pump with two gears from its local
 * function Gear, and PaintMiddle the tracks on the floor. The tracks meet at the turntable, which
 * PaintTurntable must draw after them because it hides their ends.
 */
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Scenes;

/// <summary>A turntable below a trestle.</summary>
internal sealed class Turntable() : Mine(new(0x6CA49C, 0x487C94, 0x5078A4, 0xFFE0B0, 0x6FE8C8))
{
    /// <summary>The upper line crosses on a trestle, and tips out what it brings.</summary>
    public override void Landmark(RoomKit room)
    {
        // The height that legs, planks, rail and cart are measured from; change it here and the
        // trestle keeps together.
        const float Deck = 2.15f;
        foreach (int leg in Sides)
        {
            // Four legs, two at each end, are splayed: their feet stand .5 from the pair's middle,
            // their tops only .2.
            foreach (int side in Sides) room.Rod(V(leg * 1.4f + side * .5f, 0, -.1f), V(leg * 1.4f + side * .2f, Deck, -.1f), .14f, .13f, Beam, 6,
                Palette.Light(Beam, .3f));
            room.Rod(V(leg * 1.75f, .7f, .05f), V(leg * 1.1f, 1.6f, .05f), .07f, .07f, Beam, 5);
        }

        room.Box(V(0, Deck + .05f, 0), V(4.4f, .22f, 1.1f), Beam, .05f, Palette.Light(Beam, .3f));
        // The layers rest on each other: the deck ends at Deck + .16, the sleepers reach from .15
        // to .25, and the rail from .25 to .35.
        for (int i = -4; i <= 4; i++) room.Box(V(i * .5f, Deck + .2f, .1f), V(.2f, .1f, 1.2f), Palette.Sand, .02f);
        room.Box(V(0, Deck + .3f, .45f), V(4.5f, .1f, .1f), Palette.Steel, 0);
        room.Gold(V(0, 0, .5f), 1.9f, 1.25f);
        room.Fill(0, 3.4f, 2, Palette.Lamp, .9f, 1.3f);
        using PieceScope cart = room.Alive(V(-.7f, Deck + .33f, 0), Movement.Pace(1.4f));
        using (room.At(-.7f, Deck + .33f, 0, 0, .85f)) Cart(room, Palette.Teal);
    }

    /// <summary>They pump the water out, or in.</summary>
    protected override void Works(RoomKit room, int side)
    {
        room.Boulder(V(side * 1, 0, -.4f), V(2.2f, 2.4f, 1.8f), Colors.Wall, Palette.Light(Colors.Wall, .3f));
        Gear(V(side * .45f, 1.45f, .75f), 1, Palette.Brass, 10);
        // The hubs are about 1.18 apart but the radii add up to 1.58, so the gears overlap; the
        // small one sits .2 further forward to pass in front.
        Gear(V(-side * .5f, .75f, .95f), .58f, Palette.Coral, 7);
        room.Rod(V(side * .9f, 0, 1.1f), V(side * .9f, 4, .9f), .16f, .16f, 0x5F9A98, 8, 0x9CD0C8);

        void Gear(Vector3 hub, float radius, uint color, int teeth)
        {
            using LightScope light = room.Shining(.95f);
            // Teeth come first, and the disc then covers their roots. Each later part lies .01
            // further forward: rim, dark hole, crossed bars, hub.
            for (int i = 0; i < teeth; i++)
                using (room.Tilted(hub, i * MathF.Tau / teeth)) room.Plate(V(0, radius * .95f, 0), radius * .32f, radius * .36f,
                    Palette.Dark(color, .12f));
            room.Oval(hub + V(0, 0, .01f), radius * 1.95f, radius * 1.95f, color, 18, Palette.Dark(color, .12f));
            room.Oval(hub + V(0, 0, .02f), radius * 1.35f, radius * 1.35f, Palette.Dark(Colors.Wall, .35f), 16);
            // Two bars at right angles make four spokes. They are 1.5 radii long against a hole of
            // 1.35, so their ends rest on the rim.
            for (int i = 0; i < 2; i++)
                using (room.Tilted(hub, i * MathF.PI / 2 + .4f)) room.Plate(V(0, 0, .03f), radius * .26f, radius * 1.5f, color);
            room.Oval(hub + V(0, 0, .04f), radius * .55f, radius * .55f, Palette.Light(color, .35f), 10);
        }
    }

    protected override void PaintMiddle(Brush brush, ref Dice dice)
    {
        foreach (int side in Sides)
        {
            // These tracks, like the ones below, start inside the turntable's disc: this point is
            // about 1.8 from its centre, while the radius is 2.35.
            Track(brush, new(side * 1.1f, -8.2f), new(side * 2.7f, -11), new(side * 3.6f, -13.5f), new(side * 3.7f, -16.5f));
            Track(brush, new(side * 1.6f, -6.6f), new(side * 4, -6.3f), new(side * 8, -4.6f));
        }

        Track(brush, new(0, -5), new(0, 1), new(0, 9));
        PaintTurntable(brush);
    }

    private void PaintTurntable(Brush brush)
    {
        const float X = 0, Y = -6.8f, Radius = 2.35f;
        uint wood = Palette.Mix(Palette.Maple, Colors.Floor, .12f);
        // Painted from the outside in: shadow, stone ring, then a dark gap of .08 that is left
        // visible around the wood.
        brush.Disc(X + .04f, Y + .16f, Radius + .28f, Palette.Dark(Colors.Floor, .5f), .7f);
        brush.Disc(X, Y, Radius + .25f, 0xB4A8CC);
        brush.Disc(X, Y, Radius + .08f, Palette.Dark(Colors.Floor, .5f));
        using SKPath disc = Shapes.Around(40, i => Shapes.At(X, Y, Radius, i * MathF.Tau / 40));
        brush.Shape(disc, wood);
        using (brush.Inside(disc))
            for (int i = -5; i <= 5; i++)
            {
                // A plank of .41 and a seam of .05 make up the spacing of .46. Eleven of them
                // reach 2.5 to each side, beyond the radius, and the clip trims them to the
                // circle. i & 1 is 1 for negative odd numbers too, where i % 2 would give -1, so
                // the two shades alternate across the whole disc.
                brush.Block(i * .46f - .2f, Y - Radius, .41f, Radius * 2, .04f, Palette.Light(wood, .12f + (i & 1) * .12f), wood);
                brush.Block(i * .46f + .2f, Y - Radius, .05f, Radius * 2, 0, Palette.Dark(wood, .4f), .7f);
            }

        foreach (int side in Sides)
        {
            // The rails are drawn after the clip has ended. At .62 from the middle the wood ends
            // about 2.27 from the centre line, so rails of 2.35 bridge the dark gap to the ring.
            brush.Block(side * .62f - .08f, Y - Radius, .18f, Radius * 2, 0, 0x9C98BC);
            brush.Block(side * .62f - .03f, Y - Radius, .06f, Radius * 2, 0, 0xE8E4F4);
        }

        brush.Disc(X, Y, .3f, Palette.BrassDark);
        brush.Disc(X, Y - .03f, .24f, Palette.Brass);
    }
}
