/*
 * Feeds an inventory list with the items that fit one slot of a hero and tracks which one is
 * chosen. The constructor sets up the list and fills it, clicks change the choice, and Refresh
 * rebuilds the list after outside changes. Both raise StatusChanged, so that the owner can redraw.
 */
namespace Quillmoor;

/// <summary>Lists what a hero could wear in one slot, and keeps the choice among it.</summary>
public sealed class UiHeroEquipmentInventoryController
{
    private readonly InventoryControllerEquip equipmentInventory;
    private readonly HeroData hero;

    public UiHeroEquipmentInventoryController(InventoryControllerEquip list, HeroData hero, int slotIndex)
    {
        SelectedSlot = slotIndex;
        equipmentInventory = list;
        this.hero = hero;
        list.SetAutoStatusLabel();
        list.SetAutoBlindIcon();
        // Attached before the first filling, so that it already applies there. Worn items are left
        // out, whoever wears them.
        list.Filter += item => !item.IsWorn && EquipRules.Fits(item.BaseSpec!, slotIndex, hero.HeroSpec.HeroClassType);
        list.Clicked += OnClickedCandidateIcon;
        ShowCandidates(resetScroll: true);
        // Relies on the order of the slot types: those below AtkRune are equipment, those from
        // there up to AtkRelic are runes, and the rest are relics.
        list.SetEmptyLabel((ItemSlotType)slotIndex switch
        {
            < ItemSlotType.AtkRune => ConstString.UI_NoAvailableEquipments,
            < ItemSlotType.AtkRelic => ConstString.UI_NoAvailableRunes,
            _ => ConstString.UI_NoAvailableRelics,
        });
    }

    public event Action? StatusChanged;

    public int SelectedSlot { get; }

    /// <summary>0 for none.</summary>
    public long SelectedItemId { get; private set; }

    /// <summary>
    /// Searched anew at each read, because the entries change when the list is rebuilt. Null when
    /// no listed entry has the chosen id.
    /// </summary>
    private InventoryIconContext<ItemInstance>? ChosenEntry =>
        Array.Find(equipmentInventory.IconDataList, entry => entry.TargetData!.InstanceID == SelectedItemId);

    /// <summary>After the smith has changed an item. The choice stays, unless it is gone or lies on a workbench.</summary>
    public void Refresh()
    {
        // The smithy may call back when the list is already gone.
        if (!equipmentInventory.Exists()) return;
        ShowCandidates(resetScroll: false);
        // Looks in the rebuilt list, so it has to follow ShowCandidates. Both a missing entry and
        // one being modified fail the pattern and reset the choice to 0.
        if (ChosenEntry is not { TargetData.IsModifying: false }) SelectedItemId = 0;
        ChosenEntry?.SetSelected(true);
        StatusChanged?.Invoke();
    }

    public void OnClickedCandidateIcon(InventoryIconContext<ItemInstance>? icon, bool isLongPress)
    {
        if (icon?.TargetData is not { } item) return;
        if (isLongPress) UiWinPopUpEquipDetail.Create(item);
        // A long press only opens the details, and an item being modified cannot be chosen.
        if (isLongPress || item.IsModifying) return;

        // Unmarks the old entry while SelectedItemId still names it. Then a click on the chosen
        // item 42 sets 0 and leaves it unmarked, while a click on item 7 sets 7 and marks it.
        ChosenEntry?.SetSelected(false);
        SelectedItemId = item.InstanceID == SelectedItemId ? 0 : item.InstanceID;
        icon.SetSelected(SelectedItemId != 0);
        StatusChanged?.Invoke();
    }

    private void ShowCandidates(bool resetScroll)
    {
        // The worn item is set as the measure for the superior marks before the entries are
        // created.
        equipmentInventory.ShowSuperiorMarkCompareToTargetItem(hero.Equipments[SelectedSlot]);
        equipmentInventory.CreateListContents(null, isInventory: false, isAscending: false, resetScroll);
    }
}
