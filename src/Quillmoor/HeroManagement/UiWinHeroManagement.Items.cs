/*
 * Builds the pages for equipment and other items, and connects their controls. The page builders
 * run during the layout and fill the window's fields; InitItems runs later, from Init, and hands
 * those controls to the info panels and sale controllers. Both pages go through ItemPage, which
 * ties a grid, its tools, a panel and a sale bar to one InventoryItemTab. On a change of tab,
 * SwitchItemTabs tells both which of them is current.
 */
namespace Quillmoor;

// The tabs of equipment and other items.
public sealed partial class UiWinHeroManagement
{
    /// <summary>
    /// Fits the row of tools, which is 210 + 160 + 216 and two gaps of 10, or 606 wide. Moved by
    /// ListX, the grid reaches from -303 to 287, so it starts flush with the row and leaves 16 at
    /// the right.
    /// </summary>
    private const int GridWidth = 590;

    public InventoryItemTab EquipTab, MiscTab;
    public InventoryControllerEquip EquipListController;
    public InventoryControllerConsumable ConsumableListController;
    public EquipmentInfoPanel EquipInfoPanel;
    public MiscInfoPanel MiscInfoPanel;
    public WinFilterController EquipmentSaleFilterController;

    private void InitItems()
    {
        EquipListController.Filter += item => !item.IsWorn;
        EquipInfoPanel.EquipListController = EquipListController;
        EquipTab.Init(new EquipmentItemSaleController(EquipListController, EquipmentSaleFilterController),
            ConstString.UI_SalesEquipItem_GradeTitle, ConstString.UI_SalesEquipItem_InnerGradeTitle);

        MiscInfoPanel.MiscListController = ConsumableListController;
        MiscTab.Init(new MiscItemSaleController(ConsumableListController), ConstString.UI_HeroManagement_SalesMiscDescription1,
            ConstString.UI_HeroManagement_SalesMiscDescription2, ConstString.UI_HeroManagement_SalesMiscDescription3);
    }

    /// <summary>
    /// On the hero tab both comparisons are false, so neither item tab stays current.
    /// </summary>
    private void SwitchItemTabs()
    {
        EquipTab.SetCurrent(CurrentTab == InventoryType.Equipment);
        MiscTab.SetCurrent(CurrentTab == InventoryType.Miscellaneous);
    }

    /// <summary>
    /// Arguments are evaluated from left to right, and later ones use what earlier ones assign: the
    /// sort button takes the list controller, and the grade bar is built by the new tab. MiscPage
    /// depends on the same order.
    /// </summary>
    private static SceneObject EquipmentPage(UiWinHeroManagement win) => ItemPage("Equipment", win.EquipTab = new(),
        InventoryControllerEquip.Build("Gear", GridWidth, ListHeight).Into(out win.EquipListController),
        SortAndFilterButton.Build(SortWidth, win.EquipListController),
        EquipmentInfoPanel.Build("Panel", Kit.SheetWidth).Into(out win.EquipInfoPanel),
        win.EquipTab.BuildGradeBar(Kit.SheetWidth, out win.EquipmentSaleFilterController));

    private static SceneObject MiscPage(UiWinHeroManagement win) => ItemPage("Items", win.MiscTab = new(),
        InventoryControllerConsumable.Build("Stacks", GridWidth, ListHeight).Into(out win.ConsumableListController),
        SortAndFilterButton.Build(SortWidth, win.ConsumableListController),
        MiscInfoPanel.Build("Panel", Kit.SheetWidth).Into(out win.MiscInfoPanel),
        win.MiscTab.BuildHelpBar(Kit.SheetWidth));

    private static SceneObject ItemPage(string name, InventoryItemTab tab, SceneObject grid, SceneObject sort, SceneObject panel, SceneObject saleBar)
    {
        // Has to come first, because the next line binds a method of tab.List and fills its
        // labels.
        grid.Into(out tab.List);
        SceneObject count = Count(tab.List.OnClickedExtendInventorySize, out tab.List.InvenSize, out tab.List.InvenSizeMax).Into(out Button extend);
        SceneObject sale = Tool("Sell several", Tone.Wood, tab.OnClickSaleButton).Into(out tab.SaleButtonLabel);
        tab.Tools = [extend.Owner, sort, sale];
        return Page(name, grid, count, sort, sale).With(AtFoot(panel.Into(out tab.InfoPanel)), AtFoot(saleBar)).With(tab);
    }

    [Sample(Variant = "Equipment")]
    private static void SampleOfEquipment() => SelectFirst(SampleOn(InventoryType.Equipment).EquipTab);

    [Sample(Variant = "EquipmentSale")]
    private static void SampleOfEquipmentSale() => PickFirst(SampleOn(InventoryType.Equipment).EquipTab);

    [Sample(Variant = "Items")]
    private static void SampleOfItems() => SelectFirst(SampleOn(InventoryType.Miscellaneous).MiscTab);

    [Sample(Variant = "ItemSale")]
    private static void SampleOfItemSale() => PickFirst(SampleOn(InventoryType.Miscellaneous).MiscTab);

    private static UiWinHeroManagement SampleOn(InventoryType tab)
    {
        ItemSamples.FillInventory();
        // Without a hero, Create returns the window and not null.
        UiWinHeroManagement window = Create(null)!;
        window.OpenTabByIneventoryType(tab);
        return window;
    }

    private static void SelectFirst(InventoryItemTab tab) => tab.InfoPanel.OnIconClicked(tab.List.IconDataList.FirstOrDefault(), isLongPress: false);

    /// <summary>
    /// The pattern needs at least one icon; with an empty list the sale opens and nothing is
    /// picked.
    /// </summary>
    private static void PickFirst(InventoryItemTab tab)
    {
        tab.OnClickSaleButton();
        if (tab.List.IconDataList is [var first, ..]) tab.Sale.OnIconClicked(first, isLongPress: false);
    }
}
