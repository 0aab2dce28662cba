/*
 * Gives the trade scene its own zoom-in time and a negative camera height offset.
 */
namespace Quillmoor;

public sealed class MercenaryTradeEventCameraControl(InnEventCameraControl cameraControl) : RoomEventCameraControl(cameraControl)
{
    protected override float CameraZoomInTime => 4.5f;

    protected override float CameraHeightOffset => -1.5f;
}
