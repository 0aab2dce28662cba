/*
 * Builds a king of jelly with things stuck inside him, and paints the slime around him. Landmark
 * sets the body from Foot and Dome, runs Flute up its front, then places anvil, spoons and bubbles
 * at points found by Inside, which reads the same two fields, so their depth follows a change of
 * the body. Hoard pours jelly over a rock with a barrel or a crate on it. PaintMiddle fills a pool
 * with the dim shapes of PaintSunk before it scatters drops over and beside it.
 */
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Lairs;

/// <summary>King Wobble keeps what he has eaten, anvils too, and one can see it all.</summary>
internal sealed class SlimePool() : Den(new(0x8CAC98, 0x5C8494, 0x5880A4, 0xC8F4D0, 0x6FE0A0))
{
    private const uint Jelly = 0x48C8A0, Swallowed = 0x2F7C88;

    /// <summary>The king is seen against it.</summary>
    private const uint Berry = 0xD85A7A, Inward = 0x7A2C58;

    /// <summary>
    /// Foot is the centre of an ellipsoid and Dome its half axes, as Inside and Flute reckon with
    /// them: it spans x from -2.2 to 2.2 and tops out at y = 3.05.
    /// </summary>
    private static readonly Vector3 Foot = V(0, .1f, -.2f), Dome = V(2.2f, 2.95f, 1);

    protected override uint Depth => 0x9CF0C0;

    public override void Landmark(RoomKit room)
    {
        room.Ball(V(0, .12f, -.1f), V(2.65f, .2f, 1.25f), 0x8C98B4, 26, 5, top: 0xE4ECF4);
        room.Ball(Foot, Dome, Palette.Dark(Berry, .12f), 26, 14, top: Palette.Light(Berry, .4f));
        // Nine flutes from -1.44 to 1.44 radians, about 82 degrees to either side, leave the back
        // bare.
        for (int i = -4; i <= 4; i++) Flute(room, i * .36f);
        using LightScope light = room.Shining();
        Anvil(room, Inside(-.8f, 1.15f), 1.2f);
        using (room.Tilted(Inside(1.05f, 1), .6f)) Spoon(room, 1.15f);
        using (room.Tilted(Inside(.45f, 2.05f), -.9f)) Spoon(room, .9f);
        foreach ((float x, float y, float size) in (ReadOnlySpan<(float, float, float)>)[(-1.65f, 1.2f, .3f), (-1.15f, 2.15f, .26f),
            (-.5f, 2.6f, .2f), (1.8f, .6f, .16f), (.25f, 1.2f, .14f), (1.35f, 1.95f, .15f)])
            room.Oval(Inside(x, y), size, size * 1.3f, Palette.White, 9, Palette.Light(Berry, .6f));
        for (int i = 0; i < 3; i++)
        {
            Vector3 foot = Inside(1.3f - i * .9f, .5f);
            using (room.Alive(foot, Movement.Stream(1.3f, 3, i * .37f, .1f))) room.Oval(foot, .2f, .2f, Palette.White, 8, Berry);
        }

        Crown(room, .75f, 2.92f);
        room.Fill(0, 2, 2.4f, 0x9CFFD0, 1, 1.4f);
    }

    protected override void PaintMiddle(Brush brush, ref Dice dice)
    {
        uint slime = Palette.Mix(Jelly, Colors.Floor, .3f);
        using SKPath pool = Soft(true, [new(-2.6f, -17), new(-3.1f, -13.2f), new(-4.4f, -11), new(-3.2f, -8.2f), new(-4.1f, -5.4f), new(-2.9f, -2.6f),
            new(-3.2f, -.2f), new(-1.2f, .9f), new(.4f, .1f), new(2, 1.3f), new(3.4f, -.6f), new(2.8f, -3.4f), new(4.2f, -6), new(3.3f, -8.6f),
            new(4.2f, -11.4f), new(2.8f, -13.4f), new(2.6f, -17)]);
        brush.Outline(pool, Palette.Dark(Colors.Floor, .4f), .2f, .5f);
        brush.Shape(pool, Palette.Light(slime, .3f), slime, 0);
        // Shapes are rolled as far out as 3.4 while the pool narrows to 2.8 in places, so they are
        // drawn within its scope.
        using (brush.Inside(pool))
        {
            brush.Mottle(ref dice, new(-5, -16, 5, 2), 26, 1.9f, Palette.Light(slime, .6f), Palette.Dark(slime, .3f), .4f);
            for (int i = 0; i < 13; i++)
                using (brush.At(dice.Roll(2.2f, 3.4f) * (i % 2 * 2 - 1), -13.6f + i * 1.1f, dice.Roll(.8f, 1.1f), dice.Roll(-50, 50)))
                    PaintSunk(brush, i % 4, Palette.Mix(slime, Swallowed, .6f));
            brush.Trace(pool, Palette.Dark(slime, .25f), .5f, .4f);
            using (brush.At(.05f, .16f)) brush.Trace(pool, Palette.White, .12f, .75f);
        }

        for (int i = 0; i < 34; i++)
        {
            // The first 14 drops fall across the middle, from -3 to 3; the other 20 go by turns to
            // the left and right margins, 3.3 to 5 out.
            float x = i < 14 ? dice.Roll(-3, 3) : dice.Roll(3.3f, 5) * (i % 2 * 2 - 1), y = dice.Roll(-15, 4), size = dice.Roll(.1f, .34f);
            brush.Disc(x + .03f, y + .06f, size, Palette.Dark(slime, .45f), .5f);
            brush.Disc(x, y, size, Palette.Light(slime, .22f));
            brush.Disc(x - size * .3f, y - size * .35f, size * .26f, Palette.White, .9f);
        }
    }

    /// <summary>It creeps over the rocks, and takes along what stands there.</summary>
    protected override void Hoard(RoomKit room, int side, int place)
    {
        room.Boulder(V(side * .5f, 0, 0), V(2.2f, 1.4f, 2.2f), Rock);
        if (place % 2 == 0) room.Barrel(-side * .2f, .1f, .9f, 1.2f);
        else room.Crate(-side * .2f, .1f, .9f, 1);
        room.Ball(V(side * .1f, 1.25f, .45f), V(1.15f, .5f, 1), Palette.Dark(Jelly, .1f), 14, 7, top: Palette.Light(Jelly, .55f));
        // Three runnels start on the jelly, come forward over its edge and end at .47, .35 and
        // .23. The last radius, .2 after .17, swells the tip into a drop.
        for (int i = -1; i <= 1; i++)
            room.Bent(Jelly, Palette.Light(Jelly, .3f), new(-side * .1f + i * .5f, 1.2f, 1.1f, .24f), new(-side * .1f + i * .52f, .9f, 1.42f, .17f),
                new(-side * .1f + i * .52f, .35f - i * .12f, 1.48f, .2f));
        using (room.Shining()) room.Oval(V(-side * .3f, 1.45f, 1.35f), .36f, .2f, Palette.White, 9);
    }

    /// <summary>Where something shows through the jelly, seen from the front.</summary>
    private static Vector3 Inside(float x, float y)
    {
        // Clears the flutes: at the front their thickest part reaches about .95 + .24 = 1.19 from
        // the centre, against 1.28 here.
        const float flutes = .28f;
        Vector2 share = new(x / Dome.X, (y - Foot.Y) / Dome.Y);
        // Solves the ellipsoid for its front depth. For (-.8, 1.15) the squared length is .26 and
        // the root .86, so z = -.2 + .86 + .28 = .94. The point must lie within the outline seen
        // from the front; past it the root is of a negative number and z becomes NaN.
        return V(x, y, Foot.Z + Dome.Z * MathF.Sqrt(1 - share.LengthSquared()) + flutes);
    }

    /// <summary>Jelly keeps the shape of its mould.</summary>
    private static void Flute(RoomKit room, float turn)
    {
        const float sunk = .95f;
        Span<Vector4> way = stackalloc Vector4[4];
        // Climbs from .12 to 1.2 radians while the radius shrinks from .24 to .09, so the flutes
        // thin out towards the top, where they crowd together.
        for (int i = 0; i < way.Length; i++)
        {
            (float rise, float wide) = MathF.SinCos(.12f + i * .36f);
            Vector3 at = Foot + sunk * Dome * new Vector3(MathF.Sin(turn) * wide, rise, MathF.Cos(turn) * wide);
            way[i] = new(at, .24f - i * .05f);
        }

        room.Bent(Palette.Dark(Berry, .1f), Palette.Light(Berry, .4f), way);
    }

    private static void Anvil(RoomKit room, Vector3 at, float scale)
    {
        using Scope scope = room.At(at, default, scale);
        room.Patch(default, [new(-.62f, .34f), new(-.2f, .1f), new(-.16f, -.2f), new(-.42f, -.42f), new(.42f, -.42f), new(.16f, -.2f), new(.2f, .08f),
            new(.5f, .12f), new(.5f, .38f), new(-.1f, .42f)], Inward);
    }

    private static void Spoon(RoomKit room, float length)
    {
        room.Plate(default, .09f, length, Inward);
        // The bowl is centred just past the handle's end, at .55 of the length against .5, so the
        // two overlap.
        room.Oval(V(0, length * .55f, 0), .3f, .42f, Inward, 9);
    }

    private static void PaintSunk(Brush brush, int kind, uint color)
    {
        // The shapes are drawn about the origin, and the caller's At sets place, size and turn.
        // The default takes 3, the one value i % 4 leaves.
        switch (kind)
        {
            case 0:
                brush.Segment(0, 0, 0, .8f, color, .09f, .8f);
                brush.Disc(0, -.1f, .19f, color, .8f);
                break;
            case 1:
                using (SKPath anvil = Shapes.Of($"M-.6 -.3L.5 -.3L.5 -.05L.18 0L.2 .25L.42 .45L-.42 .45L-.2 .25L-.2 0Z")) brush.Shape(anvil, color,
                    .8f);
                break;
            case 2:
                brush.Block(-.2f, -.5f, .3f, .7f, .08f, color, .8f);
                brush.Block(-.2f, .05f, .65f, .28f, .12f, color, .8f);
                break;
            default:
                brush.Line(-.3f, -.3f, .6f, .6f, .3f, color, .12f, .8f);
                break;
        }
    }
}
