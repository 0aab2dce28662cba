namespace Quillmoor;

/// <summary>Whether the player may move the cameras, and how features move them.</summary>
public sealed class CameraMoveControl : SceneComponent
{
    public bool IsCameraMoveAllowed { get; set; } = true;

    public bool IsCameraHorizontalMoveAllowed { get; set; } = true;

    public void SetCameraMovable() => IsCameraMoveAllowed = IsCameraHorizontalMoveAllowed = true;

    public void SetCameraImmovable() => IsCameraMoveAllowed = IsCameraHorizontalMoveAllowed = false;

    /// <summary>Brings a screen's camera to a height, in real time.</summary>
    public void MoveCameraHeight(ScreenType view, float tarYPos, float tweenDuration, Action? action)
    {
        SceneObject camera = GameInstance.Instance.CameraManager.GetViewCamera(view).Owner;
        Tween move = Tween.Move(camera, camera.LocalPosition with { Y = tarYPos }, tweenDuration, Clock.Real, Ease.OutExpo);
        if (action is not null) move.Then(action);
    }
}
