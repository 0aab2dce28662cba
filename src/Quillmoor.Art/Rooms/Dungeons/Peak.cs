/*
 * Gives the fire mountains their common look: jagged rock, glowing halls, lava, cracked gates and
 * basalt columns. PaintBackcloth and PaintGround set the order of layers and leave PaintFar and
 * PaintMiddle to be changed by a lair, as Gap can be for the pieces at the sides. IsOutside drops
 * the ceiling, the lava ground and the glow along the sides. Shapes are rolled from dice passed by
 * reference, so the order of the rolls is part of the picture.
 */
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons;

/// <summary>A fire mountain of basalt, with lava wherever there is no floor.</summary>
internal abstract class Peak(ThemeColors colors) : Theme(colors)
{
    protected const uint Lava = 0xFF7A2A;

    /// <summary>Under the sky and on firm ground, not in the mountain and above its fire.</summary>
    protected virtual bool IsOutside => false;

    /// <summary>Of the look into the next cavern.</summary>
    protected virtual float HallWidth => 4.6f;

    protected override float LandmarkSize => 1.08f;

    public override string Weather => "Embers";

    /// <summary>
    /// Whatever asks a theme for its water gets lava here.
    /// </summary>
    public override uint Water => Lava;

    public override void PaintBackcloth(Brush brush, ref Dice dice)
    {
        uint rock = Colors.Wall;
        PaintFar(brush, ref dice);
        // The second row is painted over the first, lower and with less lava in its colour, so it
        // reads as nearer rock.
        for (int row = 0; row < 2; row++)
            for (float x = -8.4f; x < 8.6f; x += dice.Roll(.6f, 1))
            {
                // a saw of rock above and below, so that even the dark has teeth
                float aside = MathF.Abs(x) / 8, foot = .5f + aside * 2.4f - row * .5f;
                Spike(brush, x, .2f, dice.Roll(.7f, 1.2f) * foot + .2f, Palette.Mix(Palette.Dark(rock, .3f), Lava, .12f - row * .1f));
                // A negative height makes Spike point downwards, so the same shape serves as a
                // tooth of the ceiling.
                if (!IsOutside) Spike(brush, x + .3f, -7.4f + row, -dice.Roll(1, 2.2f) - aside * 1.4f,
                    Palette.Dark(rock, .5f + row * .1f));
            }

        // This block reaches down to -7.2 and so hides the straight roots of the first hanging row
        // at -7.4.
        if (!IsOutside) brush.Block(-8, -10, 16, 2.8f, 0, Palette.Dark(rock, .72f));
    }

    /// <summary>A look into the next cavern.</summary>
    protected virtual void PaintFar(Brush brush, ref Dice dice)
    {
        uint rock = Colors.Wall, dark = Palette.Dark(rock, .6f);
        brush.Block(-8, -10, 16, 10, 0, Palette.Dark(rock, .72f), dark);
        using SKPath hall = Jagged(ref dice, HallWidth, 5.4f);
        // The outline is drawn before the hall is filled, so only its outer half remains as a dark
        // edge.
        brush.Outline(hall, Palette.Dark(rock, .75f), .2f);
        brush.Shape(hall, Palette.Mix(Lava, dark, .55f), 0xFFC860, 0);
        using Brush.Scope inside = brush.Inside(hall);
        // From here to the end of the method the brush is held inside the hall, so the glow and
        // both mountains are cut off at its jagged edge.
        brush.Glow(0, -.4f, 4.6f, Palette.Butter, .8f);
        Cone(brush, ref dice, -2.6f, 3.6f, 1.8f, Palette.Mix(dark, Lava, .35f));
        Cone(brush, ref dice, 2.9f, 3, 1.6f, Palette.Mix(dark, Lava, .25f));
    }

    public override void PaintGround(Brush brush, ref Dice dice)
    {
        // Inside, the lava is the base and PaintMiddle puts the floor on it. Outside, PaintMiddle
        // is the first to paint and has to lay the ground itself.
        if (!IsOutside) PaintLava(brush, ref dice);
        PaintMiddle(brush, ref dice);
        brush.Glow(0, -14.6f, 5, Colors.Light, .55f);
        brush.Veil(-8, -16, 16, 1, Palette.Dark(Colors.Wall, .5f), .5f, 0);
    }

    /// <summary>A crack from which it glows.</summary>
    public override void Gate(RoomKit room, int number)
    {
        float size = HasGreatGate ? 1.35f : 1.05f;
        using Scope scope = room.At(0, 0, 0, 0, size);
        ReadOnlySpan<Vector2> crack = [new(1.2f, -1.4f), new(1.02f, -.6f), new(1.28f, .1f), new(.86f, .75f), new(1.12f, 1.45f), new(.55f, 2.6f),
            new(.42f, 1.75f),
            new(-.3f, 1.35f), new(-.55f, 2.05f), new(-.78f, 1.1f), new(-1.22f, .45f), new(-.95f, -.35f), new(-1.25f, -1.4f)];
        Span<Vector2> inner = stackalloc Vector2[crack.Length];
        // The dark inside is the crack made smaller and moved down: the tip at (.55, 2.6) comes to
        // (.33, 1.54), while the foot stays at about -1.4. So the glowing rim is broad at the top
        // and sides and doesn't lift off the ground.
        for (int i = 0; i < inner.Length; i++) inner[i] = crack[i] * new Vector2(.6f, .74f) - new Vector2(0, .38f);
        using (room.Shining(1.5f)) room.Patch(V(0, 1.4f, .05f), crack, 0xFFE090, 0xFF8A3A);
        using (room.Shining()) room.Patch(V(0, 1.4f, .08f), inner, 0x4A1E3A, 0x8A2E3A);
        // Four crystals climb each side, from 1.72 out at the foot to 1.12 at the top, and lean
        // more the higher they are, so they close over the crack.
        foreach (int side in Sides)
            for (int i = 0; i < 4; i++)
                using (room.Tilted(V(side * (1.72f - i * .2f), i * .82f - .1f, .15f), side * (.1f + i * .09f)))
                    room.Crystal(default, 1.7f - i * .12f, .5f - i * .03f, Colors.Wall);
        Eyes(room, 1.2f, .12f);
        room.Fill(0, 1, 1.6f, Lava, 1, 1);
    }

    public override void Wing(RoomKit room, int side, int place)
    {
        // The first two places get 1.4 more, so their columns roll from 3.6 to 4.8 and not from
        // 2.2 to 3.4. The chance is drawn only for columns, not for a gap.
        if (IsEven(side, place)) Columns(room, side * .35f, 0, side, room.Chance.Roll(2.2f, 3.4f) + (place < 2 ? 1.4f : 0));
        else Gap(room, side, place);
        if (!IsOutside) Shimmer(room, side);
    }

    protected static void Shimmer(RoomKit room, int side) => room.Fill(side * .4f, .5f, 1.4f, Lava, .5f, .7f);

    public override void Clump(RoomKit room)
    {
        room.Boulder(default, V(.9f, .4f, .8f), Colors.Wall);
        Sprout(room);
    }

    /// <summary>Another mountain, with its smoke.</summary>
    protected static void Cone(Brush brush, ref Dice dice, float x, float height, float half, uint color)
    {
        // Smoke and glow are painted before the cone, so the mountain hides their lower parts and
        // they seem to rise from behind its rim.
        brush.Smoke(Palette.Mix(color, Palette.Rose, .4f), .3f, .7f, (x, -height - .3f, .5f), (x + .7f, -height - 1, .7f),
            (x + 1.7f, -height - 1.4f, .6f));
        brush.Glow(x, -height, 1.6f, Lava, .8f);
        using SKPath cone = Soft(true, [new(x - half, .4f), new(x - half * .5f, -height * .5f), new(x - half * .2f, -height),
            new(x + half * .2f, -height),
            new(x + half * .5f, -height * .5f), new(x + half, .4f)]);
        brush.Shape(cone, Palette.Light(color, .15f), color, 0);
        using Brush.Scope inside = brush.Inside(cone);
        // Three streams start at 1.1 of the height, above the rim, and the clip to the cone cuts
        // them there, so no round ends show. They part on the way down: with a half of 1.8 the
        // outer ones end .36 from the middle.
        for (int i = -1; i <= 1; i++)
        {
            using SKPath stream = Soft(false, [new(x + i * .1f, -height * 1.1f), new(x + i * half * .16f + dice.Roll(-.1f, .1f), -height * .72f),
                new(x + i * half * .2f, -height * dice.Roll(.3f, .6f))]);
            brush.Trace(stream, Lava, .12f, .8f);
            brush.Trace(stream, Palette.Lamp, .05f);
        }
    }

    private static SKPath Jagged(ref Dice dice, float half, float height)
    {
        // Fifteen points make a half circle from right to left. Even ones stand out at 1.06 and
        // odd ones fall back to between .78 and .9, which gives the teeth. The count is odd so
        // that both ends are even: with a half of 4.6 the foot is always 4.88 out on either side.
        SKPoint[] points = new SKPoint[15];
        for (int i = 0; i < points.Length; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.PI / 14);
            float rough = i % 2 == 0 ? 1.06f : dice.Roll(.78f, .9f);
            points[i] = new(cos * half * rough, .3f - sin * height * rough);
        }

        return Shapes.Around(points.Length, i => points[i]);
    }

    private static void Spike(Brush brush, float x, float foot, float height, uint color)
    {
        // The width follows the size of the height without its sign, as hanging spikes have a
        // negative one: a height of 1 gives .44 and one of -2 gives .58.
        float half = .3f + MathF.Abs(height) * .14f;
        // A light left face and a darker right one make the spike look solid. The left foot ends
        // at .15 of half and the right begins at .1, so they overlap and no seam shows.
        using (SKPath left = Shapes.Of($"M{x - half} {foot}L{x - half * .1f} {foot - height}L{x + half * .15f} {foot}Z")) brush.Shape(left,
            Palette.Light(color, .2f));
        using SKPath right = Shapes.Of($"M{x + half * .1f} {foot}L{x - half * .1f} {foot - height}L{x + half} {foot}Z");
        brush.Shape(right, color);
    }

    private static void PaintLava(Brush brush, ref Dice dice)
    {
        brush.Earth(ref dice, 0xFFB040, Lava, Palette.Butter, 0xC83A2A, .7f);
        for (int i = 0; i < 40; i++)
        {
            // Flows fall left and right in turn, with their middles at least 3.4 out, because the
            // floor usually lies between them.
            float x = dice.Roll(3.4f, 7) * (i % 2 * 2 - 1), y = -15.6f + i * .56f, half = dice.Roll(.3f, 1);
            using SKPath flow = Soft(false, [new(x - half, y), new(x - half * .3f, y + .16f), new(x + half * .4f, y - .1f), new(x + half, y + .08f)]);
            brush.Trace(flow, Palette.Butter, .12f, .7f);
        }
    }

    protected void Columns(RoomKit room, float x, float z, int side, float tall)
    {
        for (int i = 0; i < 5; i++)
        {
            // Each column is .18 of the full height shorter than the one before: a tall of 3 gives
            // 3, 2.46, 1.92, 1.38 and .84.
            float high = tall * (1 - i * .18f);
            // The columns zigzag between -.2 and .55 and come forward by .42 each, so the short
            // ones stand before the tall. The last is moved to -.75, to the other side of the
            // group, as a low step.
            Vector3 foot = V(x + side * (i % 2 * .75f - .2f) - (i == 4 ? side * .55f : 0), 0, z - .5f + i * .42f);
            room.Turned(foot, [new(.56f, 0), new(.56f, high - .12f), new(.46f, high), new(0, high)], Colors.Wall, 6,
                Palette.Light(Colors.Floor, .2f));
        }
    }

    /// <summary>What stands between the columns.</summary>
    protected virtual void Gap(RoomKit room, int side, int place)
    {
        // The crystals grow from 1.2 to 3.15 towards the back, and the lean falls from .5 to .02,
        // so the tallest stands nearly upright. Only the second takes the accent colour.
        for (int i = 0; i < 4; i++)
            room.Crystal(V(side * (i * .35f - .25f), 0, .5f - i * .3f), 1.2f + i * .65f, .34f, i == 1 ? Colors.Accent : Colors.Wall,
                -side * (.5f - i * .16f));
    }
}
