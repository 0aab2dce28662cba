namespace Quillmoor;

/// <summary>Colours of texts and tinted pictures.</summary>
public static class Hue
{
    public static readonly Color Ink = Color.Of(0x3B2140), Plum = Color.Of(0x5A3157), Second = Color.Of(0xA0603C), Heading = Color.Of(0x8A3F4A),
        Gain = Color.Of(0x3E8A3A), Cream = Color.Of(0xFFF6DC), White = Color.White, Night = Color.Of(0x1E0F2A),
        Evening = Color.Of(0x2E3268);

    /// <summary>On paper: what is wrong or missing, and what is or will be better.</summary>
    public static readonly Color Loss = Color.Of(0xC33B3F), Better = Color.Of(0x3A6C9E);

    public static readonly Color Butter = Color.Of(0xFFE9A8), Lamp = Color.Of(0xFFC861), Leaf = Color.Of(0x73C255), Coral = Color.Of(0xF06B55),
        Sky = Color.Of(0x4FB3E8), Violet = Color.Of(0x9B6CE0), Honey = Color.Of(0xF7B733), Wood = Color.Of(0xD09560), Off = Color.Of(0xB3A4AC);

    /// <summary>The colours that texts ask for and that no paint in the inn has, with those that are used instead.</summary>
    public static readonly IReadOnlyDictionary<Color, Color> ForNeon = new Dictionary<Color, Color>
    {
        [Color.Of(0x32FF00)] = Color.Mix(Leaf, Cream, .35f),
        [Color.Of(0x00FF00)] = Color.Mix(Leaf, Cream, .35f),
        [Color.Of(0x91FF00)] = Color.Mix(Leaf, Butter, .5f),
        [Color.Of(0xFFFF00)] = Lamp,
        [Color.Of(0xFF0000)] = Color.Of(0xF0433F),
        [Color.Of(0x00DEFF)] = Color.Mix(Sky, Cream, .35f),
    };

    /// <summary>The same for paper, where only dark letters can be read.</summary>
    public static readonly IReadOnlyDictionary<Color, Color> ForNeonOnPaper = new Dictionary<Color, Color>
    {
        [White] = Ink,
        [Color.Of(0x32FF00)] = Gain,
        [Color.Of(0x00FF00)] = Gain,
        [Color.Of(0x91FF00)] = Gain,
        [Color.Of(0xFFFF00)] = Heading,
        [Color.Of(0xFFD100)] = Heading,
        [Color.Of(0xFFE776)] = Second,
        [Color.Of(0xFF9000)] = Second,
        [Color.Of(0xFF0000)] = Loss,
        [Color.Of(0x6692FF)] = Better,
        [Color.Of(0x00DEFF)] = Better,
    };

    /// <summary>Towards ink: .7 for the outline of a text on that colour.</summary>
    public static Color Dark(Color color, float amount = .35f) => Color.Mix(color, Ink, amount);
}
