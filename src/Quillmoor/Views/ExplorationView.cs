namespace Quillmoor;

[Awaits("Exploration")]
public sealed class ExplorationView : ViewBase
{
    public void Init() { }
}
