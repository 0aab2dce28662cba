namespace Quillmoor;

public sealed class RealTimeEventManager : SceneComponent
{
    public void Init() { }

    public void ProcessEvents() { }
}
