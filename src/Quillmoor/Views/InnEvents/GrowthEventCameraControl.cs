namespace Quillmoor;

/// <summary>The scenes of the training room are short and about one hero, so the camera comes close, and soon.</summary>
public abstract class GrowthEventCameraControl(InnEventCameraControl cameraControl, float zoom, float height) : RoomEventCameraControl(cameraControl)
{
    protected override Vector3 CameraZoomPosOffset => new(0, 0, zoom);

    protected override float AimedHeight => height;

    protected override float CameraZoomInTime => 1.5f;
}
