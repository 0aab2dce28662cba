namespace Quillmoor;

/// <summary>A short list whose rows differ in height: each is measured when it is made and stands on the one before.</summary>
public sealed class VerticalStackPanelAdvancedListContent : ListContent
{
    private List<object>? dataList;

    public void SetData(List<object>? list)
    {
        bool canShow = SetUp();
        ClearRows();
        if (list is not { Count: > 0 }) return;
        dataList = list;
        if (canShow && ActiveInTree) Run(LayOut(list));
    }

    public int GetDataLength() => dataList?.Count ?? 0;

    /// <summary>Until the function returns false.</summary>
    public void ForEachListItem(Func<BaseListItem, bool> func)
    {
        foreach (BaseListItem row in Rows.ToArray())
            if (!func(row)) return;
    }

    private IEnumerator<Wait> LayOut(List<object> list)
    {
        int stacked = 0;
        for (int i = 0; i < list.Count; i++)
        {
            BaseListItem row = AddRow();
            row.Show(i, list[i]);
            int height = (int)MathF.Round(WidgetBounds.Of(row.Owner, Ground).Height);
            if (View!.Way != ScrollWay.Horizontal) row.PutAt(new Vector3(0, stacked + height / 2, 0) + Offset);
            stacked += height;
        }

        View!.ResetPosition();
        RaiseStopped();
        yield return Wait.Frame;
    }
}
