/*
 * Shows the hero catalogue as two tabbed pages, with a guide button above and a note on rewards
 * below. Create pushes the window, fills it through Init and then shows it. Init writes the fixed
 * texts, sets up the tabs and fills the first page; the other page is filled once its tab is
 * chosen. The pages do their own work in NormalTab and HonorTab, which the layout creates before
 * it builds them.
 */
namespace Quillmoor;

/// <summary>The catalogue of all kinds of heroes, and which of them the player has ever hired.</summary>
public sealed class UiWinHeroCollection : UiWindow
{
    private const int PageHeight = 790, NoteHeight = 56, InfoSize = 48, ContentsDrop = 22;

    public Label WindowTitle, SubTitle, HeroMaxLevelRewardMsg;
    public LayerTabController LayTabController;
    public UiWinHeroCollectionNormal NormalTab;
    public UiWinHeroCollectionHonor HonorTab;

    public static UiWinHeroCollection Create()
    {
        var window = Push<UiWinHeroCollection>();
        window.Init();
        window.Show();
        return window;
    }

    /// <summary>
    /// The page is filled again at each choice of its tab, not just the first time. The numbers
    /// follow the order of the pages in Layout: 0 is Normal, 1 is Honor.
    /// </summary>
    public void OnTabChanged(int tab)
    {
        if (tab == 0) NormalTab.Init();
        if (tab == 1) HonorTab.Init();
    }

    public void OnMoreInfoButtonClicked() => UiWinMoreInfo.Create(WindowTitle.Text, "Basic_HeroGuide");

    private void Init()
    {
        QuillmoorConstants constants = Game.QuillmoorConstantSpecManager.Constants;
        WindowTitle.Text = ConstString.UI_HeroCollectionWindowTitle;
        SubTitle.Text = ConstString.UI_HeroCollectionSubTitle;
        // The format gets two gem counts, first the one for a first highest level, then the one
        // for a repeated one.
        HeroMaxLevelRewardMsg.Text = string.Format(
            ConstString.UI_HeroMaxLevelRewardMsgFormat, constants.HeroFirstMaxLevelGemRewardCount, constants.HeroRepeatedMaxLevelGemRewardCount);
        LayTabController.Initialize(tabCount: 2, selectedIndex: 0);
        LayTabController.SetTabNameLabel(0, ConstString.UI_HeroCollection_NormalTabTitle);
        LayTabController.SetTabNameLabel(1, ConstString.UI_HeroCollection_HonorTabTitle);
        LayTabController.SetTabButtonClickHandler(tab => OnTabChanged(tab.TabIndex));
        // Fills the page selected at the start directly, as no tab has been clicked yet.
        OnTabChanged(0);
    }

    [Layout("UI2/Window/HeroCollection/WinHeroCollection")]
    private static SceneObject Layout()
    {
        const int width = HeroKit.Inside, gap = HeroKit.Gap;
        UiWinHeroCollection win = new() { NormalTab = new(), HonorTab = new() };
        // The same array goes to the tabs, which switch between the pages, and to the box that
        // holds them, so one order serves both.
        SceneObject[] pages = [win.NormalTab.Build("Normal", PageHeight), win.HonorTab.Build("Honor", PageHeight)];
        SceneObject parts = Kit.Vertical("Parts", gap,
            Kit.Horizontal("Head", gap,
                Kit.Text("Subtitle", 23, width: width - InfoSize - gap, color: Hue.Second).Into(out win.SubTitle),
                Kit.RoundButton("Guide", Tone.Sky, "info", win.OnMoreInfoButtonClicked, size: InfoSize)),
            Kit.Tabs("Tabs", Kit.SheetWidth, LayerTabType.Inn, pages).Into(out win.LayTabController),
            Kit.Box("Pages", width, PageHeight, pages),
            HeroKit.Paragraph("Reward", 21, width, NoteHeight, out win.HeroMaxLevelRewardMsg));
        return Kit.Window(win, Kit.WindowWidth, Kit.TallHeight, win.OnButtonClicked_Base_Close, parts.At(0, -ContentsDrop)).Into(out win.WindowTitle);
    }

    [Sample]
    private static void Sample() => Create();

    /// <summary>
    /// One entry of the catalogue. UiHeroCollectionRow draws the icon from HeroSpec and picks its
    /// active or inactive colour by IsCollected.
    /// </summary>
    public sealed record CollectionData(HeroSpec HeroSpec, bool IsCollected);
}
