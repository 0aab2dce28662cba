/*
 * Opens and closes a bar of sort keys, together with a shield that closes it when clicked. Picking
 * a key stores it, refreshes the owner window and rewrites the button's label; every pick ends by
 * hiding the bars and the shield.
 */
namespace Quillmoor;

/// <summary>A button that drops down a bar of sort keys. Its window reads <see cref="HeroSortingMethod"/> when it is refreshed.</summary>
public sealed class UiHeroSortManager : SceneComponent
{
    public UiWindow OwnerWindow;
    public Button OwnerButton;
    public Label ButtonLabel;
    public SceneObject ClickShieldObject;
    public List<InventorySortButtonsBase> SortButtons = [];
    public HeroSortingType HeroSortingMethod = HeroSortingType.Class;

    public void OnButtonClicked_Sort()
    {
        // The shield takes the opposite of the bar's state and the bar then copies the shield, so
        // the two switch together. SortButtons needs at least one entry.
        ClickShieldObject.Active = !SortButtons[0].IsShown;
        SortButtons[0].SetShown(ClickShieldObject.Active);
    }

    public void OnButtonClicked_HeroSortTarget(InventoryHeroSortButton button)
    {
        if (button.SortingMethod != HeroSortingMethod)
        {
            // Stored before the refresh, because the window reads the key during it.
            HeroSortingMethod = button.SortingMethod;
            OwnerWindow.Refresh();
            UpdateSortButtonLabel();
        }

        HideAll();
    }

    public void HideAll()
    {
        ClickShieldObject.Active = false;
        SortButtons.ForEach(bar => bar.SetShown(false));
    }

    public void UpdateSortButtonLabel() => ButtonLabel.Text = SortingTypeExtentions.ToString(HeroSortingMethod);

    protected override void Started()
    {
        ClickShieldObject.Get<ClickOnDragViewHandler>()?.OnClickedEvent += OnShieldClicked;
        HideAll();
    }

    private void OnShieldClicked(SceneObject shield, bool isLongPress)
    {
        LoggerQM.Log("Click On the clickshield");
        HideAll();
    }
}
