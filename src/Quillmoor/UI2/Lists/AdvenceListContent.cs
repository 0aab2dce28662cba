namespace Quillmoor;

/// <summary>
/// A list of any length in equal cells. It has only as many rows as fit its view, and one more: a row that leaves the view at one end comes back at
/// the other with other data.
/// </summary>
public sealed partial class AdvenceListContent : ListContent
{
    private const float EntrySeconds = .2f, ForwardStrength = 20;

    private List<object>? dataList;
    private int itemN, firstIndex;
    private float startOffset, lastOffset, margin;
    private bool wasEmptied;

    /// <summary>Along the way in which the list scrolls.</summary>
    public float CellHeight = 100;

    /// <summary>Other data are shown in the rows that are there, instead of in new ones. For rows that are costly to make.</summary>
    public bool KeepsRows;

    /// <summary>Other data, or another view on them.</summary>
    public event Action? OnDataReset;

    /// <summary>The rows are laid out.</summary>
    public bool IsReady { get; private set; }

    /// <summary>The first data object in view.</summary>
    public int Index => firstIndex;

    private bool IsVertical => View!.Way != ScrollWay.Horizontal;

    private float ViewSize => IsVertical ? Panel!.ClipRegion.Height : Panel!.ClipRegion.Width;

    /// <summary>How far the view has moved towards the end.</summary>
    private float Scrolled => IsVertical ? -Panel!.ClipOffset.Y : Panel!.ClipOffset.X;

    private float End => startOffset + MathF.Max(CellHeight * GetDataLength() - ViewSize, 0);

    /// <summary>Shows other data. The list is kept, not copied.</summary>
    /// <param name="resetScroll">Back to the start, for another choice of the player's. News of the same things leave the view where it is, as far as
    /// the data reach.</param>
    public void SetData(List<object>? list, bool resetScroll)
    {
        if (!this.Exists()) return;
        bool canShow = SetUp();
        resetScroll |= wasEmptied;
        wasEmptied = list is not { Count: > 0 };
        if (!KeepsRows || wasEmptied) ClearRows();
        if (wasEmptied) View?.Content = default(Area);
        if (wasEmptied || !canShow) return;
        dataList = list;
        LayOut(resetScroll);
        OnDataReset?.Invoke();
    }

    /// <summary>Appends one object, whose row slides in; the view goes along.</summary>
    public void AddData(object obj)
    {
        if (!BeginToAdd()) return;
        dataList!.Add(obj);
        AddMissingRows(slideIn: true);
        float forward = MathF.Min(CellHeight, MathF.Max(CellHeight * dataList.Count - ViewSize, 0));
        if (forward > 0) SpringForward(forward);
        OnDataReset?.Invoke();
    }

    public void AddData(List<object> list)
    {
        if (!BeginToAdd()) return;
        dataList!.AddRange(list);
        AddMissingRows(slideIn: false);
        OnDataReset?.Invoke();
    }

    /// <summary>Takes room away from the end of the view, as for a panel that covers it.</summary>
    public void SetMargin(float newMargin)
    {
        if (dataList is null || Panel is not { } panel) return;
        float grown = margin - newMargin;
        Area region = panel.ClipRegion;
        panel.ClipRegion = IsVertical
            ? region with { Y = region.Y - grown / 2, Height = region.Height + grown }
            : region with { X = region.X + grown / 2, Width = region.Width + grown };
        margin = newMargin;
        if (Scrolled > End) SpringForward(End - Scrolled);
        OnDataReset?.Invoke();
    }

    /// <summary>For a list that the player turns to anew.</summary>
    public void GoToStart()
    {
        if (!IsReady || wasEmptied) return;
        BeginAtStart();
        FollowView();
    }

    /// <summary>Brings a data object and the next one into view.</summary>
    public void SetFocusItem(int n) => Run(Focus(n));

    public void SetScrollEnable(bool enable) => View?.Enabled = enable;

    protected override void Activated()
    {
        if (dataList is null || wasEmptied || IsReady) return;
        ClearRows();
        LayOut(resetScroll: true);
    }

    protected override void LateFrame()
    {
        if (Rows.Count == 0 || Scrolled == lastOffset) return;
        FollowView();
    }

    private void LayOut(bool resetScroll)
    {
        itemN = RowsNeeded();
        IsReady = false;
        ClearRows(keep: itemN);
        for (int i = 0; i < itemN; i++)
        {
            BaseListItem row = i < Rows.Count ? Rows[i] : AddRow();
            row.PutAt(Slot(i));
            row.Show(i, dataList![i]);
        }

        RaiseStopped();
        TakeRoom();
        if (resetScroll) BeginAtStart();
        else if (Scrolled > End) View!.Halt();
        IsReady = true;
        MoveForward(MathF.Min(End - Scrolled, 0));
        FollowView();
    }

    private bool BeginToAdd()
    {
        if (!this.Exists() || !SetUp()) return false;
        if (dataList is not null && !wasEmptied) return true;
        dataList = [];
        itemN = 0;
        wasEmptied = false;
        BeginAtStart();
        return true;
    }

    private void AddMissingRows(bool slideIn)
    {
        IsReady = false;
        int needed = Math.Max(itemN, RowsNeeded());
        for (int i = itemN; i < needed; i++)
        {
            BaseListItem row = AddRow();
            if (slideIn) row.SlideIn(Slot((int)MathF.Ceiling(ViewSize / CellHeight) + 1), Slot(i), EntrySeconds);
            else row.PutAt(Slot(i));
            row.Show(i, dataList![i]);
        }

        itemN = needed;
        RaiseStopped();
        TakeRoom();
        IsReady = true;
        FollowView();
    }

    private int RowsNeeded() => Math.Min((int)MathF.Ceiling((ViewSize + margin) / CellHeight) + 1, dataList!.Count);

    private Vector3 Slot(int index)
    {
        Area region = Panel!.ClipRegion;
        float along = index * CellHeight + CellHeight / 2;
        return Offset + (IsVertical ? new Vector3(0, region.Top - along, 0) : new(region.Left + along, 0, 0));
    }

    /// <summary>The scroll view must know the room of all data, not only of the rows.</summary>
    private void TakeRoom()
    {
        Area region = Panel!.ClipRegion;
        float all = CellHeight * dataList!.Count;
        View!.Content = IsVertical
            ? region with { Y = region.Top + Offset.Y - all / 2, Height = all }
            : region with { X = region.Left + Offset.X + all / 2, Width = all };
    }

    private void BeginAtStart()
    {
        TakeRoom();
        View!.ResetPosition();
        startOffset = lastOffset = Scrolled;
    }

    private void MoveForward(float way) => View!.MoveBy(AlongList(way));

    private void SpringForward(float way) => View!.SpringTo(View.Owner.LocalPosition + new Vector3(AlongList(way), 0), ForwardStrength);

    private Vector2 AlongList(float forward) => IsVertical ? new(0, forward) : new(-forward, 0);

    private void FollowView()
    {
        lastOffset = Scrolled;
        if (!IsReady || dataList is null || itemN == 0) return;
        firstIndex = Math.Max(0, (int)MathF.Floor((lastOffset - startOffset) / CellHeight));
        for (int i = 0; i < Rows.Count; i++)
        {
            BaseListItem row = Rows[i];
            int index = firstIndex + ((row.ItemIndex - firstIndex) % itemN + itemN) % itemN;
            if (index == row.ItemIndex || index >= dataList.Count) continue;
            row.PutAt(Slot(index));
            row.Show(index, dataList[index]);
        }
    }

    private IEnumerator<Wait> Focus(int n)
    {
        yield return Wait.Frame;
        if (dataList is null || Panel is null) yield break;
        View!.Halt();
        MoveForward(startOffset + MathF.Max(0, Math.Min(dataList.Count, n + 2) * CellHeight - ViewSize) - Scrolled);
    }
}
