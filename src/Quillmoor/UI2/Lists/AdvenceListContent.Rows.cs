namespace Quillmoor;

// Looking at the rows and the data.
public sealed partial class AdvenceListContent
{
    public delegate bool BaseListItemDelegate(BaseListItem row);

    public delegate bool RowComparator<in T>(T row);

    /// <summary>Until the function returns false.</summary>
    public void ForEachListItem(BaseListItemDelegate func)
    {
        foreach (BaseListItem row in GetItemList())
            if (!func(row)) return;
    }

    public T? FindRow<T>(RowComparator<T> comparator) where T : BaseListItem => Rows.OfType<T>().FirstOrDefault(row => comparator(row));

    /// <summary>Every row reads its data again; the view stays where it is.</summary>
    public void RefreshRows()
    {
        foreach (BaseListItem row in Rows)
            if (dataList?.ElementAtOrDefault(row.ItemIndex) is { } data) row.Show(row.ItemIndex, data);
    }

    public BaseListItem[] GetItemList() => [.. Rows];

    public BaseListItem? GetItem(int index) => index >= 0 && index < Math.Min(GetDataLength(), Rows.Count) ? Rows[index] : null;

    /// <summary>The list itself.</summary>
    public List<object>? GetItemDataDirectly() => dataList;

    public int GetDataLength() => dataList?.Count ?? 0;
}
