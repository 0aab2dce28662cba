namespace Quillmoor;

/// <summary>Ticks that pick equipment. The first grade ticks all inner grades, and none of those stays ticked without a grade.</summary>
public sealed class GradePicks(WinFilterController filterController, Action changed)
{
    private const int Gap = 4, HeadingWidth = 100, GradeColumns = 3;

    private List<EquipFilteringType> Ticked => filterController.CurrentEquipFilteringTypes!;

    /// <param name="heading">Makes the heading of a row in the given width: first that of the grades, then that of the inner grades.</param>
    public static SceneObject Build(int width, Func<int, SceneObject> heading, out WinFilterController filter)
    {
        int choices = width - HeadingWidth - Gap;
        Enum[] grades = [.. FilteringTypeExtentions.EquipEntries.Where(entry => entry.IsGrade()).Cast<Enum>()];
        Enum[] innerGrades = [.. FilteringTypeExtentions.EquipEntries.Where(entry => entry.IsInnerGrade()).Cast<Enum>()];
        SceneObject rows = Kit.Vertical("Choices", Gap,
            Row("Grades", Kit.FilterChoices("Entries", choices, GradeColumns, grades).Into(out filter)),
            Row("Inner grades", Kit.FilterChoices("Entries", choices, innerGrades.Length, innerGrades).Into(out WinFilterController inner)));

        // Two grids of different columns, but one choice.
        filter.FilterItems.AddRange(inner.FilterItems);
        inner.FilterItems.Clear();
        return rows;

        SceneObject Row(string name, SceneObject entries) => Kit.Horizontal(name, Gap, heading(HeadingWidth), entries);
    }

    /// <summary>With nothing ticked.</summary>
    public void Begin()
    {
        filterController.Init(new List<EquipFilteringType>());
        foreach (WinFilterItem entry in filterController.FilterItems)
        {
            entry.OnEquipFilteringChanged -= OnEquipFilteringChanged;
            entry.OnEquipFilteringChanged += OnEquipFilteringChanged;
        }
    }

    public bool Matches(ItemInstance item) => Ticked.Exists(entry => entry.Covers(item.ItemRarity))
        && Ticked.Exists(entry => entry.IsInnerGrade() && entry.ToInnerGrade() == item.InnerGrade);

    private void OnEquipFilteringChanged(WinFilterItem filterItem, EquipFilteringType filter, bool isChecked)
    {
        if (!Ticked.Exists(entry => entry.IsGrade())) TickInnerGrades(isTicked: false);
        // A further grade keeps the choice: it would bring back what the player has just taken out of the sale.
        else if (filter.IsGrade() && isChecked && !Ticked.Exists(entry => entry.IsInnerGrade())) TickInnerGrades(isTicked: true);
        changed();
    }

    private void TickInnerGrades(bool isTicked)
    {
        Ticked.RemoveAll(entry => entry.IsInnerGrade());
        foreach (WinFilterItem entry in filterController.FilterItems.Where(entry => entry.EquipFilteringType.IsInnerGrade()))
        {
            entry.CheckIcon.Active = isTicked;
            if (isTicked) Ticked.Add(entry.EquipFilteringType);
        }
    }
}
