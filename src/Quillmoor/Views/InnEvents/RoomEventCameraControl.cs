namespace Quillmoor;

/// <summary>The camera work of a scene in a room: go to the floor, zoom in, and at the end out again. Each scene names its own times.</summary>
public abstract class RoomEventCameraControl(InnEventCameraControl cameraControl)
{
    private Action? skipCallback;

    protected virtual Vector3 CameraZoomPosOffset => new(0, 0, InnEventCameraControl.UsualZoom);

    protected virtual float AimedHeight => InnEventCameraControl.RoomMiddle;

    protected virtual float FocusSeconds => .1f;

    protected virtual float CameraZoomInTime => 6;

    protected virtual float CameraZoomOutTime => 1.5f;

    protected virtual float CameraHeightOffset => -1.6f;

    /// <summary>Changes to the inn first, if another view is shown.</summary>
    public void BeginCameraWork(LevelData room, Action? skipCallback)
    {
        this.skipCallback = skipCallback;
        cameraControl.AimAt(room, AimedHeight);
        MainUiConnector.Instance.CameraDragHandler
            .TriggerViewChangeToLevel(room, AfterCameraHeightSet, snapY: false, CameraHeightOffset, FocusSeconds);
    }

    public void AfterCameraHeightSet()
    {
        cameraControl.ReadyForEvent(skipCallback);
        cameraControl.MoveCameraIn(CameraZoomPosOffset, CameraZoomInTime, OnCameraMoveInFinished);
    }

    public void FinCameraWork() => cameraControl.MoveCameraOut(CameraZoomOutTime, OnCameraMoveOutFinished);

    public void ShowFocusEffect() => cameraControl.InnEventControlUI.ShowFocusEffect();

    public void HideFocusEffect() => cameraControl.InnEventControlUI.HideFocusEffect();

    protected virtual void OnCameraMoveInFinished() { }

    protected virtual void OnCameraMoveOutFinished() => cameraControl.CloseEvent();
}
