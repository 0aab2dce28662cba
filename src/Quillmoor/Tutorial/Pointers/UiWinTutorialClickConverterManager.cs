namespace Quillmoor;

/// <summary>Takes the taps of several controls, without pointing at them.</summary>
public sealed class UiWinTutorialClickConverterManager : SceneComponent
{
    public void AddClickConverter(SceneObject target, ColliderTransform measure, Action callback) { }

    public void Clear() { }
}
