namespace Quillmoor;

public sealed class TimeScaleController : SceneComponent
{
    public void Clear() { }
}
