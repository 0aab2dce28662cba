namespace Quillmoor;

/// <summary>Tells taps from drags: a press is a tap until the finger has come so far that something moves with it.</summary>
public abstract class PanelDragHandlerBase : SceneComponent, IHearsPress, IHearsDrag, IHearsTap, IHearsQuickTaps
{
    private Vector2 draggingAmount;
    private bool isDragging;

    public event Action<float>? OnDragHorizontalEvent;

    public event Action<float>? OnDragVerticalEvent;

    public event Action? OnDraggingEvent;

    public event Action<bool>? OnPressEvent;

    /// <summary>A tap, with the place where the finger came down.</summary>
    public event Action<Vector2>? OnClickedEvent;

    public static bool IsMultiTouch => Touch.Fingers > 1;

    public void OnPress(bool isDown) => Init(isDown);

    public void OnTap() => OnClickedEvent?.Invoke(Touch.TappedAt);

    /// <summary>What begins a drag is not made up for, or the picture would jump, and take the whole way for a flick's speed.</summary>
    public void OnDrag(Vector2 delta)
    {
        draggingAmount += delta;
        if (!isDragging)
        {
            if (!Follows(draggingAmount)) return;
            Touch.TakeAsDrag();
            BeginDrag(draggingAmount);
        }

        OnDragHandler(delta);
        OnDraggingEvent?.Invoke();
    }

    /// <summary>Whether something moves with a finger that has come so far.</summary>
    protected virtual bool Follows(Vector2 way) => way.Length() >= Touch.Slip;

    /// <param name="way">All that led to it.</param>
    protected virtual void BeginDrag(Vector2 way) => isDragging = true;

    protected virtual void OnPressedHandler(bool isDown) { }

    protected virtual void OnDragHandler(Vector2 delta) { }

    protected void DoDragH(float value) => OnDragHorizontalEvent?.Invoke(value);

    protected void DoDragV(float value) => OnDragVerticalEvent?.Invoke(value);

    protected void Init(bool isDown)
    {
        if (isDown)
        {
            draggingAmount = default;
            isDragging = false;
        }

        OnPressedHandler(isDown);
        OnPressEvent?.Invoke(isDown);
    }
}
