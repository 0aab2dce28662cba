using System.Diagnostics.CodeAnalysis;

namespace Quillmoor;

/// <summary>The grid of the player's consumables and materials, or of any list of such.</summary>
public sealed partial class InventoryControllerConsumable : InventoryControllerItem
{
    public MiscSortingType CurrentSortingType = MiscSortingType.Type;

    /// <summary>The minus button of a stack that is chosen for sale.</summary>
    public event InventoryIconContextDelegate<ItemInstance>? DecreaseSellCountClicked;

    /// <summary>Writing nothing starts again from "all".</summary>
    [AllowNull]
    public List<MiscFilteringType> CurrentFilteringTypes { get => field ??= [MiscFilteringType.All]; set; }

    /// <summary>From the next building on, a finger that rests on an icon taps it again and again.</summary>
    public bool RepeatsWhileHeld { get; set; }

    protected override InventoryType InventoryType => InventoryType.Miscellaneous;

    protected override IEnumerable<ItemInstance> Owned => Player.InventoryData.MiscItemList;

    protected override IEnumerable<InventoryIconConsumable> Slots =>
        ListContents.GetItemList().Cast<InventoryRowConsumable>().SelectMany(row => row.Icons);

    /// <summary>The grid for a layout; its scroll bar stands to the right of the given width.</summary>
    public static SceneObject Build(string name, int width, int height) =>
        new InventoryControllerConsumable().Around(new InventoryRowConsumable().BuildGrid("Grid", width, height), name, width, height);

    public override void ShowInventory(bool resetScroll) => CreateListContents(isInventory: true, isAscending: false, resetScroll);

    public override void ShowCandidates(string emptyText)
    {
        SetEmptyLabel(emptyText);
        CreateListContents(isInventory: false, isAscending: false, resetScroll: false);
    }

    /// <param name="isInventory">Fills the grid up with empty slots.</param>
    public void CreateListContents(bool isInventory, bool isAscending, bool resetScroll) =>
        CreateListContents(Player.InventoryData.MiscItemList, isInventory, isAscending, resetScroll);

    /// <param name="miscItemList">Missing entries are empty slots at the end.</param>
    public void CreateListContents(IReadOnlyList<ItemInstance?> miscItemList, bool isInventory, bool isAscending, bool resetScroll)
    {
        int size = isInventory ? Player.AccountData.MiscItemInventorySize : miscItemList.Count;
        SetInvenSizeText(size, miscItemList.Count);
        List<ItemInstance?> admitted = getFilteredList([.. miscItemList]), listed = FilterMiscList(admitted, CurrentFilteringTypes);
        bool isHiddenByFilter = listed.Count == 0 && admitted.Count > 0;
        SortMiscList(listed, CurrentSortingType, isAscending || WeakestFirst);
        ShowRows(listed, size, isInventory, isHiddenByFilter, resetScroll);
        foreach (InventoryIconConsumable icon in Slots)
        {
            icon.SetRepeating(RepeatsWhileHeld);
            icon.Clicked -= OnIconClicked;
            icon.Clicked += OnIconClicked;
            icon.DecreaseSellCountClicked -= OnDecreaseSellCountClicked;
            icon.DecreaseSellCountClicked += OnDecreaseSellCountClicked;
        }
    }

    public void SetFilteringTypes(List<MiscFilteringType>? types) => CurrentFilteringTypes = types;

    protected override InventoryRowData<ItemInstance> NewRow() => new InventoryRowConsumable.Data();

    private void OnDecreaseSellCountClicked(InventoryIconConsumable icon, bool isLongPress)
    {
        if (icon.CurrentIconContext is { } context) DecreaseSellCountClicked?.Invoke(context, isLongPress);
    }
}
