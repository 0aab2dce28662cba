namespace Quillmoor;

public sealed class CameraManager : SceneComponent
{
    public void Init() { }
}
