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

public static class Pivots
{
    /// <summary>-1 left, 0 middle, 1 right.</summary>
    public static int SideX(this Pivot pivot) => pivot switch
    {
        Pivot.Left or Pivot.TopLeft or Pivot.BottomLeft => -1,
        Pivot.Right or Pivot.TopRight or Pivot.BottomRight => 1,
        _ => 0,
    };

    /// <summary>-1 bottom, 0 middle, 1 top.</summary>
    public static int SideY(this Pivot pivot) => pivot switch
    {
        Pivot.Bottom or Pivot.BottomLeft or Pivot.BottomRight => -1,
        Pivot.Top or Pivot.TopLeft or Pivot.TopRight => 1,
        _ => 0,
    };
}
