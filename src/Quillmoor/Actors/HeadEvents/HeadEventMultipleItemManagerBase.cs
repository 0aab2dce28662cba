/*
 * Holds the items of one kind in order of age and tells the group when they change. Push and
 * ClearItem pass each change to CheckShowingEventStatus, which comes back through CheckVisibility
 * to Show or Hide. An item's own Remove has to call ClearItem, so that the list and the objects go
 * together.
 */
namespace Quillmoor;

/// <summary>A kind of which an actor may have several items. Only the newest is shown.</summary>
public abstract class HeadEventMultipleItemManagerBase<T, TKind>(Actor actor) : HeadEventItemManagerBase(actor)
    where T : HeadEventBase
    where TKind : Enum
{
    private readonly List<T> eventStack = [];

    /// <summary>The oldest first.</summary>
    public IReadOnlyList<T> Items => eventStack;

    public abstract T? Create(TKind type);

    public override bool CanBeShown() => Group.IsInn && base.CanBeShown();

    public override void Clear() => RemoveAll(static _ => true);

    public override void Show()
    {
        for (int i = 0; i < eventStack.Count - 1; i++) eventStack[i].Hide();
        if (eventStack is [.., { } top]) top.Show();
    }

    public override void Hide()
    {
        foreach (T item in eventStack) item.Hide();
    }

    /// <summary>Every item calls this when it goes.</summary>
    public void ClearItem(T item)
    {
        if (!eventStack.Remove(item)) return;
        if (RepresentativeEvent == item) RepresentativeEvent = eventStack.LastOrDefault();
        Group.CheckShowingEventStatus();
    }

    protected T Push(T item)
    {
        // The first item stays the representative while newer ones are shown; when it goes, the
        // newest takes over.
        RepresentativeEvent ??= item;
        eventStack.Add(item);
        Group.CheckShowingEventStatus();
        return item;
    }

    protected void RemoveAll(Predicate<T> match)
    {
        // Backwards, because Remove takes the item out of this list through ClearItem.
        for (int i = eventStack.Count - 1; i >= 0; i--)
            if (match(eventStack[i])) eventStack[i].Remove();
    }
}
