namespace Quillmoor;

/// <summary>One row of a list. Row types fill their widgets from the data object.</summary>
public class BaseListItem : SceneComponent
{
    private Tween? entry;

    /// <summary>Which data object the row shows; -1 before the first.</summary>
    public int ItemIndex { get; private set; } = -1;

    /// <summary>The list has come to rest.</summary>
    public virtual void OnStopedList() { }

    public virtual void OnSetItemData(int index, object obj) { }

    internal void Show(int index, object data)
    {
        ItemIndex = index;
        OnSetItemData(index, data);
    }

    internal void PutAt(Vector3 position)
    {
        entry?.Kill();
        Owner.LocalPosition = position;
    }

    internal void SlideIn(Vector3 from, Vector3 to, float seconds)
    {
        PutAt(from);
        entry = Tween.Move(Owner, to, seconds, Clock.Real, Ease.InOutQuad);
        if (Owner.Get<Widget>() is not { } widget) return;
        widget.Alpha = 0;
        Tween.Fade(widget, 1, seconds, Clock.Real);
    }
}
