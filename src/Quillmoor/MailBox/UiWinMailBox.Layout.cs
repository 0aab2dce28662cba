/*
 * Builds the window's scene tree and fills the public fields that Create uses. Both pages are made
 * first because the tab controller and the window each take them. Their order must follow TabList:
 * gifts at 0, letters at 1.
 */
namespace Quillmoor;

public sealed partial class UiWinMailBox
{
    [Layout("UI2/Window/MailBox/WinMailBox")]
    private static SceneObject Layout()
    {
        UiWinMailBox win = new();
        SceneObject gifts = UiWinRewardMailTab.Build().Into(out win.RewardMailTab), letters = UiWinTextMailTab.Build().Into(out win.TextMailTab);
        SceneObject made = Kit.Window(win, Kit.WindowWidth, Kit.TallHeight, win.OnButtonClicked_Base_Close,
            Kit.Tabs("Tabs", UiWinMailTab.Width, LayerTabType.Inn, gifts, letters).At(0, Kit.TallTabsY).Into(out win.TabController), gifts, letters);
        return made.Into(out win.TitleLabel);
    }

    [Sample]
    private static void Sample() => Create().ReadAgain();

    /// <summary>
    /// Goes through the tab's own click, with TextMail as index 1, so the handler set in Create
    /// runs too.
    /// </summary>
    [Sample(Variant = "Letters")]
    private static void SampleOfLetters()
    {
        LayerTabController tabs = Create().TabController;
        tabs.OnButtonClicked_Tab(tabs.TabList[(int)TabList.TextMail].Owner);
    }
}
