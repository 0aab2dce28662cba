namespace Quillmoor;

public sealed class UiScrollTextBox : SceneComponent
{
    public void Set(string text) { }
}
