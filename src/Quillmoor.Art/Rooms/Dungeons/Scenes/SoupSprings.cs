/*
 * Creates a volcanic room around a spring of soup by overriding hooks of Peak. Landmark builds the
 * cone with its overflowing streams, Milestone a rack of five rockets, and PaintMiddle the floor.
 * The floor is painted in layers: a dark crust, then Basalt for each column that is kept, then
 * PaintSoup for the five pools on top. Rolls for the floor come from one dice passed along by
 * reference, so another roll in a helper also changes what is painted after it.
 */
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Scenes;

/// <summary>A spring of hot soup among basalt.</summary>
internal sealed class SoupSprings() : Peak(new(0x84688C, 0x684C78, 0x70549C, 0xFFA070, 0xFF8A5A))
{
    public override void Landmark(RoomKit room)
    {
        // Height of the cone's mouth. The soup, streams, bubbles, spoon and steam are all placed
        // from it, so they follow when it changes.
        const float Rim = 3;
        room.Turned([new(1.9f, 0), new(1.3f, 1.2f), new(.9f, 2.6f), new(1.05f, Rim)], Colors.Wall, 9, Palette.Light(Colors.Floor, .25f));
        using (room.Shining(1.2f))
        {
            // With radius 1 the soup fits just inside the mouth of 1.05, and it domes up by .25.
            room.Ball(V(0, Rim, 0), V(1, .25f, 1), Lava, 10, 4, top: Palette.Lamp);
            // Three streams run over the edge, .7 radians apart. The outer scope turns about the
            // cone's axis and the inner one moves out to the rim and leans back along the slope.
            // At u = 1 the middle stream is 1.7 long, the others 1. The function reads the loop's
            // own i, so it has to be called before the loop moves on.
            for (int i = -1; i <= 1; i++)
                using (room.At(0, 0, 0, i * .7f))
                using (room.At(V(0, Rim, 1.08f), V(-.2f, 0, 0)))
                    room.Ribbon(default, u => new(.08f * MathF.Sin(u * 7), -(1.7f - i * i * .7f) * u), 5, .36f, Lava, .12f);
            for (int i = -1; i <= 1; i++)
                using (room.Alive(V(i * .5f, Rim, .3f), Movement.Stream(2, 4, i * .37f, .15f)))
                    room.Oval(V(i * .5f, Rim, .3f), .4f, .4f, Palette.Butter, 8, Lava);
        }

        // The pivot lies 1 below the surface, so the spoon's upper end swings widely and the part
        // in the soup only a little.
        using (room.Alive(V(0, Rim - 1, 0), Movement.Sway(10, 3))) room.Rod(V(-.2f, Rim, -.2f), V(-.8f, 5.2f, -.2f), .1f, .14f, Palette.Maple, 6);
        room.Effect("Steam", 0, Rim + .3f, .6f, 2);
        room.Fill(0, 3.6f, 1.6f, Lava, 1.3f, 1.3f);
    }

    /// <summary>They are meant to frighten people. People bring blankets and watch.</summary>
    public override void Milestone(RoomKit room)
    {
        ReadOnlySpan<uint> paints = [Palette.Teal, Palette.Coral, Palette.Lamp, Palette.Violet, Palette.Leaf];
        for (int i = 0; i < paints.Length; i++)
        {
            // Distance from the middle rocket, for exactly five paints: heights are 1.36, 1.68, 2,
            // 1.68, 1.36. A sixth paint would need a new middle.
            int far = Math.Abs(i - 2);
            float tall = 2 - far * .32f;
            using Scope scope = room.Tilted(V((i - 2) * .82f, .35f, .1f - far * .08f), -(i - 2) * .07f);
            room.Rod(V(0, -.3f, -.1f), V(0, .9f, -.1f), .05f, .05f, Palette.Maple, 5);
            room.Turned([new(.3f, .15f), new(.33f, .4f), new(.33f, tall), new(.44f, tall), new(.2f, tall + .45f), new(0, tall + .72f)], paints[i], 12,
                Palette.Light(paints[i], .5f));
            using LightScope light = room.Shining(.95f);
            // The bands follow the height: for tall = 2 they lie at .55, 1.07 and 1.59. The star
            // is .02 further forward, because on the shortest rocket it falls on the top band.
            for (int k = 0; k < 3; k++) room.Plate(V(0, .55f + k * tall * .26f, .34f), .52f, .13f, Palette.Paper);
            room.Star(V(0, tall * .92f, .36f), .2f, Palette.Butter);
        }

        // The rails run 2.15 to each side and so end inside the posts, which stand at 2.1 and are
        // .2 wide.
        foreach (float y in (ReadOnlySpan<float>)[.5f, 1.2f]) room.Box(V(0, y, .45f), V(4.3f, .16f, .14f), Palette.Oak, .04f, Palette.Maple);
        foreach (int side in Sides) room.Box(V(side * 2.1f, .75f, .4f), V(.2f, 1.5f, .3f), Palette.Walnut, .04f, Palette.Oak);
        room.Fill(0, 2.6f, 2.2f, Palette.Lamp, 1, 1.3f);
    }

    /// <summary>Basalt around pools that taste of carrots.</summary>
    protected override void PaintMiddle(Brush brush, ref Dice dice)
    {
        uint stone = Colors.Floor;

        // seams are dark where people fight, and glow where the crust is thin
        using (SKPath crust = Lump(ref dice, 0, -5.4f, 4, 13.4f, .05f, 16)) brush.Shape(crust, Palette.Mix(Palette.Dark(stone, .62f), Lava, .22f));
        // Odd rows shift by half a column, as in a honeycomb. The crust painted before shows
        // through wherever columns leave a gap.
        for (int row = 0; row < 28; row++)
            for (int i = -8; i <= 8; i++)
            {
                (float x, float y) = ((i + row % 2 * .5f) * 1.16f, Stage.Far + .2f + row * .9f);
                // The limit is rolled anew for each column, which makes the border ragged: up to
                // 3.4 from the middle all stay, beyond 5 none do. Behind y = -8 the distance
                // counts for less, so the field widens; at y = -13 by .3.
                float edge = dice.Roll(3.4f, 5), aside = MathF.Abs(x) + MathF.Max(0, -y - 8) * -.06f;
                if (aside > edge) continue;
                // 0 up to 2 from the middle, 1 from 4 on. At 3 it is .5, so the radius drops from
                // .66 to .625 and the seams open toward the border.
                float thin = Math.Clamp((aside - 2) / 2, 0, 1);
                Basalt(brush, ref dice, x, y, .66f - thin * .07f, Palette.Mix(stone, Colors.Wall, dice.Roll(0, .5f) + thin * .3f));
            }

        foreach ((float x, float y, float size) in (ReadOnlySpan<(float, float, float)>)[(-2.9f, -10.2f, 1.15f), (3, -7.6f, 1.3f),
            (-3.1f, -3.6f, 1.35f),
            (2.7f, -.9f, 1.05f), (.2f, -12.6f, 1.3f)])
            PaintSoup(brush, ref dice, x, y, size);
    }

    /// <summary>The top of a six-sided column.</summary>
    private static void Basalt(Brush brush, ref Dice dice, float x, float y, float radius, uint color)
    {
        // How far the column has sunk. It moves the top down and also dims its rim, from .34 when
        // level to .13 at .07.
        float sunk = dice.Roll(0, .07f);
        using SKPath top = Shapes.Around(6, i => Shapes.At(x, y + sunk, radius, i * MathF.PI / 3));
        using (brush.At(.02f, .09f)) brush.Shape(top, Palette.Dark(color, .5f));
        brush.Shape(top, Palette.Light(color, .34f - sunk * 3));
        using SKPath face = Shapes.Around(6, i => Shapes.At(x + .02f, y + sunk + .04f, radius * .86f, i * MathF.PI / 3));
        // The face is smaller than the top (.86) and shifted right and down, which leaves a light
        // edge that is broadest at the upper left.
        brush.Shape(face, color);
    }

    private void PaintSoup(Brush brush, ref Dice dice, float x, float y, float size)
    {
        using SKPath pool = Lump(ref dice, x, y, size, size * .82f, .08f, 11);
        // The outlines go first, for the fill then covers their inner half and leaves a clean rim
        // around the pool.
        using (brush.At(0, .1f)) brush.Outline(pool, Palette.Dark(Colors.Floor, .55f), .2f, .7f);
        brush.Outline(pool, Palette.Light(Colors.Floor, .45f), .16f);
        brush.Shape(pool, 0xE89048, 0xFFC070, 0);
        using Brush.Scope inside = brush.Inside(pool);
        // The clip opened just before lasts until the method ends, so the inner shadow, rings,
        // bits and shine cannot spill over the rim. It is closed before the pool's path is
        // disposed, since scopes end in reverse order.
        using (brush.At(0, .1f)) brush.Trace(pool, 0x8A3A34, .34f, .4f);
        for (int i = 1; i < 3; i++)
        {
            using SKPath ring = Lump(ref dice, x, y + .08f, size * i * .3f, size * i * .22f, .06f, 9);
            brush.Trace(ring, Palette.Butter, .06f, .6f);
        }

        // Adding x to the angle arranges the bits differently in each pool without spending a
        // roll. The second one is green.
        for (int i = 0; i < 4; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * 1.9f + x);
            (float atX, float atY) = (x + cos * size * .58f, y + .08f + sin * size * .42f);
            brush.Disc(atX, atY + .03f, .12f, 0xB8502E, .5f);
            brush.Disc(atX, atY, .11f, i == 1 ? 0x8CC860u : 0xFF8A3Au);
        }

        using SKPath shine = Soft(false, [new(x - size * .7f, y - size * .2f), new(x - size * .4f, y - size * .6f),
            new(x + size * .1f, y - size * .66f)]);
        brush.Trace(shine, Palette.Paper, .1f, .8f);
    }
}
