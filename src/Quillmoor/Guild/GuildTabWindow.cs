/*
 * Gives guild windows a common frame with tabs, pages and a help button. A derived window passes
 * its pages to Frame, later its captions to SetUpTabs, and answers taps in
 * TabController_OnTabButtonClicked.
 */
namespace Quillmoor;

/// <summary>The frame that the windows of a member and of a player without a guild share.</summary>
public abstract class GuildTabWindow : UiWindow
{
    public Label MainTitleLabel;
    public LayerTabController TabController;

    public void OnMoreInfoButtonClicked() => UiWinMoreInfo.Create(ConstString.Guild, "Guild_Information");

    public abstract void TabController_OnTabButtonClicked(LayerTab layerTab);

    protected SceneObject Frame(params ReadOnlySpan<SceneObject> pages) =>
        Kit.Window(this, Kit.WindowWidth, Kit.FullHeight, OnButtonClicked_Base_Close,
            Kit.Tabs("Tabs", TabPage.Width, LayerTabType.New, pages).At(0, Kit.FullTabsY).Into(out TabController),
            Kit.Group("Pages", pages).At(0, TabPage.Y),
            Kit.HelpButton("More", Kit.FullHeight, OnMoreInfoButtonClicked))
            .Into(out MainTitleLabel);

    /// <summary>
    /// Needs the fields that Frame has set. The captions go in the order of the pages, and the
    /// first tab is selected.
    /// </summary>
    protected void SetUpTabs(params ReadOnlySpan<string> captions)
    {
        MainTitleLabel.Text = ConstString.Guild;
        TabController.SetTabButtonClickHandler(TabController_OnTabButtonClicked);
        TabController.Initialize(captions, selectedIndex: 0);
    }

    /// <summary>
    /// Takes the controller's own click path, as if the tab had been pressed.
    /// </summary>
    protected void TapTab(int index) => TabController.OnButtonClicked_Tab(TabController.TabList[index].Owner);
}
