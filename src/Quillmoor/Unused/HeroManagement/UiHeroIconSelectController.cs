/*
 * Holds the choice for a group of icons that share this controller. A tap arrives at
 * HeroIconClicked, which takes a chosen icon out, or adds a new one if MakeRoom finds a place,
 * then sets the tick and reports the count. Icons ask IsSelectedIcon when they are filled again.
 */
namespace Quillmoor;

/// <summary>Which of some <see cref="UiHeroIcon"/>s are chosen, in the order of their choice.</summary>
public sealed class UiHeroIconSelectController
{
    /// <param name="deselectSelectedIconBySelectOther">Holds only where a single icon can be chosen.</param>
    public UiHeroIconSelectController(
        int selectableCountMax = 1, bool deselectSelectedIconBySelectOther = true, HeroIconSelectedOrDeselectedEvent? onSelectedOrDeselected = null)
    {
        SelectableCountMax = selectableCountMax;
        DeselectSelectedIconBySelectOther = deselectSelectedIconBySelectOther;
        OnHeroIconSelectedOrDeselected = onSelectedOrDeselected;
        // With a limit of 3, MakeRoom refuses a fourth icon whatever the flag says, so the flag
        // has no effect there.
        if (selectableCountMax > 1 && deselectSelectedIconBySelectOther) DebugPellix.LogWarning("Only a single choice can be replaced by a tap.");
    }

    public delegate void HeroIconSelectedOrDeselectedEvent(int selectedCount);

    public int SelectableCountMax { get; }

    public bool DeselectSelectedIconBySelectOther { get; }

    public HeroIconSelectedOrDeselectedEvent? OnHeroIconSelectedOrDeselected { get; }

    public List<UiHeroIcon> Selecteds { get; } = [];

    public bool IsSelectedIcon(UiHeroIcon icon) => Selecteds.Contains(icon);

    /// <summary>
    /// Icons emptied since they were chosen have no hero and drop out, so this can be shorter than
    /// Selecteds.
    /// </summary>
    public List<HeroData> GetSelectedHeroesData() => [.. Selecteds.Select(icon => icon.TargetHeroData).OfType<HeroData>()];

    public void HeroIconClicked(UiHeroIcon icon)
    {
        if (Selecteds.Remove(icon))
        {
            icon.Deselect();
        }
        else
        {
            // A refused tap ends here, so the callback runs only after a change.
            if (!MakeRoom()) return;
            Selecteds.Add(icon);
            icon.Select();
        }

        OnHeroIconSelectedOrDeselected?.Invoke(Selecteds.Count);
    }

    private bool MakeRoom()
    {
        if (Selecteds.Count < SelectableCountMax) return true;
        // A limit of 0 is refused here too, so the lines below always find an icon at index 0.
        if (SelectableCountMax != 1 || !DeselectSelectedIconBySelectOther) return false;
        Selecteds[0].Deselect();
        Selecteds.Clear();
        return true;
    }
}
