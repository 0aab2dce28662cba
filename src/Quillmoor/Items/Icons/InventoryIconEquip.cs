/*
 * Makes a grid slot for a piece of equipment, which also carries a mark while the piece is listed
 * as new. The base classes decide when the icon is refilled; this one fills it, passes on clicks
 * and adds the mark.
 */
namespace Quillmoor;

public delegate void InventoryIconEquipEventDelegate(InventoryIconEquip icon, bool isLongPress);

public sealed class InventoryIconEquip : InventoryIconItem
{
    public event InventoryIconEquipEventDelegate? Clicked;

    protected override HandlerType Kind => HandlerType.Equipment;

    protected override void ShowItem(ItemInstance item, bool isBright) =>
        IconHandler.EquipmentIconControl.UpdateFrom(item, forDisplay: false, isBright);

    protected override void RaiseClicked(bool isLongPress) => Clicked?.Invoke(this, isLongPress);

    protected override void Follow(InventoryIconContext<ItemInstance> context)
    {
        base.Follow(context);
        // Looked up on every mirrored frame, so a piece that is listed as new after its icon was
        // filled still gets the mark.
        if (context.TargetData is { } item && Game.PlayerData.LocalStorage.NewEquipmentStorage.Has(item.InstanceID))
            IconHandler.EquipmentIconControl.ShowNewMark();
    }
}
