using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons;

/// <summary>The way to the winter's house.</summary>
internal abstract class Frost(ThemeColors colors) : Theme(colors)
{
    protected const uint Snow = 0xF0F4FF, Ice = 0x9CD0F4, Deep = 0x4878C0;

    public override Pattern Floor => Pattern.Plaster;

    public override Pattern Wall => Pattern.Ice;

    public override bool HasColdFire => true;

    public override string Weather => "Snow";

    public override void PaintBackcloth(Brush brush, ref Dice dice)
    {
        (uint low, uint high) = Colors.Sky!.Value;
        brush.Block(-8, -10, 16, 5, 0, high);
        brush.Block(-8, -5, 16, 5, 0, high, low);
        brush.Glow(0, -2, 5, Palette.Mix(low, Snow, .5f), .6f);
        PaintFar(brush, ref dice);
        for (float x = -8; x < 8.5f; x += 1.1f)
        {
            using SKPath drift = Lump(ref dice, x, .3f, dice.Roll(.8f, 1.3f), dice.Roll(.5f, .8f), .08f, 9);
            brush.Shape(drift, Palette.Mix(Snow, low, .1f), Palette.Mix(Colors.Floor, Colors.Wall, .3f), 0);
        }
    }

    protected abstract void PaintFar(Brush brush, ref Dice dice);

    public override void PaintGround(Brush brush, ref Dice dice)
    {
        uint floor = Colors.Floor;
        brush.Earth(ref dice, Palette.Mix(floor, Colors.Wall, .25f), floor, Snow, Colors.Wall, .32f);
        PaintMiddle(brush, ref dice);
        for (int i = 0; i < 30; i++)
        {
            float y = -15.6f + i * .75f, x = (Stage.WingAt(y) + dice.Roll(-.3f, .9f)) * (i % 2 * 2 - 1);
            Drift(brush, ref dice, x, y, dice.Roll(.9f, 1.5f));
        }

        brush.Glow(0, -9, 5, Colors.Light, .25f);
        brush.Veil(-8, -16, 16, 1, Colors.Wall, .5f, 0);
    }

    /// <summary>Everything stands in snow.</summary>
    public override void Wing(RoomKit room, int side, int place) =>
        room.Ball(V(side * .4f, -.1f, .1f), V(1.25f, .5f, 1.3f), Palette.Mix(Colors.Floor, Colors.Wall, .2f), 10, 5, top: Snow);

    public override void Clump(RoomKit room)
    {
        room.Ball(default, V(.6f, .25f, .5f), Snow, 7, 4);
        Sprout(room);
    }

    public override void Hanging(RoomKit room)
    {
        using LightScope light = room.Shining();
        foreach (int side in Sides) room.Dripstone(V(side * .22f, 0, .2f), room.Chance.Roll(.9f, 2.2f), .2f, Colors.Accent);
    }

    protected void Fan(RoomKit room, float height)
    {
        using (room.Shining(1.08f))
            for (int i = -3; i <= 3; i++)
                room.Crystal(V(i * .25f, 0, -.3f + Math.Abs(i) % 2 * .3f), height * (1 - Math.Abs(i) * .19f), .42f,
                    Palette.Mix(Colors.Accent, Colors.Wall, Math.Abs(i) % 2 * .5f), -i * .17f);
        room.Block(V(0, .5f, 0), V(2.4f, 1, 1.2f));
        room.Fill(0, 2.4f, 1, Colors.Accent, .7f, 1.2f);
    }

    protected void Shards(RoomKit room, int side)
    {
        for (int i = 0; i < 4; i++)
            room.Crystal(V(side * (.75f - i * .36f), 0, i * .28f - .3f), 2.9f - i * .62f, .42f - i * .03f, i % 2 == 0 ? Ice : Colors.Accent,
                side * (.05f + i * .1f));
    }

    protected void PaintPeaks(Brush brush, ref Dice dice, uint far)
    {
        for (int row = 0; row < 2; row++)
            for (int i = 0; i < 6; i++)
            {
                float x = -7.6f + i * 3 + row * 1.5f, tall = (row == 0 ? 3.3f : 2.2f) * dice.Roll(.8f, 1.1f);
                Mountain(brush, x, tall, tall * .85f, Palette.Mix(Colors.Wall, far, .5f - row * .25f));
            }

        for (int i = 0; i < 26; i++)
        {
            float x = -8 + i * .64f, tall = dice.Roll(.7f, 1.25f);
            uint needles = Palette.Mix(0x3E7898, Colors.Wall, .35f);
            for (int k = 0; k < 3; k++)
            {
                float half = tall * (.34f - k * .08f), foot = -.2f - k * tall * .27f;
                using SKPath tier = Shapes.Of($"M{x - half} {foot}L{x} {foot - tall * .46f}L{x + half} {foot}Z");
                brush.Shape(tier, Snow, needles, 0);
            }
        }
    }

    private static void Mountain(Brush brush, float x, float tall, float half, uint color)
    {
        using SKPath lit = Shapes.Of($"M{x - half} .3L{x} {-tall}L{x + half * .14f} {-tall * .5f}L{x - half * .08f} .3Z");
        using SKPath dark = Shapes.Of($"M{x} {-tall}L{x + half} .3L{x - half * .08f} .3L{x + half * .14f} {-tall * .5f}Z");
        brush.Shape(lit, Palette.Mix(color, Snow, .35f));
        brush.Shape(dark, color);
        using Brush.Scope scope = brush.At(x, -tall, half);
        float high = tall / half;
        using SKPath top = Shapes.Of($"M-.36 {high * .36f}L0 0L.36 {high * .36f}L.18 {high * .28f}L0 {high * .44f}L-.16 {high * .28f}Z");
        brush.Shape(top, Snow);
    }

    /// <summary>Wind has laid it down, and it keeps a blue shadow.</summary>
    private void Drift(Brush brush, ref Dice dice, float x, float y, float half)
    {
        using SKPath drift = Lump(ref dice, x, y, half, half * .5f, .1f, 9);
        using (brush.At(.04f, .1f)) brush.Shape(drift, Colors.Wall, .25f);
        brush.Shape(drift, Snow, Palette.Mix(Colors.Floor, Snow, .1f), 0);
    }

    protected static void Skates(Brush brush, ref Dice dice, int loops, Func<float, float> middle, float reach)
    {
        for (int i = 0; i < loops; i++)
        {
            float x = -4.4f + i * 8.8f / loops, y = middle(x) + dice.Roll(-reach, reach) * .6f, size = dice.Roll(.5f, .9f);
            using SKPath loop = Soft(false, [new(x - size * 1.6f, y + size * .5f), new(x, y - size * .2f), new(x + size, y - size * .7f),
                new(x + size * .4f, y - size),
                new(x - size * .1f, y - size * .4f), new(x + size * .8f, y + size * .3f), new(x + size * 2, y + size * .5f)]);
            brush.Trace(loop, Palette.White, .055f, .85f);
        }
    }
}
