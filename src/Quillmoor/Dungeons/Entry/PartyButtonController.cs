/*
 * Builds the tabs and keeps which one is marked. A click on an enabled tab marks it and then tells
 * the window, which loads the party and calls Select in return; Select only redraws, so the two
 * don't call each other without end.
 */
namespace Quillmoor;

/// <summary>The row of party tabs: one for each saved party, one more for a new party, and the rest grey.</summary>
public sealed class PartyButtonController : SceneComponent
{
    private const int TabCount = PartyRules.MostSavedParties, TabHeight = 54, TabGap = 6, TextMargin = 16;

    public List<PartyButton> Buttons = [];
    public UIWinPopUpDungeonPartySelection ParentWindow;
    /// <summary>
    /// -1 matches no tab, so none is marked until the first Select.
    /// </summary>
    private int activatedButtonIndex = -1;

    public static SceneObject Build(UIWinPopUpDungeonPartySelection window, out PartyButtonController tabs)
    {
        // The local function below can't capture an out parameter, so it works on this local
        // instead.
        PartyButtonController made = tabs = new() { ParentWindow = window };
        int width = Kit.Share(PartyKit.Inside, TabCount, TabGap);
        return Kit.Horizontal("Tabs", TabGap, [.. Enumerable.Range(0, TabCount).Select(Tab)]).With(made);

        SceneObject Tab(int index)
        {
            PartyButton tab = new() { ButtonIndex = index };
            made.Buttons.Add(tab);
            SceneObject button = Kit.Choice($"Party{index + 1}", width, () => made.OnPartyButtonClicked(index), height: TabHeight)
                .Into(out tab.Background).Into(out tab.Label);
            tab.Label.Width = width - TextMargin;
            return button.With(tab);
        }
    }

    public void Init()
    {
        foreach (PartyButton tab in Buttons) tab.Init(IsEnabled(tab.ButtonIndex), isSelected: tab.ButtonIndex == activatedButtonIndex);
    }

    /// <summary>Marks a tab without telling the window.</summary>
    public void Select(int index)
    {
        activatedButtonIndex = index;
        Init();
    }

    public void OnPartyButtonClicked(int index)
    {
        if (!IsEnabled(index)) return;
        Select(index);
        ParentWindow.OnPartyButtonClicked(index);
    }

    /// <summary>
    /// With two saved parties the indexes 0, 1 and 2 are enabled; 2 is the tab of the new party.
    /// </summary>
    private bool IsEnabled(int index) => index <= ParentWindow.SavedParties.Count;
}
