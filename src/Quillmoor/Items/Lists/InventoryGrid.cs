namespace Quillmoor;

/// <summary>The layout of all grids of five icons a row.</summary>
public static class InventoryGrid
{
    /// <summary>At this width the icons have their full size; the grid scales them to any other.</summary>
    public const int NaturalWidth = Columns * Pitch;

    private const int Columns = InventoryRowData<object>.IconCountInRow, Pitch = 106, RowHeight = 110;

    public static int HeightOf(int rows, int width) => rows * CellHeight(width);

    /// <param name="makeSlot">Makes the component of the next slot of the row.</param>
    public static SceneObject Build(string name, int width, int height, BaseListItem row, Func<SceneComponent> makeSlot)
    {
        float scale = (float)width / NaturalWidth;
        SceneObject slots = Kit.Group("Slots").Scaled(scale);
        for (int i = 0; i < Columns; i++) slots.Add(Kit.Group($"Slot {i}").At((i - (Columns - 1) / 2f) * Pitch, 0).With(makeSlot()));
        return Kit.Rows(name, width, height, CellHeight(width), Kit.Group("Row", slots).With(row)).WithWholeMarks(scale);
    }

    private static int CellHeight(int width) => RowHeight * width / NaturalWidth;
}
