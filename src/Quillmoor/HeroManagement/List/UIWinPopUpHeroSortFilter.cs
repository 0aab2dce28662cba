/*
 * Carries the player's choice of sort key and filters back to the hero list that opened the popup.
 * Create pushes the window, and Init has to fill it from the list before it is shown. Apply then
 * writes the key, the stat to display and the filters into the list, and rebuilds it last.
 */
namespace Quillmoor;

/// <summary>Sorts and filters a hero list. The key changes only on Confirm; ticks go straight into the list's own filter.</summary>
public sealed class UIWinPopUpHeroSortFilter : UIWinPopUpSortFilter
{
    private InventoryControllerHero? inventoryController;

    /// <param name="maxCount">The places of the party that the list is to fill; null when it fills none.</param>
    public static UIWinPopUpHeroSortFilter Create(InventoryControllerHero inventory, int? maxCount)
    {
        UIWinPopUpHeroSortFilter window = Push<UIWinPopUpHeroSortFilter>();
        window.Init(inventory, maxCount);
        window.Show();
        return window;
    }

    public void Init(InventoryControllerHero inventory, int? places)
    {
        inventoryController = inventory;
        // Kept by the list, because its rebuild dims the heroes who can't join, and does so only
        // when this isn't null.
        inventory.PartyPlaces = places;
        SetTexts(ConstString.UI_FilterSortFiltHeroTitle);
        SortController.Init(inventory.GetCurrentSortingType());
        FilterController.Init(inventory.CurrentFilteringTypes);
    }

    public void SortInventory()
    {
        HeroSortingType key = SortController.CurrentHeroSortingType;
        inventoryController!.SetCurrentSortingType(key);
        // Must follow the line above. PhysicalAtk has a stat without a mastery, so it is written
        // on the icons. Grade has no stat and MasteryCook has a mastery, so both pass Invalid,
        // which shows no stat and leaves the key just set.
        inventoryController.ShowSortTargetPoint(HeroSortStat.Of(key) is { Mastery: HeroMasteryType.None } shown ? shown.Stat : ParamType.Invalid);
    }

    public void FilterInventory() => inventoryController!.SetFilteringTypes(FilterController.CurrentHeroFilteringTypes!);

    protected override void Apply()
    {
        // The list may have been destroyed while the popup was open.
        if (inventoryController is not { } list || !list.Exists()) return;
        SortInventory();
        FilterInventory();
        // The setters above only store values; this builds the icons from them.
        list.ShowChoice();
    }

    [Layout("UI2/Window/SortAndFilter/WinPopUpHeroSortFilter")]
    private static SceneObject Layout() => Form(new UIWinPopUpHeroSortFilter(),
        Kit.SortChoices("Keys", Kit.PopUpInside, columns: 3,
            HeroSortingType.Grade, HeroSortingType.Level, HeroSortingType.HeroName,
            HeroSortingType.Class, HeroSortingType.EvolutionLevel, HeroSortingType.Reinforcement,
            HeroSortingType.PhysicalAtk, HeroSortingType.PhysicalAC, HeroSortingType.HP,
            HeroSortingType.MagicalAtk, HeroSortingType.MagicalAC, HeroSortingType.Honor),
        Kit.FilterChoices("Entries", Kit.PopUpInside, columns: 2,
            HeroFilteringType.All, null,
            HeroFilteringType.Dealer, HeroFilteringType.Grade1,
            HeroFilteringType.Tanker, HeroFilteringType.Grade2,
            HeroFilteringType.Supporter, HeroFilteringType.Grade3,
            HeroFilteringType.Archer, HeroFilteringType.Grade4,
            HeroFilteringType.Magician, HeroFilteringType.Grade5));

    [Sample]
    private static void Sample() => Create(new(), SortAndFilterButton.PartyPlaces);
}
