/*
 * Keeps a list of the filters it has added to the Filter of its target. TryRegister and TryRemove
 * change both together and return false when there was nothing to do; Toggle and Clear go through
 * them.
 */
namespace Quillmoor;

/// <summary>Switches named filters of a list on and off, each at most once.</summary>
public sealed class InventoryFilterController<T>(IHasFilter<T> hasFilterInstance)
{
    private readonly List<InventoryFilterAction<T>> registeredFilterList = [];

    public int Count => registeredFilterList.Count;

    public bool TryRegister(InventoryFilterAction<T> action)
    {
        // Without this check the delegate would be added twice, and one removal would leave it
        // working.
        if (registeredFilterList.Contains(action)) return false;
        registeredFilterList.Add(action);
        hasFilterInstance.Filter += action.FilterFunc;
        return true;
    }

    public bool TryRemove(InventoryFilterAction<T> action)
    {
        if (!registeredFilterList.Remove(action)) return false;
        hasFilterInstance.Filter -= action.FilterFunc;
        return true;
    }

    public void Toggle(InventoryFilterAction<T> action)
    {
        if (!TryRemove(action)) TryRegister(action);
    }

    public void Clear()
    {
        // Walks a copy, because TryRemove shortens the list and a list changed during its own
        // enumeration throws.
        foreach (InventoryFilterAction<T> action in registeredFilterList.ToArray()) TryRemove(action);
    }
}
