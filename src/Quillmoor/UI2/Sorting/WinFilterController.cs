/*
 * Keeps the ticks of a group of filter entries in step with the caller's list of chosen values.
 * Init links the items to this controller, stores the list and shows its content; after that, each
 * click on a WinFilterItem arrives as AddFilterType or RemoveFilterType, which change the list
 * and, where "all" is affected, the other ticks. "All" is never stored by CheckAll as a value of
 * its own but written out as the full set of entries.
 */
namespace Quillmoor;

/// <summary>
/// A group of filter entries to tick, usually with one for "all". It edits the very list that it is given.
/// <see cref="Kit.FilterChoices"/> builds it.
/// </summary>
public sealed class WinFilterController : SceneComponent
{
    private const float RelicRowsHeight = 150;

    public List<WinFilterItem> FilterItems = [];

    /// <summary>
    /// Null until the Init for heroes has run. CheckAll and ClearAll write to each of the three
    /// lists that is set, so a controller is meant for one kind.
    /// </summary>
    public List<HeroFilteringType>? CurrentHeroFilteringTypes { get; set; }

    public List<EquipFilteringType>? CurrentEquipFilteringTypes { get; set; }

    public List<MiscFilteringType>? CurrentMiscFilteringTypes { get; set; }

    public void Init(List<HeroFilteringType> chosen)
    {
        InitItems();
        // Must come before the selection: if the choice amounts to "all", CheckAll rewrites the
        // stored list.
        CurrentHeroFilteringTypes = chosen;
        SelectFilterType(chosen);
    }

    public void Init(List<EquipFilteringType> chosen)
    {
        if (!ClientConstants.IsRelicEnabled) LeaveOutRelics();
        InitItems();
        CurrentEquipFilteringTypes = chosen;
        SelectFilterType(chosen);
    }

    public void Init(List<MiscFilteringType> chosen)
    {
        InitItems();
        CurrentMiscFilteringTypes = chosen;
        SelectFilterType(chosen);
    }

    /// <summary>
    /// A partial choice only sets ticks. A choice that amounts to "all" goes through CheckAll,
    /// which also refills the current list, so a lone All in it is replaced by the ten hero
    /// entries.
    /// </summary>
    public void SelectFilterType(List<HeroFilteringType> chosen) => Select(chosen, FilteringTypeExtentions.IsAll(chosen));

    public void SelectFilterType(List<EquipFilteringType> chosen) => Select(chosen, FilteringTypeExtentions.IsAll(chosen));

    public void SelectFilterType(List<MiscFilteringType> chosen) => Select(chosen, FilteringTypeExtentions.IsAll(chosen));

    public void AddFilterType(HeroFilteringType entry) => Add(CurrentHeroFilteringTypes!, entry);

    public void AddFilterType(EquipFilteringType entry) => Add(CurrentEquipFilteringTypes!, entry);

    public void AddFilterType(MiscFilteringType entry) => Add(CurrentMiscFilteringTypes!, entry);

    public void RemoveFilterType(HeroFilteringType entry) => Remove(CurrentHeroFilteringTypes!, entry);

    public void RemoveFilterType(EquipFilteringType entry) => Remove(CurrentEquipFilteringTypes!, entry);

    public void RemoveFilterType(MiscFilteringType entry) => Remove(CurrentMiscFilteringTypes!, entry);

    /// <summary>The list then names every entry of its kind, also those that this group doesn't offer.</summary>
    public void CheckAll()
    {
        // Empties the list first, or the entries that were already chosen would be in it twice.
        ClearAll();
        FilterItems.ForEach(item => item.ActiveItem());
        CurrentHeroFilteringTypes?.AddRange(FilteringTypeExtentions.HeroEntries);
        CurrentEquipFilteringTypes?.AddRange(FilteringTypeExtentions.EquipEntries);
        CurrentMiscFilteringTypes?.AddRange(FilteringTypeExtentions.MiscEntries);
    }

    public void ClearAll()
    {
        FilterItems.ForEach(item => item.InactiveItem());
        CurrentHeroFilteringTypes?.Clear();
        CurrentEquipFilteringTypes?.Clear();
        CurrentMiscFilteringTypes?.Clear();
    }

    private static bool IsAll(Enum entry) => entry is HeroFilteringType.All or EquipFilteringType.All or MiscFilteringType.All;

    /// <summary>
    /// An item of another kind than the list counts as not chosen.
    /// </summary>
    private static bool IsIn<T>(List<T> chosen, WinFilterItem item) => item.Entry is T entry && chosen.Contains(entry);

    private void InitItems() => FilterItems.ForEach(item => item.Init(this));

    private void Select<T>(List<T> chosen, bool isAll)
    {
        if (isAll) CheckAll();
        else FilterItems.ForEach(item => item.CheckIcon.Active = IsIn(chosen, item));
    }

    private void Add<T>(List<T> chosen, T entry) where T : Enum
    {
        chosen.Add(entry);
        // Ticking "all", or the last item that was still missing, ends in the same state:
        // everything ticked and the full set in the list. The "all" item is passed over in the
        // test, since it is not itself in the list.
        if (IsAll(entry) || FilterItems.TrueForAll(item => IsAll(item.Entry) || IsIn(chosen, item))) CheckAll();
    }

    /// <summary>
    /// After CheckAll the list names each entry, so unticking one takes out just that one: of ten
    /// hero entries nine remain, and only the tick on "all" goes with it. An entry that is not in
    /// the list means that ticks and list have come apart, hence the exception.
    /// </summary>
    private void Remove<T>(List<T> chosen, T entry) where T : Enum
    {
        if (IsAll(entry)) ClearAll();
        else if (chosen.Remove(entry)) FilterItems.Find(item => IsAll(item.Entry))?.InactiveItem();
        else throw new InvalidProgramException($"{entry} is not among the chosen entries.");
    }

    private void LeaveOutRelics()
    {
        List<WinFilterItem> relics =
            FilterItems.FindAll(item => item.EquipFilteringType is >= EquipFilteringType.AtkRelic and <= EquipFilteringType.HpRelic);
        // Makes a repeated Init harmless: once the relics are hidden, the rows are not moved
        // again, so they shift by 150 in total and not by 150 each time.
        if (!relics.Exists(item => item.Owner.Active)) return;
        relics.ForEach(item => item.Owner.Active = false);
        foreach (WinFilterItem item in FilterItems)
        {
            // Picks the rows from the runes to the last grade by enum order, and moves them into
            // the space that the relics have left.
            if (item.EquipFilteringType is >= EquipFilteringType.AtkRune and <= EquipFilteringType.Grade5)
                item.Owner.LocalPosition += Vector3.UnitY * RelicRowsHeight;
        }
    }
}
