namespace Quillmoor;

/// <summary>The frame that the windows of a member and of a player without a guild share.</summary>
public abstract class GuildTabWindow : UiWindow
{
    private const int Height = 1130, Foot = 16;

    public Label MainTitleLabel;
    public LayerTabController TabController;

    public void OnMoreInfoButtonClicked() => UiWinMoreInfo.Create(ConstString.Guild, "Guild_Information");

    public abstract void TabController_OnTabButtonClicked(LayerTab layerTab);

    protected SceneObject Frame(params ReadOnlySpan<SceneObject> pages)
    {
        const int pagesTop = Foot + TabPage.Height - Height / 2;
        return Kit.Window(this, Kit.WindowWidth, Height, OnButtonClicked_Base_Close,
            Kit.Tabs("Tabs", TabPage.Width, LayerTabType.New, pages).At(0, pagesTop).Into(out TabController),
            Kit.Group("Pages", pages).At(0, pagesTop - TabPage.Height / 2),
            Kit.HelpButton("More", Height, OnMoreInfoButtonClicked))
            .Into(out MainTitleLabel);
    }

    protected void SetUpTabs(params ReadOnlySpan<string> captions)
    {
        MainTitleLabel.Text = ConstString.Guild;
        TabController.SetTabButtonClickHandler(TabController_OnTabButtonClicked);
        TabController.Initialize(captions, selectedIndex: 0);
    }

    protected void TapTab(int index) => TabController.OnButtonClicked_Tab(TabController.TabList[index].Owner);
}
