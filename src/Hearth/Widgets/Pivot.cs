namespace Hearth;

/// <summary>The point of a widget that stands at the place of its object. A label's lines are aligned to the same side.</summary>
public enum Pivot
{
    Center,
    Left,
    Right,
    Top,
    Bottom,
    TopLeft,
    TopRight,
    BottomLeft,
    BottomRight,
}
