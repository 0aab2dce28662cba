/*
 * Pairs a row of the sale grid with its data. Data cuts a row's worth off the caller's list, and
 * BuildGrid makes the row with its icons. When a row is to be shown, OnSetItemData gives each icon
 * the item at its position and the selection shared by the rows.
 */
namespace Quillmoor;

/// <summary>Five items to tick.</summary>
public sealed class UiWinSellEquipmentsRow : BaseListItem
{
    public const int IconCountInRow = InventoryRowEquip.IconCountInRow;

    public List<UiWinSellEquipmentsRowIcon> Icons = [];

    /// <param name="selectedItems">The ticked items of all rows.</param>
    public sealed class Data(List<ItemInstance> selectedItems)
    {
        public List<ItemInstance> ItemDataList { get; private set; } = [];

        public List<ItemInstance> SelectedItems => selectedItems;

        /// <summary>Takes a row's worth from the front of the list.</summary>
        public void BuildFrom(List<ItemInstance> fromList)
        {
            ItemDataList = [.. fromList.Take(IconCountInRow)];
            // Removes the number really taken: with 3 items left, a fixed five would throw. An
            // empty list gives an empty row.
            fromList.RemoveRange(0, ItemDataList.Count);
        }
    }

    public static SceneObject BuildGrid(string name, int width, int height)
    {
        UiWinSellEquipmentsRow row = new();
        return InventoryGrid.Build(name, width, height, row, () =>
        {
            // The order of these calls fixes which icon shows which item.
            row.Icons.Add(new());
            return row.Icons[^1];
        });
    }

    public override void OnSetItemData(int index, object obj)
    {
        if (obj is not Data row)
        {
            DebugPellix.LogError("Failed to convert to UiWinSellEquipmentsRow.Data");
            return;
        }

        // Past the last item this yields null, which clears the icon, so that a reused row shows
        // nothing old.
        for (int i = 0; i < Icons.Count; i++) Icons[i].UpdateFrom(row.ItemDataList.ElementAtOrDefault(i), row.SelectedItems);
    }
}
