namespace Quillmoor;

public sealed class BlacksmithEventCameraControl(InnEventCameraControl cameraControl) : RoomEventCameraControl(cameraControl)
{
    public event Action? OnCamerMoveInDone;

    /// <summary>The interface is back by then.</summary>
    public event Action? OnCamerMoveOutDone;

    /// <summary>Twice as far as for other rooms: the smith and his anvil are small.</summary>
    protected override Vector3 CameraZoomPosOffset => new(.8f, 0, 45);

    protected override float AimedHeight => 2.85f;

    protected override float FocusSeconds => 0;

    protected override float CameraZoomInTime => 1.5f;

    protected override void OnCameraMoveInFinished() => OnCamerMoveInDone?.Invoke();

    protected override void OnCameraMoveOutFinished()
    {
        base.OnCameraMoveOutFinished();
        OnCamerMoveOutDone?.Invoke();
    }
}
