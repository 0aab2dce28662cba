namespace Quillmoor;

[Awaits("Exploration")]
public sealed class ExplorationView : LockedView
{
    public void Init() { }

    public void OnDragVerticalEvent(float value) { }
}
