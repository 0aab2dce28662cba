using System.Diagnostics.CodeAnalysis;

namespace Quillmoor;

/// <summary>The grid of the player's equipment and runes, also those that heroes wear.</summary>
public sealed partial class InventoryControllerEquip : InventoryControllerItem
{
    private EquipSortingType currentSortingType = EquipSortingType.Grade;
    private ParamType sortType = ParamType.Invalid;
    private bool autoStatusLabel, autoBlindIconByActionTypeStatus, showSuperiorMark;
    private ItemInstance? comparisonTargetItem;

    /// <summary>Writing nothing starts again from "all".</summary>
    [AllowNull]
    public List<EquipFilteringType> CurrentFilteringTypes { get => field ??= [EquipFilteringType.All]; set; }

    protected override InventoryType InventoryType => InventoryType.Equipment;

    protected override IEnumerable<ItemInstance> Owned => Player.InventoryData.EquipItemList.Concat(Worn);

    private static IEnumerable<ItemInstance> Worn =>
        Player.HeroManager.AllHiredHeroes.SelectMany(hero => hero.Equipments).OfType<ItemInstance>();

    protected override IEnumerable<InventoryIconEquip> Slots => ListContents.GetItemList().Cast<InventoryRowEquip>().SelectMany(row => row.Icons);

    /// <summary>The grid for a layout; its scroll bar stands to the right of the given width.</summary>
    public static SceneObject Build(string name, int width, int height) =>
        new InventoryControllerEquip().Around(new InventoryRowEquip().BuildGrid("Grid", width, height), name, width, height);

    public override void ShowInventory(bool resetScroll) => CreateListContents(null, isInventory: true, isAscending: false, resetScroll);

    public override void ShowCandidates(string emptyText)
    {
        SetAutoStatusLabel();
        SetAutoBlindIcon();
        SetEmptyLabel(emptyText);
        CreateListContents(null, isInventory: false, isAscending: false, resetScroll: false);
    }

    /// <param name="clickedItem">Its item is shown checked and dimmed.</param>
    /// <param name="isInventory">Fills the grid up with empty slots.</param>
    public void CreateListContents(InventoryIconContext<ItemInstance>? clickedItem, bool isInventory, bool isAscending, bool resetScroll)
    {
        List<ItemInstance> unworn = Player.InventoryData.EquipItemList;
        int size = Player.AccountData.EquipItemInventorySize;
        SetInvenSizeText(size, unworn.Count);

        List<ItemInstance> admitted = getFilteredList([.. unworn.Union(Worn)])!, listed = FilterEquipList(admitted, CurrentFilteringTypes);
        bool isHiddenByFilter = listed.Count == 0 && admitted.Count > 0;
        SortEquipList(listed, currentSortingType, isAscending || WeakestFirst);
        CheckedItemList.Clear();
        if (clickedItem?.TargetData is { } clicked) CheckedItemList.Add(clicked);
        ShowRows(listed!, size, isInventory, isHiddenByFilter, resetScroll);
        foreach (InventoryIconEquip icon in Slots) SetUpIcon(icon);
    }

    public EquipSortingType GetCurrentSortingType() => currentSortingType;

    public void SetCurrentSortingType(EquipSortingType type) => currentSortingType = type;

    public void SetFilteringTypes(List<EquipFilteringType>? types) => CurrentFilteringTypes = types;

    /// <summary>Icons name what keeps their item busy. Like the switches below, it holds from the next building on.</summary>
    public void SetAutoStatusLabel() => autoStatusLabel = true;

    /// <summary>Icons of busy items are dimmed.</summary>
    public void SetAutoBlindIcon() => autoBlindIconByActionTypeStatus = true;

    public void ClearAutoBlindIcon() => autoBlindIconByActionTypeStatus = false;

    /// <param name="item">Without one everything is marked as better.</param>
    public void ShowSuperiorMarkCompareToTargetItem(ItemInstance? item)
    {
        showSuperiorMark = true;
        comparisonTargetItem = item;
    }

    /// <summary>Icons show this stat, and the list is sorted by it if they can.</summary>
    public void ShowSortTargetPoint(ParamType paramType)
    {
        sortType = paramType;
        if (EquipmentSortTargetPointLabelControl.CanShow(paramType))
            currentSortingType = Enum.GetValues<EquipSortingType>().First(type => SortingTypeExtentions.StatOf(type) == paramType);
    }

    protected override InventoryRowData<ItemInstance> NewRow() => new InventoryRowEquip.Data { CheckedItemList__READONLY = CheckedItemList };

    private void SetUpIcon(InventoryIconEquip icon)
    {
        icon.Clicked -= OnIconClicked;
        icon.Clicked += OnIconClicked;
        EquipmentStandardIconControl control = icon.IconHandler.EquipmentIconControl;
        if (autoStatusLabel) control.SetUpdatingStateLabelForEquipment();
        if (autoBlindIconByActionTypeStatus) control.SetUpdatingBlindByEquipmentState();
        else control.ClearUpdatingBlindByEquipmentState();
        if (showSuperiorMark) control.SuperiorMark.EnableSuperiorMark(comparisonTargetItem);
        control.SetSortType(sortType);
    }
}
