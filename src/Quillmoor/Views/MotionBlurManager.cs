namespace Quillmoor;

/// <summary>A trail behind the inn's picture, for scenes that ask for it.</summary>
public sealed class MotionBlurManager : SceneComponent
{
    /// <summary>None: a floor that comes or goes moves so far in a frame that the house would stand there twice.</summary>
    public float BlurValue;

    private static Camera Camera => Game.CameraManager.InnCamera;

    public void EnableBlur() => EnableBlur(BlurValue);

    public void EnableBlur(float value) => Camera.MotionBlur = value;

    public void DisableBlur() => Camera.MotionBlur = 0;
}
