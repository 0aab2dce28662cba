namespace Quillmoor;

/// <summary>The window of a floor of the inn. Its tabs carry the dots that the floor has on the bottom menu.</summary>
public abstract class FloorWindow(LevelType floorType) : UiWindow
{
    /// <summary>Where finished work waits.</summary>
    protected virtual IEnumerable<LayerTab> WorkTabs => [];

    /// <summary>Those that a main quest may lead to, and whether it does now.</summary>
    protected virtual IEnumerable<(LayerTab Tab, bool IsWanted)> QuestTabs => [];

    protected virtual MenuItemType MenuItem => LevelTypeProcedure.GetMenuItemType(floorType);

    private static MenuControl Menu => Game.GlobalObjects.InnBottomMenu;

    public void OnMoreInfoButtonClicked()
    {
        if (Game.PlayerData.LevelManager.FindLevel(floorType) is { } floor) UiWinMoreInfo.Create(floor);
    }

    protected static bool IsWantedByMainQuest(PubRareRequestMissionType mission, string target) =>
        MainQuestNotifyIconChecker.NeedMainQuestNotification(PubRareRequestPlayType.InnSuccess, mission, target);

    protected static SceneObject TabBar(SceneObject[] pages) => Kit.Tabs("Tabs", TabPage.Width, LayerTabType.New, pages).At(0, Kit.FullTabsY);

    /// <param name="tabs">Stands on the pages, like a <see cref="TabBar"/>.</param>
    /// <param name="front">Lies on the pages.</param>
    protected SceneObject Form(SceneObject tabs, SceneObject[] pages, params ReadOnlySpan<SceneObject> front) =>
        Kit.Window(this, Kit.WindowWidth, Kit.FullHeight, OnButtonClicked_Base_Close,
            [tabs, Kit.Group("Pages", pages).At(0, TabPage.Y), .. front, InfoButton(Kit.FullHeight)]);

    protected SceneObject InfoButton(int windowHeight) => Kit.HelpButton("More", windowHeight, OnMoreInfoButtonClicked);

    protected override void OnOpeningEvent() => SetNotiIcon();

    /// <summary>The menu has a single listener, and the window that lay on this one may have taken its place.</summary>
    protected override void OnShowAgainAnimationDone() => SetNotiIcon();

    protected override void OnClosingEvent()
    {
        Menu.Clear_OnNewEventSet();
        Menu.Clear_OnNewEventCleared();
        Menu.Clear_OnMainQuestCleared();
    }

    private void SetNotiIcon()
    {
        Menu.Set_OnNewEventSet(OnNewMarkAdded);
        Menu.Set_OnNewEventCleared(OnNewMarkCleared);
        Menu.Set_OnMainQuestCleared(ShowQuestMarks);
        if (Menu.HasNewEvent(MenuItem)) OnNewMarkAdded(MenuItem);
        else OnNewMarkCleared(MenuItem);
        ShowQuestMarks();
    }

    private void OnNewMarkAdded(MenuItemType item)
    {
        if (item != MenuItem || !IsInStack) return;
        foreach (LayerTab tab in WorkTabs) tab.SetCompleteNoti();
    }

    private void OnNewMarkCleared(MenuItemType item)
    {
        if (item != MenuItem || !IsInStack) return;
        foreach (LayerTab tab in WorkTabs) tab.ClearCompleteNoti();
    }

    private void ShowQuestMarks()
    {
        if (!IsInStack) return;
        foreach ((LayerTab tab, bool isWanted) in QuestTabs)
        {
            if (isWanted) tab.SetMainQuestNoti();
            else tab.ClearMainQuestNoti();
        }
    }
}
