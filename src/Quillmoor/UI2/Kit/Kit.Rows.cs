namespace Quillmoor;

public static partial class Kit
{
    /// <summary>
    /// A list of any length whose rows are copies of one, each as high as a cell. The window takes the list out and gives it data:
    /// <c>.Into(out win.List)</c>, <c>List.SetData(things, true)</c>.
    /// </summary>
    /// <param name="row">Carries its <see cref="BaseListItem"/>.</param>
    public static SceneObject Rows(string name, int width, int height, int cell, SceneObject row) => List(name, width, height, Content(cell, row));

    /// <summary>The same from left to right, with cells as wide as given and without a scroll bar.</summary>
    public static SceneObject Columns(string name, int width, int height, int cell, SceneObject row) =>
        Group(name, new SceneObject("View")
        {
            new Panel { Clips = true, ClipRegion = new(0, 0, width, height) },
            new ScrollView { Way = ScrollWay.Horizontal },
            Content(cell, row),
        });

    private static SceneObject Content(int cell, SceneObject row) => new SceneObject("List")
    {
        new AdvenceListContent { Item = row.Get<BaseListItem>()!, CellHeight = cell, IsCenterOnChild = false },
        row.Hidden(),
    };
}
