namespace Quillmoor.Art.Effects;

/// <summary>
/// Sprites of one kind, one line of a recipe. Each has its own place, start and turn by a hash of its number, so the same moment always looks
/// the same. Distances are for a whole life; docs/effects.md explains the values.
/// </summary>
internal sealed record Bits
{
    /// <summary>Which picture of the effects' sheet.</summary>
    public int Cell;
    public int Count = 1;
    public uint Seed;

    // Looks
    public uint Color;
    public uint ColorEnd;
    public float Size;
    public float SizeEnd;
    /// <summary>Chance in size.</summary>
    public float Vary;
    /// <summary>Height by width.</summary>
    public float Tall = 1;
    public float Alpha = 1;
    /// <summary>1 gives light, 0 paints over.</summary>
    public float Add;
    public Shine Shine;

    // Seconds
    public float Life;
    public float Delay;
    /// <summary>In what time the others follow the first.</summary>
    public float Stagger;

    // Ways
    public Vector3 At;
    /// <summary>Half the size of the space in which they start.</summary>
    public Vector3 Spread;
    public Vector3 Move;
    /// <summary>Outwards in the picture; negative draws inwards.</summary>
    public float Burst;
    /// <summary>Outwards along the floor.</summary>
    public float Ground;
    /// <summary>Radius of the way about the upright axis, which they go round <see cref="Turns"/> times.</summary>
    public float Orbit;
    public float Turns;
    public float Fall;
    public float Sway;

    // Radians: at the start, by chance, and during the life
    public float Roll;
    public float RollSpread;
    public float Spin;

    public bool IsFlat;
    public bool IsAimed;
    public bool PointsOut;

    public float End => Delay + Stagger + Life;

    /// <summary>As a piece of another recipe: of another size, later and elsewhere.</summary>
    public Bits Placed(float scale, float delay, Vector3 at) => this with
    {
        Size = Size * scale,
        SizeEnd = SizeEnd * scale,
        Delay = Delay + delay,
        At = At * scale + at,
        Spread = Spread * scale,
        Move = Move * scale,
        Burst = Burst * scale,
        Ground = Ground * scale,
        Orbit = Orbit * scale,
        Fall = Fall * scale,
        Sway = Sway * scale,
    };

    /// <param name="loop">Length of the loop; 0 for an effect that plays once.</param>
    /// <param name="aim">Where the effect's object points in the picture, in radians.</param>
    public void Draw(float time, float loop, float strength, float aim, EffectCanvas canvas)
    {
        for (int i = 0; i < Count; i++)
        {
            float age = loop > 0 ? Phase(time, loop, i) : (time - Delay - Stagger * i / Count) / Life;
            if (age is >= 0 and <= 1) Draw(i, age, strength, aim, canvas);
        }
    }

    /// <summary>A whole number of lives fits into a loop, so that it closes without a jump.</summary>
    private float Phase(float time, float loop, int i)
    {
        float lives = MathF.Max(1, MathF.Round(loop / Life)), all = time / loop * lives + (float)i / Count - Delay / Life;
        return all - MathF.Floor(all);
    }

    /// <param name="age">From 0 to 1 in a life.</param>
    private void Draw(int i, float age, float strength, float aim, EffectCanvas canvas)
    {
        float rest = 1 - age, eased = 1 - rest * rest * rest;
        float alpha = Alpha * strength * Shine switch
        {
            Shine.Fades => 1 - age * age,
            Shine.Swells => MathF.Min(1, 1.5f * MathF.Sin(age * MathF.PI)),
            _ => 1,
        };
        if (alpha <= .004f) return;

        float size = (Size + (SizeEnd - Size) * (SizeEnd > Size ? eased : age)) * (1 + Vary * Chance(i, 7));
        if (Shine == Shine.Pops) size *= MathF.Min(1, MathF.Min(age * 8, rest * 4));
        float around = (i + .4f * Chance(i, 4)) * MathF.Tau / Count;
        float roll = Roll + Chance(i, 6) * RollSpread + Spin * age + (IsAimed ? aim : 0) + (PointsOut ? around - MathF.PI / 2 : 0);
        Color color = Hearth.Color.Of(Palette.Mix(Color, ColorEnd, age), alpha);
        canvas.Sprite(Place(i, age, eased, around), size, Cell, color, Add, roll, IsFlat, Tall);
    }

    private Vector3 Place(int i, float age, float eased, float around)
    {
        Vector3 at = At + Spread * new Vector3(Chance(i, 1), Chance(i, 2), Chance(i, 3)) + Move * age;
        if (Burst != 0 || Ground != 0)
        {
            (float sin, float cos) = MathF.SinCos(around);
            float way = (Burst + Ground > 0 ? eased : age * age - 1) * (.8f + .2f * Chance(i, 5));
            at += new Vector3(cos * (Burst + Ground), sin * Burst, sin * Ground) * way;
        }

        if (Orbit != 0)
        {
            // The golden angle keeps sprites apart whenever they start; those that stay are spaced by their phases alone.
            (float sin, float cos) = MathF.SinCos((Shine == Shine.Stays ? 0 : i * 2.4f) + age * Turns * MathF.Tau);
            at += new Vector3(cos, 0, sin) * Orbit;
        }

        return at + new Vector3(Sway == 0 ? 0 : Sway * MathF.Sin(age * MathF.Tau + i * 2.1f), -Fall * age * age, 0);
    }

    /// <summary>From -1 to 1.</summary>
    private float Chance(int i, int which) => (Palette.Scramble(Seed + (uint)(i * 7919 + which * 104729)) & 0xFFFF) / 32768f - 1;
}
