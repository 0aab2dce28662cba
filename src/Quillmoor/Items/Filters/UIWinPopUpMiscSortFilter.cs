/*
 * Lets the player choose how the list of consumables is sorted and filtered. Create loads the
 * inventory's current choices into the controllers and shows the window; Apply writes them back
 * and rebuilds the list. The window works on the inventory it was given, not on a copy of its
 * settings.
 */
namespace Quillmoor;

public sealed class UIWinPopUpMiscSortFilter : UIWinPopUpSortFilter
{
    private const int Columns = 2;

    /// <summary>
    /// Set by Create right after the push; Apply relies on it.
    /// </summary>
    private InventoryControllerConsumable inventory = null!;

    public static UIWinPopUpMiscSortFilter Create(InventoryControllerConsumable inventory)
    {
        UIWinPopUpMiscSortFilter window = Push<UIWinPopUpMiscSortFilter>();
        window.inventory = inventory;
        window.SetTexts(ConstString.UI_FilterSortMiscTitle);
        window.SortController.Init(inventory.CurrentSortingType);
        window.FilterController.Init(inventory.CurrentFilteringTypes);
        window.Show();
        return window;
    }

    protected override void Apply()
    {
        // Does nothing when the inventory has gone in the meantime.
        if (!inventory.Exists()) return;
        // Sorting and filters go in before CreateListContents, so that the rebuilt list can follow
        // them; it then starts again from the top.
        inventory.CurrentSortingType = SortController.CurrentMiscSortingType;
        inventory.SetFilteringTypes(FilterController.CurrentMiscFilteringTypes);
        inventory.CreateListContents(inventory.IsInventory, isAscending: false, resetScroll: true);
    }

    [Layout("UI2/Window/SortAndFilter/WinPopUpMiscSortFilter")]
    private static SceneObject Layout() => Form(new UIWinPopUpMiscSortFilter(),
        Kit.SortChoices("Keys", Kit.PopUpInside, Columns, MiscSortingType.Type, MiscSortingType.Grade),
        Kit.FilterChoices("Entries", Kit.PopUpInside, Columns, [MiscFilteringType.All, .. FilteringTypeExtentions.MiscEntries.Cast<Enum>()]));

    [Sample]
    private static void Sample() => Create(new());
}
