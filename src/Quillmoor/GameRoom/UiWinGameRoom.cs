namespace Quillmoor;

/// <summary>The games, the machines for heroes and the prizes of the game room, under the medals that the player owns.</summary>
public sealed class UiWinGameRoom : UiWindow
{
    private const int Height = TabPage.Height + 136, Foot = 16, PurseWidth = 220;

    public LayerTabController TabController;
    public Label MainTitleLabel, PossessMedal;
    public UiGameRoomGame UiGameRoomGameTabController;
    public UiGameRoomGuest UiGameRoomGuestTabController;
    public UiGameRoomClearingHouse UiGameRoomClearingHouseTabController;
    private long shownMedals = -1;

    public enum TabList { Game, Guest, ClearingHouse }

    private static GameInstance Game => GameInstance.Instance;

    private static MenuControl Menu => Game.GlobalObjects.InnBottomMenu;

    private LayerTab GuestTab => TabController.TabList[(int)TabList.Guest];

    public static void Create() => Create(TabList.Game);

    /// <summary>For whoever has changed what its pages show.</summary>
    public static void RefreshIfOpen() => MainUiConnector.Instance.WindowStack.FindWindow<UiWinGameRoom>()?.Refresh();

    public override void Refresh() => InitTab(resetScroll: false);

    public void OnMoreInfoButtonClicked()
    {
        if (Game.PlayerData.LevelManager.FindLevel(LevelType.GameRoom) is { } room) UiWinMoreInfo.Create(room);
    }

    protected override void EachFrame()
    {
        long medals = Game.PlayerData.AccountData.GameRoomMedal;
        if (medals != shownMedals) PossessMedal.Text = $"{shownMedals = medals:#,##0}";
    }

    protected override void OnClosedEvent()
    {
        Menu.Clear_OnNewEventSet();
        Menu.Clear_OnNewEventCleared();
    }

    private static void Create(TabList tab)
    {
        UiWinGameRoom window = MainUiConnector.Instance.WindowStack.PushWindow<UiWinGameRoom>(UiWindowStack.WinPrefabpath_WinGameRoom);
        window.Init(tab);
        window.Show();
    }

    private void Init(TabList tab)
    {
        string[] captions = [ConstString.UI_GameRoom_Game, ConstString.UI_GameRoom_Guest, ConstString.UI_GameRoom_ClearingHouse];
        MainTitleLabel.Text = FloorTexts.GetWindowTitle(LevelType.GameRoom);
        TabController.SetTabButtonClickHandler(_ => InitTab(resetScroll: true));
        TabController.Initialize(captions.Length, (int)tab);
        foreach ((int index, string caption) in captions.Index()) TabController.SetTabNameLabel(index, caption);
        InitTab(resetScroll: true);

        Menu.Set_OnNewEventSet(OnNewMarkAdded);
        Menu.Set_OnNewEventCleared(OnNewMarkCleared);
        if (Menu.HasMenuItem(MenuItemType.GameRoom) && Menu.HasNewEvent(MenuItemType.GameRoom)) GuestTab.SetCompleteNoti();
    }

    private void InitTab(bool resetScroll)
    {
        switch ((TabList)TabController.SelectedTabIndex)
        {
            case TabList.Game: UiGameRoomGameTabController.Init(); break;
            case TabList.Guest: UiGameRoomGuestTabController.Init(resetScroll); break;
            case TabList.ClearingHouse: UiGameRoomClearingHouseTabController.Init(resetScroll); break;
        }
    }

    private void OnNewMarkAdded(MenuItemType item)
    {
        if (item == MenuItemType.GameRoom && IsInStack) GuestTab.SetCompleteNoti();
    }

    private void OnNewMarkCleared(MenuItemType item)
    {
        if (item == MenuItemType.GameRoom && IsInStack) GuestTab.ClearCompleteNoti();
    }

    [Sample]
    private static void Sample() => Create();

    [Sample(Variant = "Guest")]
    private static void SampleOfMachines() => Create(TabList.Guest);

    [Sample(Variant = "ClearingHouse")]
    private static void SampleOfPrizes() => Create(TabList.ClearingHouse);

    [Layout(UiWindowStack.WinPrefabpath_WinGameRoom)]
    private static SceneObject Layout()
    {
        const int pagesTop = Foot + TabPage.Height - Height / 2;
        UiWinGameRoom win = new();
        SceneObject[] pages =
        [
            UiGameRoomGame.Build().Into(out win.UiGameRoomGameTabController),
            UiGameRoomGuest.Build().Into(out win.UiGameRoomGuestTabController),
            UiGameRoomClearingHouse.Build().Into(out win.UiGameRoomClearingHouseTabController),
        ];
        return Kit.Window(win, Kit.WindowWidth, Height, win.OnButtonClicked_Base_Close,
            Kit.Tabs("Tabs", 0, pagesTop, TabPage.Width, LayerTabType.New, pages).Into(out win.TabController),
            Kit.Group("Pages", 0, pagesTop - TabPage.Height / 2, pages),
            Kit.Purse("Medals", 0, pagesTop - TabPage.HeadHeight / 2f - Foot / 2f, PurseWidth, Kit.IconOf(CostType.Medal)).Into(out win.PossessMedal),
            Kit.RoundButton("More", Tone.Sky, "info", win.OnMoreInfoButtonClicked, size: 54).Against(Pivot.TopLeft, Kit.WindowWidth, Height, -10))
            .Into(out win.MainTitleLabel);
    }
}
