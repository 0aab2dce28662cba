namespace Quillmoor;

/// <summary>Lets the player swipe between the views, and scroll, also where a button of a view takes the finger.</summary>
public sealed class ViewDragHandler : PanelDragHandler
{
    protected override void Started()
    {
        MainSceneCameraDragHandler screen = MainUiConnector.Instance.CameraDragHandler;
        OnPressEvent += screen.OnPressed;
        OnDragHorizontalEvent += screen.OnDraggedHorizontally;
        OnDragVerticalEvent += screen.DoVerticalDragFromOutside;
        OnDraggingEvent += Touch.TakeAsDrag;
    }
}
