/*
 * Furnishes a cave around falling water: the fall as landmark, a giant boot with toadstools and a
 * mouse as milestone, and a lake painted across the floor. Lake and Foam are shared by Landmark
 * and PaintMiddle, so the fall and the water it feeds keep the same colours. PaintMiddle builds
 * both water outlines first, runs them through the same steps, and lays the stones last.
 */
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Scenes;

/// <summary>A lake that falls out of the rock.</summary>
internal sealed class FallingLake() : Cave(new(0x8CA09C, 0x6C88A4, 0x6470AC, 0xC8F0E8, 0xF08AB0))
{
    private const uint Lake = 0x3F98D8, Foam = 0xC8F4F8;

    protected override uint Depth => 0x8CE8F0;

    public override void Landmark(RoomKit room) => Fall(room, Lake, Foam);

    /// <summary>Somebody large got wet feet, and something has moved in.</summary>
    public override void Milestone(RoomKit room)
    {
        const uint Leather = 0xA8604C;
        room.Ball(V(.35f, .55f, .35f), V(1.45f, .68f, .85f), Palette.Dark(Leather, .15f), 16, 9, top: Palette.Light(Leather, .2f));
        // The boot's leg rises from .4 to a rim at .4 + 2.42 = 2.82.
        room.Turned(V(-.55f, .4f, 0), [new(.95f, 0), new(.82f, 1), new(.88f, 2), new(1.08f, 2.15f), new(1.1f, 2.4f), new(.8f, 2.42f)], Leather, 16,
            Palette.Light(Leather, .25f));
        // Starts at the very ring where the leather ends, then goes down and closes at radius 0.
        // That makes a dark floor at height 2.5, on which the toadstools stand and from which the
        // mouse peeks.
        room.Turned(V(-.55f, .4f, 0), [new(.8f, 2.42f), new(.76f, 2.1f), new(0, 2.1f)], Palette.Dark(Leather, .45f), 16);
        room.Box(V(.15f, .1f, .3f), V(3.1f, .22f, 1.7f), Palette.Walnut, .08f);
        using (room.Shining(.95f))
        {
            // For each height the two sides start at opposite edges and run towards each other, .6
            // across and .22 up, so they cross as laces.
            for (int i = 0; i < 4; i++)
                foreach (int side in Sides) room.Stroke(V(-.55f - side * .3f, 1.3f + i * .32f, .92f), side * .6f, .22f, .09f, Palette.Paper);
            room.Blob(V(.95f, .6f, 1.15f), .55f, .5f, Palette.Lamp, 10);
            // One stroke is upright (side 1, from y .35) and one level (side -1, from x .7), both
            // .5 long. They cross at (.95, .6), the middle of the patch.
            foreach (int side in Sides) room.Stroke(V(.95f - (side > 0 ? 0 : .25f), .6f - (side > 0 ? .25f : 0), 1.18f), side > 0 ? 0 : .5f,
                side > 0 ? .5f : 0, .06f,
                Palette.Walnut);
        }

        room.Toadstool(V(-.75f, 2.5f, -.1f), 1.35f, Colors.Accent, .12f);
        room.Toadstool(V(-.15f, 2.6f, .25f), .85f, Palette.Rose, -.3f);
        using (room.Alive(V(-.45f, 2.48f, .4f), Movement.Peek(.8f, 3, .4f))) room.Mouse(V(-.45f, 2.48f, .4f), 1.15f);
        room.Toadstool(V(1.75f, 0, .7f), .9f, Palette.Rose, -.15f);
        room.Fill(0, 2, 2, Palette.Lamp, .8f, 1.2f);
    }

    /// <summary>The fall feeds a stream that is shallow enough to fight in.</summary>
    protected override void PaintMiddle(Brush brush, ref Dice dice)
    {
        uint bank = Palette.Mix(Colors.Floor, Rock, .4f);
        using SKPath lake = Soft(true, [new(2.4f, -17), new(2.9f, -14), new(1.4f, -12.2f), new(-1.6f, -11.6f), new(-3, -9.6f), new(-2.9f, -7),
            new(-3.4f, -4.4f),
            new(-2.2f, -1.8f), new(-2.4f, 1.2f), new(-4, 4), new(-10, 6), new(-10, -9), new(-10, -17)]);
        using SKPath pool = Lump(ref dice, 5.2f, -4.4f, 2.1f, 2.9f);
        // The array only borrows the two paths; their using declarations dispose of them when the
        // method ends.
        foreach (SKPath water in (SKPath[])[lake, pool])
        {
            brush.Outline(water, Palette.Light(bank, .25f), .3f, .5f);
            brush.Puddle(water, Lake, Foam, bank);
            using Brush.Scope inside = brush.Inside(water);
            // The strokes follow the shore and the clip cuts off their outer half. The widest, at
            // 1.02, is dark and goes first, so the two narrower foam lines stay visible on it.
            for (int i = 3; i > 0; i--) brush.Trace(water, i == 3 ? Palette.Dark(Lake, .2f) : Foam, i * .34f, i == 3 ? .25f : .16f);
            // Glows and waves are scattered over the whole floor for either water, and the clip
            // keeps what falls inside.
            for (int i = 0; i < 12; i++) brush.Glow(i % 2 == 0 ? -4.6f : 4.4f, -13 + i * 1.3f, .8f, Colors.Accent, .45f);
            for (int i = 0; i < 60; i++)
            {
                float x = dice.Roll(-6.5f, 6), y = dice.Roll(-15.6f, 4), half = dice.Roll(.15f, .55f);
                using SKPath wave = Soft(false, [new(x - half, y), new(x - half * .3f, y + .1f), new(x + half * .4f, y - .06f),
                    new(x + half, y + .04f)]);
                brush.Trace(wave, Foam, .07f, dice.Roll(.3f, .8f));
            }
        }

        brush.Glow(0, -14.6f, 3.2f, Foam, .8f);
        // The stones follow the lake's bank from y -9.4 to about 1: two staggered columns .5
        // apart, bent by a sine of .3.
        for (int i = 0; i < 12; i++)
            brush.Slab(ref dice, -2.5f + i % 2 * .5f + MathF.Sin(i * .9f) * .3f, -9.4f + i * .95f, dice.Roll(.14f, .3f), dice.Roll(.12f, .22f), bank);
    }
}
