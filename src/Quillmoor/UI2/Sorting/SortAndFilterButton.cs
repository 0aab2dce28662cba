namespace Quillmoor;

/// <summary>Opens the popup that sorts and filters the list that it serves.</summary>
public sealed class SortAndFilterButton : SceneComponent
{
    public const int PartyPlaces = 5, Height = 54;

    public InventoryControllerHero? HeroInventory;
    public Label ButtonTextLabel;

    /// <summary>How many heroes the window lets the player choose.</summary>
    public int MaxCount = PartyPlaces;

    public static SceneObject Build(int width, InventoryControllerHero list, int maxCount = PartyPlaces) =>
        Build(width, new SortAndFilterButton { HeroInventory = list, MaxCount = maxCount });

    public void OnClicked()
    {
        if (HeroInventory is not null) UIWinPopUpHeroSortFilter.Create(HeroInventory, MaxCount);
    }

    protected override void Created() => ButtonTextLabel.Text = ConstString.UI_SortFilterButton;

    private static SceneObject Build(int width, SortAndFilterButton button) =>
        Kit.Button("Sort", width, Tone.Sky, button.OnClicked, height: Height).Into(out button.ButtonTextLabel).With(button);
}
