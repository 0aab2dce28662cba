/*
 * Lays out the friend window and supplies samples that open it at its various tabs. Layout builds
 * the pages, makes a tab for each entry of the array, and places the same pages over two title
 * bands, of which the window shows one at a time. The samples reach a tab through the tab
 * controller's click handler, as a player would.
 */
namespace Quillmoor;

public sealed partial class UiWinFriend
{
    private const int ThinHeight = 10;

    [Sample]
    private static void Sample() => Open();

    [Sample(Variant = "Find")]
    private static void FindSample() => OpenAt(TabList.FindFriend);

    [Sample(Variant = "Requests")]
    private static void RequestsSample() => OpenAt(TabList.PrepareAccept);

    [Sample(Variant = "Invite")]
    private static void InviteSample() => OpenAt(TabList.InviteFriend);

    /// <summary>
    /// The code page has no tab of its own, so it is reached from the invitation tab.
    /// </summary>
    [Sample(Variant = "Code")]
    private static void CodeSample() => OpenAt(TabList.InviteFriend).ShowInvitationCode();

    private static UiWinFriend OpenAt(TabList tab)
    {
        UiWinFriend window = Open();
        // The enum value serves as index into the controller's tabs.
        window.TabController.OnButtonClicked_Tab(window.TabController.TabList[(int)tab].Owner);
        return window;
    }

    [Layout("UI2/Window/Friend/WinFriend")]
    private static SceneObject Layout()
    {
        const int width = TabPage.Width;
        UiWinFriend win = new();
        // Must keep the order of the TabList enum and of the captions in SetUp, as they are
        // matched by index. The fourth entry groups two pages under one tab; each is given the
        // method that switches to the other.
        SceneObject[] pages =
        [
            UIFriendList.Build().Into(out win.FriendListTabController),
            UIFriendRequest.Build().Into(out win.FriendRequestTabController),
            UIFriendPrepareAccept.Build().Into(out win.FriendPrepareAcceptTabController),
            Kit.Group("Invite",
                UIFriendInviteFacebookFriend.Build(win.ShowInvitationCode).Into(out win.InviteFacebookFriendTabController),
                UIFriendRecommend.Build(win.ShowSocialInvitations).Into(out win.FriendRecommendTabController)),
        ];
        SceneObject tabs = Kit.Tabs("Tabs", width, LayerTabType.New, pages).At(0, Kit.FullTabsY).Into(out win.TabController);
        return Kit.Window(win, Kit.WindowWidth, Kit.FullHeight, win.TabController.OnButtonClicked_Close,
            tabs,
            Kit.Group("Pages",
            [
                Band("Thick", TabPage.HeadHeight).Taken(out win.TitleBackgroundThick),
                Band("Thin", ThinHeight).Taken(out win.TitleBackgroundThin),
                .. pages,
            ]).At(0, TabPage.Y),
            Kit.HelpButton("More", Kit.FullHeight, win.OnMoreInfoButtonClicked))
            .Into(out win.MainTitleLabel);

        // Both bands hang from the top of the page area and differ only in height.
        static SceneObject Band(string name, int height) =>
            Kit.Picture(name, "white", width, height, Hue.Wood.WithAlpha(.2f)).Against(Pivot.Top, width, TabPage.Height);
    }
}
