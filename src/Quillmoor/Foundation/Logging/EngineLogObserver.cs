namespace Quillmoor;

public sealed class EngineLogObserver
{
    public void UpdateMainThread() { }
}
