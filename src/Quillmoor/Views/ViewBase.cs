namespace Quillmoor;

public abstract class ViewBase : SceneComponent
{
    public void TurnOffAndBlur() { }

    public void TurnOnAndDisableBlur() { }

    public void TurnOffView() { }
}
