/*
 * Dresses an abbey room as a drowned nave, with solid pieces built through the room kit and flat
 * pictures painted with a brush. Landmark, Milestone and Wing place their pieces around the room's
 * current origin and rely on scopes to undo each shift, light and movement. PaintWall and
 * PaintMiddle paint from back to front, so the order of their calls decides what covers what. The
 * class has no fields of its own; what its methods share is the palette handed to the base
 * constructor.
 */
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Scenes;

/// <summary>The nave is under water, and its bell swings by itself.</summary>
internal sealed class FloodedNave() : Abbey(new(0x84A4B0, 0x6C94A8, 0x6070A8, 0xB8E8F0, 0x6FD8FF))
{
    /// <summary>
    /// The frame, the beam and the fill light come before the Alive scope and so stand still; all
    /// that follows swings with the bell. The pivot at height 5 lies inside the beam, which reaches
    /// from 4.925 to 5.375.
    /// </summary>
    public override void Landmark(RoomKit room)
    {
        using Scope low = room.At(0, 0, 0, 0, .75f);
        foreach (int side in Sides) Pillar(room, side * 1.75f, 5);
        room.Box(V(0, 5.15f, -.3f), V(4.3f, .45f, .8f), Palette.Oak, .08f, Palette.Maple);
        room.Fill(-.8f, 3.6f, 2, Palette.Lamp, 1, 1.3f);
        using PieceScope bell = room.Alive(V(0, 5, 0), Movement.Sway(8, 3));
        using LightScope light = room.Airy();
        room.Ball(V(0, 2.35f, .1f), .26f, Palette.BrassDark, 8, 5);
        // Each pair is a radius and a height above the base. The last height, 2.5, on a base at
        // 2.5 brings the crown to 5, exactly the pivot, so the bell seems to hang from the beam.
        room.Turned(V(0, 2.5f, .1f), [new(1.2f, 0), new(1.15f, .2f), new(.85f, .6f), new(.72f, 1.6f), new(.45f, 2.05f), new(.14f, 2.2f),
            new(.14f, 2.5f)], Palette.Brass, 14, Palette.Lamp);
        // The band starts .6 above the rim, where the bell is .85 wide; its .88 keeps it just
        // outside the metal.
        room.Turned(V(0, 3.1f, .1f), [new(.88f, 0), new(.86f, .16f)], Palette.Teal, 14);
    }

    /// <summary>The sermon was never finished, and the candles are still waiting for the end.</summary>
    public override void Milestone(RoomKit room)
    {
        Dais(room, Stone);
        room.Turned(V(0, .5f, 0), [new(.6f, 0), new(.4f, .2f), new(.3f, .9f), new(.55f, 1.15f)], Palette.Walnut, 10, Palette.Oak);
        using (room.At(V(0, 2.05f, .25f), V(-.6f, 0, 0)))
        {
            room.Box(V(0, 0, -.1f), V(2.9f, 1.6f, .16f), 0x8A3A5A, .05f, Palette.Coral);
            using LightScope light = room.Shining();
            foreach (int side in Sides)
            {
                room.Plate(V(side * .68f, 0, .02f), 1.3f, 1.4f, Palette.Parch, Palette.White);
                // Six lines run from .45 down to -.45. On the right page those with i above 2 get
                // width 0, so the writing stops after three.
                for (int i = 0; i < 6; i++) room.Plate(V(side * .68f, .45f - i * .18f, .03f), side > 0 && i > 2 ? 0 : .95f, .055f, Palette.Mauve);
            }

            // The pivot is the ribbon's upper edge: its middle at -.25 plus half its length of 1.5
            // gives .5.
            using (room.Alive(V(.1f, .5f, .05f), Movement.Sway(5, 4))) room.Plate(V(.1f, -.25f, .05f), .13f, 1.5f, Colors.Accent);
        }

        foreach (int side in Sides)
        {
            Vector3 foot = V(side * 2.05f, 0, .2f);
            room.Turned(foot, [new(.4f, 0), new(.12f, .2f), new(.08f, 2.1f)], Palette.BrassDark, 8, Palette.Lamp);
            for (int i = -1; i <= 1; i++)
            {
                room.Rod(foot + V(0, 1.7f, 0), foot + V(i * .42f, 2.15f, 0), .05f, .05f, Palette.Brass, 5);
                // Squaring i treats both outer candles alike: .45 for them and .55 for the middle
                // one.
                room.Candle(foot + V(i * .42f, 2.15f, 0), .55f - i * i * .1f);
            }
        }

        room.Fill(0, 3, 2, Palette.Lamp, 1.1f, 1.3f);
    }

    public override void Wing(RoomKit room, int side, int place)
    {
        if (IsEven(side, place)) Column(room, side, isBroken: place % 4 == 1);
        else Pew(room, side);
    }

    protected override void PaintWall(Brush brush, ref Dice dice, uint dark)
    {
        // Seven arches stand 2.25 apart, the inner ones only 2.05, so towards the sides the inner
        // arches slip to the middle, by .6 at the outermost. The weight of the dark colour grows
        // the same way, from .3 to .78 outside and from .1 to .7 inside.
        for (int i = -3; i <= 3; i++)
        {
            // one arch behind another, down to the light of the choir
            using SKPath arch = Pointed(i * 2.25f, .2f, 1.75f, 4.2f);
            brush.Outline(arch, Stone, .14f);
            brush.Shape(arch, Palette.Mix(0x9CF0F0, dark, .3f + MathF.Abs(i) * .16f), Palette.Mix(Colors.Wall, 0x9CF0F0, .35f), 0);
            using SKPath next = Pointed(i * 2.05f, .2f, 1, 2.9f);
            brush.Shape(next, Palette.Mix(0xD8FFF4, dark, .1f + MathF.Abs(i) * .2f), .6f);
        }
    }

    /// <summary>Knee-deep and still: the arches and the light stand in it upside down.</summary>
    protected override void PaintMiddle(Brush brush, ref Dice dice)
    {
        using SKPath water = Soft(true, [new(-9, -17), new(9, -17), new(9, 1), new(5, 1.6f), new(2.4f, .9f), new(-.4f, 1.5f), new(-3, .8f),
            new(-9, 1.4f)]);
        brush.Outline(water, Palette.Light(Colors.Floor, .5f), .14f, .5f);
        brush.Shape(water, Water, .5f);
        using Brush.Scope inside = brush.Inside(water);
        for (int i = -2; i <= 2; i++)
        {
            // seen from above, a reflection is as long as the arch is high
            using SKPath arch = Pointed(i * 2.25f, 0, 1.5f, 6.2f - MathF.Abs(i) * .5f);
            // Translate must come before Scale: together they turn y into Stage.Far - y, which
            // hangs the arch from the far edge. Restore takes the flip back before the next arch
            // and the glints.
            brush.Canvas.Save();
            brush.Canvas.Translate(0, Stage.Far);
            brush.Canvas.Scale(1, -1);
            brush.Shape(arch, 0xD0FFF8, .3f - MathF.Abs(i) * .05f);
            brush.Canvas.Restore();
        }

        brush.Trace(water, Palette.White, .1f, .7f);
        for (int i = 0; i < 34; i++)
        {
            float x = dice.Roll(-5, 5), y = dice.Roll(-15.5f, 2), half = dice.Roll(.2f, .8f);
            brush.Segment(x - half, y, x + half, y, Palette.White, .05f, dice.Roll(.2f, .55f));
        }

        for (int i = 0; i < 9; i++)
        {
            // The factor is -1 for even i and 1 for odd, so the leaves alternate between left and
            // right and keep at least 2.6 from the middle. The roses go to even i, hence to the
            // five leaves on the left.
            float x = dice.Roll(2.6f, 4.4f) * (i % 2 * 2 - 1), y = -13.5f + i * 1.6f;
            brush.Disc(x + .04f, y + .07f, .3f, Palette.Dark(Water, .5f), .5f);
            brush.Disc(x, y, .29f, 0x5FB888);
            brush.Disc(x - .05f, y - .05f, .2f, 0x8CD8A0);
            if (i % 2 == 0) brush.Disc(x + .06f, y - .06f, .1f, Palette.Rose);
        }
    }
}
