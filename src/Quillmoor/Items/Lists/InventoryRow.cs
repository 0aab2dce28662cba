namespace Quillmoor;

/// <summary>Five slots side by side, which get the contexts of whichever row the list puts here.</summary>
public abstract class InventoryRow<TIcon, T> : BaseListItem where TIcon : InventoryIcon<T>, new() where T : class
{
    public const int IconCountInRow = InventoryRowData<T>.IconCountInRow;

    public List<TIcon> Icons = [];

    public InventoryRowData<T>? ConnectedData { get; private set; }

    public override void OnSetItemData(int index, object obj)
    {
        ConnectedData = obj as InventoryRowData<T>;
        if (ConnectedData is not { } row)
        {
            DebugPellix.LogError($"Failed to convert to {GetType().Name}.Data");
            return;
        }

        InventoryIconContext<T>[] contexts = row.IconDataList ?? [];
        for (int i = 0; i < contexts.Length; i++)
        {
            Icons[i].UpdateFrom(contexts[i]);
            if (contexts[i].TargetData is { } entry && row.CheckedItemList__READONLY?.Contains(entry) == true) contexts[i].SetSelected(true);
        }

        for (int i = contexts.Length; i < Icons.Count; i++) Icons[i].Clear(row.IsTemporary);
    }

    /// <summary>A scrolling grid of such rows, with its bar to the right of the given width.</summary>
    public SceneObject BuildGrid(string name, int width, int height) =>
        InventoryGrid.Build(name, width, height, this, () =>
        {
            Icons.Add(new());
            return Icons[^1];
        });
}
