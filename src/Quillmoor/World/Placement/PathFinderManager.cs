namespace Quillmoor;

[Awaits("Inn world")]
public sealed class PathFinderManager : SceneComponent
{
    public void Init() { }
}
