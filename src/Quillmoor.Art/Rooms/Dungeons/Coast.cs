using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons;

/// <summary>A beach through one day, from morning to midnight.</summary>
internal abstract class Coast(ThemeColors colors) : Theme(colors)
{
    protected const uint Foam = 0xF4FFFF, Timber = 0xC08A68;

    public override string Weather => "Fireflies";

    protected virtual bool IsNight => false;

    /// <summary>How far aside it stands, and how far over the horizon.</summary>
    protected virtual (float X, float Up) Sun => (0, .1f);

    /// <summary>It mirrors the sky.</summary>
    protected virtual uint WetSand => Palette.Mix(Colors.Sky!.Value.High, Colors.Sky!.Value.Low, .6f);

    /// <summary>How far aside the sand begins to lie in ripples.</summary>
    protected virtual float FirstRipple => 2.4f;

    /// <summary>What the sea has on it: the sun, its last light, or the moon.</summary>
    private uint Glitter => IsNight ? 0xD8F0FF : Palette.Butter;

    public override void PaintBackcloth(Brush brush, ref Dice dice)
    {
        const float Horizon = -2.5f;
        (uint low, uint high) = Colors.Sky!.Value;
        brush.Block(-8, -10, 16, 5, 0, high);
        brush.Block(-8, -5.5f, 16, 3.1f, 0, high, low);
        (float sun, float up) = Sun;
        brush.Glow(sun, Horizon, 4.5f, Glitter, .7f);
        if (IsNight) brush.Disc(0, Horizon - .3f, 2.3f, 0xFFF4D0);
        else brush.Disc(sun, Horizon - up, .8f, 0xFFF4D0);
        uint cloud = IsNight ? 0x8478C8 : Palette.Light(low, .5f);
        for (int i = 0; i < 7; i++) PaintCloud(brush, ref dice, -7 + i * 2.4f, Horizon - dice.Roll(.5f, 1.5f), dice.Roll(.3f, .5f), cloud);
        if (!IsNight)
            for (int i = 0; i < 4; i++) PaintSail(brush, -5.6f + i * 3.3f, Horizon + .06f, .5f + i % 2 * .3f, Palette.Mix(Palette.Paper, low, .25f));

        brush.Block(-8, Horizon, 16, 2.6f, 0, Palette.Dark(Water, .3f), Palette.Light(Water, .25f));
        for (int row = 0; row < 10; row++)
        {
            float y = Horizon + .08f + row * row * .026f + row * .02f;
            for (int i = 0; i < 3; i++)
            {
                float half = dice.Roll(.2f, .5f) * (.5f + row * .09f), x = sun + dice.Roll(-.5f, .5f) * (1 + row * .25f);
                brush.Block(x - half, y, half * 2, .05f + row * .006f, .03f, Glitter, .8f);
            }
        }

        for (int row = 0; row < 4; row++)
        {
            float y = Horizon + .45f + row * .55f;
            for (float x = -8 + row % 2 * .6f; x < 8; x += 1.2f + row * .15f)
            {
                float half = .3f + row * .1f;
                using SKPath crest = Soft(false, [new(x - half, y + .08f), new(x - half * .2f, y - .1f), new(x + half * .4f, y - .04f),
                    new(x + half, y + .1f)]);
                brush.Trace(crest, Foam, .05f + row * .015f, .65f);
            }
        }
    }

    public override void PaintGround(Brush brush, ref Dice dice)
    {
        uint sand = Colors.Floor;
        brush.Earth(ref dice, Palette.Mix(sand, Colors.Wall, .2f), sand, Palette.Light(sand, .45f), Palette.Mix(sand, Colors.Wall, .6f), .3f);
        PaintTide(brush, ref dice);
        for (int i = 0; i < 70; i++)
        {
            float y = -10.5f + i * .25f, x = dice.Roll(FirstRipple, 5.4f) * (i % 2 * 2 - 1), half = dice.Roll(.4f, 1);
            using SKPath ripple = Soft(false, [new(x - half, y), new(x - half * .4f, y - .13f), new(x + half * .3f, y + .08f),
                new(x + half, y - .06f)]);
            using (brush.At(0, .07f)) brush.Trace(ripple, Palette.Light(sand, .5f), .07f, .5f);
            brush.Trace(ripple, Palette.Mix(sand, Colors.Wall, .7f), .06f, .55f);
        }

        PaintMiddle(brush, ref dice);
        for (int i = 0; i < 34; i++)
        {
            float y = -12.5f + i * .55f, x = dice.Roll(3, 4.9f) * (i % 2 * 2 - 1) * (1 - y * .012f - .08f);
            Find(brush, ref dice, x, y, i);
        }

        brush.Glow(0, -9, 5, Colors.Light, .22f);
    }

    public override void Clump(RoomKit room)
    {
        room.Boulder(default, V(.9f, .5f, .8f), Colors.Wall);
        room.Tuft(V(.45f, 0, .2f), .7f, 0x8CB870);
    }

    /// <summary>Old posts that go down to the water and hold the sand.</summary>
    protected void Groyne(RoomKit room, int side)
    {
        uint wood = Palette.Mix(Palette.Oak, Colors.Wall, .35f);
        for (int i = 0; i < 4; i++)
        {
            float x = side * (1.2f - i * .5f), high = 1.9f - i * .38f + i % 2 * .15f;
            room.Rod(V(x, -.1f, i * .12f), V(x, high, i * .12f), .23f, .2f, wood, 7, Palette.Light(wood, .4f));
            room.Turned(V(x, 0, i * .12f), [new(.27f, 0), new(.25f, .4f - i * .05f)], 0x4F8A78, 7);
        }

        room.Bent(Palette.Sand, Palette.Parch, new(side * 1.2f, 1.5f, .25f, .07f), new(side * .95f, 1, .36f, .07f), new(side * .7f, 1.15f, .4f, .07f),
            new(side * .45f, .72f, .46f, .07f), new(side * .2f, .8f, .5f, .07f));
        if (room.Chance.OneIn(2)) room.Bird(V(side * .7f, 1.62f, .15f), Palette.White, 1.4f);
    }

    private static void PaintCloud(Brush brush, ref Dice dice, float x, float y, float size, uint color)
    {
        for (int i = -2; i <= 2; i++) brush.Disc(x + i * size * .75f, y - (2 - Math.Abs(i)) * size * .22f, size * dice.Roll(.5f, .75f), color, .85f);
        brush.Block(x - size * 2, y, size * 4, size * .5f, size * .25f, color, .85f);
    }

    private static void PaintSail(Brush brush, float x, float foot, float size, uint color)
    {
        using Brush.Scope scope = brush.At(x, foot, size);
        using SKPath sail = Shapes.Of($"M0 -1.5Q.9 -.7 .75 -.2L0 -.2Z"), hull = Shapes.Of($"M-.5 -.15L.9 -.15L.6 0L-.25 0Z");
        brush.Shape(sail, color);
        brush.Shape(hull, Palette.Dark(color, .5f));
    }

    /// <summary>How far the water comes up the beach; more so at the sides.</summary>
    private static SKPath Reach(ref Dice dice, float y)
    {
        SKPoint[] edge = new SKPoint[17];
        for (int i = 0; i < 15; i++)
        {
            float x = -9.1f + i * 1.3f;
            edge[i] = new(x, y + x * x * .055f + (i % 2 == 0 ? .3f : -.3f) * dice.Roll(.5f, 1.2f));
        }

        (edge[15], edge[16]) = (new(14, -22), new(-14, -22));
        return Soft(true, edge);
    }

    /// <summary>Wet sand mirrors what stands behind it, and foam runs out over it.</summary>
    private void PaintTide(Brush brush, ref Dice dice)
    {
        uint sand = Colors.Floor;
        for (int i = 0; i < 2; i++)
        {
            using SKPath old = Reach(ref dice, -8.4f + i * 4.6f);
            brush.Trace(old, Palette.Mix(sand, Colors.Wall, .6f), .12f, .4f);
        }

        using SKPath wet = Reach(ref dice, -11.4f), sea = Reach(ref dice, -13.9f), last = Reach(ref dice, -12.7f);
        brush.Outline(wet, Palette.Light(sand, .4f), .1f, .6f);
        brush.Shape(wet, WetSand, Palette.Mix(Palette.Dark(sand, .12f), Colors.Wall, .3f), 0);
        using (brush.Inside(wet))
        {
            brush.Glow(0, -13.4f, 3.6f, Glitter, .7f);
            PaintMirrored(brush);
            for (int i = 0; i < 3; i++) brush.Trace(last, Foam, .32f - i * .1f, .3f + i * .15f);
        }

        brush.Outline(sea, Foam, .2f, .95f);
        brush.Shape(sea, Palette.Light(Water, .1f), Palette.Light(Water, .45f), 0);
        using Brush.Scope inside = brush.Inside(sea);
        for (int i = 0; i < 3; i++)
            using (brush.At(0, -.5f - i * .65f)) brush.Trace(sea, Foam, .14f - i * .03f, .7f - i * .15f);
    }

    protected virtual void PaintMirrored(Brush brush) { }

    /// <summary>What the tide has brought.</summary>
    protected void Find(Brush brush, ref Dice dice, float x, float y, int number)
    {
        uint color = number % 4 == 0 ? Palette.Coral : number % 4 == 1 ? Palette.Paper : Palette.Rose;
        if (number % 3 == 0)
        {
            using SKPath star = Shapes.Star(x, y, dice.Roll(.2f, .3f), .5f);
            using (brush.At(.03f, .08f)) brush.Outline(star, Palette.Dark(Colors.Floor, .5f), .06f, .5f);
            brush.Outline(star, Palette.Dark(color, .15f), .06f);
            brush.Shape(star, Palette.Light(color, .3f), color, 0);
        }
        else if (number % 3 == 1) Shell(brush, x, y, dice.Roll(.16f, .26f), color);
        else
            for (int i = 0; i < 3; i++)
            {
                float half = dice.Roll(.2f, .45f), up = y + i * .09f;
                using SKPath weed = Soft(false, [new(x - half, up), new(x - half * .3f, up - .13f), new(x + half * .3f, up + .1f),
                    new(x + half, up - .04f)]);
                brush.Trace(weed, i % 2 == 0 ? 0x3E8A70u : 0x62A878u, .1f, .9f);
            }
    }

    /// <summary>A scallop.</summary>
    protected static void Shell(Brush brush, float x, float y, float size, uint color)
    {
        using Brush.Scope scope = brush.At(x, y, size, x * 57);
        using SKPath fan = Soft(true, [new(-.25f, .9f), new(-1.1f, -.1f), new(-.75f, -.9f), new(0, -1.2f), new(.75f, -.9f), new(1.1f, -.1f),
            new(.25f, .9f)]);
        using (brush.At(.1f, .3f)) brush.Shape(fan, Palette.Plum, .4f);
        brush.Shape(fan, Palette.Light(color, .5f), color, 0);
        for (int i = -1; i <= 1; i++) brush.Segment(0, .7f, i * .6f, -.75f, Palette.Dark(color, .25f), .1f, .8f);
    }
}
