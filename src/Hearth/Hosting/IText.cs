namespace Hearth;

public enum FontFace
{
    /// <summary>Buttons, lists, running text.</summary>
    Text,

    /// <summary>Titles, names of things, damage numbers.</summary>
    Title,
}

/// <summary>A white picture of a letter, and where it stands from the pen on the base line, in reference units. No region, no ink.</summary>
public readonly record struct Ink(Region? Region, Area Area);

/// <param name="Index">Place of the first character of its sign in the shaped text; one sign may have several glyphs.</param>
/// <param name="Pen">From the start of the line.</param>
public readonly record struct Glyph(int Index, float Pen, float Advance, Ink Fill, Ink Outline)
{
    /// <summary>See <see cref="ReadingOrder"/>.</summary>
    public byte Level { get; init; }
}

/// <summary>Measures and paints letters into the shared pages. All sizes are in reference units.</summary>
public interface IText
{
    /// <summary>
    /// Shapes text of one line and one direction, adds its letters to <paramref name="glyphs"/> in the order in which they are read, and returns its
    /// width.
    /// </summary>
    /// <param name="outline">Width of the line around the letters; 0 for none.</param>
    float Shape(ReadOnlySpan<char> text, FontFace face, float size, float outline, List<Glyph> glyphs, bool isBackward = false);

    /// <summary>From the top of a line down to its base line, as a part of the font size; capitals stand in the middle.</summary>
    float Ascent(FontFace face);

    /// <summary>Two letters. Some characters look different from language to language.</summary>
    string Language { get; set; }

    /// <summary>Counts up when the pictures of all letters must be made anew, as after a resize.</summary>
    int Version { get; }
}
