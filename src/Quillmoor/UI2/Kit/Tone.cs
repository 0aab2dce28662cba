namespace Quillmoor;

/// <summary>What a button means by its colour.</summary>
public enum Tone
{
    /// <summary>Yes, gain, health.</summary>
    Leaf,

    /// <summary>Spend.</summary>
    Honey,

    /// <summary>Leave, danger, foe.</summary>
    Coral,

    /// <summary>Improve, mana.</summary>
    Sky,

    /// <summary>Summon, magic.</summary>
    Violet,

    /// <summary>Neutral.</summary>
    Wood,
}

internal static class Tones
{
    public static string Name(this Tone tone) => tone switch
    {
        Tone.Leaf => "leaf",
        Tone.Honey => "honey",
        Tone.Coral => "coral",
        Tone.Sky => "sky",
        Tone.Violet => "violet",
        _ => "wood",
    };

    public static Color Color(this Tone tone) => tone switch
    {
        Tone.Leaf => Hue.Leaf,
        Tone.Honey => Hue.Honey,
        Tone.Coral => Hue.Coral,
        Tone.Sky => Hue.Sky,
        Tone.Violet => Hue.Violet,
        _ => Hue.Wood,
    };
}
