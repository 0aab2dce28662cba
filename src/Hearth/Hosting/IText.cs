using System.Numerics;

namespace Hearth;

public enum FontFace
{
    /// <summary>Buttons, lists, running text.</summary>
    Text,

    /// <summary>Titles, names of things, damage numbers.</summary>
    Title,
}

/// <summary>
/// A letter's white pictures and where they stand from the pen, y up. A letter without ink, like a space, has none.
/// </summary>
/// <param name="Index">Place of its first character in the shaped text.</param>
public readonly record struct Glyph(int Index, float Pen, float Advance, Region? Fill, Region? Outline, Vector2 FillAt, Vector2 OutlineAt);

/// <summary>Measures and paints letters into the shared pages.</summary>
public interface IText
{
    /// <summary>
    /// Shapes text of one line into <paramref name="glyphs"/> and returns its width. Sizes are in reference units; pictures are made for
    /// the resolution of the window, so a glyph's regions are divided by <see cref="Scale"/>.
    /// </summary>
    float Shape(ReadOnlySpan<char> text, FontFace face, float size, float outline, List<Glyph> glyphs);

    float Measure(ReadOnlySpan<char> text, FontFace face, float size);

    /// <summary>Height of the letters above the base line, as a part of the font size.</summary>
    float Ascent(FontFace face);

    /// <summary>Pixels a reference unit.</summary>
    float Scale { get; }

    /// <summary>Counts up when the pictures of all letters must be made anew, as after a resize.</summary>
    int Version { get; }
}
