namespace Quillmoor;

/// <summary>The trail that the inn's picture draws while a new floor is built.</summary>
public sealed class MotionBlurManager : SceneComponent
{
    public float BlurValue = .45f;

    private static Camera Camera => GameInstance.Instance.CameraManager.InnCamera;

    public void EnableBlur() => EnableBlur(BlurValue);

    public void EnableBlur(float value) => Camera.MotionBlur = value;

    public void DisableBlur() => Camera.MotionBlur = 0;
}
