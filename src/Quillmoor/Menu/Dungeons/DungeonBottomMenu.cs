/*
 * Shows and hides the dungeon menu and opens the mode behind each button. MenuStatus changes as
 * soon as a slide begins, while Contents stays active until a hiding slide has ended. Captions and
 * event buttons are set up only when the loading screen closes. The two arenas are left to
 * PvPGroup, which has to be folded in whenever the menu goes or an arena opens.
 */
namespace Quillmoor;

/// <summary>The menu along the foot of the world map: the modes beside the campaign. It comes and goes with the timing of the inn's menu.</summary>
public sealed partial class DungeonBottomMenu : SceneComponent
{
    private const string GroupSprite = "bar_arena", ArenaSprite = "menu_swords";
    private const string GroupEventSprite = "ui_btn_main_35", ArenaEventSprite = "menu_trophy";

    /// <summary>
    /// The resting place. The hidden place is reckoned from it at each hide, so repeated slides do
    /// not drift.
    /// </summary>
    private static readonly Vector3 ShownPosition = new(0, -575, 0);

    public Label PvpGroupLabel, PvpLabel, HonorPvpLabel, RaidLabel, WeeklyLabel, InfiniteLabel;
    public QuestNotiIconControl PvpGroupMainQuestNotiIcon, PvpMainQuestNotiIcon, WeeklyMainQuestNotiIcon;
    public PvPMenuCategory PvPGroup;
    public EventDungeonButtonsControl EventDungeonButtonControl;
    public SceneObject Contents;
    public Sprite WeeklyLock;

    /// <summary>Carries the alpha of the whole menu.</summary>
    public Sprite MainWidget;

    /// <summary>Whether the menu is shown, or on its way.</summary>
    public bool MenuStatus { get; private set; }

    /// <summary>
    /// Source of the slide distance and durations, which keeps both bottom menus in step.
    /// </summary>
    private static MenuControl InnMenu => Game.GlobalObjects.InnBottomMenu;

    /// <summary>Only over the world map: during a run it stays away.</summary>
    public void ShowBottomMenu()
    {
        // Comparing with true also covers a missing controller or world map: the chain then gives
        // null, and the menu is hidden instead of shown.
        if (MainViewTargetGroupController.Instance?.ScenarioDungeonView.WorldMap?.Owner.Active != true)
        {
            HideBottomMenu();
            return;
        }

        // Contents must be active before the slide, or the menu would move unseen.
        Contents.Active = MenuStatus = true;
        // Checked anew at each show, so a dungeon unlocked meanwhile loses its padlock. It only
        // sets the picture, hence notify is false; the click asks again with notify true.
        WeeklyLock.Owner.Active = ContentUnlockConditionChecker.IsContentLocked(MainQuestLockContentType.DailyDungeon, notify: false);
        EventDungeonButtonControl.ShowButton();
        Slide(ShownPosition, alpha: 1);
    }

    public void HideBottomMenu()
    {
        // A second call while the menu is hidden or leaving must not start the slide again.
        if (!MenuStatus) return;
        MenuStatus = false;
        EventDungeonButtonControl.Hidebutton();
        // Contents is switched off only after the slide, so that the menu can be seen leaving.
        Slide(ShownPosition - new Vector3(0, InnMenu.BottomMenuMovePosition, 0), alpha: 0).Then(() => Contents.Active = false);
        // Otherwise the arenas would still be folded out at the next show.
        PvPGroup.HideSubMenus();
    }

    public void ShowWeeklyMainQuestNoti() => WeeklyMainQuestNotiIcon.Show();

    public void HideWeeklyMainQuestNoti() => WeeklyMainQuestNotiIcon.Hide();

    public void ShowPvpMainQuestNoti()
    {
        PvpGroupMainQuestNotiIcon.Show();
        PvpMainQuestNotiIcon.Show();
    }

    public void HidePvpMainQuestNoti()
    {
        PvpGroupMainQuestNotiIcon.Hide();
        PvpMainQuestNotiIcon.Hide();
    }

    /// <param name="isOn">In this season, the arena pays more.</param>
    public void SetPvPRewardUpEventIcon(bool isOn)
    {
        // Both pictures change together, so the season shows on the group button even while the
        // arena item is folded in.
        PvPGroup.PvPGroupIcon.SpriteName = isOn ? GroupEventSprite : GroupSprite;
        PvPGroup.ArenaMenuItem.BackgroundSprite.SpriteName = isOn ? ArenaEventSprite : ArenaSprite;
    }

    public void OnWeeklyIconClicked()
    {
        if (!ContentUnlockConditionChecker.IsContentLocked(MainQuestLockContentType.DailyDungeon, notify: true))
            UiWinPopUpDailyStageSelection.Create();
    }

    public void OnInfiniteIconClicked() => UiWinInfinite.Create();

    public void OnRaidIconClicked() => UiWinSimpleNotification.CreateA1(ConstString.UI_CannotRequestPopUp_NotImplementedRaid);

    public void OnPvpIconClicked()
    {
        // Folds the items in first, so that they are not still out when the arena window is
        // closed.
        PvPGroup.HideSubMenus();
        UiWinArena.Create();
    }

    public void OnHonorPvpIconClicked()
    {
        PvPGroup.HideSubMenus();
        UiWinHonorArenaPreview.Create();
    }

    protected override void Started() => Game.GlobalObjects.GameInitializer.OnLoadingScreenClosed += OnLoadComplete;

    private void OnLoadComplete()
    {
        PvpGroupLabel.Text = ConstString.UI_PvPGroupButtonLabel;
        PvpLabel.Text = ConstString.BattleMenuName_PvP;
        HonorPvpLabel.Text = ConstString.BattleMenuName_HonorPvP;
        RaidLabel.Text = ConstString.BattleMenuName_Raid;
        WeeklyLabel.Text = ConstString.BattleMenuName_DailyDungeon;
        InfiniteLabel.Text = ConstString.BattleMenuName_Infinite;
        // InitButton runs now and again when event info is loaded, so the buttons follow whichever
        // comes later.
        Game.PlayerData.AccountData.AddOnEventInfoLoadedEvent(EventDungeonButtonControl.InitButton);
        EventDungeonButtonControl.InitButton();
        // The menu itself is still hidden here; ShowBottomMenu brings these buttons out with it.
        EventDungeonButtonControl.Hidebutton();
    }

    private Tween Slide(Vector3 to, float alpha)
    {
        // Drops what is left of an earlier slide, so that a show during a hide does not pull
        // against it.
        Tween.KillAll(Contents);
        Tween.Fade(MainWidget, alpha, InnMenu.BottomMenuAlphaSeconds, Clock.Real);
        // The move is returned, not the fade, so a follow-up step waits for the move.
        return Tween.Move(Contents, to, InnMenu.BottomMenuSpeedSeconds, Clock.Real);
    }
}
