/*
 * Gives the game room its own camera offset and timing, and turns the two end-of-move hooks of the
 * base class into events for whoever started the move.
 */
namespace Quillmoor;

public sealed class GameRoomEventCameraControl(InnEventCameraControl cameraControl) : RoomEventCameraControl(cameraControl)
{
    public event Action? OnCamerMoveInDone, OnCamerMoveOutDone;

    protected override float FocusSeconds => 0;

    protected override Vector3 CameraZoomPosOffset => new(2.4f, 0, 38.5f);

    protected override float CameraZoomInTime => .5f;

    protected override float CameraZoomOutTime => 1;

    protected override void OnCameraMoveInFinished() => OnCamerMoveInDone?.Invoke();

    protected override void OnCameraMoveOutFinished()
    {
        // The base finishes its own work first, so subscribers run after it.
        base.OnCameraMoveOutFinished();
        OnCamerMoveOutDone?.Invoke();
    }
}
