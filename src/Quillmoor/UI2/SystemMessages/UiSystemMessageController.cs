namespace Quillmoor;

public sealed class UiSystemMessageController : SceneComponent
{
    public void SetStarted() { }
}
