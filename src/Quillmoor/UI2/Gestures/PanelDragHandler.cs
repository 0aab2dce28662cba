namespace Quillmoor;

/// <summary>Keeps each drag to one axis and lets a flick run out.</summary>
public class PanelDragHandler : PanelDragHandlerBase
{
    public enum DragState
    {
        None,
        DragReady,
        DraggingHorizontal,
        DraggingVertical,
        DampingHorizontal,
        DampingVertical,
    }

    /// <summary>Added to every movement.</summary>
    public float Accelerator;
    public float AcceleratorMax = 20;

    /// <summary>What of a flick is left in the next frame.</summary>
    public float DampingFactor = .98f;

    /// <summary>A slower flick ends.</summary>
    public float MinAccelator = .05f;

    public DragState DraggingState { get; private set; }

    /// <summary>The movement that was told last.</summary>
    public float DragAccelator { get; private set; }

    protected bool IsDamping => DraggingState is DragState.DampingHorizontal or DragState.DampingVertical;

    /// <summary>Ends a flick at once. The bottom menu, which has made way for the drag, comes back.</summary>
    public void StopDamping()
    {
        DraggingState = DragState.None;
        Accelerator = 0;
        DragAccelator = 0;
        BottomMenus.ShowFor(MainUiConnector.Instance.CurrentView);
    }

    /// <summary>A movement that began on another object.</summary>
    public void OnDragEventFromOutside(Vector2 delta) => OnDragHandler(delta);

    public void OnPressedEventFromOutside(bool isDown) => Init(isDown);

    protected static DragState AxisOf(Vector2 way) =>
        MathF.Abs(way.X) >= MathF.Abs(way.Y) ? DragState.DraggingHorizontal : DragState.DraggingVertical;

    /// <summary>The press is a drag along this way, whatever its next steps are.</summary>
    protected override void BeginDrag(Vector2 way)
    {
        base.BeginDrag(way);
        DraggingState = AxisOf(way);
    }

    /// <summary>One frame of a flick.</summary>
    protected void BaseUpdate()
    {
        if (!IsDamping) return;
        DragAccelator *= DampingFactor;
        if (MathF.Abs(DragAccelator) < MinAccelator) StopDamping();
        else if (DraggingState == DragState.DampingHorizontal) DoDragH(DragAccelator);
        else DoDragV(DragAccelator);
    }

    protected override void OnPressedHandler(bool isDown)
    {
        if (isDown)
        {
            DragAccelator = 0;
            DraggingState = DragState.DragReady;
            Accelerator = 0;
        }
        else if (DragAccelator != 0 && DraggingState == DragState.DraggingHorizontal)
        {
            DraggingState = DragState.DampingHorizontal;
        }
        else if (DragAccelator != 0 && DraggingState == DragState.DraggingVertical)
        {
            DraggingState = DragState.DampingVertical;
        }
    }

    protected override void OnDragHandler(Vector2 delta)
    {
        if (DraggingState == DragState.DragReady)
        {
            DraggingState = AxisOf(delta);
            DragAccelator = 0;
        }

        if (DraggingState == DragState.DraggingHorizontal)
        {
            DragAccelator = delta.X + Accelerator;
            DoDragH(DragAccelator);
        }
        else if (DraggingState == DragState.DraggingVertical)
        {
            DragAccelator = delta.Y + Accelerator;
            DoDragV(DragAccelator);
        }

        Accelerator = Math.Clamp(Accelerator, -AcceleratorMax, AcceleratorMax);
    }
}
