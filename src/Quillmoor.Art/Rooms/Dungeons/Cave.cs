using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons;

/// <summary>Below the cellar, where mushrooms grow and rats keep house.</summary>
internal abstract class Cave(ThemeColors colors) : Theme(colors)
{
    public override string Weather => "Spores";

    protected uint Rock => Colors.Wall;

    /// <summary>What shines out of the depth behind the far edge.</summary>
    protected abstract uint Depth { get; }

    /// <summary>Of the look into the next cavern.</summary>
    protected virtual float HallWidth => 1.3f;

    protected override float LandmarkSize => 1.1f;

    public override void PaintBackcloth(Brush brush, ref Dice dice)
    {
        uint dark = Palette.Dark(Rock, .62f);
        brush.Block(-8, -10, 16, 10, 0, Palette.Dark(Rock, .75f), Palette.Dark(Rock, .25f));
        for (int i = 0; i < 34; i++)
        {
            float x = dice.Roll(-8, 8), y = dice.Roll(-9, 0), size = dice.Roll(.5f, 1.3f);
            using SKPath lump = Lump(ref dice, x, y, size, size * .62f, .2f, 7);
            uint color = Palette.Mix(Rock, dark, Math.Clamp(-y / 7, .15f, 1));
            brush.Shape(lump, Palette.Light(color, .2f), Palette.Dark(color, .3f), 0);
        }

        PaintHall(brush, ref dice, HallWidth, dark);
        for (int i = 0; i < 15; i++)
        {
            float x = -7.6f + i * 1.08f + dice.Roll(-.2f, .2f), length = dice.Roll(1.4f, 2.6f) + MathF.Abs(x) * .14f;
            Tooth(brush, ref dice, x, -6.6f, -length, Palette.Dark(Rock, .42f));
        }

        brush.Block(-8, -10, 16, 3.6f, 0, Palette.Dark(Rock, .75f), Palette.Dark(Rock, .5f));
        brush.Veil(-8, -1.4f, 16, 1.4f, dark, 0, .55f);
    }

    public override void PaintGround(Brush brush, ref Dice dice)
    {
        uint earth = Colors.Floor, deep = Palette.Dark(earth, .4f);
        brush.Earth(ref dice, Palette.Dark(earth, .1f), earth, Palette.Light(earth, .4f), deep);
        foreach (int side in Sides)
            for (int step = 0; step < 3; step++) Ledge(brush, ref dice, side, 3.7f + step * .5f, Palette.Mix(earth, Rock, .25f + step * .25f));
        for (int i = 0; i < 60; i++)
        {
            float y = dice.Roll(-15.5f, 6), x = dice.Roll(-5.5f, 5.5f), size = dice.Roll(.08f, .26f);
            if (MathF.Abs(x) > 2.6f || dice.OneIn(3)) brush.Slab(ref dice, x, y, size * 1.3f, size, Palette.Mix(earth, Rock, .55f), 6);
        }

        PaintMiddle(brush, ref dice);
        brush.Glow(0, -14.5f, 5, Depth, .5f);
        brush.Veil(-8, -16, 16, 1.2f, deep, .7f, 0);
    }

    public override void Gate(RoomKit room, int number)
    {
        using (room.Shining()) room.Blot(V(0, 1.25f, .04f), 2.5f, 3.3f, 0x241636, 12, 0x4A2E5A);
        using LightScope light = room.Airy();
        for (int i = 0; i < 9; i++)
        {
            Vector2 at = Around(MathF.PI * (i - .5f) / 7) * new Vector2(1.3f, 2.15f) + new Vector2(0, .65f);
            room.Boulder(V(at.X, at.Y - .45f, .1f), new Vector3(room.Chance.Roll(.8f, 1.15f)), Rock, Palette.Light(Rock, .35f));
        }

        for (int i = -1; i <= 1; i++) room.Dripstone(V(i * .45f, 2.75f, .25f), .75f - i * i * .2f + i * .1f, .2f, Palette.Light(Rock, .2f));
        Eyes(room);
    }

    public override void Wing(RoomKit room, int side, int place) => Bank(room, side);

    public override void Clump(RoomKit room)
    {
        uint cap = room.Chance.OneIn(2) ? Colors.Accent : Palette.Rose;
        room.Toadstool(default, 1, cap, .1f);
        room.Toadstool(V(.45f, 0, .25f), .55f, cap, -.3f);
    }

    public override void Hanging(RoomKit room)
    {
        if (room.Chance.OneIn(2)) base.Hanging(room);
        else
            using (room.Shining(.8f)) room.Vine(V(0, 0, .3f), room.Chance.Roll(1.2f, 2.2f), 0x5FB890);
    }

    private void Ledge(Brush brush, ref Dice dice, int side, float edge, uint color)
    {
        SKPoint[] line = new SKPoint[12];
        for (int i = 0; i < line.Length; i++)
        {
            float y = -17 + i * 2.4f;
            line[i] = new(side * (edge - MathF.Min(0, y + 4) * .09f + dice.Roll(-.25f, .25f)), y);
        }

        using SKPath ledge = Soft(true, [.. line, new(side * 10, 12), new(side * 10, -18)]);
        brush.Outline(ledge, Palette.Dark(color, .45f), .14f, .5f);
        brush.Shape(ledge, color);
        brush.Trace(ledge, Palette.Light(color, .5f), .06f, .6f);
    }

    /// <summary>A look into the next cavern, so that what stands at the far edge stands against its light.</summary>
    private void PaintHall(Brush brush, ref Dice dice, float wide, uint dark)
    {
        using SKPath hall = Soft(true, [new(-3.1f * wide, .4f), new(-3 * wide, -2.4f), new(-2.1f * wide, -4.2f), new(.2f, -4.9f),
            new(2.3f * wide, -4.1f),
            new(3.1f * wide, -2.2f), new(3.2f * wide, .4f)]);
        brush.Outline(hall, dark, .22f, .8f);
        brush.Shape(hall, Palette.Mix(Depth, Rock, .75f), Palette.Mix(Depth, Rock, .2f), 0);
        using Brush.Scope inside = brush.Inside(hall);
        brush.Glow(0, -1.2f, 3.4f * wide, Palette.Light(Depth, .5f), .9f);
        for (int row = 0; row < 3; row++)
        {
            uint color = Palette.Mix(Depth, dark, .26f + row * .2f);
            for (float x = -3.4f * wide; x < 3.4f * wide; x += dice.Roll(.7f, 1.2f))
            {
                PaintGrowth(brush, ref dice, x, row, color);
                Tooth(brush, ref dice, x + .4f, -4.9f, -dice.Roll(.6f, 1.7f) + row * .2f, color);
            }
        }
    }

    /// <summary>What stands in there against the light.</summary>
    protected virtual void PaintGrowth(Brush brush, ref Dice dice, float x, int row, uint color) =>
        Tooth(brush, ref dice, x, .2f, dice.Roll(.5f, 1.9f) - row * .25f, color);

    /// <summary>A rock with dripstones on it, and what grows there.</summary>
    protected void Bank(RoomKit room, int side)
    {
        room.Boulder(V(side * .4f, 0, 0), V(2.3f, 1.5f, 2.4f), Rock);
        for (int i = -1; i <= 1; i++)
            room.Dripstone(V(side * (.5f + i * .3f), 0, i * .6f), -room.Chance.Roll(2.2f, 3.4f) + i * i * .8f, .5f, Rock);
        using (room.At(-side * .35f, 0, 1, 0, room.Chance.Roll(.9f, 1.5f))) Clump(room);
    }

    private static void Tooth(Brush brush, ref Dice dice, float x, float foot, float height, uint color)
    {
        float half = .16f + MathF.Abs(height) * .16f, lean = dice.Roll(-.1f, .1f);
        using SKPath tooth = Soft(true, [new(x - half, foot), new(x - half * .45f, foot - height * .4f), new(x + lean, foot - height * 1.2f),
            new(x + half * .45f, foot - height * .4f), new(x + half, foot), new(x, foot + height * .1f)]);
        brush.Shape(tooth, Palette.Light(color, height > 0 ? .16f : 0), Palette.Dark(color, height > 0 ? 0 : .1f), 0);
    }
}
