namespace Quillmoor;

public sealed class BlacksmithEventCameraControl(InnEventCameraControl cameraControl) : RoomEventCameraControl(cameraControl)
{
    public event Action? OnCamerMoveInDone;

    /// <summary>The interface is back by then.</summary>
    public event Action? OnCamerMoveOutDone;

    protected override float FocusSeconds => 0;

    protected override float CameraZoomInTime => 1.5f;

    protected override void OnCameraMoveInFinished() => OnCamerMoveInDone?.Invoke();

    protected override void OnCameraMoveOutFinished()
    {
        base.OnCameraMoveOutFinished();
        OnCamerMoveOutDone?.Invoke();
    }
}
