namespace Quillmoor.Art;

/// <summary>The one list of colours (0xRRGGBB). World, figures, icons and windows all draw from here.</summary>
public static class Palette
{
    // Ink and night
    public const uint Ink = 0x3B2140;
    public const uint Plum = 0x5A3157;
    public const uint Night = 0x1D2148;
    public const uint Dusk = 0x3A3F7D;
    public const uint Mauve = 0x8C6AA8;

    // Wood and paper
    public const uint Walnut = 0x6A3B34;
    public const uint Oak = 0xA9643C;
    public const uint Maple = 0xD8965A;
    public const uint Sand = 0xE3BC86;
    public const uint Parch = 0xF6DFB4;
    public const uint Paper = 0xFFF3D9;

    // Light and brass
    public const uint Butter = 0xFFE9A8;
    public const uint Lamp = 0xFFC861;
    public const uint Brass = 0xE6A93C;
    public const uint BrassDark = 0xA86424;
    /// <summary>Polished brass runs from the first to the second, top to bottom.</summary>
    public const uint BrassShine = 0xFFE08A, BrassShade = 0xC9822F;

    // Enamel and cloth
    public const uint Coral = 0xF06B55;
    public const uint Leaf = 0x73C255;
    public const uint Teal = 0x2FA8A0;
    public const uint Sky = 0x4FB3E8;
    public const uint Violet = 0x9B6CE0;
    public const uint Rose = 0xF48FB0;
    public const uint Honey = 0xF7B733;

    // Materials
    public const uint Steel = 0xB9C6D8;
    public const uint Iron = 0x6B7188;
    public const uint Stone = 0x9C97A6;
    public const uint Bone = 0xF3E9D0;
    public const uint Leather = 0x8A5236;
    public const uint White = 0xFFFFFF;

    /// <summary>Common, Fine, Rare, Epic, Legend, Myth.</summary>
    public static readonly uint[] Rarity = [0xB8A99A, 0x6FC158, 0x46ABEA, 0xA268E6, 0xF5B02E, 0xF2577B];

    public static readonly uint[] Skin = [0xFFD9B8, 0xF7C59B, 0xE0A273, 0xC48250, 0x9E613E, 0xFFE4CF];

    public static readonly uint[] Hair =
        [0x5B3327, 0x2E2438, 0xE8A33D, 0xC8552F, 0xF2DFA6, 0xB9C0DA, 0x7A4FB0, 0x3D8F88, 0xE77FA0, 0x8C5A3A];

    public static readonly uint[] Cloth =
        [Coral, Teal, Sky, Leaf, Violet, Rose, Brass, 0x4B62B8, 0xC94B63, 0x3E8E5A, 0xE98B3F, 0x7D87A8];

    public static uint Mix(uint a, uint b, float t) => Channel(a, b, t, 16) | Channel(a, b, t, 8) | Channel(a, b, t, 0);

    /// <summary>Shades go towards plum, never towards grey: .2 for form, .35 for edges, .7 for the outline of a text.</summary>
    public static uint Dark(uint color, float t = .35f) => Mix(color, Ink, t);

    /// <summary>Lights go towards butter.</summary>
    public static uint Light(uint color, float t = .35f) => Mix(color, 0xFFF6DC, t);

    public static SKColor Skia(uint color, float alpha = 1) =>
        new((byte)(color >> 16), (byte)(color >> 8), (byte)color, (byte)(Math.Clamp(alpha, 0, 1) * 255 + .5f));

    /// <summary>The seed of all that is drawn for a name: the same on every machine and in every run.</summary>
    public static uint Hash(ReadOnlySpan<char> name)
    {
        // FNV-1a.
        uint hash = 2166136261;
        foreach (char letter in name) hash = (hash ^ letter) * 16777619;
        return Scramble(hash);
    }

    /// <summary>Spreads close numbers far apart.</summary>
    public static uint Scramble(uint number)
    {
        number = (number ^ number >> 16) * 0x7FEB352D;
        number = (number ^ number >> 15) * 0x846CA68B;
        return number ^ number >> 16;
    }

    private static uint Channel(uint a, uint b, float t, int shift)
    {
        float from = a >> shift & 255, to = b >> shift & 255;
        return (uint)(Math.Clamp(from + (to - from) * t, 0, 255) + .5f) << shift;
    }
}
