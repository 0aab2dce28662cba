namespace Quillmoor;

[Awaits("Exploration")]
public sealed class ExplorationView : LockedView
{
    protected override string Picture => "closed_moor";

    protected override string Title => ConstString.UI_ExploreButton;

    protected override string Message => ConstString.UI_NotOpenedAreaMsg;

    public void Init() { }

    public void OnDragVerticalEvent(float value) { }
}
