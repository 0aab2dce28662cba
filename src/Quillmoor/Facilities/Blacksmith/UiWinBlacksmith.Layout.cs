/*
 * Builds the smithy window with its tabs and supplies the samples that open it in various states.
 * Layout creates each page's own window, stores it in a field of the main one and hangs them all
 * on one tab control. The samples prepare items first, since the pages show what the player owns.
 */
namespace Quillmoor;

public sealed partial class UiWinBlacksmith
{
    private const int LockSize = 34;

    [Layout("UI2/Window/Blacksmith/WinBlacksmith")]
    private static SceneObject Layout()
    {
        UiWinBlacksmith win = new();
        // The groups More, Empty and Back have no window behind them; they fill places in the two
        // sets of tabs.
        SceneObject[] pages =
        [
            UiWinItemCraft.Build().Into(out win.CraftWin),
            UiWinItemReinforce.Build().Into(out win.ReinforceWin),
            UiWinItemDisassemble.Build().Into(out win.DisassembleWin),
            Kit.Group("More"),
            UiWinItemModifyOption.Build().Into(out win.ModifyWin),
            UiWinItemReclassify.Build().Into(out win.ReclassifyWin),
            Kit.Group("Empty"),
            Kit.Group("Back"),
        ];
        SceneObject tabs = Kit.TabsInTwoSets("Tabs", TabPage.Width, LayerTabType.New, pages).At(0, Kit.FullTabsY).Into(out win.TabController);
        LayerTab forward = win.Tab(TabList.TabForward);
        // The lock is centred across the forward tab and placed a quarter of its own size, 8.5,
        // short of the tab's height. It is kept in a field so that it can be reached later.
        forward.Owner.Add(Kit.Picture("Lock", "lock", LockSize)
            .At((forward.TabSprite.Width - LockSize) / 2f, forward.TabSprite.Height - LockSize / 4f).Taken(out win.TabLock));

        // It only keeps the way back where the way forward was.
        win.Tab(TabList.Empty).Owner.Hidden();
        return win.Form(tabs, pages).Into(out win.MainTitleLabel);
    }

    [Sample]
    private static void Sample()
    {
        ItemSamples.FillInventory();
        // Opens with the last recipe stack, so the inventory must be filled beforehand.
        CreateCraftWith(ItemSamples.Stacks(ItemSubCategory.Recipe)[^1], callback: null);
    }

    [Sample(Variant = "Reinforce")]
    private static void SampleOfReinforcing() => CreateReinforceWinWith(ItemSamples.OwnedGear(), callback: null);

    [Sample(Variant = "Disassemble")]
    private static void SampleOfDisassembling()
    {
        ItemSamples.FillInventory();
        Create(TabList.Disassemble).Show();
    }

    [Sample(Variant = "Reclassify")]
    private static void SampleOfReclassifying()
    {
        ItemInstance item = ItemSamples.OwnedGear();
        UiWinBlacksmith window = Create(TabList.Reclassify);
        // The item is chosen before the window is shown, so that it opens with the item in place.
        window.ReclassifyWin.TrySelectIcon(item);
        window.Show();
    }
}
