/*
 * Furnishes an open meadow with a hollow-faced tree, a post full of signs and waymarks, and paints
 * the hills of home and a cart track. The solid pieces are built around the room's origin, with
 * scopes for tilt, light and movement. In PaintMiddle one local function bends everything: edges,
 * ruts, grass and stones all ask At for their points, so they follow the same curve. The hills are
 * painted from the farthest to the nearest.
 */
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Scenes;

/// <summary>The last meadow, with the inn's light far behind it.</summary>
internal sealed class LastMeadow() : Woods(new(0x86BC60, 0x4F9A68, 0x6088A8, 0xFFD8A0, 0x8CD060, (0xF8B890, 0x5A54A0)))
{
    protected override bool IsOpen => true;

    public override void Landmark(RoomKit room)
    {
        room.Turned([new(1.35f, 0), new(.95f, .45f), new(.8f, 2), new(1.05f, 3.6f)], Bark, 10, Palette.Light(Bark, .15f));
        using (room.Airy())
            for (int i = 0; i < 7; i++)
            {
                // Four balls lie in a row at height 4, from -1.425 to 1.425. The other three sit
                // above them at 4.9, the middle one lifted to 5.2 to round off the crown.
                Vector3 at = i < 4 ? V((i - 1.5f) * .95f, 4, .2f * (i % 3)) : V((i - 5) * .95f, 4.9f + (i == 5 ? .3f : 0), 0);
                room.Ball(at, new Vector3(.95f), Palette.Dark(Colors.Wall, .1f), 9, 6, top: Colors.Accent);
            }

        // The last two numbers are parts of a full turn, so .55 to .95 leaves an open arc, like a
        // lowered eyelid, and not a ring.
        foreach (int side in Sides) room.Hoop(V(side * .33f, 2.25f, .87f), .2f, .08f, Palette.Ink, 5, .55f, .95f);
        room.Ball(V(0, 1.8f, .85f), V(.18f, .24f, .2f), Palette.Light(Bark, .2f), 7, 5);
        using (room.Shining())
        using (room.Alive(V(0, 1.15f, .98f), Movement.Pulse(.25f, 3))) room.Oval(V(0, 1.15f, .98f), .42f, .46f, Palette.Ink, 10);
        room.Effect("Dream", -.9f, 2.2f, 1.4f, 1.6f);
        room.HungLantern(V(1.5f, 2.55f, .7f), 3.5f);
        room.Fill(.8f, 3.4f, 2.4f, Palette.Lamp, 1, 1.4f);
    }

    /// <summary>Each sign was put up by somebody who was lost.</summary>
    public override void Milestone(RoomKit room)
    {
        // The number of paints is the number of signs. They start at .62 and climb by .4, so the
        // sixth is at 2.62; a seventh would come to 3.02 and run into the owl at 3.
        ReadOnlySpan<uint> paints = [Palette.Coral, Palette.Sand, Palette.Sky, Palette.Butter, Palette.Leaf, Palette.Sand];
        room.Rod(V(0, 0, 0), V(.1f, 3.05f, 0), .19f, .15f, Palette.Oak, 8, Palette.Maple);
        for (int i = 0; i < paints.Length; i++)
        {
            // Even signs point left and odd ones right. The remainder by 3 keeps the tilts from
            // repeating in pairs: they are -.04, .1, -.24, .2, -.14 and 0.
            float way = i % 2 * 2 - 1;
            using Scope scope = room.Tilted(V(way * .15f, .62f + i * .4f, .25f), way * .12f - i % 3 * .1f + .08f);
            using LightScope light = room.Shining(.95f);
            // Multiplying x and y alike by way gives a half turn instead of a mirror image, so the
            // corners keep their direction of travel for both kinds of sign. This larger board
            // lies .02 behind the painted one and shows as its border.
            room.Patch(V(way * .75f, -.04f, -.02f), [new(way * 1.14f, 0), new(way * .8f, way * .27f), new(-way * 1.05f, way * .27f),
                new(-way * 1.05f, -way * .27f),
                new(way * .8f, -way * .27f)], Palette.Walnut);
            room.Patch(V(way * .75f, 0, 0), [new(way * 1.08f, 0), new(way * .76f, way * .22f), new(-way, way * .22f), new(-way, -way * .22f),
                new(way * .76f, -way * .22f)],
                paints[i], Palette.Light(paints[i], .2f));
            for (int k = 0; k < 3; k++) room.Plate(V(way * .75f + (k - 1) * .4f, 0, .02f), .26f, .07f, Palette.Walnut);
        }

        room.Owl(V(.1f, 3, 0), Palette.Mauve, .8f);
        for (int i = -2; i <= 2; i++) room.Boulder(V(i * .38f, 0, .25f - i * i * .06f), V(.6f, .38f, .5f), Palette.Stone);
        // The pivot's height and the lantern's last argument are both 2.9; keep them equal, so
        // that it swings from its upper end.
        using (room.Alive(V(-1.5f, 2.9f, .4f), Movement.Sway(8, 3))) room.HungLantern(V(-1.5f, 2.1f, .4f), 2.9f);
        room.Fill(-.6f, 2.4f, 2, Palette.Lamp, .9f, 1.2f);
    }

    /// <summary>Home, as far as one can see it.</summary>
    protected override void PaintFar(Brush brush, ref Dice dice)
    {
        brush.Glow(-1.2f, -2.6f, 5, Palette.Butter, .75f);
        for (int row = 0; row < 3; row++)
        {
            uint color = Palette.Mix(0x7A68A8, 0x5F9A70, row * .45f);
            using SKPath hill = Soft(true, [new(-9, 1), new(-8, -1.9f + row * .5f), new(-4, -2.2f + row * .62f - row % 2 * .3f),
                new(0, -1.5f + row * .4f),
                new(4, -2.3f + row * .6f + row % 2 * .3f), new(8, -1.8f + row * .5f), new(9, 1)]);
            brush.Shape(hill, Palette.Light(color, .3f), color, 0);
            // Only the middle hill carries the house. It is painted before the last hill, which
            // therefore counts as nearer and would cover it where they meet.
            if (row != 1) continue;
            brush.Block(-3, -2.5f, .7f, .8f, .05f, 0x5A4A78);
            using SKPath roof = Shapes.Of($"M-3.2 -2.4L-2.65 -3.1L-2.1 -2.4Z");
            brush.Shape(roof, 0x8A4A70);
            brush.Glow(-2.65f, -2.05f, .9f, Palette.Lamp, .9f);
            foreach (int side in Sides) brush.Block(-2.73f + side * .16f, -2.2f, .15f, .22f, .02f, Palette.Butter);
        }
    }

    /// <summary>Two ruts and a strip of grass; carts still come this far.</summary>
    protected override void PaintMiddle(Brush brush, ref Dice dice)
    {
        uint earth = 0xD0A878;
        // The sine gives the middle of the way and aside the distance from it. The distance is
        // scaled by height: 1.32 times at y = -16, once at 0, .8 times at 10.
        static SKPoint At(float y, float aside) => new(MathF.Sin((y + 16) * .23f) * 1.2f + aside * (1 - y * .02f), y);
        SKPoint[] left = new SKPoint[13], right = new SKPoint[13];
        // The right edge is filled from its end, so left and right joined run once around the way.
        // In the same direction both, the outline would cross itself.
        for (int i = 0; i < 13; i++) (left[i], right[12 - i]) = (At(-16.5f + i * 2.2f, -1.45f + dice.Roll(-.2f, .2f)),
            At(-16.5f + i * 2.2f, 1.45f + dice.Roll(-.2f, .2f)));
        using SKPath way = Soft(true, [.. left, .. right]);
        brush.Outline(way, Palette.Dark(Colors.Floor, .3f), .1f, .45f);
        brush.Shape(way, earth, .85f);
        // Mottling and ruts are confined to the way. The scope ends before the grass and stones,
        // which may lie across its edge.
        using (brush.Inside(way))
        {
            brush.Mottle(ref dice, new(-3, -16, 3, 8), 22, 1.6f, Palette.Light(earth, .5f), Palette.Dark(earth), .3f);
            foreach (int side in Sides)
            {
                SKPoint[] rut = new SKPoint[13];
                // The ruts use the same 13 heights as the edges, -16.5 to 9.9, but no rolls, so
                // they stay smooth and evenly apart between the ragged sides.
                for (int i = 0; i < 13; i++) rut[i] = At(-16.5f + i * 2.2f, side * .78f);
                using SKPath track = Soft(false, rut);
                brush.Trace(track, Palette.Dark(earth, .22f), .42f, .6f);
                brush.Trace(track, Palette.Light(earth, .4f), .1f, .35f);
            }
        }

        // i % 3 - 1 deals the places out in turn: left edge, middle, right edge. The middle gets
        // grass, and the edges get stones 1.5 out, close to the way's own 1.45.
        for (int i = 0; i < 30; i++)
        {
            float y = -15 + i * .72f;
            SKPoint at = At(y, dice.Roll(-.3f, .3f) + (i % 3 - 1) * 1.5f);
            if (i % 3 == 1) brush.Blades(ref dice, at.X, at.Y, dice.Roll(.25f, .45f), Colors.Floor, 4);
            else brush.Slab(ref dice, at.X, at.Y, dice.Roll(.1f, .24f), dice.Roll(.08f, .17f), Palette.Stone, 6);
        }
    }

    protected override void Waymark(RoomKit room, int side)
    {
        room.Rod(V(-side * .4f, 0, .9f), V(-side * .4f, 1.9f, .9f), .09f, .08f, Palette.Oak, 6);
        using (room.Tilted(V(-side * .4f, 1.55f, 1.02f), side * .12f)) room.Box(default, V(1.1f, .4f, .1f), Palette.Maple, .05f, Palette.Sand);
    }
}
