namespace Quillmoor;

/// <summary>
/// Tells the running step of taps and swipes on the shield. A swipe is a movement as quick as that of the finger shown; slow drags don't count.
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

    private float latestWay;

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
    }

    private void OnDraggedSideways(float way)
    {
        latestWay += way;
        if (latestWay <= -HorizontalDragDeltaLimitOfViewChange) OnLeftSwipeEventAction?.Invoke();
        else if (latestWay >= HorizontalDragDeltaLimitOfViewChange) OnRightSwipeEventAction?.Invoke();
    }
}
