namespace Quillmoor;

/// <summary>Points at a control and takes its taps.</summary>
public sealed class UiWinTutorialIndicator : SceneComponent
{
    public void Init(SceneObject target, ColliderTransform measure, Action<bool> callback, bool tween) { }
}
