/*
 * Hosts the map that Init builds from its template; before Init, showing the view or dragging on
 * it leaves the map calls out.
 */
namespace Quillmoor;

/// <summary>The screen to the left of the inn.</summary>
public sealed class ExplorationView : ViewBase
{
    public UiExplorationMap? Map { get; private set; }

    public void Init()
    {
        Map = Templates.Create<UiExplorationMap>(UiExplorationMap.Template, Owner)!;
        Map.Init(Height);
    }

    public override void TurnOnView()
    {
        base.TurnOnView();
        Map?.LoadAllPictures();
    }

    public void OnDragVerticalEvent(float value) => Map?.OnDragVerticalEvent(value);
}
