/*
 * Runs the game room window: three tabbed pages under a running count of the player's medals.
 * Create pushes the window, Init sets up the tabs and fills the first page, and from then on each
 * tap on a tab fills the page that it selects. Other code calls RefreshIfOpen after a change,
 * which refills the selected page if the window is on the stack. The medal count needs no such
 * call, as EachFrame compares it with the account.
 */
namespace Quillmoor;

/// <summary>The games, the machines for heroes and the prizes of the game room, under the medals that the player owns.</summary>
public sealed class UiWinGameRoom() : FloorWindow(LevelType.GameRoom), IOwnedThingsView
{
    private const int PurseWidth = 220, PurseDrop = 8;

    public LayerTabController TabController;
    public Label MainTitleLabel, PossessMedal;
    public UiGameRoomGame UiGameRoomGameTabController;
    public UiGameRoomGuest UiGameRoomGuestTabController;
    public UiGameRoomClearingHouse UiGameRoomClearingHouseTabController;

    /// <summary>
    /// The count last written to PossessMedal. It starts at -1, so that a balance of 0 also differs
    /// and is written on the first frame.
    /// </summary>
    private long shownMedals = -1;

    /// <summary>
    /// The values double as tab indexes, so their order must match the captions in Init and the
    /// pages in Layout.
    /// </summary>
    public enum TabList { Game, Guest, ClearingHouse }

    protected override MenuItemType MenuItem => MenuItemType.GameRoom;

    protected override IEnumerable<LayerTab> WorkTabs => [TabController.TabList[(int)TabList.Guest]];

    public static void Create() => Create(TabList.Game);

    /// <summary>For whoever has changed what its pages show.</summary>
    public static void RefreshIfOpen() => MainUiConnector.Instance.WindowStack.FindWindow<UiWinGameRoom>()?.ReadAgain();

    /// <summary>
    /// Only the selected page is filled. The others can stay as they are, since tapping their tab
    /// comes through here again.
    /// </summary>
    public void ReadAgain()
    {
        switch ((TabList)TabController.SelectedTabIndex)
        {
            case TabList.Game: UiGameRoomGameTabController.Init(); break;
            case TabList.Guest: UiGameRoomGuestTabController.Init(); break;
            case TabList.ClearingHouse: UiGameRoomClearingHouseTabController.Init(); break;
        }
    }

    protected override void EachFrame()
    {
        long medals = Game.PlayerData.AccountData.GameRoomMedal;
        // The text is built only when the count has changed. The assignment inside the string
        // records the new count and hands it on to be formatted.
        if (medals != shownMedals) PossessMedal.Text = $"{shownMedals = medals:#,##0}";
    }

    private static void Create(TabList tab)
    {
        UiWinGameRoom window = Push<UiWinGameRoom>();
        window.Init(tab);
        window.Show();
    }

    private void Init(TabList tab)
    {
        string[] captions = [ConstString.UI_GameRoom_Game, ConstString.UI_GameRoom_Guest, ConstString.UI_GameRoom_ClearingHouse];
        MainTitleLabel.Text = FloorTexts.GetWindowTitle(LevelType.GameRoom);
        // The tapped tab is ignored because ReadAgain looks up SelectedTabIndex itself. For the
        // same reason the call below has to follow Initialize, which is told the tab to start
        // with.
        TabController.SetTabButtonClickHandler(_ => ReadAgain());
        TabController.Initialize(captions, (int)tab);
        ReadAgain();
    }

    [Sample]
    private static void Sample() => Create();

    [Sample(Variant = "Guest")]
    private static void SampleOfMachines() => Create(TabList.Guest);

    [Sample(Variant = "ClearingHouse")]
    private static void SampleOfPrizes() => Create(TabList.ClearingHouse);

    [Layout("UI2/Window/GameRoom/WinGameRoom")]
    private static SceneObject Layout()
    {
        UiWinGameRoom win = new();
        // In the order of TabList, or a tab would open one page and fill another.
        SceneObject[] pages =
        [
            UiGameRoomGame.Build().Into(out win.UiGameRoomGameTabController),
            UiGameRoomGuest.Build().Into(out win.UiGameRoomGuestTabController),
            UiGameRoomClearingHouse.Build().Into(out win.UiGameRoomClearingHouseTabController),
        ];
        SceneObject purse = Kit.Purse("Medals", PurseWidth, Kit.IconOf(CostType.Medal)).At(0, Kit.FullTabsY - TabPage.HeadHeight / 2f - PurseDrop);
        return win.Form(TabBar(pages).Into(out win.TabController), pages, purse.Into(out win.PossessMedal)).Into(out win.MainTitleLabel);
    }
}
