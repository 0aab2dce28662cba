namespace Quillmoor;

/// <summary>Tells the running step of taps and swipes on the shield. A swipe is one quick movement; slow drags don't count.</summary>
public sealed class TutorialDragHandler : PanelDragHandler
{
    private const float SwipePartOfWidth = .05f;

    public float HorizontalDragDeltaLimitOfViewChange = 10;
    public Action? OnLeftSwipeEventAction, OnRightSwipeEventAction;

    /// <summary>Gets where the finger came down. It stays until a later step sets another.</summary>
    public Action<Vector2>? OnClickedEventAction;

    protected override void Created()
    {
        OnDragHorizontalEvent += OnDraggedSideways;
        OnClickedEvent += place => OnClickedEventAction?.Invoke(place);
    }

    protected override void Started() => HorizontalDragDeltaLimitOfViewChange = InterfaceRoot.ReferenceWidth * SwipePartOfWidth;

    /// <summary>Nothing here runs out after a flick.</summary>
    protected override void OnPressedHandler(bool isDown)
    {
        if (isDown) base.OnPressedHandler(isDown);
    }

    private void OnDraggedSideways(float way)
    {
        if (way <= -HorizontalDragDeltaLimitOfViewChange) OnLeftSwipeEventAction?.Invoke();
        else if (way >= HorizontalDragDeltaLimitOfViewChange) OnRightSwipeEventAction?.Invoke();
    }
}
