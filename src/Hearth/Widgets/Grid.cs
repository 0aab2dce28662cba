namespace Hearth;

/// <summary>Puts the children of its object into equal cells, from the upper left. It does so at its start and when told.</summary>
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

    public bool SkipsInactive { get; set; } = true;

    public void Arrange() { }
}
