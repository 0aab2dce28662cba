namespace Quillmoor;

/// <summary>Tells taps from drags: a tap stays within a few units of where the finger came down.</summary>
public abstract class PanelDragHandlerBase : SceneComponent, IHearsPress, IHearsDrag
{
    private const float SafeClickRange = 5;

    private Vector2 draggingAmount, downPosition;
    private bool isSafeClickRangeBroken;

    public event Action<float>? OnDragHorizontalEvent;

    public event Action<float>? OnDragVerticalEvent;

    public event Action? OnDraggingEvent;

    public event Action<bool>? OnPressEvent;

    /// <summary>A tap, with the place where the finger came down.</summary>
    public event Action<Vector2>? OnClickedEvent;

    public static bool IsMultiTouch => Touch.Fingers > 1;

    public void OnPress(bool isDown) => Init(isDown);

    public void OnDrag(Vector2 delta)
    {
        if (!isSafeClickRangeBroken)
        {
            if (IsClickSafe(draggingAmount.X)) draggingAmount.X += delta.X;
            if (IsClickSafe(draggingAmount.Y)) draggingAmount.Y += delta.Y;
            if (IsClickSafe(draggingAmount.X) && IsClickSafe(draggingAmount.Y)) return;
            isSafeClickRangeBroken = true;
        }

        OnDragHandler(delta);
        OnDraggingEvent?.Invoke();
    }

    protected virtual void OnPressedHandler(bool isDown) { }

    protected virtual void OnDragHandler(Vector2 delta) { }

    protected void DoDragH(float value) => OnDragHorizontalEvent?.Invoke(value);

    protected void DoDragV(float value) => OnDragVerticalEvent?.Invoke(value);

    /// <summary>However short, this press is no tap any more.</summary>
    protected void BreakSafeClickRange() => isSafeClickRangeBroken = true;

    protected void Init(bool isDown)
    {
        if (isDown)
        {
            draggingAmount = default;
            isSafeClickRangeBroken = false;
            downPosition = Touch.Position;
        }
        else if (!isSafeClickRangeBroken)
        {
            OnClickedEvent?.Invoke(downPosition);
        }

        OnPressedHandler(isDown);
        OnPressEvent?.Invoke(isDown);
    }

    private static bool IsClickSafe(float way) => MathF.Abs(way) < Touch.Slip(SafeClickRange);
}
