namespace Quillmoor.Art.Effects;

/// <summary>How a sprite comes and goes.</summary>
internal enum Shine
{
    /// <summary>Strong at once, then fading.</summary>
    Fades,

    /// <summary>Fades in and out.</summary>
    Swells,

    /// <summary>The same all the time.</summary>
    Stays,

    /// <summary>Never pale: grows out of nothing and shrinks away, as things with an outline should.</summary>
    Pops,
}
