namespace Quillmoor;

/// <summary>A filter with a name for players.</summary>
public sealed class InventoryFilterAction<T>(string displayName, Func<T, bool> filterFunc)
{
    public string DisplayName { get; } = displayName;

    public Func<T, bool> FilterFunc { get; } = filterFunc;
}
