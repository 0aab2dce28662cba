/*
 * Slides a strip of three views sideways and runs the work that a change of screen brings with it.
 * Calls to change the view go to the ViewChangeProcessor, which reports back through
 * OnViewChanging and OnViewChanged. CurrentView is written in OnViewChanged, so until then
 * everything here still counts the old view as current. A drag moves the strip directly and ends
 * in a change or in RevertHorizontalMovement. Created must have run before any of this is called,
 * since it makes the processor.
 */
namespace Quillmoor;

/// <summary>The strip of views, and what follows when another one comes into the middle.</summary>
public sealed class MainViewTargetGroupController : SceneComponent
{
    public ExplorationView ExplorationView;
    public InnView InnView;
    public ScenarioDungeonView ScenarioDungeonView;

    private readonly ViewListManager viewListManager = new();
    private ViewChangeProcessor? viewChangeProcessor;
    private Action<ScreenType>? onViewChangedHandler, onViewChangedVolatileHandler;
    /// <summary>
    /// While set, requests to change or drag are dropped, not kept for later; UnblockSwipe replays
    /// nothing.
    /// </summary>
    private bool isViewChangeBlocked;

    /// <summary>Raised first after every change.</summary>
    public event Action<ScreenType>? screenTargetChanged;

    public static MainViewTargetGroupController? Instance { get; private set; }

    /// <summary>
    /// False as well before Created has made the processor.
    /// </summary>
    public bool IsViewChanging => viewChangeProcessor is { IsViewChanging: true };

    /// <summary>The current view is on its way out: what is tapped or asked now is not meant for it.</summary>
    public bool IsBetweenViews => viewChangeProcessor is { IsChanging: true };

    private static ScreenType CurrentScreen => MainUiConnector.Instance.CurrentView;

    private int CurrentIndex => viewListManager.GetIndexOfView(GetCurrnetView());

    /// <summary>Slides to a screen by the shorter way. On the screen that is shown, only what follows a change happens.</summary>
    public void ChangeViewTo(ScreenType screenType)
    {
        if (!isViewChangeBlocked) viewChangeProcessor!.ChangeViewTo(CurrentIndex, viewListManager.GetIndexOfView(GetView(screenType)));
    }

    public void ChangeToNextRightView(bool usingTransition)
    {
        if (!isViewChangeBlocked) viewChangeProcessor!.ChangeViewToRight(CurrentIndex, usingTransition);
    }

    public void ChangeToNextLeftView(bool usingTransition)
    {
        if (!isViewChangeBlocked) viewChangeProcessor!.ChangeViewToLeft(CurrentIndex, usingTransition);
    }

    /// <summary>The strip follows the finger, and the neighbour comes in from the side that is uncovered.</summary>
    public void HorizontalMovementTemporally(float value)
    {
        if (isViewChangeBlocked) return;
        // A negative value is a finger going left, which uncovers the right side, so the neighbour
        // is sought there.
        ViewBase current = GetCurrnetView(), next = viewListManager.GetRightNextView(current, towardRight: value < 0);
        if (!next.IsOn) next.TurnOnView();
        // The strip is the parent of the views, so this moves them together and leaves their own
        // local positions as they were. The value is scaled from the reference width to the view's
        // width: a finger crossing the whole reference width moves the strip by one view.
        Owner.LocalPosition += new Vector3(current.Width * value / InterfaceRoot.ReferenceWidth, 0, 0);
        float step = (current.Width + next.Width) * .5f, at = current.Owner.LocalPosition.X, beside = next.Owner.LocalPosition.X;
        // Moves the neighbour only if it stands on the wrong side. With both views 800 wide and
        // the current one at 0, the step is 800; a left neighbour found at 800 is put at -800.
        if (value < 0 ? beside < at : beside > at) next.Owner.LocalPosition = next.Owner.LocalPosition with { X = value < 0 ? at + step : at - step };
    }

    /// <summary>
    /// Works while changes are blocked too, so a drag begun before the block can still be taken
    /// back.
    /// </summary>
    public void RevertHorizontalMovement() => viewChangeProcessor!.RevertViewToOriginal(GetCurrnetView());

    /// <summary>Neither swipes nor calls change the view until <see cref="UnblockSwipe"/>.</summary>
    public void BlockSwipe() => isViewChangeBlocked = true;

    public void UnblockSwipe() => isViewChangeBlocked = false;

    public void AddViewChangedCallback(Action<ScreenType> handler) => onViewChangedHandler += handler;

    public void RemoveViewChangedCallback(Action<ScreenType> handler) => onViewChangedHandler -= handler;

    /// <summary>
    /// Called once, after the next change. There is one such handler; a second one replaces it. While no change is allowed, none comes of it.
    /// </summary>
    public void AddViewChangedVolatileCallback(Action<ScreenType> handler)
    {
        if (!isViewChangeBlocked) onViewChangedVolatileHandler = handler;
    }

    /// <summary>Takes the place of all handlers of <see cref="screenTargetChanged"/>.</summary>
    public void SetAction_ScreenTargetChanged(Action<ScreenType> handler) => screenTargetChanged = handler;

    /// <summary>
    /// These handlers run after this class's own OnViewChanged, which Created subscribed first, so
    /// they already find the new CurrentView.
    /// </summary>
    public void ChatBarButtonAction(Action<ViewBase> handler) => viewChangeProcessor!.OnViewChanged += handler;

    public ViewBase GetView(ScreenType screenType) => screenType switch
    {
        ScreenType.Exploration => ExplorationView,
        ScreenType.Inn => InnView,
        ScreenType.ScenarioDungeon => ScenarioDungeonView,
        _ => throw new ArgumentOutOfRangeException(nameof(screenType), screenType, "This screen has no view."),
    };

    public ViewBase GetCurrnetView() => GetView(CurrentScreen);

    public TextureWidget GetViewTexture(ScreenType screenType) => GetView(screenType).Texture;

    public TextureWidget GetCurrnetViewTexture() => GetCurrnetView().Texture;

    public ViewBase GetViewOfLevel(LevelData? level) => GetView(ScreenTypeProcedure.GetScreenType(level));

    public void ResetViewTexture(RenderTexture newTexture, ScreenType screenType) => GetView(screenType).SetViewTexture(newTexture);

    /// <summary>The game begins in the inn.</summary>
    public void InitViewsOnPlay()
    {
        InnView.ShowView();
        ScenarioDungeonView.Init();
        ExplorationView.Map?.LoadPictures();
        InnView.TurnOnView();
        InnView.TurnOnUI();
        // No change has run through the processor, so the event is raised by hand. The handlers
        // kept in the two callback fields are not called here.
        screenTargetChanged?.Invoke(ScreenType.Inn);
        Game.SoundControl.OnSwipeInEnd(ScreenType.Inn);
        ScenarioDungeonView.TurnOffView();
        ExplorationView.TurnOffView();
    }

    protected override void Created()
    {
        Instance = this;
        // Added from left to right, in the order in which the scene places them; indexes and
        // neighbours come from this list.
        viewListManager.AddView(ExplorationView);
        viewListManager.AddView(InnView);
        viewListManager.AddView(ScenarioDungeonView);
        viewChangeProcessor = new(Owner, viewListManager);
        viewChangeProcessor.OnViewChanging += OnViewChanging;
        viewChangeProcessor.OnViewChanged += OnViewChanged;
    }

    protected override void Destroyed()
    {
        // An instance that has taken over in the meantime stays registered.
        if (Instance == this) Instance = null;
    }

    private static void TellLevels(Action<LevelData> news) => Game.PlayerData.LevelManager.ForEachLevelData(news);

    /// <summary>
    /// The reverse of GetView, except that a view which is neither of the first two counts as the
    /// dungeon instead of throwing.
    /// </summary>
    private ScreenType ScreenOf(ViewBase view) =>
        view == InnView ? ScreenType.Inn : view == ExplorationView ? ScreenType.Exploration : ScreenType.ScenarioDungeon;

    private void OnViewChanging(ViewBase view)
    {
        (ScreenType left, ScreenType entered) = (CurrentScreen, ScreenOf(view));
        UiSoundManager.Instance?.PlayScreenChange();
        TellLevels(level =>
        {
            // CurrentScreen still names the view being left, because OnViewChanged has not run
            // yet.
            level.OnSwipeOutBegin(left);
            level.OnSwipeInBegin(entered);
        });
    }

    private void OnViewChanged(ViewBase view)
    {
        (ScreenType left, ScreenType screen) = (CurrentScreen, ScreenOf(view));
        // The old screen has to be read before this write; whatever is called from here on sees
        // the new one.
        MainUiConnector.Instance.CurrentView = screen;
        // Going from the inn to the inn gives equal values: the levels hear nothing, but all the
        // steps below still run.
        if (left != screen)
        {
            TellLevels(level =>
            {
                level.OnSwipeOutEnd(left);
                level.OnSwipeInEnd(screen);
            });
        }

        Game.SoundControl.OnSwipeInEnd(screen);
        screenTargetChanged?.Invoke(screen);
        if (screen != ScreenType.Inn)
        {
            ShowMainQuestDialog(screen);
            MenuPanel.Instance?.InnMenuController.HideAllMenu();
        }

        BottomMenus.ShowFor(screen);
        InnView.LevelsSoundManager.AdjustSoundsExplicitly();
        Game.SoundControl.dungeonLevelManager.AdjustSoundsExplicitly();
        Action<ScreenType>? once = onViewChangedVolatileHandler;
        // Cleared before the call, so that the handler can register a new one for the next change
        // without losing it here.
        onViewChangedVolatileHandler = null;
        once?.Invoke(screen);
        onViewChangedHandler?.Invoke(screen);
        if (screen == ScreenType.ScenarioDungeon) UiWinPackagePurchaseSmallItemNA.OfferWeeklyPackage();
    }

    /// <summary>
    /// The caller leaves out the inn, so the second description is for the dungeon screen.
    /// </summary>
    private static void ShowMainQuestDialog(ScreenType screen) => MainQuestDialogProcedure.ShowDialog(
        Game.PlayerData.MainQuestDataManager.CurrentQuestSpec,
        screen == ScreenType.Exploration ? MainQuestDescType.QuestVisitExploration : MainQuestDescType.QuestWorldMap,
        needToStop: false, callbackAfterClosed: null);
}
