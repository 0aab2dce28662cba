namespace Quillmoor;

/// <summary>Lets the player swipe between the views, and scroll, also where a button that floats over a view takes the finger.</summary>
public sealed class ViewDragHandler : SceneComponent, IHearsDragWithin, IHearsWheel
{
    private Vector2 way;
    private bool isDragging;

    private static MainSceneCameraDragHandler Screen => MainUiConnector.Instance.CameraDragHandler;

    public void OnPress(bool isDown)
    {
        if (isDragging) Screen.OnPress(false);
        isDragging = false;
        way = default;
    }

    /// <summary>The screen hears of a finger only when it drags, or a tap on the button would also reach what is behind it.</summary>
    public void OnDrag(Vector2 delta)
    {
        way += delta;
        if (isDragging)
        {
            Screen.OnDrag(delta);
        }
        else if (!PanelDragHandlerBase.IsTap(way))
        {
            isDragging = true;
            Touch.TakeAsDrag();
            Screen.OnPress(true);
            Screen.OnDrag(way);
        }
    }

    public void OnWheel(float steps) => Screen.OnWheel(steps);
}
