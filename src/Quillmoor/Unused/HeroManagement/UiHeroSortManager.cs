/*
 * Builds an opener button, a large touch shield and a bar with one button for each sort key, the
 * last two hidden at first. The opener shows or hides shield and bar together. A key button stores
 * its key, refreshes the window and closes the bar, while a tap on the shield only closes it.
 * Started connects the shield and writes the first label.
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

    public static SceneObject Build(string name, UiWindow window, params ReadOnlySpan<HeroSortingType> keys)
    {
        const int width = 180, height = 52, gap = 4, shieldSize = 4000;
        UiHeroSortManager manager = new() { OwnerWindow = window };
        InventoryHeroSortButtons bar = new();
        SceneObject choices = Kit.Group("Keys").With(bar);
        foreach (HeroSortingType key in keys)
        {
            // Made afresh in each pass, so that each button's click handler captures its own key.
            InventoryHeroSortButton tag = new() { SortingMethod = key };
            SceneObject choice = Kit.Button(key.ToString(), width, Tone.Wood, () => manager.OnButtonClicked_HeroSortTarget(tag), height: height);
            // The button is not in the bar yet, so the count is that of the earlier ones: the
            // first key lies at -56, the second at -112, below the opener.
            choices.Add(choice.At(0, -(height + gap) * (bar.Buttons.Count + 1)).With(tag).Into(out Button button).Into(out Label label));
            bar.Buttons.Add(button);
            bar.ButtonLabels.Add(label);
        }

        manager.SortButtons.Add(bar);
        // Far larger than the button of 180 by 52, so that a tap beside the bar lands on it and
        // closes the bar.
        manager.ClickShieldObject = new("Shield") { new TouchBox { Width = shieldSize, Height = shieldSize }, new ClickOnDragViewHandler() };
        SceneObject opener = Kit.Button("Open", width, Tone.Sky, manager.OnButtonClicked_Sort, height: height);
        opener.Into(out manager.OwnerButton).Into(out manager.ButtonLabel);
        return Kit.Box(name, width, height, opener, manager.ClickShieldObject.Hidden(), choices.Hidden()).With(manager);
    }

    public void OnButtonClicked_Sort()
    {
        // The shield takes the opposite of the bar's state and the bar then follows the shield, so
        // the two cannot drift apart here.
        ClickShieldObject.Active = !SortButtons[0].IsShown;
        SortButtons[0].SetShown(ClickShieldObject.Active);
    }

    public void OnButtonClicked_HeroSortTarget(InventoryHeroSortButton button)
    {
        // Tapping the key already in force skips the refresh and just closes the bar.
        if (button.SortingMethod != HeroSortingMethod)
        {
            // Must be stored before the refresh, in which the window reads it.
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
        // Replaces the caption "Open" that Build gave the button with the name of the current key.
        UpdateSortButtonLabel();
        HideAll();
    }

    private void OnShieldClicked(SceneObject shield, bool isLongPress)
    {
        LoggerQM.Log("Click On the clickshield");
        HideAll();
    }
}
