/*
 * Lets the player choose how the equipment list is sorted and filtered. Create pushes the window,
 * hands it the inventory and loads that inventory's current choices into the two controllers
 * before showing it. Apply carries the choices back to the same inventory and has it rebuild its
 * list. Layout builds the form with the keys and entries on offer.
 */
namespace Quillmoor;

public sealed class UIWinPopUpEquipSortFilter : UIWinPopUpSortFilter
{
    private const int Columns = 3;

    /// <summary>
    /// Set by Create right after the push; Apply relies on it.
    /// </summary>
    private InventoryControllerEquip inventory = null!;

    public static UIWinPopUpEquipSortFilter Create(InventoryControllerEquip inventory)
    {
        UIWinPopUpEquipSortFilter window = Push<UIWinPopUpEquipSortFilter>();
        window.inventory = inventory;
        window.SetTexts(ConstString.UI_FilterSortEquipTitle);
        window.SortController.Init(inventory.GetCurrentSortingType());
        window.FilterController.Init(inventory.CurrentFilteringTypes);
        window.Show();
        return window;
    }

    protected override void Apply()
    {
        // The inventory may have gone while the window was open, and then there is nothing to
        // update.
        if (!inventory.Exists()) return;
        // The sort key, the stat shown on the icons and the filters are all handed over before the
        // list is rebuilt, so that the new list can follow them. Rebuilding first would show the
        // old choice.
        inventory.SetCurrentSortingType(SortController.CurrentEquipSortingType);
        inventory.ShowSortTargetPoint(SortingTypeExtentions.StatOf(SortController.CurrentEquipSortingType));
        inventory.SetFilteringTypes(FilterController.CurrentEquipFilteringTypes);
        inventory.CreateListContents(null, inventory.IsInventory, isAscending: false, resetScroll: true);
    }

    /// <summary>Inner grades narrow no list, so they are not offered.</summary>
    [Layout("UI2/Window/SortAndFilter/WinPopUpEquipSortFilter")]
    private static SceneObject Layout() => Form(new UIWinPopUpEquipSortFilter(),
        Kit.SortChoices("Keys", Kit.PopUpInside, Columns,
            EquipSortingType.Grade, EquipSortingType.Reinforcement, EquipSortingType.Type,
            EquipSortingType.PhysicalAtk, EquipSortingType.MagicalAtk, EquipSortingType.HP,
            EquipSortingType.PhysicalAC, EquipSortingType.MagicalAC, EquipSortingType.Critical,
            EquipSortingType.CriticalDmg, EquipSortingType.Accuracy, EquipSortingType.Evade,
            EquipSortingType.Atk_Multiply, EquipSortingType.AC_Multiply, EquipSortingType.HP_Multiply,
            EquipSortingType.CriticalDmg_Addition),
        Kit.FilterChoices("Entries", Kit.PopUpInside, Columns,
        [
            EquipFilteringType.All, null, null,
            .. FilteringTypeExtentions.EquipEntries.Where(entry => !entry.IsInnerGrade()).Cast<Enum>(),
        ]));

    [Sample]
    private static void Sample() => Create(new());
}
