namespace Quillmoor;

/// <summary>Whether the player may move the cameras, and how features move them.</summary>
public sealed class CameraMoveControl : SceneComponent
{
    public bool IsCameraMoveAllowed { get; set; } = true;

    public bool IsCameraHorizontalMoveAllowed { get; set; } = true;

    public void SetCameraMovable() => IsCameraMoveAllowed = IsCameraHorizontalMoveAllowed = true;

    public void SetCameraImmovable() => IsCameraMoveAllowed = IsCameraHorizontalMoveAllowed = false;

    /// <summary>Brings a screen's camera to a height, in real time. The floors there are heard when it has arrived.</summary>
    public void MoveCameraHeight(ScreenType view, float tarYPos, float tweenDuration, Action? action)
    {
        SceneObject camera = Game.CameraManager.GetViewCamera(view).Owner;
        Tween.Move(camera, camera.LocalPosition with { Y = tarYPos }, tweenDuration, Clock.Real, Ease.OutExpo).Then(() =>
        {
            Game.SoundControl.innLevelManager.AdjustSoundsExplicitly();
            action?.Invoke();
        });
    }
}
