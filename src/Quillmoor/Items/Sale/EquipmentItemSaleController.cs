namespace Quillmoor;

/// <summary>Picks equipment piece by piece, or all of some grades and inner grades.</summary>
public sealed class EquipmentItemSaleController(InventoryControllerEquip equipListController, WinFilterController filterController)
    : ItemSaleController(equipListController)
{
    private List<EquipFilteringType>? filteringList;

    protected override string HighGradeWarning => ConstString.UI_SellItem_HighGradeEquipmentIncluded;

    private List<EquipFilteringType> Ticked => filterController.CurrentEquipFilteringTypes!;

    /// <summary>The list's own filter choices are set aside meanwhile.</summary>
    public override void Begin()
    {
        filteringList = equipListController.CurrentFilteringTypes;
        equipListController.SetFilteringTypes(null);
        equipListController.SetAutoStatusLabel();
        equipListController.SetAutoBlindIcon();
        filterController.Init(new List<EquipFilteringType>());
        foreach (WinFilterItem entry in filterController.FilterItems)
        {
            entry.OnEquipFilteringChanged -= OnEquipFilteringChanged;
            entry.OnEquipFilteringChanged += OnEquipFilteringChanged;
        }

        base.Begin();
        foreach (InventoryIconContext<ItemInstance> entry in equipListController.IconDataList) entry.IsButtonColorActive = !entry.TargetData!.IsWorn;
    }

    public override void Clear()
    {
        if (IsRunning) equipListController.SetFilteringTypes(filteringList);
        equipListController.ClearAutoBlindIcon();
        base.Clear();
    }

    public override void OnIconClicked(InventoryIconContext<ItemInstance> iconContext, bool isLongPress)
    {
        if (!IsRunning || iconContext.TargetData is not { IsWorn: false } item) return;
        if (isLongPress) UiWinPopUpEquipDetail.Create(item);
        else if (!item.IsModifying) Pick(iconContext, iconContext.IsSellTarget ? 0 : 1);
        RaiseStatusChanged();
    }

    /// <summary>A ticked grade ticks all inner grades, and none stays ticked without a grade. What was picked by hand is dropped.</summary>
    public void OnEquipFilteringChanged(WinFilterItem filterItem, EquipFilteringType filter, bool isChecked)
    {
        if (!IsRunning) return;
        if (!Ticked.Exists(entry => entry.IsGrade())) TickInnerGrades(isTicked: false);
        else if (filter.IsGrade() && isChecked) TickInnerGrades(isTicked: true);

        List<Rarity> grades = [.. Ticked.Where(entry => entry.IsGrade()).Select(entry => entry.ToRarity())];
        List<ItemInnerGrade> innerGrades = [.. Ticked.Where(entry => entry.IsInnerGrade()).Select(entry => entry.ToInnerGrade())];
        foreach (InventoryIconContext<ItemInstance> entry in equipListController.IconDataList)
        {
            if (entry.TargetData is { IsWorn: false, IsModifying: false } item)
                Pick(entry, grades.Contains(item.ItemRarity) && innerGrades.Contains(item.InnerGrade) ? 1 : 0);
        }

        RaiseStatusChanged();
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
