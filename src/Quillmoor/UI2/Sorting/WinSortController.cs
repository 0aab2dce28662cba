/*
 * Keeps the chosen sort key of each kind and marks its item. Init first hands the controller to
 * the items, then selects; a click on an item comes back through SelectSortType, which stores the
 * key and marks again. No event is raised, so whoever needs the choice reads the property of that
 * kind.
 */
namespace Quillmoor;

/// <summary>A group of sort keys of which one is chosen. <see cref="Kit.SortChoices"/> builds it.</summary>
public sealed class WinSortController : SceneComponent
{
    public List<WinSortItem> SortItems = [];

    public HeroSortingType CurrentHeroSortingType { get; private set; }

    public EquipSortingType CurrentEquipSortingType { get; private set; }

    public MiscSortingType CurrentMiscSortingType { get; private set; }

    public void Init(HeroSortingType current)
    {
        InitItems();
        SelectSortType(current);
    }

    public void Init(EquipSortingType current)
    {
        InitItems();
        SelectSortType(current);
        // The test goes by the enum's numeric order, so a key inserted between these two is
        // switched with them. It changes visibility only: a hidden key can still be the current
        // one.
        foreach (WinSortItem item in SortItems)
        {
            if (item.EquipSortingType is >= EquipSortingType.Atk_Multiply and <= EquipSortingType.CriticalDmg_Addition)
                item.Owner.Active = ClientConstants.IsRelicEnabled;
        }
    }

    public void Init(MiscSortingType current)
    {
        InitItems();
        SelectSortType(current);
    }

    public void SelectSortType(HeroSortingType type)
    {
        CurrentHeroSortingType = type;
        Mark(item => item.HeroSortingType == type);
    }

    public void SelectSortType(EquipSortingType type)
    {
        CurrentEquipSortingType = type;
        Mark(item => item.EquipSortingType == type);
    }

    public void SelectSortType(MiscSortingType type)
    {
        CurrentMiscSortingType = type;
        Mark(item => item.MiscSortingType == type);
    }

    private void InitItems() => SortItems.ForEach(item => item.Init(this));

    /// <summary>
    /// Goes through the whole list, so the old mark goes out as the new one lights. If no item
    /// holds the key, none stays marked.
    /// </summary>
    private void Mark(Predicate<WinSortItem> isChosen)
    {
        foreach (WinSortItem item in SortItems)
        {
            if (isChosen(item)) item.ActiveItem();
            else item.InactiveItem();
        }
    }
}
