namespace Quillmoor;

/// <summary>Lets the player swipe between the views also where a view's own interface takes the finger.</summary>
public sealed class ViewDragHandler : PanelDragHandler
{
    protected override void Started()
    {
        MainSceneCameraDragHandler screen = MainUiConnector.Instance.CameraDragHandler;
        OnPressEvent += screen.OnPressed;
        OnDragHorizontalEvent += screen.OnDraggedHorizontally;
    }
}
