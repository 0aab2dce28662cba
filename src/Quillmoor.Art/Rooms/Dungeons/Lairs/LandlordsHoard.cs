/*
 * Fills a room on a peak with hoarded gold and the keys and doors of tenants. Landmark hangs keys
 * above the heap, Gap sets a door or ribs at the side, and PaintMiddle draws the ground as a bed
 * of coins strewn with keys and jewels. Keys are made in two ways, as pieces by Key and as flat
 * drawings by PaintKey, so a change of shape belongs in both.
 */
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Lairs;

/// <summary>Scorchel lets the whole valley. He sleeps on the rent, and has a key to every door.</summary>
internal sealed class LandlordsHoard() : Peak(new(0xD8AC50, 0x7C4458, 0x8C6C8C, 0xFFE4A0, 0xFFC84A))
{
    /// <summary>
    /// Gap and PaintMiddle both wrap their index with a literal 5. A color added here stays unused
    /// until those numbers change, and with one fewer they would run past the end.
    /// </summary>
    private static readonly uint[] Doors = [Palette.Coral, Palette.Teal, Palette.Violet, Palette.Leaf, Palette.Sky];

    public override void Landmark(RoomKit room)
    {
        // one hook for each house
        room.Box(V(0, 2.55f, -.5f), V(4.3f, 1.9f, .2f), Palette.Walnut, .06f, Palette.Oak);
        // Two rows of seven: i % 7 - 3 runs from -3 to 3 across and i / 7 picks the row. Keys 2, 7
        // and 12 swing from a point .1 above their ring; for the others the scope is null, which a
        // using declaration accepts.
        using (room.Shining())
            for (int i = 0; i < 14; i++)
            {
                using PieceScope? swings = i % 5 == 2 ? room.Alive(V((i % 7 - 3) * .58f, 3.2f - i / 7 * .85f, -.36f),
                    Movement.Sway(9, 4, i * .1f)) : null;
                Key(room, V((i % 7 - 3) * .58f, 3.1f - i / 7 * .85f, -.36f), .34f, i % 3 == 0 ? Palette.Steel : i % 3 == 1 ? Palette.Lamp : 0xE08A50);
            }

        room.Gold(V(0, 0, .2f), 4.8f, 1.5f);
        foreach (int side in Sides)
        {
            room.Gold(V(side * 1.85f, 0, .75f), 2, .95f);
            room.Chest(V(side * 1.65f, .85f, .75f), side < 0 ? Palette.Coral : Palette.Teal, .95f);
        }

        room.Fill(0, 2.4f, 2.2f, Palette.Lamp, 1.3f, 1.5f);
    }

    /// <summary>There is no floor below it.</summary>
    protected override void PaintMiddle(Brush brush, ref Dice dice)
    {
        uint gold = Colors.Floor;
        using (SKPath hoard = Lump(ref dice, 0, -5.4f, 5.2f, 13.6f, .06f, 18))
        {
            brush.Outline(hoard, 0x8A3A2A, .16f, .7f);
            brush.Shape(hoard, Palette.Dark(gold, .25f));
            using Brush.Scope inside = brush.Inside(hoard);
            // Odd rows shift by half a step, and rows go down the picture .42 apart while coins
            // are .6 across, so a row overlaps the one above it like scales. The grid reaches past
            // the hoard's sides and relies on the clip to trim it.
            for (int row = 0; row < 50; row++)
                for (int i = -9; i <= 9; i++)
                {
                    (float x, float y) = ((i + row % 2 * .5f) * .58f + dice.Roll(-.1f, .1f), -16 + row * .42f + dice.Roll(-.08f, .08f));
                    // Zero within 2.2 of the middle, rising to 1 at 4.2: at x 3.2 it is .5, which
                    // mixes in .3 to .42 of the lamp color. The middle thus stays darker than the
                    // edges.
                    float aside = Math.Clamp((MathF.Abs(x) - 2.2f) / 2, 0, 1);
                    uint coin = Palette.Mix(Palette.Dark(gold, .14f), Palette.Lamp, aside * .6f + dice.Roll(0, .12f));
                    brush.Disc(x, y, .3f, Palette.Light(coin, .16f + aside * .2f));
                    brush.Disc(x + .01f, y + .03f, .24f, coin);
                }

            brush.Mottle(ref dice, new(-5, -16, 5, 6), 24, 2.2f, Palette.Butter, 0x8A4A3A, .24f);
        }

        // The clip has ended by now. i % 2 * 2 - 1 gives -1 and 1 by turns, so finds lie left and
        // right alternately, at least 2.4 from the middle; one in three is a key.
        for (int i = 0; i < 16; i++)
        {
            float x = dice.Roll(2.4f, 4.3f) * (i % 2 * 2 - 1), y = -13.5f + i * 1.05f;
            using Brush.Scope scope = brush.At(x, y, 1, dice.Roll(0, 360));
            if (i % 3 == 0) PaintKey(brush, Palette.Steel);
            else PaintJewel(brush, Doors[i % 5]);
        }
    }

    protected override void Gap(RoomKit room, int side, int place)
    {
        // Places 0 and 1 of every four get a door, 2 and 3 get ribs. Adding 1 makes up for a side
        // of -1, so the index isn't negative for places from 0 up: at place 0 the two sides take
        // colors 0 and 2.
        if (place % 4 < 2) Door(room, side, Doors[(place + side + 1) % 5]);
        else Ribs(room, side);
        room.Gold(V(-side * .2f, 0, 1), 2.1f, .85f);
    }

    /// <summary>Taken off its hinges, for the last month's rent.</summary>
    private static void Door(RoomKit room, int side, uint color)
    {
        using Scope scope = room.At(V(side * .15f, 0, .3f), V(-.12f, -side * .35f, side * .1f));
        // The slab's front lies at z 0, and the flat layers follow at .02, .03 and .05.
        room.Box(V(0, 1.5f, -.1f), V(1.75f, 3, .2f), Palette.Dark(color, .2f), .05f, color);
        using LightScope light = room.Shining(.95f);
        room.Plate(V(0, 1.5f, .02f), 1.5f, 2.75f, color, Palette.Light(color, .25f));
        foreach (float y in (ReadOnlySpan<float>)[.8f, 2.05f])
            foreach (int half in Sides) room.Plate(V(half * .34f, y, .03f), .5f, .95f, Palette.Dark(color, .2f), Palette.Dark(color, .1f));
        room.Oval(V(-side * .58f, 1.4f, .05f), .2f, .2f, Palette.Lamp, 8);
        room.Plate(V(0, 2.7f, .05f), .42f, .24f, Palette.Paper);
    }

    private static void Ribs(RoomKit room, int side)
    {
        // Ribs recede from z .8 to -.6 and gain .2 in height with each step back, so the rear ones
        // show above the front.
        for (int i = 0; i < 3; i++)
            room.Bent(Palette.Bone, Palette.Paper, new(side * .6f, 0, .8f - i * .7f, .19f), new(side * .45f, 1.5f + i * .2f, .8f - i * .7f, .17f),
                new(-side * .1f, 2.4f + i * .2f, .8f - i * .7f, .12f), new(-side * .6f, 2.3f + i * .2f, .8f - i * .7f, .04f));
    }

    private static void Key(RoomKit room, Vector3 ring, float size, uint color)
    {
        using Scope scope = room.At(ring, default, size);
        room.Hoop(V(0, 0, .01f), .42f, .2f, color, 10);
        // The shank ends 1.7 below the ring's center. At size .34 that is about .58 in the room,
        // short enough to clear the row of rings .85 lower.
        room.Plate(V(0, -1.05f, 0), .2f, 1.3f, Palette.Dark(color, .15f), color);
        for (int i = 0; i < 2; i++) room.Plate(V(.24f, -1.3f - i * .3f, 0), .34f, .18f, color);
    }

    private static void PaintKey(Brush brush, uint color)
    {
        // The same outline is drawn twice, dark and offset for a shadow, then in its color; the
        // local function keeps the two alike.
        using (brush.At(.02f, .07f)) Shape(Palette.Dark(color, .6f));
        Shape(color);

        void Shape(uint paint)
        {
            brush.Line(-.18f, -.5f, .36f, .36f, .18f, paint, .1f);
            brush.Segment(0, -.12f, 0, .5f, paint, .1f);
            brush.Segment(0, .28f, .2f, .28f, paint, .09f);
            brush.Segment(0, .46f, .2f, .46f, paint, .09f);
        }
    }

    private static void PaintJewel(Brush brush, uint color)
    {
        using SKPath stone = Shapes.Around(6, i => Shapes.At(0, 0, .24f, i * MathF.PI / 3));
        using (brush.At(.02f, .08f)) brush.Shape(stone, 0x6A3A2A, .7f);
        brush.Shape(stone, Palette.Light(color, .45f), Palette.Dark(color, .1f), 0);
        brush.Disc(-.07f, -.08f, .06f, Palette.White);
    }
}
