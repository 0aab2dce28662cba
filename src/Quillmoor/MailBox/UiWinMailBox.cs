namespace Quillmoor;

/// <summary>Gifts and letters. It holds no mail of its own: each tab reads the <see cref="MailBox"/> whenever it comes up or mail has come.</summary>
public sealed partial class UiWinMailBox : UiWindow, IOwnedThingsView
{
    public Label TitleLabel;
    public LayerTabController TabController;
    public UiWinRewardMailTab RewardMailTab;
    public UiWinTextMailTab TextMailTab;
    private TabList currentTab = TabList.RewardMail;

    public enum TabList
    {
        RewardMail,
        TextMail,
        Invalid,
    }

    private static PlayerData Player => Game.PlayerData;

    public static UiWinMailBox Create()
    {
        UiWinMailBox window = Push<UiWinMailBox>();
        FetchMail();
        window.TitleLabel.Text = ConstString.UI_MailBoxText;
        LayerTabController tabs = window.TabController;
        tabs.SetTabButtonClickHandler(tab => window.OnTabSelected((TabList)tab.TabIndex));
        tabs.Initialize(tabs.TabList.Count, (int)TabList.RewardMail);
        tabs.SetTabNameLabel((int)TabList.RewardMail, ConstString.UI_RewardMailBoxTab);
        tabs.SetTabNameLabel((int)TabList.TextMail, ConstString.UI_TextMailBoxTab);
        window.Show();
        return window;
    }

    public void ReadAgain()
    {
        if (this.Exists()) OnTabSelected(currentTab);
    }

    public void OnTabSelected(TabList selectedTab)
    {
        UpdateGreenDot();
        if (selectedTab is not (TabList.RewardMail or TabList.TextMail)) return;
        currentTab = selectedTab;
        if (selectedTab == TabList.TextMail) TextMailTab.Initialize();
        else RewardMailTab.Initialize();
    }

    private void UpdateGreenDot()
    {
        Mark(TabList.RewardMail, Player.MailBox.HasRewards);
        Mark(TabList.TextMail, Player.MailBox.HasUnreadTextMail);
    }

    /// <summary>A day that has begun while the game was running brings its gift here.</summary>
    private static void FetchMail()
    {
        if (Player.AccountData.AttendCheckSyncronizer is { IsRewardDue: true } attendance)
        {
            // The presents of the first days change at the same midnight.
            D5RetentionSyncronizer.TrySendRewardMail(callback: null);
            attendance.TrySendRewardMail(() => attendance.SyncToServer());
        }
        else
        {
            Player.MailBox.UpdateNow();
        }
    }

    private void Mark(TabList tab, bool hasNews)
    {
        if (hasNews) TabController.TabList[(int)tab].SetCompleteNoti();
        else TabController.TabList[(int)tab].ClearCompleteNoti();
    }
}
