namespace Quillmoor;

public sealed class ExternalInputController : SceneComponent
{
    public static ExternalInputController? Instance { get; private set; }

    public void SetEscapeKeyEvent(Action handler, UiWindow? owner = null) { }

    public void ResetEscapeKeyEvent() { }
}
