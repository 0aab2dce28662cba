using System.Numerics;

namespace Hearth;

/// <summary>
/// Text with colours as <c>[RRGGBB]..[-]</c>. Its size is known right after setting the text, and a line is as high as the font size.
/// Without a <see cref="Widget.Width"/> it is as wide as its text; with one the text shrinks to 70%, then wraps or ends in an ellipsis.
/// </summary>
public sealed class Label : Widget
{
    public string Text { get; set; } = "";

    public int FontSize { get; set; } = 23;

    public FontFace Face { get; set; }

    /// <summary>Width of the line around the letters; they get a small foot with it.</summary>
    public float Outline { get; set; }

    public Color OutlineColor { get; set; } = Color.Of(0x3B2140);

    /// <summary>Breaks lines at the width, at full size; without a height it grows with its lines.</summary>
    public bool Wraps { get; set; }

    /// <summary>Additional space between lines.</summary>
    public int LineGap { get; set; }

    /// <summary>Size of the text itself, which may be less than that of the widget.</summary>
    public Vector2 TextSize => default;
}
