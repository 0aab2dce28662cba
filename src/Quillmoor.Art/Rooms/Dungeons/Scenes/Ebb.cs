/*
 * Shapes a coast at low water on top of the Coast base: a gate of bent rock, a stranded ship, rock
 * stacks, and pools on the sand. The overrides for Water, Sun and FirstRipple are settings, and
 * Water also colours the streams here. Wing sends each place to Groyne or to Stack. PaintMiddle
 * works from the bottom up: streams, then pools over their ends, then stones around the rims.
 */
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Scenes;

/// <summary>Rock arches and a wreck, left behind by the ebb.</summary>
internal sealed class Ebb() : Coast(new(0xE4A888, 0xB0747C, 0x8474A8, 0xFFC898, Palette.Teal, (0xFFB070, 0x8A5CA8)))
{
    public override uint Water => 0x7888C8;

    protected override (float X, float Up) Sun => (-1.9f, .1f);

    protected override float FirstRipple => .2f;

    /// <summary>The sea has gnawed it, and runs out of it still.</summary>
    public override void Gate(RoomKit room, int number)
    {
        uint rock = Colors.Wall, bright = Palette.Light(rock, .3f);
        // The dark opening is a flat patch at z .03; the rock, vines and stars stand in front of
        // it.
        using (room.Shining()) room.Blot(V(0, 1.2f, .03f), 2.7f, 3.3f, 0x2A1A48, 12, 0x5A3A78);
        // Points are x, height, depth and thickness. Both feet start at -.3, below the floor, so
        // no gap shows there.
        room.Bent(rock, bright, new(-1.75f, -.3f, .2f, .72f), new(-1.4f, 1, .15f, .5f), new(-1.1f, 2.2f, .1f, .56f), new(0, 2.95f, .1f, .52f),
            new(1.1f, 2.5f, .1f, .6f), new(1.45f, 1.2f, .15f, .46f), new(1.7f, -.3f, .2f, .8f));
        room.Bent(bright, bright, new(-1.2f, 2.75f, -.1f, .4f), new(.2f, 3.35f, -.1f, .46f), new(1.5f, 2.9f, -.1f, .3f));
        using LightScope light = room.Shining(.95f);
        // From the outside in, the vines hang a little higher and get shorter: .9, .7, .5. The
        // middle of the gate stays open.
        foreach (int side in Sides)
            for (int i = 0; i < 3; i++) room.Vine(V(side * (.95f - i * .22f), 2.35f + i * .12f, .68f), .9f - i * .2f, 0x3E9E8A);
        room.Star(V(-1.35f, 1.15f, .72f), .32f, Palette.Light(Palette.Coral), 5, .5f, Palette.Coral);
        room.Star(V(1.5f, .75f, .78f), .24f, Palette.Butter, 5, .5f, Palette.Honey);
        Eyes(room, 1.2f, .1f);
    }

    /// <summary>A ship that the ebb has left behind.</summary>
    public override void Landmark(RoomKit room)
    {
        // Placed before the hull is tilted, so the light keeps its upright position. What follows
        // leans and shrinks with the ship.
        room.Fill(-.6f, 3, 2.4f, Palette.Butter, .9f, 1.5f);
        using Scope heel = room.Tilted(V(.1f, -.15f, 0), -.17f, .92f);
        room.Ball(V(0, 1.5f, 0), V(1.9f, 1.7f, .9f), Palette.Oak, 14, 6, 0, .5f, Palette.Maple);
        // Slightly wider than the hull (1.95 against 1.9) and at the height of its centre, so it
        // shows as a coloured band around it.
        room.Ball(V(0, 1.5f, 0), V(1.95f, .14f, .95f), Palette.Teal, 14, 4, top: Palette.Sand);
        for (int i = -1; i <= 1; i++) room.Blob(V(i * .8f, 1, .9f - i * i * .05f), .32f, .32f, Palette.Lamp, 8);
        room.Rod(V(0, 1.5f, 0), V(0, 5.6f, 0), .11f, .07f, Palette.Oak, 6);
        using LightScope light = room.Shining(.95f);
        using (room.Alive(V(0, 4.8f, .2f), Movement.Sway(2.5f, 4)))
        {
            // In C# -1 % 2 is -1, so the two coral strips differ: i = -1 is centred at 3.2 and 2.8
            // long, i = 1 at 3.4 and 2.4 long. Centre and length change together, so all tops meet
            // at 4.6, under the yard, while the lower edges are ragged.
            for (int i = -2; i <= 2; i++)
                room.Plate(V(i * .5f, 3.3f + i % 2 * .1f, .2f), .5f, 2.6f - i % 2 * .2f, i % 2 == 0 ? Palette.Paper : Palette.Coral);
            room.Plate(V(0, 4.62f, .22f), 2.9f, .12f, Palette.Oak);
        }
    }

    public override void Wing(RoomKit room, int side, int place)
    {
        if (IsEven(side, place)) Groyne(room, side);
        else Stack(room, side);
    }

    /// <summary>What the ebb has forgotten: pools with the sky in them, and the streams that feed them.</summary>
    protected override void PaintMiddle(Brush brush, ref Dice dice)
    {
        uint bank = Palette.Mix(Colors.Floor, Colors.Wall, .7f), shine = 0xFFD0A0;
        // The first two pools lie where the streams end, at y -9 and -6.4. Moving one means moving
        // the stream's last point too.
        ReadOnlySpan<(float X, float Y, float Wide, float High)> pools = [(-4.3f, -8.6f, 1.7f, 1.5f), (4.4f, -6.2f, 1.6f, 1.9f),
            (-4, -2.4f, 1.5f, 1.7f), (3.9f, .4f, 1.3f, 1.3f), (-3.4f, 3, 1.3f, 1)];
        foreach (int side in Sides)
        {
            using SKPath stream = Soft(false, [new(side * 3.7f, -16), new(side * 3.5f, -13.6f), new(side * 4.1f, -11.6f),
                new(side * 4.2f, side < 0 ? -9 : -6.4f)]);
            // Widths go from 1.7 down to 1.4, so a pale rim of .15 is left on each side; the foam
            // lines, shifted by -.28 and .34, stay within the water.
            brush.Trace(stream, Palette.Light(Colors.Floor, .5f), 1.7f, .6f);
            brush.Trace(stream, Palette.Light(Water, .2f), 0x7FA8CC, 1.4f);
            using (brush.At(-.28f, 0)) brush.Trace(stream, Foam, .09f, .8f);
            using (brush.At(.34f, 0)) brush.Trace(stream, Foam, .06f, .7f);
        }

        foreach ((float x, float y, float wide, float high) in pools)
        {
            using SKPath pool = Lump(ref dice, x, y, wide, high, .2f, 10);
            brush.Outline(pool, Palette.Light(Colors.Floor, .35f), .22f, .6f);
            brush.Puddle(pool, 0x6FA8C8, shine, bank);
            // The clip is needed because a glint is .5 wide and may start near the rim, beyond
            // which it would lie on the sand.
            using (brush.Inside(pool))
            {
                brush.Glow(x, y - high * .4f, wide, shine, .7f);
                for (int i = 0; i < 5; i++)
                {
                    float at = x + dice.Roll(-.7f, .7f) * wide, up = y + dice.Roll(-.5f, .8f) * high;
                    brush.Block(at - .25f, up, .5f, .05f, .02f, Foam, .7f);
                }
            }

            // Nine stones, .7 radians apart, cover 5.6 of the 6.28 of a full turn, so the last gap
            // is about as wide as the others. Adding x starts each ring at another angle. They
            // come after the clip, since they sit just outside the rim.
            for (int i = 0; i < 9; i++)
            {
                (float sin, float cos) = MathF.SinCos(i * .7f + x);
                brush.Slab(ref dice, x + cos * wide * 1.05f, y + sin * high * 1.08f, dice.Roll(.14f, .34f), dice.Roll(.12f, .24f), Colors.Wall, 7);
            }
        }
    }

    /// <summary>A stack of rock in bands, thinner where the tide reaches.</summary>
    private void Stack(RoomKit room, int side)
    {
        uint rock = Colors.Wall, pale = Palette.Light(rock, .35f);
        // Scales the heights but not the radii, so a tall stack looks slimmer.
        float high = room.Chance.Roll(.85f, 1.25f);
        using (room.At(V(side * .45f, 0, 0), V(0, room.Chance.Roll(0, 3), -side * .07f)))
        {
            room.Turned([new(.95f, 0), new(.62f, .55f * high), new(.7f, 1 * high)], Palette.Dark(rock, .15f), 8, rock);
            // The bands follow without gaps: this one starts at high and ends at 1.6 * high, where
            // the next begins. With high at 1 the stack ends at 1.6 + 1.1 = 2.7.
            room.Turned(V(0, high, 0), [new(.84f, 0), new(.9f, .4f * high), new(.72f, .6f * high)], pale, 8, pale);
            room.Turned(V(0, 1.6f * high, 0), [new(.76f, 0), new(.82f, .5f * high), new(.5f, 1 * high), new(0, 1.1f * high)], rock, 8, pale);
        }

        room.Boulder(V(-side * .25f, 0, .7f), V(.8f, .5f, .7f), rock);
        using LightScope light = room.Shining(.95f);
        // Boulder and star stand outside the turned scope, so the star faces front whatever angle
        // the stack was given.
        room.Star(V(side * .2f, .5f, .92f), .26f, Palette.Light(Palette.Coral), 5, .5f, Palette.Coral);
    }
}
