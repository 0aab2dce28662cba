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

    /// <summary>
    /// The button keeps the finger until the view would follow it: a hand often slips in a tap. Before that, the screen hears nothing, or the tap
    /// would also reach what is behind the button.
    /// </summary>
    public void OnDrag(Vector2 delta)
    {
        way += delta;
        if (isDragging)
        {
            Screen.OnDrag(delta);
        }
        else if (MainSceneCameraDragHandler.WouldFollow(way))
        {
            isDragging = true;
            Touch.TakeAsDrag();
            Screen.TakeOver(way, delta);
        }
    }

    public void OnWheel(float steps) => Screen.OnWheel(steps);
}
