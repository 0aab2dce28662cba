namespace Quillmoor;

/// <summary>Opens the popup that sorts and filters the list that it serves.</summary>
public sealed class SortAndFilterButton : SceneComponent
{
    public const int PartyPlaces = 5, Height = 54;

    public InventoryControllerHero? HeroInventory;
    public InventoryControllerEquip? EquipInventory;
    public InventoryControllerConsumable? MiscInventory;
    public Label ButtonTextLabel;

    /// <summary>The places of the party that the window fills; null where heroes of one kind may be chosen together.</summary>
    public int? MaxCount = PartyPlaces;

    public static SceneObject Build(int width, InventoryControllerHero list, int? maxCount = PartyPlaces) =>
        Build(width, new SortAndFilterButton { HeroInventory = list, MaxCount = maxCount });

    public static SceneObject Build(int width, InventoryControllerEquip list) => Build(width, new SortAndFilterButton { EquipInventory = list });

    public static SceneObject Build(int width, InventoryControllerConsumable list) => Build(width, new SortAndFilterButton { MiscInventory = list });

    public void OnClicked()
    {
        if (HeroInventory is not null) UIWinPopUpHeroSortFilter.Create(HeroInventory, MaxCount);
        else if (EquipInventory is not null) UIWinPopUpEquipSortFilter.Create(EquipInventory);
        else if (MiscInventory is not null) UIWinPopUpMiscSortFilter.Create(MiscInventory);
    }

    protected override void Created() => ButtonTextLabel.Text = ConstString.UI_SortFilterButton;

    private static SceneObject Build(int width, SortAndFilterButton button) =>
        Kit.Button("Sort", width, Tone.Sky, button.OnClicked, height: Height).Into(out button.ButtonTextLabel).With(button);
}
