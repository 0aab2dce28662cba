/*
 * Runs the friend window: which tab is open, which title band lies behind it, and when its page is
 * refreshed. Create brings friend data up to date with the server before opening; SetUp then names
 * the tabs and selects the friend list. A click on a tab goes through OnTabSelected, which closes
 * the pages and starts the chosen one. Pages that others can change from afar are shown at once
 * with what is known, and again by ShowNews after a sync.
 */
namespace Quillmoor;

/// <summary>The lobby's window: friends, the search for more, their requests, and invitations.</summary>
public sealed partial class UiWinFriend : UiWindow
{
    /// <summary>
    /// The values are tab indexes, so their order must match the pages and captions. Invalid marks
    /// the end of the range and stands for no tab chosen yet.
    /// </summary>
    public enum TabList
    {
        FriendList,
        FindFriend,
        PrepareAccept,
        InviteFriend,
        Invalid,
    }

    public LayerTabController TabController;
    public Label MainTitleLabel;
    public SceneObject TitleBackgroundThick, TitleBackgroundThin;
    public UIFriendList FriendListTabController;
    public UIFriendRequest FriendRequestTabController;
    public UIFriendPrepareAccept FriendPrepareAcceptTabController;
    public UIFriendRecommend FriendRecommendTabController;
    public UIFriendInviteFacebookFriend InviteFacebookFriendTabController;

    private TabList currentTab = TabList.Invalid;
    private LevelData? targetLevel;

    public static void Create() => FriendProcedure.Friends.SyncToServer(() => Open());

    public void OnTabSelected(TabList tab)
    {
        // Anything outside the four tabs leaves the window as it is.
        if (tab is < TabList.FriendList or >= TabList.Invalid) return;
        currentTab = tab;
        // All pages are closed first, whichever was open, so nothing needs to know the previous
        // tab.
        FriendListTabController.CloseTab();
        FriendRequestTabController.CloseTab();
        FriendPrepareAcceptTabController.CloseTab();
        FriendRecommendTabController.CloseTab();
        InviteFacebookFriendTabController.CloseTab();
        // The thick band is the default; the invitation page changes it to the thin one further
        // down.
        UseThickTitleBG();
        switch (tab)
        {
            case TabList.FriendList: FriendListTabController.Init(); break;
            case TabList.FindFriend: FriendRequestTabController.Init(); break;
            case TabList.PrepareAccept: FriendPrepareAcceptTabController.Init(); break;
            case TabList.InviteFriend: ShowSocialInvitations(); break;
        }
    }

    public void TabController_OnTabButtonClicked(LayerTab tab)
    {
        OnTabSelected((TabList)tab.TabIndex);
        // The list is already on show with the data at hand; this redraws it if the sync finds the
        // page still open.
        if (currentTab == TabList.FriendList) ShowNews(FriendListTabController, FriendListTabController.OnFriendDataUpdated);
    }

    public void UseThickTitleBG() => UseTitleBackground(isThick: true);

    public void UseThinTitleBG() => UseTitleBackground(isThick: false);

    public void OnMoreInfoButtonClicked()
    {
        // Without a lobby level there is nothing to explain, and the click does nothing.
        if (targetLevel is not null) UiWinMoreInfo.Create(targetLevel);
    }

    /// <summary>For all news of the mail box: requests come, and also lapse, while the window is open.</summary>
    public void OnMailUpdated()
    {
        // Other tabs need no redraw, because the requests page runs Init when it is next selected.
        if (currentTab == TabList.PrepareAccept) FriendPrepareAcceptTabController.ShowChanges();
    }

    private static UiWinFriend Open()
    {
        UiWinFriend window = Push<UiWinFriend>();
        window.SetUp();
        window.Show();
        return window;
    }

    private void SetUp()
    {
        // May be null; the window then takes a plain title.
        targetLevel = FriendProcedure.Lobby;
        MainTitleLabel.Text = targetLevel is null ? ConstString.Friend : FloorTexts.GetWindowTitle(LevelType.Lobby);
        TabController.SetTabButtonClickHandler(TabController_OnTabButtonClicked);
        TabController.SetCloseButtonClickHandler(OnButtonClicked_Base_Close);
        string[] captions =
            [ConstString.UI_FriendList, ConstString.UI_FriendRequest, ConstString.UI_FriendPrepareAccept, ConstString.UI_FacebookInviteFriend];
        TabController.Initialize(captions, selectedIndex: 0);
        // Called directly rather than through the click handler, which would sync friends again
        // right after Create has done so.
        OnTabSelected(TabList.FriendList);
    }

    private void ShowSocialInvitations()
    {
        // Both invitation pages lie under one tab, so each of these two methods must hide the
        // other's page.
        FriendRecommendTabController.Owner.Active = false;
        InviteFacebookFriendTabController.Init();
        UseThinTitleBG();
    }

    private void ShowInvitationCode()
    {
        InviteFacebookFriendTabController.Owner.Active = false;
        FriendRecommendTabController.Init();
        UseThickTitleBG();
        // Init shows the page now and again after the sync, if it is still in view.
        ShowNews(FriendRecommendTabController, FriendRecommendTabController.Init);
    }

    /// <summary>Others say yes, and follow invitations, while the window is open.</summary>
    private static void ShowNews(TabPage page, Action show) => FriendProcedure.Friends.SyncToServer(() =>
    {
        // By the time of the answer the window may be closed or another tab open, and the page
        // must not be started again then.
        if (page.Exists() && page.Owner.ActiveInTree) show();
    });

    private void UseTitleBackground(bool isThick)
    {
        TitleBackgroundThick.Active = isThick;
        TitleBackgroundThin.Active = !isThick;
    }
}
