namespace Quillmoor;

/// <summary>The window of a player without a guild: the ranking, the search, founding one, and the requests sent.</summary>
public sealed partial class UiWinNoGuild : GuildTabWindow, IOwnedThingsView
{
    public enum TabList
    {
        Ranking,
        Search,
        Create,
        Manage,
        Invalid,
    }

    public UiWinGuildRanking GuildRankingTab;
    public UiWinSearchGuild SearchGuildTab;
    public UiWinCreateGuild CreateGuildTab;
    public UiWinGuildJoinManage JoinManageTab;

    private TabList currentTab;

    public static UiWinNoGuild Create()
    {
        UiWinNoGuild window = Push<UiWinNoGuild>();
        GuildDataManager.ClearGuildReinforceWorkers();
        window.JoinManageTab.KnownGuildID = Game.PlayerData.GuildDataManager.GuildID;
        window.SetUpTabs(ConstString.UI_GuildRankingTabText, ConstString.UI_GuildSearchTabText,
            ConstString.UI_GuildCreateTabText, ConstString.UI_GuildJoinManageTabText);
        window.OnTabSelected(TabList.Ranking);
        window.Show();
        return window;
    }

    public override void TabController_OnTabButtonClicked(LayerTab layerTab) => OnTabSelected((TabList)layerTab.TabIndex);

    public void OnTabSelected(TabList selectedTab)
    {
        currentTab = selectedTab;
        switch (selectedTab)
        {
            case TabList.Ranking: GuildRankingTab.Initialize(null); break;
            case TabList.Search: SearchGuildTab.Initialize(); break;
            case TabList.Create: CreateGuildTab.Initialize(); break;
            case TabList.Manage: JoinManageTab.Initialize(); break;
        }
    }

    /// <summary>A half-filled form outlives the popups that it opens, and so does what the player has searched for.</summary>
    public void ReadAgain()
    {
        if (currentTab is TabList.Ranking or TabList.Manage) OnTabSelected(currentTab);
    }
}
