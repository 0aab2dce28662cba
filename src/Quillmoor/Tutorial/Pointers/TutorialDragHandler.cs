namespace Quillmoor;

/// <summary>
/// Tells the running step of taps and swipes on the shield. A quick movement is a swipe at once; a slow one takes the view along, and counts when
/// that would get across in the game as well.
/// </summary>
public sealed class TutorialDragHandler : PanelDragHandler
{
    private const float SwipePartOfWidth = .05f;

    /// <summary>A mouse tells many small steps where a finger on glass tells one, so the last ones count together.</summary>
    private const float LeftAfterFrame = .8f;

    public float HorizontalDragDeltaLimitOfViewChange = 10;
    public Action? OnLeftSwipeEventAction, OnRightSwipeEventAction;

    /// <summary>Gets where the finger came down. It stays until a later step sets another.</summary>
    public Action<Vector2>? OnClickedEventAction;

    private float latestWay, viewMoved;

    private static MainViewTargetGroupController Views => MainViewTargetGroupController.Instance!;

    protected override void Created()
    {
        OnDragHorizontalEvent += OnDraggedSideways;
        OnClickedEvent += place => OnClickedEventAction?.Invoke(place);
    }

    protected override void Started() => HorizontalDragDeltaLimitOfViewChange = InterfaceRoot.ReferenceWidth * SwipePartOfWidth;

    protected override void EachFrame() => latestWay *= LeftAfterFrame;

    /// <summary>Nothing here runs out after a flick.</summary>
    protected override void OnPressedHandler(bool isDown)
    {
        latestWay = 0;
        if (isDown) base.OnPressedHandler(isDown);
        else if (viewMoved != 0) Views.RevertHorizontalMovement();
        viewMoved = 0;
    }

    private void OnDraggedSideways(float way)
    {
        latestWay += way;
        MoveView(way);
        if (IsSwipe(-latestWay, -viewMoved)) End(OnLeftSwipeEventAction);
        else if (IsSwipe(latestWay, viewMoved)) End(OnRightSwipeEventAction);
    }

    private bool IsSwipe(float quickWay, float slowWay) =>
        quickWay >= HorizontalDragDeltaLimitOfViewChange || slowWay >= MainSceneCameraDragHandler.HorizontalDragLimitOfViewChange;

    private void End(Action? swipe)
    {
        if (swipe is null) return;
        viewMoved = 0;
        swipe();
    }

    /// <summary>Only towards the side that the step asks for.</summary>
    private void MoveView(float way)
    {
        if (Views.IsViewChanging) return;
        float furthestLeft = OnLeftSwipeEventAction is null ? 0 : float.NegativeInfinity;
        float furthestRight = OnRightSwipeEventAction is null ? 0 : float.PositiveInfinity;
        float moved = Math.Clamp(viewMoved + way, furthestLeft, furthestRight);
        if (moved != viewMoved) Views.HorizontalMovementTemporally(moved - viewMoved);
        viewMoved = moved;
    }
}
