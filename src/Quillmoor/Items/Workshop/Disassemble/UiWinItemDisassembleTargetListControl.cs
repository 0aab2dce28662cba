/*
 * Keeps the picked pieces in a plain list that the disassembly tab fills and empties. It accepts
 * duplicates, so the caller checks HasItem before adding.
 */
namespace Quillmoor;

/// <summary>The pieces to be taken apart, in the order of their picking.</summary>
public sealed class UiWinItemDisassembleTargetListControl
{
    private readonly List<ItemInstance> targetItems = [];

    public int Count => targetItems.Count;

    /// <summary>
    /// Copied on each read, so a caller's array survives a later Clear.
    /// </summary>
    public ItemInstance[] Items => [.. targetItems];

    public List<long> ItemIDs => targetItems.ConvertAll(item => item.InstanceID);

    public void AddItem(ItemInstance item) => targetItems.Add(item);

    public void RemoveItem(ItemInstance item) => targetItems.Remove(item);

    public bool HasItem(ItemInstance item) => targetItems.Contains(item);

    public void Clear() => targetItems.Clear();
}
