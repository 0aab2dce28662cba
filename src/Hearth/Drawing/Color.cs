using System.Globalization;

namespace Hearth;

/// <summary>Straight (not premultiplied) colour, usually 0 to 1; stored as it is set.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1), Clear = new(0, 0, 0, 0);

    /// <summary>From 0xRRGGBB.</summary>
    public static Color Of(uint rgb, float alpha = 1) => new((rgb >> 16 & 255) / 255f, (rgb >> 8 & 255) / 255f, (rgb & 255) / 255f, alpha);

    public static bool TryParse(ReadOnlySpan<char> rrggbb, out Color color)
    {
        bool fits = rrggbb.Length == 6 & uint.TryParse(rrggbb, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out uint rgb);
        color = Of(rgb);
        return fits;
    }

    public Color WithAlpha(float alpha) => this with { A = alpha };

    public static Color Mix(Color a, Color b, float t) =>
        new(a.R + (b.R - a.R) * t, a.G + (b.G - a.G) * t, a.B + (b.B - a.B) * t, a.A + (b.A - a.A) * t);

    /// <summary>The one colour that looks like both, with this one on top.</summary>
    public Color Over(Color below)
    {
        float all = A + below.A * (1 - A);
        return A > 0 ? Mix(below, this, A / all).WithAlpha(all) : below;
    }

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    public Vector4 Vector => new(R, G, B, A);

    /// <summary>Bytes R, G, B, A in memory order, colours multiplied by alpha and clamped.</summary>
    public uint Premultiplied
    {
        get
        {
            float a = Math.Clamp(A, 0, 1);
            return Byte(R * a) | Byte(G * a) << 8 | Byte(B * a) << 16 | Byte(a) << 24;
        }
    }

    /// <summary>Bytes R, G, B, A in memory order, clamped.</summary>
    public uint Bytes => Byte(R) | Byte(G) << 8 | Byte(B) << 16 | Byte(A) << 24;

    private static uint Byte(float value) => (uint)(Math.Clamp(value, 0, 1) * 255 + .5f);
}
