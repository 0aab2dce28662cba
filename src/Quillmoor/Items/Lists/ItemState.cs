namespace Quillmoor;

/// <summary>What can change about an item under a window that shows it.</summary>
public readonly record struct ItemState(ItemInstance Item, int[] Options, int Count, int Level, long Wearer, bool IsModifying)
{
    public static ItemState Of(ItemInstance item) =>
        new(item, item.Options, item.StackCount, item.ReinforceLevel, item.OwnerHeroInstanceId, item.IsModifying);
}
