using System.Numerics;

namespace Quillmoor.Art.Rooms;

internal sealed partial class RoomKit
{
    /// <summary>A candle on the wall.</summary>
    public void Sconce(float x, float y)
    {
        Box(V(x, y - .2f, Back + .14f), V(.12f, .3f, .12f), Palette.BrassDark);
        Rod(V(x, y - .2f, Back + .25f), V(x, y - .02f, Back + .3f), .05f, .1f, Palette.Brass, 7);
        Flame(V(x, y + .12f, Back + .3f), V(.11f, .17f, .11f), Palette.Butter);
        Lamp(x, y + .1f, Back + .75f, Palette.Lamp, .5f);
        Effect("Glow", x, y + .12f, Back + .42f);
    }

    /// <summary>A lantern on a long chain.</summary>
    public void Lantern(float x, float y, float z = -2, uint color = Palette.Lamp, float power = 1.2f)
    {
        Vector3 at = V(x, y, z);
        Solids = null;
        Rod(V(x, y + .35f, z), V(x, Ceiling, z), .03f, .03f, Palette.Walnut, 5);
        Turned(at, [new(0, .38f), new(.05f, .36f), new(.3f, .22f), new(.32f, .19f)], Palette.BrassDark);
        Turned(at, [new(0, -.27f), new(.2f, -.27f), new(.22f, -.2f)], Palette.Brass);
        for (int i = 0; i < 4; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.PI / 2 + .78f);
            Rod(V(x + cos * .24f, y - .22f, z + sin * .24f), V(x + cos * .26f, y + .22f, z + sin * .26f), .022f, .022f, Palette.BrassDark, 4);
        }

        Solids = furniture;
        Flame(at, V(.22f, .23f, .22f), Palette.Light(color, .45f));
        Lamp(x, y - .1f, z, color, power);
        Effect("Glow", x, y, z + .3f);
    }

    /// <summary>A wheel of eight candles.</summary>
    public void Chandelier(float x, float y, float z)
    {
        const float Radius = .97f;
        Vector3 at = V(x, y, z);
        Solids = null;
        Rod(at + V(0, .1f, 0), V(x, Ceiling, z), .03f, .03f, Palette.BrassDark, 5);
        Turned(at, [new(.95f, 0), new(1.02f, .02f), new(1.02f, .12f), new(.95f, .14f), new(.92f, .07f), new(.95f, 0)], Palette.Oak, 16);
        Ball(at + V(0, .4f, 0), .14f, Palette.Brass, 8, 6);
        for (int i = 0; i < 8; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 8 + .2f);
            Vector3 foot = at + V(cos * Radius, .14f, sin * Radius);
            Rod(foot, at + V(0, .4f, 0), .02f, .02f, Palette.BrassDark, 4);
            Rod(foot, foot + V(0, .16f, 0), .06f, .055f, Palette.Paper, 6);
            Flame(foot + V(0, .28f, 0), V(.055f, .13f, .055f), Palette.Butter);
            if (i % 2 == 0) Effect("Glow", foot.X, foot.Y + .28f, foot.Z + .1f);
        }

        Solids = furniture;
        Lamp(x, y - .25f, z + .3f, Palette.Lamp, 2.1f);
    }

    /// <summary>Something that shines by itself.</summary>
    public void Flame(Vector3 at, Vector3 radii, uint color, float glow = 1.9f)
    {
        Glow = glow;
        Ball(at, radii, color, 8, 6);
        Glow = 1;
    }

    /// <summary>A chimney from floor to ceiling with a fire in it.</summary>
    public void Fireplace(float x)
    {
        const uint Stone = 0xA07A7C, Lit = 0xC49A90;
        Box(V(x, .9f, Back + .35f), V(1.7f, 1.8f, .7f), Stone, .08f, Lit);
        Box(V(x, 1.85f, Back + .42f), V(2.1f, .16f, .95f), Palette.Maple, .04f);
        Box(V(x, 4.4f, Back + .3f), V(1.1f, 5, .55f), Stone, .07f, Lit);
        Glow = .9f;
        Box(V(x, .65f, Back + .69f), V(1, 1.1f, .06f), 0x4A2434, .2f, 0x8A3A34);
        Glow = 2;
        for (int i = 0; i < 3; i++)
            Rod(V(x - .25f + i * .25f, .2f, Back + .78f), V(x - .22f + i * .22f, .6f + .2f * (i % 2), Back + .78f), .14f, .02f, i == 1 ? 0xFFD25Au : 0xFF8A3Au, 7);
        Glow = 1;
        Lamp(x, .9f, Back + 1.4f, 0xFF9A4A, 1.2f);
        Food(V(x - .6f, 1.93f, Back + .5f), Dish.Candle);
        Food(V(x + .6f, 1.93f, Back + .5f), Dish.Candle);
    }
}
