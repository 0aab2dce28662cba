namespace Quillmoor;

/// <summary>The views in a ring. The list's order is that in which they lie side by side, from left to right.</summary>
public sealed class ViewListManager
{
    private List<ViewBase> viewList = [];

    public int ViewsCount => viewList.Count;

    public int AddView(ViewBase view)
    {
        viewList.Add(view);
        return ViewsCount - 1;
    }

    public int GetIndexOfView(ViewBase view) => viewList.IndexOf(view);

    public ViewBase GetViewOfIndex(int index) => viewList[index];

    public int GetRightIndex(int index) => (index + 1) % ViewsCount;

    public int GetLeftIndex(int index) => (index + ViewsCount - 1) % ViewsCount;

    public int GetDistanceToRight(int cur, int tar) => (tar - cur + ViewsCount) % ViewsCount;

    public int GetDistanceToLeft(int cur, int tar) => (cur - tar + ViewsCount) % ViewsCount;

    /// <summary>By the shorter way; the left one if both are alike.</summary>
    public bool IsTargetViewOnRight(int cur, int tar) => GetDistanceToRight(cur, tar) < GetDistanceToLeft(cur, tar);

    public ViewBase GetRightNextView(ViewBase view, bool towardRight)
    {
        int index = GetIndexOfView(view);
        return viewList[towardRight ? GetRightIndex(index) : GetLeftIndex(index)];
    }

    /// <summary>The view that is left becomes the first, the others follow on its right.</summary>
    public void ReorderToRightDirection(int from)
    {
        Vector3 start = viewList[from].Owner.LocalPosition;
        List<ViewBase> ordered = [.. viewList[from..], .. viewList[..from]];
        for (int i = ViewsCount - from; i < ViewsCount; i++) Place(ordered[i], start, i);
        viewList = ordered;
    }

    /// <summary>The view that is left becomes the last, the others lead to it from its left.</summary>
    public void ReorderToLeftDirection(int from)
    {
        Vector3 start = viewList[from].Owner.LocalPosition;
        List<ViewBase> ordered = [.. viewList[(from + 1)..], .. viewList[..(from + 1)]];
        for (int i = 0; i < ViewsCount - 1 - from; i++) Place(ordered[i], start, i + 1 - ViewsCount);
        viewList = ordered;
    }

    private static void Place(ViewBase view, Vector3 start, int distance) =>
        view.Owner.LocalPosition = start with { X = start.X + distance * view.Width };
}
