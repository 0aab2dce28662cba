namespace Quillmoor;

/// <summary>The page with a row for each workbench.</summary>
public sealed class UiWinItemModifyOption : TabPage, IOwnedThingsView
{
    public AdvenceListContent ListContent;

    public static SceneObject Build()
    {
        UiWinItemModifyOption tab = new();
        return Kit.Page("Modify", ListToFoot(Height - Gap * 2, ItemModifyListItem.Cell, ItemModifyListItem.Build()).Into(out tab.ListContent))
            .With(tab);
    }

    public void Init()
    {
        ClearList();
        UpdateList();
    }

    /// <summary>A second window of the smith may have emptied or taken a bench.</summary>
    public void ReadAgain() => ListContent.RefreshRows();

    public void ClearList() => ListContent.SetData(null, resetScroll: true);

    public void UpdateList() => ListContent.SetData(
        [.. Enumerable.Range(0, Game.BlacksmithWorkbenchManager.WorkBenchMaxCount).Select(bench => new ItemModifyListItem.Data(bench, this))],
        resetScroll: true);
}
