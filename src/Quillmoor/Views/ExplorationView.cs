namespace Quillmoor;

[Awaits("Exploration")]
public sealed class ExplorationView : ViewBase
{
    public ClosedWay ClosedWay { get; } = new("closed_moor", () => (ConstString.UI_ExploreButton, ConstString.UI_NotOpenedAreaMsg));

    public void Init() { }

    public void OnDragVerticalEvent(float value) { }
}
