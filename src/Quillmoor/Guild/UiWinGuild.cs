/*
 * Holds the guild record for a member and passes it to whichever tab is chosen. Create pushes the
 * window, stores the record and fills the info tab; later choices go through OnTabSelected, which
 * takes the newest record before it fills the tab. The top panel shows guild points while the
 * window is open and honor points after it closes.
 */
namespace Quillmoor;

/// <summary>A member's window: the guild, its floors, its settings and the ranking.</summary>
public sealed partial class UiWinGuild : GuildTabWindow, IOwnedThingsView
{
    /// <summary>
    /// The values are tab indexes: their order has to match the texts given to SetUpTabs and the
    /// tabs in Layout.
    /// </summary>
    public enum TabList
    {
        Info,
        Reinforce,
        Manage,
        Ranking,
        Max,
    }

    public UiWinGuildInfo GuildInfoTab;
    public UiWinGuildReinforce GuildReinforceTab;
    public UiWinGuildManage GuildManageTab;
    public UiWinGuildRanking GuildRankingTab;

    private GuildInfo guildInfo = null!;
    private TabList currentTab;

    public static UiWinGuild Create(GuildInfo guildInfo)
    {
        UiWinGuild window = Push<UiWinGuild>();
        window.guildInfo = guildInfo;
        window.SetUpTabs(ConstString.UI_GuildInfoTabText, ConstString.UI_GuildReinforceTabText,
            ConstString.UI_GuildManageTabText, ConstString.UI_GuildRankingTabText);
        // The caller's record is used directly here; choosing the tab later fetches a new one.
        window.GuildInfoTab.Initialize(guildInfo);
        MainTopPanel.Instance.ShowGuildPoint();
        window.Show();
        return window;
    }

    public override void TabController_OnTabButtonClicked(LayerTab layerTab) => OnTabSelected((TabList)layerTab.TabIndex);

    public void OnTabSelected(TabList selectedTab)
    {
        currentTab = selectedTab;

        // Tabs and popups may have got a newer record; a setting sent from an older one would undo their changes.
        guildInfo = GuildProcedure.State.Info ?? guildInfo;
        switch (selectedTab)
        {
            case TabList.Info: GuildProcedure.Fetch(this, GuildInfoTab.Initialize); break;
            case TabList.Reinforce: GuildProcedure.Fetch(this, GuildReinforceTab.Initialize); break;
            case TabList.Manage: GuildManageTab.Initialize(guildInfo); break;
            case TabList.Ranking: GuildRankingTab.Initialize(guildInfo); break;
        }
    }

    /// <summary>
    /// Fills the current tab again, as if it had just been chosen.
    /// </summary>
    public void ReadAgain() => OnTabSelected(currentTab);

    protected override void OnClosedEvent() => MainTopPanel.Instance.ShowHonorPoint();
}
