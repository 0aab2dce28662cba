namespace Quillmoor.Art.Rooms;

internal sealed partial class RoomKit
{
    public void Lamp(float x, float y, float z, uint color = Palette.Lamp, float power = 1) =>
        Lamps.Add(new(InRoom(V(x, y, z)), Rgb(color), power, Scale));

    /// <summary>The light of a lamp or candle that somebody has to light.</summary>
    public void Lamplight(float x, float y, float z, uint color = Palette.Lamp, float power = 1)
    {
        if (!IsUnlit) Lamp(x, y, z, color, power);
    }

    /// <summary>The glow around such a flame.</summary>
    public void Halo(float x, float y, float z, float scale = 1)
    {
        Effect("Glow", x, y, z, scale);
        if (IsUnlit) Effects[^1] = Effects[^1] with { IsOut = true };
    }

    /// <summary>Wide light without a source or shadows, which keeps furniture and faces out of the murk.</summary>
    public void Fill(float x, float y, float z, uint color, float power, float spread = 1.6f) =>
        Lamps.Add(new(InRoom(V(x, y, z)), Rgb(color), power, spread * Scale, IsSoft: true));

    /// <summary>
    /// Until it is disposed, parts shine by themselves: 1.01 shows their colours as they are, 2 is brightest, less than 1 dims them.
    /// </summary>
    public LightScope Shining(float glow = 1.01f)
    {
        LightScope scope = new(this, Glow, Solids);
        Glow = glow;
        Solids = null;
        return scope;
    }

    /// <summary>Until it is disposed, parts stand in the way of neither light nor feet.</summary>
    public LightScope Airy() => Shining(Glow);

    /// <summary>Until it is disposed, parts stand where nobody walks: in the way of light, but not of feet.</summary>
    public LightScope Aside()
    {
        LightScope scope = new(this, Glow, Solids);
        Solids = walls;
        return scope;
    }

    /// <summary>Until it is disposed, parts stand in the moonlight.</summary>
    public LightScope Night() => Shining(LightBake.Moonlit);

    /// <summary>A ball that shines by itself.</summary>
    public void Flame(Vector3 at, Vector3 radii, uint color, float glow = 1.9f)
    {
        using (Shining(glow)) Ball(at, radii, color, 8, 6);
    }

    /// <summary>The painted flame of a candle.</summary>
    public void Wick(Vector3 foot, float height, uint color = Palette.Lamp)
    {
        if (IsUnlit) Stroke(foot, 0, height * .4f, .035f, Palette.Ink);
        else Tongue(foot, height, color);
    }

    private void Tongue(Vector3 foot, float height, uint color)
    {
        using LightScope light = Shining(2);
        using Scope scope = At(foot, default, height);
        Patch(V(0, .3f, 0), [new(.27f, 0), new(0, .7f), new(-.27f, 0), new(-.16f, -.27f), new(.16f, -.27f)], Palette.Paper, color);
    }

    public void Candle(Vector3 foot, float height = .2f)
    {
        Turned(foot, [new(.06f, 0), new(.055f, height), new(0, height)], Palette.Paper, 5);
        Wick(foot + V(0, height, .02f), .22f);
    }

    /// <summary>A candle on the wall.</summary>
    public void Sconce(float x, float y)
    {
        using LightScope light = Airy();
        Oval(V(x, y - .1f, Back + .05f), .34f, .62f, Palette.Brass, 8, Palette.BrassDark);
        Turned(V(x, y - .36f, Back + .3f), [new(0, 0), new(.07f, .08f), new(.17f, .18f), new(0, .18f)], Palette.BrassDark, 7, Palette.Brass);
        Turned(V(x, y - .18f, Back + .3f), [new(.075f, 0), new(.07f, .24f)], Palette.Paper, 5);
        Wick(V(x, y + .06f, Back + .32f), .34f);
        Lamplight(x, y + .1f, Back + .85f, Palette.Lamp, .45f);
        Halo(x, y + .18f, Back + .42f);
    }

    /// <summary>A lantern that sways on a long chain.</summary>
    public void Lantern(float x, float y, float z = -2, uint color = Palette.Lamp, float power = 1.1f)
    {
        using (Airy())
        using (Alive(V(x, Ceiling, z), Movement.Sway(1.6f, 3, x))) HungLantern(V(x, y, z), Ceiling, color);

        Lamplight(x, y - .1f, z, color, power);
    }

    /// <param name="knot">The height at which its cord is tied.</param>
    public void HungLantern(Vector3 at, float knot, uint color = Palette.Lamp)
    {
        Stroke(at + V(0, .35f, 0), 0, knot - at.Y - .35f, .05f, Palette.Walnut);
        LanternBody(at, color);
    }

    public void LanternBody(Vector3 at, uint color = Palette.Lamp)
    {
        using (Shining(.95f))
        {
            Turned(at, [new(.34f, .2f), new(.14f, .36f), new(0, .44f)], Palette.BrassDark, 6, Palette.Brass);
            Turned(at, [new(.1f, -.34f), new(.23f, -.24f)], Palette.BrassDark, 6, Palette.Brass);
            foreach (int side in Sides) Stroke(at + V(side * .1f, -.25f, .26f), side * .025f, .46f, .035f, Palette.BrassDark);
        }

        (uint low, uint high) = IsUnlit ? (0x4A4878u, 0x7C80B8u) : (color, Palette.Light(color, .7f));
        using (Shining(IsUnlit ? .8f : 1.9f)) Turned(at, [new(.2f, -.25f), new(.26f, .21f)], low, 6, high);
        Halo(at.X, at.Y, at.Z + .35f, 1.2f);
    }

    /// <summary>Two wheels of candles, with drops of glass below them.</summary>
    public void Chandelier(float x, float y, float z)
    {
        using (Shining(1.02f))
        using (Alive(V(x, Ceiling, z), Movement.Sway(1.3f, 2)))
        using (At(x, y, z))
        {
            Stroke(default, 0, Ceiling - y, .07f, Palette.BrassDark);
            Turned([new(0, -.5f), new(.2f, -.28f), new(.07f, -.1f), new(.15f, .3f), new(.05f, .7f)], Palette.BrassDark, 7, Palette.Lamp);
            CandleWheel(0, 1.25f, 7);
            CandleWheel(.55f, .62f, 4);
        }

        Lamplight(x, y - .1f, z + .3f, Palette.Lamp, 1.25f);
        foreach (int side in Sides) Halo(x + side * .75f, y + .4f, z + 1.3f, 1.5f);
    }

    /// <summary>A hearth of bricks with its chimney up to the ceiling, and a fire in it.</summary>
    public void Fireplace(float x)
    {
        const uint Brick = 0xE0A08C;
        const float Front = Back + .72f;
        Box(V(x, .95f, Back + .35f), V(2.1f, 1.9f, .7f), Brick, .08f);
        Sheet(V(x - 1, 0, Front), V(2, 0, 0), V(0, 1.85f, 0), Pattern.Bricks, Brick, 1.85f, 3);
        Box(V(x, 1.98f, Back + .42f), V(2.5f, .2f, .95f), Palette.Maple, .05f, Palette.Sand);
        Box(V(x, 4.5f, Back + .22f), V(1.6f, 4.9f, .44f), Brick, 0);
        Sheet(V(x - .8f, 2.08f, Back + .45f), V(1.6f, 0, 0), V(0, 4.9f, 0), Pattern.Bricks, Brick, 1.85f, 3);
        Doorway(V(x, 0, Front + .01f), 1.66f, 1.66f, Palette.Parch);
        using (Shining()) Doorway(V(x, 0, Front + .02f), 1.34f, 1.5f, 0xC8552F, 0x4A2434);
        foreach (int side in Sides) Rod(V(x + side * .45f, .08f, Front + .25f), V(x - side * .25f, .22f, Front + .15f), .09f, .09f, Palette.Oak, 5);
        Fire(V(x, .18f, Front + .1f), 1);
        Lamp(x, .9f, Back + 1.7f, 0xFF9A4A, 1.2f);
    }

    /// <summary>Painted tongues that breathe, with sparks and a glow before them.</summary>
    public void Fire(Vector3 foot, float height, bool isCold = false)
    {
        (uint color, string effect) = isCold ? (0x4FB3E8u, "BlueFire") : (0xFF8A3Au, "Fire");
        using (Alive(foot, Movement.Pulse(.07f, 17, foot.X)))
            for (int i = -1; i <= 1; i++) Tongue(foot + V(i * height * .24f, 0, i == 0 ? .02f : 0), height * (i == 0 ? .9f : .62f), color);
        Effect(effect, foot.X, foot.Y + height * .2f, foot.Z + .25f, height);
    }

    /// <summary>A bowl of fire on a stone foot.</summary>
    public void Brazier(Vector3 foot, uint stone, bool isCold)
    {
        Turned(foot, [new(.36f, 0), new(.3f, .2f), new(.14f, .35f), new(.14f, 1.05f)], Palette.Dark(stone, .15f), 8, stone);
        Turned(foot, [new(.14f, 1.05f), new(.42f, 1.3f), new(.46f, 1.5f), new(0, 1.4f)], Palette.BrassDark, 8, Palette.Lamp);
        Blaze(foot + V(0, 1.42f, .1f), .85f, isCold);
    }

    /// <summary>A torch in a ring on the wall.</summary>
    public void Torch(Vector3 wall, bool isCold)
    {
        using (Airy())
            Turned(wall + V(0, -.65f, .3f), [new(.04f, 0), new(.08f, .45f), new(.18f, .55f), new(.18f, .7f)], Palette.Oak, 6, Palette.Brass);
        Blaze(wall + V(0, 0, .35f), .65f, isCold);
    }

    private void Blaze(Vector3 foot, float height, bool isCold)
    {
        Fire(foot, height, isCold);
        Lamp(foot.X, foot.Y + .4f, foot.Z + .8f, isCold ? 0x7FD8FFu : 0xFFB060u, .85f);
    }

    private void CandleWheel(float y, float radius, int candles)
    {
        Turned(V(0, y, 0), [new(radius - .05f, -.07f), new(radius + .04f, -.03f), new(radius, .07f)], Palette.BrassDark, 14, Palette.Lamp);
        for (int i = 0; i < candles; i++)
        {
            Vector2 way = Around(i * MathF.PI / (candles - 1)) * radius;
            Vector3 foot = V(way.X, y, way.Y);
            Candle(foot + V(0, .05f, 0), .24f);
            Ribbon(foot - V(0, 0, .05f), u => new(-way.X * u, -.07f - .3f * radius * MathF.Sin(u * 2.3f)), 4, .045f, Palette.Brass);
            Peak(foot - V(0, .16f, -.05f), .13f, -.22f, 0xD8F4FF, Palette.Sky);
        }
    }

    public readonly struct LightScope(RoomKit room, float glow, List<Solid>? solids) : IDisposable
    {
        public void Dispose()
        {
            room.Glow = glow;
            room.Solids = solids;
        }
    }
}
