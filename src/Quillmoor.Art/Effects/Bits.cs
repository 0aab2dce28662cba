using System.Numerics;
using Hearth;

namespace Quillmoor.Art.Effects;

/// <summary>How strong a sprite is during its life.</summary>
public enum Shine
{
    /// <summary>Strong at once, then fading.</summary>
    Fades,

    /// <summary>Comes and goes.</summary>
    Swells,

    /// <summary>The same all the time.</summary>
    Stays,
}

/// <summary>
/// Sprites of one kind. Each has its own place, start and turn by a hash of its number, so the same moment always looks the same. Distances are
/// for a whole life, in units of the world; colours are 0xRRGGBB.
/// </summary>
public sealed record Bits(int Cell, uint Color, float Size, int Count = 1)
{
    /// <summary>Colour and size at the end of the life; the same if not set.</summary>
    public uint? ColorEnd { get; init; }

    public float? SizeEnd { get; init; }

    public float Alpha { get; init; } = 1;

    /// <summary>1 gives light, 0 paints over.</summary>
    public float Add { get; init; } = 1;

    public Shine Shine { get; init; }

    /// <summary>Seconds; 0 for as long as the effect.</summary>
    public float Life { get; init; }

    /// <summary>Seconds until the first starts, and over how many more the others follow.</summary>
    public float Delay { get; init; }

    public float Stagger { get; init; }

    /// <summary>Middle and half size of the space in which they start.</summary>
    public Vector3 At { get; init; }

    public Vector3 Spread { get; init; }

    public Vector3 Move { get; init; }

    /// <summary>Outwards from the middle, all around in the picture's plane; negative draws inwards.</summary>
    public float Burst { get; init; }

    public float Fall { get; init; }

    /// <summary>Radius and turns of a spiral about the y axis.</summary>
    public float Orbit { get; init; }

    public float Turns { get; init; } = 1;

    public float Sway { get; init; }

    /// <summary>Radians: at the start, by chance, and during the life.</summary>
    public float Roll { get; init; }

    public float RollSpread { get; init; }

    public float Spin { get; init; }

    /// <summary>Height as a part of the width.</summary>
    public float Tall { get; init; } = 1;

    /// <summary>Lies on the floor.</summary>
    public bool IsFlat { get; init; }

    internal void Draw(float time, float length, bool loops, float strength, EffectCanvas canvas)
    {
        float life = Life > 0 ? Life : length;
        for (int i = 0; i < Count; i++)
        {
            float u = loops ? Phase(time, length, life, i) : (time - Delay - Chance(i, 0) * Stagger) / life;
            if (u is >= 0 and <= 1) Draw(i, u, strength, canvas);
        }
    }

    /// <summary>A whole number of lives fits into a loop, so that it closes without a jump.</summary>
    private float Phase(float time, float length, float life, int i)
    {
        float turns = MathF.Max(1, MathF.Round(length / life)), all = time / length * turns + (float)i / Count + Chance(i, 0) * .5f / Count;
        return all - MathF.Floor(all);
    }

    private void Draw(int i, float u, float strength, EffectCanvas canvas)
    {
        float rest = 1 - u, eased = 1 - rest * rest * rest;
        float alpha = Alpha * strength * Shine switch { Shine.Fades => rest, Shine.Swells => MathF.Sin(u * MathF.PI), _ => 1 };
        if (alpha <= .004f) return;
        Vector3 at = At + Spread * new Vector3(Chance(i, 1) * 2 - 1, Chance(i, 2) * 2 - 1, Chance(i, 3) * 2 - 1) + Move * u;
        if (Burst != 0)
        {
            (float sin, float cos) = MathF.SinCos((i + Chance(i, 4) * .8f) * MathF.Tau / Count);
            at += new Vector3(cos, sin, 0) * ((Burst > 0 ? eased : u - 1) * Burst * (.6f + .4f * Chance(i, 5)));
        }

        if (Orbit != 0)
        {
            (float sin, float cos) = MathF.SinCos((float)i / Count * MathF.Tau + u * Turns * MathF.Tau);
            at += new Vector3(cos, 0, sin) * Orbit;
        }

        at.Y -= Fall * u * u;
        at.X += Sway * MathF.Sin(u * 7 + i * 2.1f);
        float size = SizeEnd is { } end ? Size + (end - Size) * eased : Size;
        uint color = ColorEnd is { } last ? Palette.Mix(Color, last, u) : Color;
        canvas.Sprite(at, size, Cell, Hearth.Color.Of(color, alpha), Add, Roll + (Chance(i, 6) - .5f) * RollSpread + Spin * u, IsFlat, Tall);
    }

    private static float Chance(int i, int which) => (Palette.Scramble((uint)(i * 7919 + which * 104729 + 17)) & 0xFFFF) / 65536f;
}
