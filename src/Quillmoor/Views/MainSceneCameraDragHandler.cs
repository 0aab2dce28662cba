namespace Quillmoor;

/// <summary>
/// The finger on the main screen, behind all windows: swipes between the views, scrolls the floors of the inn, and taps what is in them.
/// </summary>
public sealed partial class MainSceneCameraDragHandler : PanelDragHandler
{
    /// <summary>A drag of this length changes the view.</summary>
    internal const float HorizontalDragLimitOfViewChange = .45f * InterfaceRoot.ReferenceWidth;

    private const float HorizontalDragDeltaLimit = .03f * InterfaceRoot.ReferenceWidth;
    private const float HorizontalDragDeltaLimitOfViewChange = InterfaceRoot.ReferenceWidth * 3 / 10f;
    private const float FocusHeight = ClientConstants.InnLevelHeight * 1.5f, PickingDistance = 100;

    /// <summary>Three and a half floors fill the view.</summary>
    private const float PixelRatioFromScreenToWorld = ClientConstants.InnLevelHeight * 3.5f / InterfaceRoot.ReferenceHeight;

    private static readonly List<Hit> Hits = [];

    private float horizontalDragAmount;
    private bool isPressed, isVirtualPressing = true;

    /// <summary>A feature keeps the screen for itself: no taps and no drags.</summary>
    public bool IsCustomViewChanging { get; set; }

    /// <summary>For developers: every tap logs its ray and what that meets.</summary>
    public bool DebugShowPickingRay { get; set; }

    /// <summary>For developers: every level is drawn, wherever the camera is.</summary>
    public bool DebugTurnOffLevelClipping { get; set; }

    private static MainViewTargetGroupController Views => MainViewTargetGroupController.Instance!;

    private static ScreenType CurrentView => MainUiConnector.Instance.CurrentView;

    private static bool IsPlaying => GameInstance.Exists && Game.IsGameStarted;

    /// <summary>The view's picture rests, so nothing that belongs to it may move.</summary>
    private static bool IsBehindWindow => Game.CameraManager.GetCurrentViewCamera().Blur;

    private bool IsLocked => !Game.CameraManager.CameraMoveControl.IsCameraMoveAllowed || Views.IsViewChanging || IsCustomViewChanging;

    /// <summary>Collider hits along a ray, near to far. The list is used again by the next call.</summary>
    public static List<Hit> SortedRaycastAll(Ray ray, float distance)
    {
        Picking.Along(ray, distance, Hits);
        return Hits;
    }

    /// <summary>Whether the view moves with a finger that has come so far. That of the map, or of a fight, moves only sideways.</summary>
    public static bool WouldFollow(Vector2 way) => AxisOf(way) == DragState.DraggingHorizontal
        ? MathF.Abs(way.X) > HorizontalDragDeltaLimit
        : MathF.Abs(way.Y) > HorizontalDragDeltaLimit && CurrentView != ScreenType.ScenarioDungeon;

    /// <summary>Goes on with a drag that a button has kept until now.</summary>
    /// <param name="way">All of it.</param>
    /// <param name="step">The latest movement.</param>
    public void TakeOver(Vector2 way, Vector2 step)
    {
        OnPress(true);
        BeginDrag(way);
        OnDrag(step);
    }

    public void DoHorizontalDragFromOutside(float value) => DoDragH(value);

    public void DoVerticalDragFromOutside(float value) => DoDragV(value);

    public void DoPressFromOutside(bool isDown) => Init(isDown);

    /// <summary>Shows the screen of a level and moves its camera there.</summary>
    /// <param name="action">Runs when the camera has arrived.</param>
    /// <param name="snapY">Keeps the camera where it can rest.</param>
    public void TriggerViewChangeToLevel(LevelData? lvData, Action? action, bool snapY, float yOffset, float tweenDuration)
    {
        if (lvData?.LvRendering is not { } scenery || !scenery.Exists()) return;
        ScreenType screen = ScreenTypeProcedure.GetScreenType(lvData);
        isVirtualPressing = false;
        StopGliding();
        float y = scenery.Owner.Position.Y + FocusHeight + yOffset;
        if (snapY) y = SnapCameraY(y, 1);
        if (screen != CurrentView) Views.ChangeViewTo(screen);
        Game.CameraManager.CameraMoveControl.MoveCameraHeight(screen, y, tweenDuration, action);
    }

    public void TriggerViewChangeToLevel(LevelData? lvData, Action? action, float tweenDuration = .5f) =>
        TriggerViewChangeToLevel(lvData, action, false, 0, tweenDuration);

    protected override bool Follows(Vector2 way) => WouldFollow(way);

    protected override void Started()
    {
        OnPressEvent += OnPressed;
        OnDragHorizontalEvent += OnDraggedHorizontally;
        OnDragVerticalEvent += OnDraggedVertically;
        OnClickedEvent += OnTapped;
        MinAccelator = SlowestGlide;
    }

    protected override void EachFrame()
    {
        if (!IsPlaying) return;

        // A sign that its own window hides from under the finger hears no release.
        if (isPressed && !Touch.IsDown) OnPressed(false);
        BaseUpdate();
        if (CurrentView != ScreenType.Inn) return;
        UpdateLimits();
        if (isPressed || IsBehindWindow || !Game.CameraManager.CameraMoveControl.IsCameraMoveAllowed) return;
        FollowWheel();
        InnCameraY = SnapCameraY(InnCameraY, SpringBack);
    }

    protected override void LateFrame()
    {
        if (IsPlaying && !IsBehindWindow) CheckVisibleLevelsForMainCamera(false);
    }

    internal void OnPressed(bool isDown)
    {
        isPressed = isVirtualPressing = isDown;
        wheelWay = 0;
        if (isDown || !IsPlaying) return;
        bool isFlick = DraggingState == DragState.DampingVertical && !IsFingerResting;
        bool wasDrag = horizontalDragAmount != 0 || DraggingState > DragState.DragReady;
        if (wasDrag && !isFlick && !Views.IsViewChanging) StopDamping();
        if (horizontalDragAmount != 0) Views.RevertHorizontalMovement();
        horizontalDragAmount = 0;
    }

    internal void OnDraggedHorizontally(float value)
    {
        if (!IsPlaying || IsLocked || !Game.CameraManager.CameraMoveControl.IsCameraHorizontalMoveAllowed || !isVirtualPressing) return;
        horizontalDragAmount += value;
        bool isToRight = horizontalDragAmount <= -HorizontalDragLimitOfViewChange || value <= -HorizontalDragDeltaLimitOfViewChange;
        bool isToLeft = horizontalDragAmount >= HorizontalDragLimitOfViewChange || value >= HorizontalDragDeltaLimitOfViewChange;
        if (isToRight || isToLeft)
        {
            isVirtualPressing = false;
            horizontalDragAmount = 0;
            if (isToRight) Views.ChangeToNextRightView(true);
            else Views.ChangeToNextLeftView(true);
        }
        else
        {
            Views.HorizontalMovementTemporally(value);
        }

        BottomMenus.Hide();
    }

    private void OnDraggedVertically(float value)
    {
        if (!IsPlaying || IsLocked) return;
        if (CurrentView == ScreenType.Exploration) Views.ExplorationView.OnDragVerticalEvent(value);
        if (CurrentView != ScreenType.Inn) return;
        if (isPressed) lastMoved = GameTime.RealNow;
        isVirtualPressing = false;
        horizontalDragAmount = 0;
        InnCameraY = MathF.Min(MathF.Max(InnCameraY - PixelRatioFromScreenToWorld * value, LocalMinY), LocalMaxY);
        BottomMenus.Hide();
    }

    private void OnTapped(Vector2 at)
    {
        if (!IsPlaying || IsCustomViewChanging || Views.IsBetweenViews || CurrentView == ScreenType.Exploration) return;
        try
        {
            Pick(at);
        }
        catch (Exception error)
        {
            LoggerQM.Error("ClickException : " + error.Message);
            Pick(at);
        }

        if (!Views.IsViewChanging) BottomMenus.ShowFor(CurrentView);
    }

    private void Pick(Vector2 at)
    {
        Ray ray = UiProcedure.CreateRayForMainRenderTexture(at);
        List<Hit> hits = SortedRaycastAll(ray, PickingDistance);
        if (DebugShowPickingRay) Log.Info($"{ray} meets: {string.Join(", ", hits.Select(hit => hit.Collider.Owner.Name))}");
        if (CurrentView == ScreenType.Inn) FingerProcedure.CheckInnClick(hits);
        else FingerKickProcedure.CheckFingerKick(hits, FingerKickNotiPositionControl.BodyAt(at));
    }
}
