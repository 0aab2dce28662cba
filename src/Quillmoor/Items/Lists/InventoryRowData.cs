namespace Quillmoor;

/// <summary>The entries of one row of a grid.</summary>
public class InventoryRowData<T>
{
    public const int IconCountInRow = 5;

    /// <summary>None for a row of empty slots.</summary>
    public InventoryIconContext<T>[]? IconDataList { get; set; }

    /// <summary>Entries that the row shows checked and dimmed; the list belongs to the controller.</summary>
    public List<T>? CheckedItemList__READONLY { get; init; }

    /// <summary>Slots without an entry are invisible.</summary>
    public bool IsTemporary { get; private set; }

    /// <summary>Takes a row's worth from the front of the list.</summary>
    public void BuildFrom(List<T?> fromList, bool isTemporary)
    {
        IconDataList = new InventoryIconContext<T>[Math.Min(fromList.Count, IconCountInRow)];
        for (int i = 0; i < IconDataList.Length; i++) IconDataList[i] = new() { TargetData = fromList[i] };
        fromList.RemoveRange(0, IconDataList.Length);
        IsTemporary = isTemporary;
    }
}
