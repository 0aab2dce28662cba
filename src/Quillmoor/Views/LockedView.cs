namespace Quillmoor;

/// <summary>A view that can be reached but not used yet. A sign says so.</summary>
public abstract class LockedView : ViewBase
{
    public Label Message;

    public override void TurnOnView()
    {
        Message.Text = ConstString.UI_NotOpenedAreaMsg;
        base.TurnOnView();
    }
}
