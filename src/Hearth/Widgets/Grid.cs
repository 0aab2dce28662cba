namespace Hearth;

/// <summary>Puts the children of its object into the middles of equal cells. It does so at its start and when told.</summary>
public sealed class Grid : SceneComponent
{
    public float CellWidth { get; set; } = 100;

    public float CellHeight { get; set; } = 100;

    /// <summary>Cells in a line; 0 puts all into one.</summary>
    public int PerLine { get; set; }

    /// <summary>Lines run down instead of to the right.</summary>
    public bool IsVertical { get; set; }

    /// <summary>The point of the whole grid that stands at the place of its object.</summary>
    public Pivot Pivot { get; set; } = Pivot.TopLeft;

    public void Arrange()
    {
        List<SceneObject> shown = [.. Owner.Children.Where(child => !child.IsLeaving && child.Active)];
        int perLine = PerLine > 0 ? Math.Min(PerLine, shown.Count) : shown.Count, lines = perLine == 0 ? 0 : (shown.Count + perLine - 1) / perLine;
        (int columns, int rows) = IsVertical ? (lines, perLine) : (perLine, lines);
        float left = (-1 - Pivot.SideX()) * columns * CellWidth / 2, top = (1 - Pivot.SideY()) * rows * CellHeight / 2;
        for (int i = 0; i < shown.Count; i++)
        {
            (int line, int place) = Math.DivRem(i, perLine);
            (int column, int row) = IsVertical ? (line, place) : (place, line);
            shown[i].LocalPosition = new(left + (column + .5f) * CellWidth, top - (row + .5f) * CellHeight, shown[i].LocalPosition.Z);
        }
    }

    protected internal override void Started() => Arrange();
}
