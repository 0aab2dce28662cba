namespace Quillmoor;

public sealed class InGameTimeEventManager : SceneComponent
{
    public void Init() { }

    public void ProcessEvents() { }

    public void RegisterPermanentEvent(float startTime, float timePeriod, Action callback) { }
}
