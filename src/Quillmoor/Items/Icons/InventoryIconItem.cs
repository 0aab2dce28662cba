/*
 * Adds the proceeds of a sale to a grid slot for items. When the entry changes, Show fills the
 * icon through ShowItem and writes the sale; while it stays the same, Follow rewrites the sale
 * only if the count differs. Both go through ShowSale, which records in shownSale what was last
 * written.
 */
namespace Quillmoor;

/// <summary>A slot for an item, which also shows what its sale would bring.</summary>
public abstract class InventoryIconItem : InventoryIcon<ItemInstance>
{
    /// <summary>Numbers are written only when they change.</summary>
    private (ItemInstance? Item, int Count) shownSale;

    protected override ItemInstance? Shown => IconHandler.TargetItemData;

    protected sealed override void Show(InventoryIconContext<ItemInstance> context)
    {
        ShowItem(context.TargetData!, context.IsButtonColorActive);
        ShowSale(context.TargetData, context.SellCount);
    }

    protected abstract void ShowItem(ItemInstance item, bool isBright);

    protected override void Follow(InventoryIconContext<ItemInstance> context)
    {
        // Also clears the sale of a slot whose context has no item, since Show isn't called for
        // those.
        if (shownSale != (context.TargetData, context.SellCount)) ShowSale(context.TargetData, context.SellCount);
    }

    protected virtual void ShowSale(ItemInstance? item, int count)
    {
        // Overrides must call this base method: without the record, Follow would see a difference
        // on every frame and write again.
        shownSale = (item, count);
        if (item is not null && count > 0) IconHandler.ItemSellCostControl.SetSellCost(item, count);
        else IconHandler.ItemSellCostControl.ClearSellCost();
    }
}
